/*
 * Sells a special sale and hands over its goods. One button serves both steps: it starts the
 * payment while the sale is on offer, and takes the goods once they are paid for.
 * ShowRarePackBought redraws the main buttons and, if it is open, the window; TakeSale marks the
 * sale as claimed and grants the goods.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    public SceneObject sp_sell_buy_btn_off_tip;

    [Count(SaleSlots)]
    public SceneObject[] sp_sell_item_has_get_arr;

    public void sp_sell_main_buy_btn_click(SceneObject? btn = null)
    {
        var sale = SaleAt(cur_main_sp_sell_idx);
        // Paid goods come first and need no time check, so they can still be taken after the offer
        // has ended.
        if (sale.State == SpecialSale.Bought)
            TakeSale(sale);
        else if (sale.IsOffered(Registry.ServerNow))
            Registry.Hud.PurchaseWindow.chargeNow(sale.Price, PurchaseKind.RarePack, $"{sale.Kind}");
    }

    public void ShowRarePackBought()
    {
        ShowSaleKeys();
        if (SaleDoor.IsOpen)
            ShowSaleState(SaleAt(cur_main_sp_sell_idx));
    }

    /// <summary>
    /// On offer, the button shows the price and the tip; once bought, it shows the word for taking
    /// and a dot; once claimed, it gives way to the stamp and the marks.
    /// </summary>
    private void ShowSaleState(SpecialSale sale)
    {
        bool isBought = sale.State == SpecialSale.Bought,
            isTaken = sale.State == SpecialSale.Claimed;
        sp_sell_buy_btn.Active = !isTaken;
        sp_sell_taken_stamp.Active = isTaken;
        sp_sell_buy_btn_txt.Text = isBought ? "领取" : $"{sale.Price}元";
        sp_sell_buy_btn_alert_point.Active = isBought;
        sp_sell_buy_btn_off_tip.Active = !isBought && !isTaken;
        foreach (var mark in sp_sell_item_has_get_arr)
            mark.Active = isTaken;
    }

    private void TakeSale(SpecialSale sale)
    {
        int place = cur_main_sp_sell_idx;
        // Copied before the marking below sets Kind to 0, so the same list is announced, granted
        // and logged.
        List<CollectObj> goods = [.. sale.Goods];
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(goods)); // listed before they are granted, since the bag may put equal things into one stack
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                (sale.State, sale.Kind, sale.End) = (SpecialSale.Claimed, 0, Registry.LastServerTime);
                SysObj.SaveSale(place);
            },
            goods,
            PlayerItemListObj.NotInServerLog
        );
        MyHttpUtil.updateItemListLog(goods, sourceInServerLog: "稀有礼包");
        ShowSaleState(sale);
        ShowSaleKeys();
    }
}
