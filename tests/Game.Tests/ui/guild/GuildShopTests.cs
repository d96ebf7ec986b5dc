/*
 * Tests the guild shop's offers, from paying with points or gold to gifts bought for real money.
 * OpenWith puts a chosen offer in the first place and opens the window, so row 0 is the offer
 * under test. Restarts show what was saved.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class GuildShopTests
{
    private const int Points = 100;

    /// <summary>
    /// The tests build their offers before a session exists, so the tables are loaded first.
    /// </summary>
    public GuildShopTests() => TestGame.LoadTables();

    private static V_Guild_Shop_UI Window => Registry.GuildWindows.ShopWindow;
    private static Guild_ShopService Shop => Registry.Account.GuildShop;

    [Theory]
    [InlineData(Currency.GuildPoints, 60)]
    [InlineData(Currency.Gold, 60)]
    public void An_offer_is_paid_for_once_and_is_gone_after_a_restart(int currency, int price)
    {
        using var session = OpenWith(new(ItemKey.Cloth, count: 3, price, currency));
        var (money, cloth) = (Purse.Held(currency), Purse.Held(ItemKey.Cloth));
        session.Tap("UI_Guild_ShopItem[0]/buyBtn");
        Window.uiShopItemJsList[1].Choose(); // the question still means the first offer
        session.Tap("twiceOkBtn");
        // Buying the sold offer again must change nothing; the sums after the restart allow for
        // one payment and three pieces of cloth.
        Window.uiShopItemJsList[0].buyNow();
        Assert.True(session.IsShown("UI_Guild_ShopItem[0]/hasBuyLbl"));

        session.Restart();
        Assert.Equal((money - price, cloth + 3), (Purse.Held(currency), Purse.Held(ItemKey.Cloth)));
        Assert.DoesNotContain(Shop.curGuildShopList, offer => offer.ItemKeyOnOffer == ItemKey.Cloth);
    }

    [Fact]
    public void A_player_with_too_few_points_cannot_buy()
    {
        // One point short of the price, so the purchase must stop before the question is even
        // asked.
        using var session = OpenWith(new(ItemKey.Cloth, count: 3, price: Points + 1, Currency.GuildPoints));
        session.Tap("UI_Guild_ShopItem[0]/buyBtn");
        Assert.False(session.IsShown("twiceOkBtn"));
        Assert.Equal((Points, 0), (GuildData.PointsToSpend(), Purse.Held(ItemKey.Cloth)));
    }

    [Fact]
    public void A_gift_that_was_paid_for_stays_when_new_offers_come_and_can_be_fetched_once()
    {
        var gift = new ShopItemObj(
            ItemKey.Cloth,
            count: 3,
            ShopItemObj.ComesWithPurchase,
            ShopItemObj.ForCharge
        );
        gift.SetPurchaseAndEnd(yuan: "30", end: default);
        using var session = OpenWith(gift);
        int cloth = Purse.Held(ItemKey.Cloth);
        // The amount matches the gift's price, which marks it as paid for and waiting to be
        // fetched.
        Shop.checkDoCharge(yuan: "30");
        Assert.True(session.IsShown("buyBtnNewIcon"));

        // Two refreshes are allowed, counted 2 and then 1. At 0 the button no longer raises the
        // question.
        for (int left = 2; left > 0; left--)
        {
            Assert.Equal(left, Window.curRefreshCount);
            session.Tap("uiRefreshBtn");
            session.Tap("twiceOkBtn");
        }
        session.Tap("uiRefreshBtn");
        Assert.False(session.IsShown("twiceOkBtn"));

        // New offers may have moved the gift to another row, so it is found by its state.
        var row = Window.uiShopItemJsList.Single(row => row.shopItemObj.IsWaitingForPlayer);
        session.Tap(row.buyBtn);
        // A second click on the same row must not hand out the cloth again.
        row.clickBuyItem();
        Assert.Equal(cloth + 3, Purse.Held(ItemKey.Cloth));
        session.Restart();
        Assert.DoesNotContain(Shop.curGuildShopList, offer => offer.IsWaitingForPlayer);
    }

    private static Session OpenWith(ShopItemObj first)
    {
        var session = new Session(
            new SessionSetup { Account = Account.Mid, Prepare = _ => GuildData.addContribution(Points) }
        );
        // The offer is replaced before the window opens, so that the rows are built from it.
        Shop.curGuildShopList[0] = first;
        Ways.Find("guild_shop")!.Walk(session);
        return session;
    }
}
