namespace EmberWilds;

// What the head-up display shows when the player's level opens something
public partial class V_Gameing_UI_Root
{
    public Button ui_Guild_Btn;
    public V_First_Charge_UI v_First_Charge_UI;

    public ref V_First_Charge_UI PackAndSaleWindows => ref v_First_Charge_UI;

    public V_Charge_Sys_UI v_Charge_Sys_UI;

    /// <summary>The windows for everything that is sold for real money.</summary>
    public ref V_Charge_Sys_UI PurchaseWindow => ref v_Charge_Sys_UI;

    /// <summary>
    /// Called when the player has reached a new level. At one level this hides the lesson about the bag, at another it
    /// tells him of achievements.
    /// </summary>
    public void ShowLevelHints(int levelBefore)
    {
        if (levelBefore == LevelOfSwordGuide)
            HideBagTutorial();
        if (levelBefore != FirstLevelWithAchievements - 1)
            return;
        Announce.To(() => Registry.RewardWindows?.ShowFirstAchievement());
        showAlertTxt(LangUtil.getStr("已开启成就奖励领取！"), seconds: 10);
    }

    public void ShowGuildButton()
    {
        ui_Guild_Btn.Object.Active = true;
        ArrangeMenuBar();
    }

    /// <summary>Lights the dot on the button that folds the menu bar out, since something new is in there.</summary>
    public void MarkMenuBar() => btnBarPoint.Active = true;

    /// <summary>Shows the buttons of the special sales that are on.</summary>
    public void ShowSpecialOffer() => PackAndSaleWindows.ShowSaleKeys();

    /// <summary>Shows the button of the sale of gear sets.</summary>
    public void ShowSetOffer() => PackAndSaleWindows.ShowSetKey();
}
