namespace EmberWilds;

// What the HUD shows when the player's level opens something
public partial class V_Gameing_UI_Root
{
    /// <summary>The weapon that the tutorial teaches to put on.</summary>
    private const string TutorialWeapon = "near5_3_4";

    public SceneObject guide_for_bag,
        guide_for_use,
        guide_for_cur_wp_1;
    public Button ui_Guild_Btn;
    public V_First_Charge_UI v_First_Charge_UI;
    public V_Charge_Sys_UI v_Charge_Sys_UI;

    public void ShowLevelHints(int levelBefore)
    {
        if (
            levelBefore == 4
            && MyGameGolbal.playerObj?.normalWeaponListObj.weaponArr[0]?.itemObj.data_key != TutorialWeapon
        )
            HideBagTutorial();
        if (levelBefore != 7)
            return;
        MyGameGolbal.vGameingUIRoot2?.ShowFirstAchievement();
        showAlertTxt(LangUtil.getStr("已开启成就奖励领取!"), 10, false);
    }

    private void HideBagTutorial()
    {
        guide_for_bag.Active = guide_for_use.Active = guide_for_cur_wp_1.Active = false;
        foreach (var cell in uiBagItemList)
        {
            if (cell.collectObj?.data_key == TutorialWeapon)
                cell.guide_for_shine.Active = false;
        }
    }

    public void ShowGuildButton()
    {
        ui_Guild_Btn.Object.Active = true;
        ArrangeMenuBar();
    }

    /// <summary>Makes room in the menu bar for a button that has just appeared.</summary>
    public void ArrangeMenuBar() => btnBarBg.Child("UI_BTN_BAR_BG_GRID")?.Find<Grid>()?.Reposition();

    /// <summary>Something new waits behind a button of the menu bar.</summary>
    public void MarkMenuBar() => btnBarPoint.Active = true;

    public void ShowSpecialOffer() => ShowOffer(v_First_Charge_UI.sp_sell_main_btn);

    public void ShowSetOffer() => ShowOffer(v_First_Charge_UI.eq_group_charge_main_btn);

    private void ShowOffer(Button button)
    {
        button.Object.Active = true;
        btnTopBarResetPos2();
    }
}
