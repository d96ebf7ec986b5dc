/*
 * Plays the supply packs that are limited per day and the packs for Sunday and Monday, through the
 * same buttons a player uses. Many purchases are a tap followed at once by a direct call of the
 * click handler, so two clicks fall before the game runs on, and only one may count. Days pass
 * either by a restart after an absence or by moving the clock under a running game. After a
 * restart the windows must be fetched from Registry again.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SupplyTests
{
    private const int Science = V_Pack_Sell_UI.SciencePacks;

    [Fact]
    public void Twelve_packs_of_a_kind_are_sold_a_day_and_then_their_button_disappears()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("supplies.btn_for_type_2")!.Walk(session);
        var packs = Registry.Hud.SupplyPackWindow;
        // Without coins the tap may raise neither the count in the save nor the one in the window.
        Ways.HoldExactly(0, ItemKey.Coins);
        session.Tap("buyBtn");
        session.Run(1);
        Assert.Equal((0, 0), (SaveUtil.loadPackSellCount(Science), packs.curCount));

        Ways.HoldExactly(9_000_000, ItemKey.Coins);
        Ways.HoldExactly(9_000_000, ItemKey.Gold);
        for (int bought = 1; bought <= V_Pack_Sell_UI.PacksADay; bought++)
        {
            // Currency, price and contents are read before the tap, because the window moves on to
            // the next pack after a sale.
            var (kind, price) = (packs.price_type, packs.price_show);
            int money = Purse.Held(kind);
            var first = packs.rewardList[0];
            int held = Purse.Held(first.Key),
                count = first.count;
            session.Tap("buyBtn");
            packs.buyBtnClick();
            Assert.Equal(
                (money - price, held + count, bought),
                (Purse.Held(kind), Purse.Held(first.Key), SaveUtil.loadPackSellCount(Science))
            );
            // If the next pack costs another currency, the button must still be locked 0.7 seconds
            // after the sale. The further second lets it open again for the next round.
            session.Run(0.7f);
            if (packs.price_type != kind)
                Assert.False(packs.buyBtn.Usable);
            session.Run(1);
        }
        Assert.False(packs.btn_for_type_2.Active);
        // The limit must also hold when the window is opened by code and not by its button, which
        // has disappeared.
        session.Tap("btn_close");
        packs.openPackSellMain(Science);
        Assert.False(packs.pack_sell_main.Active);

        session.Restart(away: TimeSpan.FromDays(1));
        session.Run(2);
        Ways.Find("supplies.btn_for_type_2")!.Walk(session);
        Assert.Equal("今日 0/12", Registry.Hud.SupplyPackWindow.ladder_txt.Text);
    }

    [Fact]
    public void Sunday_gives_one_pack_and_Monday_three()
    {
        const int saturday = 6;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = saturday });
        session.Run(2);
        var weekend = Registry.Hud.WeekendSupplies;
        string Key() => $"{weekend.btnOpenTxt.Text} {weekend.btnOpen.Active} {weekend.btnRedDot.Active}";
        void Tomorrow()
        {
            session.Restart(away: TimeSpan.FromDays(1));
            session.Run(2);
            // Key and Take read this variable each time they are called, so setting it anew here
            // is enough to make them use the restarted game's window.
            weekend = Registry.Hud.WeekendSupplies;
        }
        // Returns how many steps two quick clicks moved the gift on: 1 for a pack taken, 0 for a
        // refusal. A result of 2 would mean that both clicks had paid.
        int Take()
        {
            int step = weekend.curGetStep;
            session.Tap("buyBtn");
            weekend.buyBtnClick();
            session.Run(1.5f);
            return weekend.curGetStep - step;
        }

        Assert.Equal("周日补给 True False", Key());
        session.Tap("V_GIFTBAG_Sun_Mon/btnOpen");
        session.Run(0.5f);
        Assert.Equal(0, Take());

        Tomorrow();
        Assert.Equal("周日补给 True True", Key());
        session.Tap("V_GIFTBAG_Sun_Mon/btnOpen");
        session.Run(0.5f);
        Assert.Equal((1, 0), (Take(), Take()));
        Assert.Equal("周一补给 True False", Key());

        Tomorrow();
        Ways.HoldExactly(6_000, ItemKey.Coins); // the second pack costs this, and the third one 120 gold
        Ways.HoldExactly(0, ItemKey.Gold);
        session.Tap("V_GIFTBAG_Sun_Mon/btnOpen");
        session.Run(0.5f);
        // Tuple elements are evaluated from left to right, so these are three attempts in order.
        // The first pack is free, the second uses up the 6,000 coins, and the third fails for want
        // of gold.
        Assert.Equal((1, 1, 0), (Take(), Take(), Take()));
        session.Tap("twiceCancelBtn");
        Ways.HoldExactly(120, ItemKey.Gold);
        session.Run(0.5f);
        Assert.Equal((1, 0), (Take(), Purse.Held(ItemKey.Gold)));
        Assert.False(weekend.btnOpen.Active);

        Tomorrow();
        Assert.False(weekend.btnOpen.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void At_midnight_Mondays_pack_replaces_Sundays(bool isInChapter)
    {
        const int sunday = 7;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = sunday });
        session.Run(2);
        if (isInChapter)
        {
            Registry.Hud.goToMap(MapId.MinePit, Player_in_area_id.area0);
            session.Run(6);
        }
        session.Tap("V_GIFTBAG_Sun_Mon/btnOpen");
        session.Run(0.5f);
        var weekend = Registry.Hud.WeekendSupplies;
        Assert.Equal("week_day_bonus_7_1", weekend.rewardRoot.Key);

        // The clock moves under the running game with the window still open. The game learns of
        // the new day only by asking for the server's time.
        session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime();
        session.Run(5);
        Assert.Equal("week_day_bonus_1_1", weekend.rewardRoot.Key);
        session.Tap("buyBtn");
        session.Run(1.5f);
        Assert.Equal("week_day_bonus_1_2", weekend.rewardRoot.Key);
    }
}
