/*
 * Plays the shelter's shop and the box shop: when goods are renewed, what a purchase costs, and
 * which purchases ask first. OpenWith puts a known offer in the second place of the list and opens
 * the window, so a case can tap UI_ShopItem[1] and know its price. The shop's list and its next
 * due time are shared static state that the renewal replaces while a window or a question may
 * still be open. Purchases are checked after a restart, from what was kept.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ShopWindowTests
{
    /// <summary>
    /// Fetched anew at each use, because a renewal or a restart may put another list in place.
    /// </summary>
    private static List<ShopItemObj> Offers => Registry.Account.ShelterShop.curShopList;

    /// <summary>
    /// A saving shortens the interval: 10800 × 0.8 = 8640 seconds. With 0.4 seconds left the wait
    /// is rounded up to 1, not down to 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3 * 3600)]
    [InlineData(7 * 3600, 0, 2 * 3600)] // goods were due seven, four and one hour ago, so the next ones come in two hours
    [InlineData(0, 0.2f, 8640)]
    [InlineData(3 * 3600 - 0.4, 0, 1)]
    public void New_goods_keep_to_their_three_hour_schedule(double secondsLate, float saving, int wait) =>
        Assert.Equal(wait, ShopClock.NextWait(secondsLate, saving));

    /// <summary>
    /// The limit of 10000 coins is itself still bought without a question, and one coin more asks.
    /// Gold asks even at a price of 5.
    /// </summary>
    [Theory]
    [InlineData(10000, Currency.Coins, false)]
    [InlineData(10001, Currency.Coins, true)]
    [InlineData(5, Currency.Gold, true)]
    public void An_offer_is_bought_once_and_a_dear_one_asks_first(int price, int currency, bool asks)
    {
        using var session = OpenWith(price, currency);
        var (money, cloth) = (Purse.Held(currency), Purse.Held(ItemKey.Cloth));
        session.Tap("UI_ShopItem[1]/buy_btn");
        Assert.Equal(asks, session.IsShown("twiceOkBtn"));
        if (asks)
            session.Tap("twiceOkBtn");

        session.Restart();
        // Three pieces of cloth are what OpenWith put into the offer. The sold mark must be kept
        // as well, or the same offer could be bought again after a restart.
        Assert.Equal(
            (money - price, cloth + 3, true),
            (Purse.Held(currency), Purse.Held(ItemKey.Cloth), Offers[1].IsSold)
        );
    }

    [Theory]
    [InlineData(Currency.Coins, ItemKey.Coins)]
    [InlineData(Currency.Gold, ItemKey.Gold)]
    public void A_shops_button_is_off_while_the_player_cannot_pay_the_price(int currency, string money)
    {
        // Has to be more than the account owns, as the key is expected to be off at first.
        const int Fortune = 900_000;
        using var session = OpenWith(Fortune, currency);
        var key = session.Find("UI_ShopItem[1]/buy_btn").Get<Engine.Button>();
        Assert.False(key.IsLit);
        session.Player.Bag.Gain(new(money, Fortune), PlayerItemListObj.NotInServerLog);
        // The window stays open while the money comes in; half a second lets the key follow
        // without reopening the shop.
        session.Run(0.5f);
        Assert.True(key.IsLit);
    }

    [Fact]
    public void A_yes_to_an_offer_that_has_left_the_shop_buys_nothing()
    {
        using var session = OpenWith(price: 5, Currency.Gold);
        int gold = Purse.Held(Currency.Gold);
        var due = Registry.ShelterWindows.nextShopRefreshTime;
        // Gold makes the purchase ask first, and the question is left open while the goods change
        // beneath it.
        session.Tap("UI_ShopItem[1]/buy_btn");

        session.Skip(TimeSpan.FromHours(4));
        MyHttpUtil.getServerTime();
        session.RunUntil(() => Registry.ShelterWindows.nextShopRefreshTime != due);
        session.Tap("twiceOkBtn");
        Assert.Equal((gold, false), (Purse.Held(Currency.Gold), Offers.Exists(offer => offer.IsSold)));
        // The next renewal is counted from the old due time and not from the moment the game
        // noticed it, so a late look does not shift the schedule.
        Assert.Equal(due.AddHours(3), Registry.ShelterWindows.nextShopRefreshTime);
        // The rows on the screen must show the new offers, not the ones they were built with.
        Assert.Equal(Offers, Registry.ShelterWindows.uiShopItemJsList.Select(row => row.shopItemObj));
    }

    [Fact]
    public void A_visitor_sees_the_offers_of_his_hosts_shop_but_neither_its_clock_nor_its_skins()
    {
        using var session = new Session(Account.Mid);
        session.RunUntil(() => Offers.Count > 0);
        Registry.IsVisiting = true;
        Registry.Account.ShelterShop.genNewShopList(isOwn: false);
        // An hour overdue, the clock would make the player's own shop renew its goods. On a visit
        // it must stay as it is.
        var due = Registry.ShelterWindows.nextShopRefreshTime = Registry.ServerNow.AddHours(-1);
        Registry.ShelterWindows.openShop();
        session.Run(2);

        Assert.Equal(
            Registry.Account.ShelterShop.curOtherPlayerShopList,
            Registry.ShelterWindows.uiShopItemJsList.Select(row => row.shopItemObj)
        );
        Assert.False(session.IsShown("skinBtn_shop") || session.IsShown("shopRefreshTimeTxt"));
        Assert.Equal(due, Registry.ShelterWindows.nextShopRefreshTime);
    }

    [Fact]
    public void Fourteen_boxes_become_two_better_ones_and_four_are_left_over()
    {
        using var session = new Session(Account.Mid);
        Ways.GiveMaterials(session.Player, new([new(ItemKey.WhiteStoneBox, 14)]));
        Ways.Find("box_shop")!.Walk(session);
        session.Tap("UI_BoxShopItem[0]/buy_btn");

        session.Restart();
        // Five boxes make one better box: 14 give 2 and leave 4. One tap changes as many as
        // possible.
        Assert.Equal((4, 2), (Purse.Held(ItemKey.WhiteStoneBox), Purse.Held(ItemKey.GreenStoneBox)));
    }

    private static Session OpenWith(int price, int currency)
    {
        var session = new Session(Account.Mid);
        // A new session may have no offers yet, and index 1 would then be out of range. The offer
        // is replaced before the window opens, so that the row is drawn from it. The caller
        // disposes the session.
        session.RunUntil(() => Offers.Count > 0);
        Offers[1] = new(ItemKey.Cloth, count: 3, price, currency);
        Ways.Find("shop")!.Walk(session);
        return session;
    }
}
