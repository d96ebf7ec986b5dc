/*
 * Reveals HUD keys and hints as the player advances. ShowLevelHints works from the level before
 * the rise. The offer methods pass on to PackAndSaleWindows.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Button ui_Guild_Btn;
    public V_First_Charge_UI v_First_Charge_UI;

    public ref V_First_Charge_UI PackAndSaleWindows => ref v_First_Charge_UI;

    public V_Charge_Sys_UI v_Charge_Sys_UI;

    public ref V_Charge_Sys_UI PurchaseWindow => ref v_Charge_Sys_UI;

    public void ShowLevelHints(int levelBefore)
    {
        if (levelBefore == LevelOfSwordGuide)
            HideBagTutorial();
        // Were the first level with achievements 5, only a rise from 4 would get past this.
        if (levelBefore != FirstLevelWithAchievements - 1)
            return;
        // RewardWindows is looked up when the lambda runs; null skips the call.
        Announce.To(() => Registry.RewardWindows?.ShowFirstAchievement());
        showAlertTxt(LangUtil.getStr("已开启成就奖励领取！"), seconds: 10);
    }

    public void ShowGuildButton()
    {
        ui_Guild_Btn.Object.Active = true;
        ArrangeMenuBar();
    }

    public void ShowSpecialOffer() => PackAndSaleWindows.ShowSaleKeys();

    public void ShowSetOffer() => PackAndSaleWindows.ShowSetKey();
}
