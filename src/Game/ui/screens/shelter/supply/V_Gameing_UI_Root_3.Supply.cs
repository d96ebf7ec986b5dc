/*
 * Opens and closes the supply window, which serves as canteen or clinic depending on the group.
 * openSupply closes a window that is already open; otherwise it notes whether another window lies
 * below, opens the door, sets banner, title and text, offers the group's two tabs and clicks the
 * first to fill the list.
 */
namespace EmberWilds;

// The canteen and the clinic take what the shelter needs for its next level
public partial class V_Gameing_UI_Root_3
{
    /// <summary>True when the window lies over the shelter's card, which has sent the head-up display away already.</summary>
    public bool isSupplyAlertWin;

    public SceneObject uiSupplyMain,
        supplyItemPb,
        supply_close_btn,
        supplyCloseHint,
        supplyBanner1,
        supplyBanner3,
        supplyNothing;

    public Label supplyTitleLable,
        supplyInfoDesc;

    /// <summary>
    /// Built anew at each use, so its rules follow isSupplyAlertWin. Over another window it neither
    /// demands that none is open nor hides the head-up display.
    /// </summary>
    private WindowDoor SupplyDoor =>
        new(
            uiSupplyMain,
            supplyCloseBtnClick,
            isSupplyAlertWin
                ? Door.ClosesOnBackKey
                : Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    /// <param name="groupType">A <see cref="SupplyGroup"/>.</param>
    public void openSupply(int groupType, bool isOverWindow)
    {
        // Checked before isSupplyAlertWin changes, so that the window closes by the same rules by
        // which it was opened.
        if (SupplyDoor.IsOpen)
        {
            supplyCloseBtnClick();
            return;
        }
        // Must come before Open, because SupplyDoor reads it.
        isSupplyAlertWin = isOverWindow;
        if (!SupplyDoor.Open())
            return;
        uiSupplyMain.Get<Panel>().VeilDarkness = WindowLayer.Veil(isOverWindow);
        bool isCanteen = groupType == SupplyGroup.FoodAndAmmunition;
        (supplyBanner1.Active, supplyBanner3.Active) = (isCanteen, !isCanteen);
        supplyTitleLable.Text = LangUtil.getStr(isCanteen ? "食物、弹药补给" : "药品、材料补给");
        supplyInfoDesc.Text = LangUtil.getStr(
            isCanteen
                ? "避难所食物短缺，很多人都在挨饿，需要尽快搜寻食物饮用水提供给大家，同时也需要大量弹药防御虎视眈眈的怪物。"
                : "伤员在不断增多，而药品很短缺，需要搜寻尽量多的药物，同时也需要各种有价值的材料维护升级避难所。"
        );
        // Food is 1 and Ammunition 4, so the loop passes all four tabs and hides the other
        // group's.
        for (int tab = SupplyTab.Food; tab <= SupplyTab.Ammunition; tab++)
            SupplyTabs.Offer(tab, SupplyTab.GroupOf(tab) == groupType);
        HintSupplyTabs(ShelterUpgrade.IsGuided);
        supplyTabClick(isCanteen ? SupplyTab.Food : SupplyTab.Medicine);
    }

    public void supplyCloseBtnClick(SceneObject? btn = null)
    {
        // The card below shows the shelter's next level, so it is redrawn after supplies may have
        // been handed in.
        if (SupplyDoor.Close(btn) && baseCityLevelUpMain.Active)
            updateBaseCityLevelUpView();
    }
}
