/*
 * Runs the tab with a free gift, three daily parcels and a pack for a week. openTabBg4 begins a
 * new day if one is due, draws the goods, and leaves the parcels' buttons to updateDayCharge. A
 * click on a parcel ends in Take, which starts a payment for a parcel on sale, hands over a
 * prepaid one and ignores a taken one. All states live in Registry.Account, so the tab can be
 * redrawn from there at any time.
 */
namespace EmberWilds;

// The tab of the day's offers
public partial class V_Charge_Sys_UI
{
    /// <summary>
    /// Buying all three parcels singly costs 1 + 3 + 6 = 10 yuan a day, or 70 for seven days,
    /// against 60 for the pack.
    /// </summary>
    private const int WeekPackYuan = 60,
        FreeStamina = 10;

    public Button day_charge_free_buy_btn;

    public Button day_charge_buy_btn_1,
        day_charge_buy_btn_2,
        day_charge_buy_btn_3,
        day_charge_buy_day7_btn;

    public SceneObject day_charge_free_buy_btn_alert_point,
        day_charge_buy_btn_1_alert_point,
        day_charge_buy_btn_2_alert_point,
        day_charge_buy_btn_3_alert_point;
    public Label day_charge_buy_btn_1_txt,
        day_charge_buy_btn_2_txt,
        day_charge_buy_btn_3_txt,
        day_charge_buy_day7_btn_tip_txt;

    [Count(6)]
    public Image[] day_charge_item_icon_arr,
        day_charge_item_rarity_arr;

    [Count(6)]
    public Label[] day_charge_item_count_arr;

    /// <summary>
    /// Must keep the order of DailyDeal.All, since updateDayCharge pairs the two by position;
    /// swapped entries would put a price on the wrong button.
    /// </summary>
    private (Button Key, Label Caption, SceneObject Dot)[] DealKeys =>
        [
            (day_charge_buy_btn_1, day_charge_buy_btn_1_txt, day_charge_buy_btn_1_alert_point),
            (day_charge_buy_btn_2, day_charge_buy_btn_2_txt, day_charge_buy_btn_2_alert_point),
            (day_charge_buy_btn_3, day_charge_buy_btn_3_txt, day_charge_buy_btn_3_alert_point),
        ];

    public void openTabBg4()
    {
        // Comes before the drawing, or the first opening on a new day would show the goods of the
        // day before.
        checkDayChargeFreeRefresh();
        ShowTab(DealTab);
        Offer(
            day_charge_free_buy_btn,
            day_charge_free_buy_btn_alert_point,
            isToClaim: Registry.Account.DailyGiftState == DailyDeal.ForSale
        );
        // The slots run through the parcels by size, two each, so slot 2 is the first item of the
        // second parcel. The counts are already multiplied by the size: a base count of 5 shows as
        // 15 in the third parcel.
        foreach (var (slot, goods) in DailyDeal.All.SelectMany(deal => deal.Drawn).Index())
            ItemSlot.Show(
                day_charge_item_rarity_arr[slot],
                day_charge_item_icon_arr[slot],
                day_charge_item_count_arr[slot],
                goods
            );
        updateDayCharge();
    }

    public void OpenDealTab() => openTabBg4();

    /// <summary>Draws new goods when a new day has begun, but not when the clock was set back.</summary>
    public void checkDayChargeFreeRefresh()
    {
        if (Registry.Account.DailyDealsDay < Registry.PlayerDay)
            Registry.Account.BeginDayOfDeals();
    }

    public void updateDayCharge()
    {
        foreach (var (deal, (key, caption, dot)) in DailyDeal.All.Zip(DealKeys))
        {
            // A prepaid parcel costs nothing more, so it gets a dot and the caption for claiming
            // in place of its price.
            bool isPrepaid = deal.State == DailyDeal.Prepaid;
            dot.Active = isPrepaid;
            // Usable both for sale and prepaid, as Take handles either.
            key.Usable = deal.State != DailyDeal.Taken;
            caption.Text = isPrepaid ? "领取" : $"{deal.Yuan}元";
        }
        // The number includes today, so the text shows one less: 7 reads as 6 days left and 1 as
        // 0. Below 1 the text is empty and the pack can be bought again.
        int daysWithToday = Registry.Account.PrepaidDaysLeft;
        day_charge_buy_day7_btn.Usable = daysWithToday < 1;
        day_charge_buy_day7_btn_tip_txt.Text = daysWithToday < 1 ? "" : $"剩余{daysWithToday - 1}天";
    }

    public void day_charge_free_buy_btn_click(SceneObject? btn)
    {
        // The free gift has no goal to reach, so only its state decides. ForSale here means that
        // it hasn't been taken today.
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: Registry.Account.DailyGiftState != DailyDeal.ForSale),
            () =>
            {
                Registry.Account.DailyGiftState = DailyDeal.Taken;
                SaveUtil.saveDayChargeInfo();
            },
            [new(ItemKey.Coins, FreeCoins), new(ItemKey.Stamina, FreeStamina)],
            sourceInServerLog: "每日充值礼包免费奖励"
        );
        if (!isPaid)
            return;
        // updateDayCharge doesn't touch the free gift's button, so it is redrawn here.
        Offer(day_charge_free_buy_btn, day_charge_free_buy_btn_alert_point, isToClaim: false);
        RenewOffersAndDots();
    }

    public void day_charge_1_buy_btn_click(SceneObject? btn) => Take(DailyDeal.All[0]);

    public void day_charge_2_buy_btn_click(SceneObject? btn) => Take(DailyDeal.All[1]);

    public void day_charge_3_buy_btn_click(SceneObject? btn) => Take(DailyDeal.All[2]);

    public void day_charge_buy_day7_btn_click(SceneObject? btn)
    {
        if (Registry.Account.PrepaidDaysLeft == 0)
            chargeNow(WeekPackYuan, PurchaseKind.DailyDeal);
    }

    /// <summary>
    /// This check is what keeps a taken parcel from being handed out again, because
    /// pickDayChargeReward doesn't look at the state itself.
    /// </summary>
    private void Take(DailyDeal deal)
    {
        if (deal.State == DailyDeal.Prepaid)
        {
            var contents = pickDayChargeReward(deal.Yuan);
            Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(contents));
        }
        else if (deal.State == DailyDeal.ForSale)
            chargeNow(deal.Yuan, PurchaseKind.DailyDeal);
    }

    private void WireDeals()
    {
        SceneObject[] goods =
        [
            day_charge_item_1,
            day_charge_item_2,
            day_charge_item_3,
            day_charge_item_4,
            day_charge_item_5,
            day_charge_item_6,
        ];
        // Items and handlers are paired by position, so both lists must follow the order of the
        // slots.
        goods.OnClick(item_1_click, item_2_click, item_3_click, item_4_click, item_5_click, item_6_click);
        // Every parcel holds stamina and gold, so the icons of each kind share one handler.
        foreach (var icon in hp_7_icon_arr)
            icon.OnClick(heal_point_click);
        foreach (var icon in gold_icon_arr)
            icon.OnClick(gold_click);
        day_charge_free_buy_btn.OnClick(day_charge_free_buy_btn_click);
        day_charge_buy_btn_1.OnClick(day_charge_1_buy_btn_click);
        day_charge_buy_btn_2.OnClick(day_charge_2_buy_btn_click);
        day_charge_buy_btn_3.OnClick(day_charge_3_buy_btn_click);
        day_charge_buy_day7_btn.OnClick(day_charge_buy_day7_btn_click);
    }
}
