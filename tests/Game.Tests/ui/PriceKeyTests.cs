/*
 * Checks that buttons with a price keep up with what the player owns while a window stays open.
 * In() starts a session and walks to the window. The test then changes the gold or points behind
 * the window's back, lets half a second pass so that the window can notice, and reads the button,
 * its price or the count. Label and button are looked up by widget name or taken from the row of
 * an offer.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class PriceKeyTests
{
    [Theory]
    [InlineData("week_cards.stone_week_btn", "buy_gold_pass_btn", "gold_pass_txt")]
    [InlineData("pass_levels", "buy_level_ok_btn", "buy_level_price_txt")]
    [InlineData("blessing", "blessing_ten_btn", "ten_draw_price_txt")]
    [InlineData("bodo", "UI_Bodo_ShopItem[for gold]/buyBtn", "UI_Bodo_ShopItem[for gold]/priceLabel")]
    public void A_button_that_costs_too_much_gold_shows_a_red_price_and_offers_gold(
        string window,
        string name,
        string price
    )
    {
        using var session = In(window);
        // Chance has set the currency of each of Bodo's offers, so the test has to look for one that costs gold
        int forGold = Registry.Account.BodoShop.curBodoShopList.FindIndex(o => o.priceType == Currency.Gold);
        (name, price) = (name.Replace("for gold", $"{forGold}"), price.Replace("for gold", $"{forGold}"));
        var key = session.Find(name).Get<Button>();
        // The button has to be willing at first, or its refusal below would prove nothing about
        // the change.
        Assert.False(key.Refuses);
        var bag = session.Player.Bag;
        // Leaves exactly 1 gold: with 500 in the bag, 499 are spent.
        bag.Spend(ItemKey.Gold, bag.getGoldCount() - 1);
        session.Run(0.5f);
        Assert.True(key.Refuses);
        Assert.Contains(Purse.NotEnoughColour, session.Find(price).Get<Label>().Text);
        // A button that refuses still takes the tap and answers with the offer to buy gold.
        session.Tap(key);
        session.Run(0.5f);
        Assert.StartsWith("金币不足", session.Find("twiceOkTxt").Get<Label>().Text);
    }

    [Fact]
    public void A_button_with_a_price_in_season_points_follows_each_change_of_the_points()
    {
        using var session = In("pass.exchange");
        var offer = Registry.Hud.SeasonPassWindow.uiPointChangeItemJsList[0];
        // Makes sure that the points suffice at first and the price is white, so that both can be
        // seen to change.
        Assert.Equal((false, Colour.White), (offer.buyBtn.Refuses, offer.priceLabel.Tint));
        Registry.Account.SeasonPoints = 0;
        session.Run(0.5f);
        Assert.True(offer.buyBtn.Refuses && offer.priceLabel.Tint != Colour.White);
    }

    [Theory]
    [InlineData("holiday.shop", "shopGoldCountLbl")]
    [InlineData("vending.shop", "shopGoldCountLbl")]
    [InlineData("bodo", "shopGoldCountLbl")]
    public void Gold_bought_while_a_shop_is_open_can_be_spent_there_at_once(string window, string count)
    {
        using var session = In(window);
        var bag = session.Player.Bag;
        // The gold goes straight into the bag, without a call to the shop, so the shop has to
        // notice it by itself.
        bag.Gain(new(ItemKey.Gold, 60), PlayerItemListObj.NotInServerLog);
        session.Run(0.5f);
        Assert.Equal($"{bag.goldCount} 金币", session.Find(count).Get<Label>().Text);
    }

    /// <summary>
    /// Starts a session with the mid account in place of the way's own, goes to where the way
    /// begins and walks it. The caller owns the session and has to dispose it.
    /// </summary>
    private static Session In(string window)
    {
        var way = Ways.Find(window)!;
        var session = new Session(way.Setup with { Account = Account.Mid });
        way.ComeToItsBeginning(session);
        way.Walk(session);
        return session;
    }
}
