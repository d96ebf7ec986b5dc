using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class PriceKeyTests
{
    [Theory]
    [InlineData("week_cards.stone_week_btn", "buy_gold_pass_btn")]
    [InlineData("pass_levels", "buy_level_ok_btn")]
    [InlineData("blessing", "blessing_ten_btn")]
    [InlineData("bodo", "UI_Bodo_ShopItem[0]/buyBtn")]
    public void A_key_is_off_while_its_gold_is_lacking_and_a_tap_offers_more(string window, string name)
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup with { Account = Account.Late });
        way.ComeToItsBeginning(session);
        way.Walk(session);
        var key = session.Find(name).Get<Button>();
        Assert.False(key.Refuses);
        var bag = session.Player.itemListObj;
        bag.Spend(ItemKey.Gold, bag.getGoldCount() - 1);
        session.Run(0.5f);
        Assert.True(key.Refuses);
        session.Tap(key);
        session.Run(0.5f);
        Assert.StartsWith("金币不足", session.Find("twiceOkTxt").Get<Label>().Text);
    }
}
