/*
 * These steps only call NotBuilt.Yet. Start announces the Wire methods, openBaseCityAbout the init
 * methods, and the half-second beat in Update the check methods.
 */
namespace EmberWilds;

// The works and shops get ready
public partial class V_Gameing_UI_Root_3
{
    private void WireScience() => NotBuilt.Yet();

    private void WireMachines() => NotBuilt.Yet();

    private void WireSkins() => NotBuilt.Yet();

    private void WireBoxShop() => NotBuilt.Yet();

    public void initScience() => NotBuilt.Yet();

    public void initMakeSys() => NotBuilt.Yet();

    public void checkWorkScience() => NotBuilt.Yet();

    public void checkShopRefreshTime() => NotBuilt.Yet();

    public void checkSysLevelUpOver() => NotBuilt.Yet();
}
