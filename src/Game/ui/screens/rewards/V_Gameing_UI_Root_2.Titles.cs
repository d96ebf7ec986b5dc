/*
 * Ties a click on titleSysBtn to openTitleListClick by way of vGameingUIRoot, which must be set
 * before WireTitles runs.
 */
namespace EmberWilds;

// The player's titles
public partial class V_Gameing_UI_Root_2
{
    /// <summary>In the bag.</summary>
    public SceneObject titleSysBtn;

    public void openTitleListClick(SceneObject? btn) => NotBuilt.Yet();

    private void WireTitles() => MyGameGolbal.vGameingUIRoot!.Leads(titleSysBtn, openTitleListClick);
}
