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
    public void A_key_is_off_and_its_price_red_while_the_gold_is_lacking_and_a_tap_offers_more(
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
        Assert.False(key.Refuses);
        var bag = session.Player.Bag;
        bag.Spend(ItemKey.Gold, bag.getGoldCount() - 1);
        session.Run(0.5f);
        Assert.True(key.Refuses);
        Assert.Contains(Purse.NotEnoughColour, session.Find(price).Get<Label>().Text);
        session.Tap(key);
        session.Run(0.5f);
        Assert.StartsWith("金币不足", session.Find("twiceOkTxt").Get<Label>().Text);
    }

    [Fact]
    public void A_price_in_season_points_turns_with_its_key_however_they_go()
    {
        using var session = In("pass.exchange");
        var offer = Registry.Hud.SeasonPassWindow.uiPointChangeItemJsList[0];
        Assert.Equal((false, Colour.White), (offer.buyBtn.Refuses, offer.priceLabel.Tint));
        Registry.Account.SeasonPoints = 0;
        session.Run(0.5f);
        Assert.True(offer.buyBtn.Refuses && offer.priceLabel.Tint != Colour.White);
    }

    /// <summary>A player can buy gold without leaving a shop, since the window for purchases with real money opens above it.</summary>
    [Theory]
    [InlineData("holiday.shop", "shopGoldCountLbl")]
    [InlineData("vending.shop", "shopGoldCountLbl")]
    [InlineData("bodo", "shopGoldCountLbl")]
    public void Gold_that_comes_while_a_shop_is_open_is_counted_there(string window, string count)
    {
        using var session = In(window);
        var bag = session.Player.Bag;
        bag.Gain(new(ItemKey.Gold, 60), PlayerItemListObj.NotInServerLog);
        session.Run(0.5f);
        Assert.Equal($"{bag.goldCount} 金币", session.Find(count).Get<Label>().Text);
    }

    private static Session In(string window)
    {
        var way = Ways.Find(window)!;
        var session = new Session(way.Setup with { Account = Account.Mid });
        way.ComeToItsBeginning(session);
        way.Walk(session);
        return session;
    }
}
