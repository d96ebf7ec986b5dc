using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class PriceKeyTests
{
    [Theory]
    [InlineData("week_cards.stone_week_btn", "buy_gold_pass_btn", "gold_pass_txt")]
    [InlineData("pass_levels", "buy_level_ok_btn", "buy_level_price_txt")]
    [InlineData("blessing", "blessing_ten_btn", "ten_draw_price_txt")]
    [InlineData("bodo", "UI_Bodo_ShopItem[0]/buyBtn", "UI_Bodo_ShopItem[0]/priceLabel")]
    public void A_key_is_off_and_its_price_red_while_the_gold_is_lacking_and_a_tap_offers_more(
        string window,
        string name,
        string price
    )
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup with { Account = Account.Mid });
        way.ComeToItsBeginning(session);
        way.Walk(session);
        var key = session.Find(name).Get<Button>();
        Assert.False(key.Refuses);
        var bag = session.Player.itemListObj;
        bag.Spend(ItemKey.Gold, bag.getGoldCount() - 1);
        session.Run(0.5f);
        Assert.True(key.Refuses);
        Assert.Contains(Purse.Short, session.Find(price).Get<Label>().Text);
        session.Tap(key);
        session.Run(0.5f);
        Assert.StartsWith("金币不足", session.Find("twiceOkTxt").Get<Label>().Text);
    }
}
