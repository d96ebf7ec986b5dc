namespace EmberWilds;

// Packs that are offered for some hours after a great step. Two can run at a time, each with a key of its own
public partial class V_First_Charge_UI
{
    private const int SaleSlots = 5;

    /// <summary>By kind of sale, from 1.</summary>
    private static readonly string[] SaleTitles =
    [
        "宠物成长礼包",
        "外观稀有礼包",
        "配件稀有礼包",
        "晶石稀有礼包",
        "核心稀有礼包",
        "十字弓稀有礼包",
        "宠物稀有礼包",
        "晶石稀有礼包",
    ];

    /// <summary>The place whose sale is on show, 1 or 2.</summary>
    public int cur_main_sp_sell_idx = 1;

    /// <summary>The window of the special sales.</summary>
    public SceneObject sp_sell_main;

    public SceneObject sp_sell_main_bg,
        sp_sell_close_btn,
        sp_sell_buy_btn,
        sp_sell_buy_btn_alert_point,
        sp_sell_taken_stamp;

    /// <summary>The tag on the key that says the offer is for a limited time.</summary>
    public SceneObject sp_sell_buy_btn_off_tip;
    public Label sp_sell_buy_btn_txt,
        sp_sell_title,
        sp_sell_tip_time_txt;

    /// <summary>The stage on which the goods of each kind stand.</summary>
    [Count(8)]
    public SceneObject[] sp_sell_scene_arr;

    /// <summary>On its peg, when the pack holds one.</summary>
    public Image sp_sell_crossbow;

    [Count(SaleSlots)]
    public SceneObject[] sp_sell_row_arr;

    [Count(SaleSlots)]
    public Image[] sp_sell_item_rarity_arr,
        sp_sell_item_icon_arr;

    [Count(SaleSlots)]
    public Label[] sp_sell_item_name_arr,
        sp_sell_item_count_arr;

    [Count(SaleSlots)]
    public SceneObject[] sp_sell_item_has_get_arr;

    [Count(SaleSlots)]
    public UI_Loop_Anim[] sp_sell_item_shine_arr;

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

    /// <param name="place">The place, 1 or 2.</param>
    public void openSpSell(int place)
    {
        if (!SaleDoor.Open())
            return;
        cur_main_sp_sell_idx = place;
        (place == 1 ? sp_sell_main_btn_alert_point : sp_sell_main_btn_alert_point_2).Active = false;
        updateSpSellList(place);
        _secondsToNextTick = 0;
        Util.PopUp(sp_sell_main_bg);
    }

    public void updateSpSellList(int place)
    {
        var sale = SaleAt(place);
        var goods = sale.GoodsAsShown;
        for (int i = 0; i < SaleSlots; i++)
        {
            sp_sell_row_arr[i].Active = i < goods.Count;
            if (i >= goods.Count)
                continue;
            var item = goods[i];
            ItemSlot.Show(
                sp_sell_item_rarity_arr[i],
                sp_sell_item_icon_arr[i],
                sp_sell_item_count_arr[i],
                item
            );
            ItemSlot.Name(sp_sell_item_name_arr[i], item);
            sp_sell_item_shine_arr[i].Object.Active = true;
            sp_sell_item_shine_arr[i].ShowRedShine();
        }
        if (sale.Kind >= 1 && sale.Kind <= SaleTitles.Length)
            sp_sell_title.Text = SaleTitles[sale.Kind - 1];
        foreach (var (i, scene) in sp_sell_scene_arr.Index())
            scene.Active = i + 1 == sale.Kind;
        if (goods is [{ Record: { type: ItemKind.Weapon } crossbow }, ..])
            sp_sell_crossbow.Art = ItemPictures.Icon(crossbow.imgId);
        sp_sell_tip_time_txt.Text = "";
        ShowSaleState(sale);
    }

    /// <summary>Buys the sale on show, or hands over what was bought.</summary>
    public void sp_sell_main_buy_btn_click(SceneObject? btn = null)
    {
        var sale = SaleAt(cur_main_sp_sell_idx);
        if (sale.State == SpecialSale.Bought)
            TakeSale(sale);
        else if (sale.IsOffered(Registry.ServerNow))
            Registry.Hud.PurchaseWindow.chargeNow(sale.Price, PurchaseKind.RarePack, $"{sale.Kind}");
    }

    public void sp_sell_item_click_1(SceneObject? btn) => showSpSellItemInfo(itemIndex: 0);

    public void sp_sell_item_click_2(SceneObject? btn) => showSpSellItemInfo(itemIndex: 1);

    public void sp_sell_item_click_3(SceneObject? btn) => showSpSellItemInfo(itemIndex: 2);

    public void sp_sell_item_click_4(SceneObject? btn) => showSpSellItemInfo(itemIndex: 3);

    public void showSpSellItemInfo(int itemIndex)
    {
        if (SaleAt(cur_main_sp_sell_idx).GoodsAsShown.ElementAtOrDefault(itemIndex) is { } item)
            ItemSlot.Preview(item, PreviewKind.Pack);
    }

    public void sp_sell_close_btn_click(SceneObject? btn) => SaleDoor.Close(btn);

    /// <summary>The server has confirmed the payment.</summary>
    public void ShowRarePackBought()
    {
        ShowSaleKeys();
        if (SaleDoor.IsOpen)
            ShowSaleState(SaleAt(cur_main_sp_sell_idx));
    }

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
        List<CollectObj> goods = [.. sale.Goods];
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(goods)); // the bag may join equal things to one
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

    private void TickSale(int place, Button key, Label time)
    {
        var sale = SaleAt(place);
        bool isOpen = SaleDoor.IsOpen && cur_main_sp_sell_idx == place;
        if (sale.State == SpecialSale.Claimed)
            sp_sell_tip_time_txt.Text = isOpen ? "" : sp_sell_tip_time_txt.Text;
        else if (key.Object.Active || isOpen)
            TellTime(sale.End, time, isOpen ? sp_sell_tip_time_txt : null);
        bool isOver = sale.State == SpecialSale.OnOffer && !sale.IsOffered(Registry.ServerNow);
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
        // A fifth is the extra gold, which needs no explaining
        sp_sell_item_rarity_arr[..4]
            .OnClick(sp_sell_item_click_1, sp_sell_item_click_2, sp_sell_item_click_3, sp_sell_item_click_4);
    }
}
