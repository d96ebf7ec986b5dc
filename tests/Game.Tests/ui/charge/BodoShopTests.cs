/*
 * Plays the shop of limited offers through its window: paying with and without a question, taking
 * a gift tied to a payment, and renewing the list. Open places offers on the account and then
 * talks to the shop, after which tests tap rows by index and compare fuel, money and the remaining
 * offers. The offers live on the account and not in the window, so they can be checked after a
 * restart or after the window has closed.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class BodoShopTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Reads the account anew on each use, because Open assigns another list and a kept reference
    /// could go stale.
    /// </summary>
    private static List<ShopItemObj> Offers => Registry.Account.BodoShop.curBodoShopList;

    /// <summary>
    /// Without arguments the account keeps the list it has. Given offers get an end five hours
    /// ahead of server time and must be in place before the talk that opens the window.
    /// </summary>
    private void Open(params ShopItemObj[] offers)
    {
        foreach (var offer in offers)
            offer.EndsAt = Registry.LastServerTime.AddHours(5);
        if (offers.Length > 0)
            Registry.Account.BodoShop.curBodoShopList = [.. offers];
        _session.Talk(System_Name_All.bodo_shop);
        _session.RunUntil(() => _session.IsShown("uiBodoShopMain"));
        _session.Run(0.5f);
    }

    private const int OfferedFuel = 10;

    /// <summary>
    /// The end stays at its default here, so an offer has to go through Open, which sets EndsAt.
    /// </summary>
    private static ShopItemObj Offer(int price, int currency, string charge = Noted.None)
    {
        var offer = new ShopItemObj(ItemKey.Fuel, OfferedFuel, price, currency);
        offer.SetPurchaseAndEnd(charge, end: default);
        return offer;
    }

    [Fact]
    public void The_shop_asks_before_the_player_pays_a_high_price()
    {
        // A price of 10,000 is paid at once and 10,001 brings the question. The player holds
        // 20,001 coins and 50 gold, exactly enough for the first three rows, so nothing is left
        // for the fourth.
        const int smallChange = 10_000,
            more = smallChange + 1;
        Ways.HoldExactly(smallChange + more, ItemKey.Coins);
        Ways.HoldExactly(50, ItemKey.Gold);
        Open(
            Offer(smallChange, Currency.Coins),
            Offer(more, Currency.Coins),
            Offer(50, Currency.Gold),
            Offer(1, Currency.Gold)
        );
        int fuel = Purse.Held(ItemKey.Fuel);
        _session.Tap("UI_Bodo_ShopItem[0]/buyBtn");
        _session.Run(0.5f);
        Assert.Equal((fuel + OfferedFuel, more), (Purse.Held(ItemKey.Fuel), Purse.Held(ItemKey.Coins)));
        foreach (int row in new[] { 1, 2 })
        {
            _session.Tap($"UI_Bodo_ShopItem[{row}]/buyBtn");
            _session.Run(0.5f);
            // Before the answer the fuel is still that of the earlier rows, 10 more for row 1 and
            // 20 more for row 2, so the tap alone buys nothing.
            Assert.Equal(fuel + OfferedFuel * row, Purse.Held(ItemKey.Fuel));
            _session.Tap("twiceOkBtn");
            _session.Run(0.5f);
        }
        _session.Tap("UI_Bodo_ShopItem[3]/buyBtn");
        _session.Run(0.5f);
        Assert.Equal(
            (fuel + 3 * OfferedFuel, 0, 0),
            (Purse.Held(ItemKey.Fuel), Purse.Held(ItemKey.Coins), Purse.Held(ItemKey.Gold))
        );

        _session.Restart();
        Assert.Equal(fuel + 3 * OfferedFuel, Purse.Held(ItemKey.Fuel));
        // The offer that couldn't be paid for is the one that remains.
        Assert.Single(Offers);
    }

    [Fact]
    public void A_gift_for_a_payment_can_also_be_taken_after_paying_in_another_window()
    {
        Open(Offer(ShopItemObj.ComesWithPurchase, ShopItemObj.ForCharge, charge: "6"));
        int fuel = Purse.Held(ItemKey.Fuel);
        // The payment is reported straight to the purchase window, with the same price of 6 that
        // the offer asks for, and as a purchase of gold instead of one from this shop.
        Registry.Hud.PurchaseWindow.chargeSuccess(
            System.Text.Json.JsonSerializer.SerializeToElement(
                new
                {
                    orderNo = "1",
                    price = "6",
                    func = $"{PurchaseKind.Gold}",
                    sub_func = "",
                }
            ),
            byVouchers: false
        );
        _session.Tap("getRewardShowOkBtn");
        _session.Run(0.5f);
        var row = Registry.Hud.BodoShopWindow.uiBodoShopItemJsList[0];
        _session.Tap(row.buyBtn);
        // Calls the handler again with no time in between, and once more after half a second. The
        // gift must still come once, 10 fuel in total.
        row.clickBuyItem();
        _session.Run(0.5f);
        row.clickBuyItem();
        Assert.Equal((fuel + OfferedFuel, "已领取"), (Purse.Held(ItemKey.Fuel), row.hasBuyLbl.Text));
        Assert.Empty(Offers);
    }

    [Fact]
    public void A_renewal_of_the_shop_is_not_counted_if_the_player_leaves_before_the_answer()
    {
        Open();
        string before = SaveUtil.loadBodoShopRefreshCount();
        int left = int.Parse(before);
        // The renewal waits for this answer. Leaving first and resuming afterwards makes the
        // answer arrive when the window is gone, and it must neither lower the count nor bring the
        // window back.
        _session.Server.HoldBack("game.getServerTime");
        _session.Tap("uiRefreshBtn");
        _session.Run(0.5f);
        _session.Tap("twiceOkBtn");
        _session.Run(0.5f);
        _session.Back();
        _session.Server.Resume();
        _session.Run(2);
        Assert.Equal(
            (before, false),
            (SaveUtil.loadBodoShopRefreshCount(), _session.IsShown("uiBodoShopMain"))
        );

        Open();
        var old = Offers[0];
        // Uses up the renewals that are left, checking that the stored text goes down by one each
        // time.
        for (; left > 0; left--)
        {
            _session.Tap("uiRefreshBtn");
            _session.Run(0.5f);
            _session.Tap("twiceOkBtn");
            _session.Run(1.5f);
            Assert.Equal($"{left - 1}", SaveUtil.loadBodoShopRefreshCount());
        }
        Assert.DoesNotContain(old, Offers);
        const int usualOffers = 7;
        Assert.Equal(usualOffers, Offers.Count);
        Assert.False(Registry.Hud.BodoShopWindow.uiRefreshBtnAlertPoint.Active);
        _session.Tap("uiRefreshBtn");
        _session.Run(0.5f);
        // With the count at 0, a tap doesn't even bring the question.
        Assert.False(_session.IsShown("twiceOkBg"));
    }
}
