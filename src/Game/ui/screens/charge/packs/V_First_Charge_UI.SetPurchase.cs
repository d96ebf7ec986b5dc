/*
 * Sells a price tier of the gear sets and hands over the one set that the player picks from it.
 * Payment moves the tier to Bought, ShowSetBought then redraws the button and the open window, and
 * TakeSet records the choice and grants the pieces.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    public void eq_group_charge_buy_btn_click(SceneObject? btn)
    {
        if (StateOf(cur_eq_group_sell_type) == SetSale.OnOffer && !IsSetSaleOver)
            Registry.Hud.PurchaseWindow.chargeNow(
                SetSale.Tier(cur_eq_group_sell_type).Yuan,
                PurchaseKind.FirstChargeOrSet
            );
    }

    public void eq_group_charge_get_1_btn_click(SceneObject? btn = null) => TakeSet(group: 1);

    public void eq_group_charge_get_2_btn_click(SceneObject? btn) => TakeSet(group: 2);

    public void ShowSetBought()
    {
        ShowSetKey();
        if (SetDoor.IsOpen)
            ShowTierState();
    }

    /// <summary>Gives the player the chosen set. After that, he can't get the other set of this price.</summary>
    private void TakeSet(int group)
    {
        int type = cur_eq_group_sell_type;
        var contents = SetOnShow(group);
        bool isPaid = Claim.MarkAndGrant(
            StateOf(type) == SetSale.Bought ? ClaimState.Ready : ClaimState.Locked,
            () =>
            {
                // Group 1 gives FirstTaken and group 2 the number after it, so SecondTaken must
                // directly follow FirstTaken.
                StateOf(type) = SetSale.FirstTaken + group - 1;
                SaveUtil.SaveSetSale();
            },
            contents,
            PlayerItemListObj.NotInServerLog
        );
        // A tier that isn't in the Bought state was passed as Locked; without a grant, nothing is
        // announced or logged.
        if (!isPaid)
            return;
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(contents));
        MyHttpUtil.updateItemListLog(contents, sourceInServerLog: "套装礼包");
        ShowTierState();
        ShowSetKey();
    }
}
