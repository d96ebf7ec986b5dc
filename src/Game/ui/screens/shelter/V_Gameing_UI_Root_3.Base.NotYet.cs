/*
 * Each method here only calls NotBuilt.Yet(), so calling one to wire, fill or close these shelter
 * screens changes nothing else in the window.
 */
namespace EmberWilds;

// Shelter card, supply and chapters get ready
public partial class V_Gameing_UI_Root_3
{
    private void WireShelterCard() => NotBuilt.Yet();

    private void WireChapters() => NotBuilt.Yet();

    public void initMyBaseCityInfo() => NotBuilt.Yet();

    public void initSupply() => NotBuilt.Yet();

    public void checkRushCanUseCD() => NotBuilt.Yet();

    public void checkBaseCityLevelUpOver() => NotBuilt.Yet();

    public void closeMyBaseCityInfo(SceneObject? btn) => NotBuilt.Yet();
}
