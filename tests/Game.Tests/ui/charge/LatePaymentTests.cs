/*
 * The tests here buy something in a rehearsal session, change what is on offer, and only then let
 * the game hear that the payment went through. AwaitAnotherDay restarts the session, so the order
 * has to survive in the save, and HearOfPayments then settles the saved orders one by one. Stock
 * is counted after the restart and before the answer, so the difference is what the payment alone
 * brought. The last two tests rewrite the saved order by hand to control which goods it remembers.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Tests what a purchase brings when its payment is confirmed late.</summary>
public sealed class LatePaymentTests
{
    private static V_Charge_Sys_UI Charges => Registry.Hud.PurchaseWindow;

    private static Session Play(int day = 1) =>
        new(new SessionSetup { Account = Rehearsal.Account.Mid, Day = day });

    /// <summary>
    /// The second before the restart lets the purchase get as far as a saved order, which is all
    /// that carries it over to the next day. The four seconds afterwards let the restarted game
    /// settle before a test touches its state.
    /// </summary>
    private static void AwaitAnotherDay(Session session, int days = 1)
    {
        session.Run(1);
        session.Restart(away: TimeSpan.FromDays(days));
        session.Run(4);
    }

    private static void HearOfPayments(Session session)
    {
        // The number of orders is read once, before the loop, because the list shrinks while it is
        // worked off. Two orders joined by one bar give two rounds.
        for (int orders = SaveUtil.getAllChargeOrderId().Split('|').Length; orders > 0; orders--)
        {
            // An order that is paid leaves the list, so the next one is now the first
            MyHttpUtil.chargeCheckOrderIdx = 0;
            MyHttpUtil.getChargeOver(Charges.getChargeOverSucc);
            session.Run(0.5f);
        }
    }

    private static Dictionary<string, int> Held(IEnumerable<CollectObj> things) =>
        things.Select(thing => thing.Key).Distinct().ToDictionary(key => key, Purse.Held);

    /// <summary>
    /// The goods of the day are replaced between payment and answer, so the third place holds
    /// number 8 instead of 2. Goods looked up in today's list would therefore fail the comparison
    /// with those noted on the day of purchase. The parcel must also still be for sale, since
    /// yesterday's order may not use up today's.
    /// </summary>
    [Fact]
    public void A_pack_that_was_bought_yesterday_has_the_contents_that_were_shown_then()
    {
        using var session = Play();
        var parcel = DailyDeal.All[2];
        Registry.Account.DailyDealGoods = [0, 1, 2, 3, 4, 5];
        SaveUtil.saveDayChargeInfo();
        var shown = parcel.Contents.Where(thing => thing.Key != ItemKey.Stamina).ToList();
        session.Buy(parcel.Yuan, PurchaseKind.DailyDeal);
        AwaitAnotherDay(session);
        Charges.checkDayChargeFreeRefresh();
        Registry.Account.DailyDealGoods = [6, 7, 8, 9, 10, 0];

        var before = Held(shown);
        HearOfPayments(session);
        Assert.All(shown, thing => Assert.Equal(before[thing.Key] + thing.count, Purse.Held(thing.Key)));
        Assert.Equal(DailyDeal.ForSale, parcel.State);
    }

    /// <summary>
    /// The kit's key is read on the day of purchase, as the theme has moved on by the time the
    /// answer comes. Single also demands that the gift holds exactly one kit.
    /// </summary>
    [Fact]
    public void A_gift_of_yesterdays_theme_holds_yesterdays_kit()
    {
        const string Gift = "two_day_charge_6_5";
        const int dayOfKits = 13;
        using var session = Play(dayOfKits);
        var shown = session.Player.ThemeDays.getChargeObjByKey(Gift)!.Content;
        string kit = shown.Single(thing => thing.Record.type == ItemKind.Kit).Key;
        session.Buy(yuan: 328, PurchaseKind.ThemedDay, Gift);
        AwaitAnotherDay(session);
        int before = Purse.Held(kit);
        HearOfPayments(session);
        Assert.Equal(before + 1, Purse.Held(kit));
    }

    /// <summary>The player pays six yuan twice, but only one of the two purchases brings the gifts.</summary>
    [Fact]
    public void Gifts_promised_with_a_purchase_also_come_after_their_offer_has_ended()
    {
        const int Yuan = 6,
            FirstDayWithGifts = 3;
        // The gift ends an hour after it is set up and the player stays away for three days, so
        // its offer is long over. The shop list is emptied too, and the remaining gifts are marked
        // as taken as often as they allow.
        using var session = Play(FirstDayWithGifts);
        var gift = new ShopItemObj("ak2_x_7", count: 1, ShopItemObj.ComesWithPurchase, ShopItemObj.ForCharge);
        gift.SetPurchaseAndEnd(yuan: $"{Yuan}", end: Registry.LastServerTime.AddHours(1));
        Registry.Account.BodoShop.curBodoShopList = [gift];
        Registry.Account.BodoShop.saveCurBodoShopList();
        var slip = session.Player.PurchaseGifts.WaitingFor($"{Yuan}").Single();
        Charges.startSDKPay(Purchase.RowOf(Yuan), PurchaseKind.Gold, detail: "");
        Charges.startSDKPay(Purchase.RowOf(Yuan), PurchaseKind.Gold, detail: "");
        AwaitAnotherDay(session, days: 3);
        Registry.Account.BodoShop.curBodoShopList = [];
        session.Player.PurchaseGifts.fireNow();
        foreach (var next in session.Player.PurchaseGifts.allGiftForChargeList)
            next.TimesTaken = next.MostPurchases;

        var before = Held(slip.Content);
        HearOfPayments(session);
        Assert.Single(session.Player.Bag.Items, gun => gun.OwnKey == gift.Item.OwnKey);
        Assert.All(
            slip.Content,
            thing => Assert.Equal(before[thing.Key] + thing.count, Purse.Held(thing.Key))
        );
    }

    /// <summary>
    /// The order keeps its real id and price, so the server still knows the payment, but its detail
    /// "gone" stands for an offer that can't be found. The seven tickets can then come only from
    /// the goods written into the order.
    /// </summary>
    [Theory]
    [InlineData(PurchaseKind.SevenDays)]
    [InlineData(PurchaseKind.ThemedDay)]
    [InlineData(PurchaseKind.NewYear)]
    public void A_gift_that_was_bought_comes_even_if_a_patch_has_removed_its_offer(int kind)
    {
        using var session = Play();
        session.Buy(yuan: 3, PurchaseKind.DailyDeal);
        session.Run(1);
        string id = SaveUtil.FieldsOfOrder(SaveUtil.getAllChargeOrderId())[SaveUtil.IdInOrder];
        SaveUtil.delChargeOrderId(id);
        var shown = new ShownOffer(Occasion: "", Goods: [$"{ItemKey.CoreTicket}*7"], Gifts: []);
        SaveUtil.addChargeOrderId(id, price: "3", kind, detail: "gone", $"{shown}");
        int before = Purse.Held(ItemKey.CoreTicket);
        HearOfPayments(session);
        Assert.Equal((before + 7, ""), (Purse.Held(ItemKey.CoreTicket), SaveUtil.getAllChargeOrderId()));
    }

    /// <summary>
    /// Without noted goods the order falls back on the current offer, and so the daily deal itself
    /// ends up as taken.
    /// </summary>
    [Fact]
    public void An_order_that_was_saved_without_its_goods_gives_what_is_on_offer_now()
    {
        using var session = Play();
        session.Buy(yuan: 3, PurchaseKind.DailyDeal);
        session.Run(1);
        string id = SaveUtil.FieldsOfOrder(SaveUtil.getAllChargeOrderId())[SaveUtil.IdInOrder];
        SaveUtil.delChargeOrderId(id);
        SaveUtil.addChargeOrderId(id, price: "3", PurchaseKind.DailyDeal, detail: "");
        HearOfPayments(session);
        Assert.Equal((DailyDeal.Taken, ""), (DailyDeal.All[1].State, SaveUtil.getAllChargeOrderId()));
    }
}
