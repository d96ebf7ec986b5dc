/*
 * Runs the window that two special sales share, and the countdowns of both. openSpSell stores the
 * chosen place in cur_main_sp_sell_idx, on which drawing, buying and taking rely, and then fills
 * the window. TickSale updates the time of one place, hides its main button when the offer ends,
 * and closes the window if its sale is withdrawn.
 */
namespace EmberWilds;

// Special sales: packs that are offered for some hours after a success, such as merging a pink gem
public partial class V_First_Charge_UI
{
    private const int SaleSlots = 5;

    /// <summary>
    /// The place, 1 or 2, of the sale that the window shows or showed last.
    /// </summary>
    public int cur_main_sp_sell_idx = 1;

    public SceneObject sp_sell_main;

    public SceneObject sp_sell_main_bg,
        sp_sell_close_btn,
        sp_sell_buy_btn,
        sp_sell_buy_btn_alert_point,
        sp_sell_taken_stamp;

    public Label sp_sell_buy_btn_txt,
        sp_sell_title,
        sp_sell_tip_time_txt;

    private static SpecialSale SaleAt(int place) => Registry.Account.SaleAt(place);

    private WindowDoor SaleDoor =>
        new(
            sp_sell_main,
            sp_sell_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    public void openSpSell_1(SceneObject? btn) => openSpSell(place: 1);

    public void openSpSell_2(SceneObject? btn) => openSpSell(place: 2);

    /// <param name="place">1 or 2.</param>
    public void openSpSell(int place)
    {
        var dot = place == 1 ? sp_sell_main_btn_alert_point : sp_sell_main_btn_alert_point_2;
        // SaleDoor has no dot of its own, since the dot depends on the place.
        if (!(SaleDoor with { NewsDot = dot }).Open())
            return;
        cur_main_sp_sell_idx = place;
        updateSpSellList(place);
        // Lets the next tick come at once, as updateSpSellList has just emptied the time label.
        _secondsToNextTick = 0;
        Util.PopUp(sp_sell_main_bg);
    }

    public void sp_sell_close_btn_click(SceneObject? btn) => SaleDoor.Close(btn);

    private void TickSale(int place, Button key, Label time)
    {
        var sale = SaleAt(place);
        bool isOpen = SaleDoor.IsOpen && cur_main_sp_sell_idx == place;
        // The label in the window belongs to both places, so a claimed sale empties it only while
        // it is the one on show.
        if (sale.State == SpecialSale.Claimed)
            sp_sell_tip_time_txt.Text = isOpen ? "" : sp_sell_tip_time_txt.Text;
        else if (key.Object.Active || isOpen)
            TellTime(sale.End, time, isOpen ? sp_sell_tip_time_txt : null);
        bool isOver = sale.State == SpecialSale.OnOffer && !sale.IsOffered(Registry.ServerNow);
        // ShowSaleKeys hides the button of an ended offer, so this condition fails at the next
        // tick and the redraw isn't repeated.
        if (isOver && key.Object.Active)
            ShowSaleKeys();
        if (isOpen && IsWithdrawn(isOver, sale.Price, PurchaseKind.RarePack, $"{sale.Kind}"))
            CloseWithdrawn(sp_sell_close_btn_click);
    }

    private void WireSales()
    {
        sp_sell_main_btn.OnClick(openSpSell_1);
        sp_sell_main_btn_2.OnClick(openSpSell_2);
        sp_sell_close_btn.OnClick(sp_sell_close_btn_click);
        sp_sell_buy_btn.OnClick(sp_sell_main_buy_btn_click);
        // The fifth item is the extra gold, which needs no explanation
        sp_sell_item_rarity_arr[..4]
            .OnClick(sp_sell_item_click_1, sp_sell_item_click_2, sp_sell_item_click_3, sp_sell_item_click_4);
    }
}
