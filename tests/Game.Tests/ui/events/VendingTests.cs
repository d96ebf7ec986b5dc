/*
 * Tests the vending machine event: the run of its light, draws with tickets, login gifts, packs,
 * exchange, rebates and the settlement at the end. The timing of the light is checked on LightRun
 * alone; the other tests play a game through the window and compare the items held with the
 * counters in Machine. A single draw takes several seconds, and its ticket is used up only at the
 * end, so tests interrupt it by Back, by a restart or by the hero's death and look at the tickets
 * afterwards. After a Restart, Open has to be called before the next tap.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class VendingTests : EventWindowGame
{
    /// <summary>
    /// The two featured prizes lie in slots 0 and 6 of the machine's circle of twelve.
    /// </summary>
    private const int LastDay = 10,
        FirstFeatured = 0,
        SecondFeatured = 6;

    private static V_Activity_AutoSell_UI Window => Registry.VendingMachineWindow!;
    private static AutoSellActivityObj Machine => Registry.VendingMachineEvent!;

    protected override void Open()
    {
        // The wait for the button replaces a fixed pause, so the tap can't come before the button
        // is shown.
        Game.RunUntil(() => Window.btnOpen.Active);
        Game.Tap(Window.btnOpen);
        Game.Run(0.5f);
    }

    /// <summary>Two rounds of the light are 24 slots. The slots count from 0; -1 means that the light hasn't run yet.</summary>
    [Theory]
    [InlineData(-1, 0, 24 + 1, 4)]
    [InlineData(-1, 11, 24 + 12, 5)]
    [InlineData(3, 3, 24, 4)]
    [InlineData(0, 5, 24 + 5, 5)]
    [InlineData(10, 2, 24 + 4, 4)]
    [InlineData(6, 0, 24 + 6, 5)]
    public void The_light_makes_two_rounds_and_slows_down_before_its_slot(
        int from,
        int to,
        int steps,
        int slow
    )
    {
        var rests = LightRun.Rests(from, to);
        // There is one rest for each step. From slot 10 to slot 2 the light does 24 steps and then
        // 11, 0, 1 and 2, which makes 28. From -1 the first step only reaches slot 0, so slot 11
        // takes 24 + 12.
        Assert.Equal(steps, rests.Count);
        Assert.Equal(0.1f, rests[0]);
        Assert.Equal(slow, rests.Count(rest => rest >= 0.5f));
        // The whole run lasts 5 to 7.5 seconds. The limits of 9 seconds in the test of draws
        // depend on this.
        Assert.InRange(rests.Sum(), 5, 7.5f);
    }

    [Fact]
    public void A_draw_uses_up_its_ticket_only_when_the_prize_drops()
    {
        var session = OpenOnDay(5);
        Ways.HoldExactly(7, ItemKey.LotteryTicket);
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.MachineTab]);
        session.Tap("btnOneTicket");
        // After two seconds the light is still running. Back must not close the window then, and
        // no ticket is gone yet.
        session.Run(2);
        session.Back();
        Assert.Equal(
            (7, true, false),
            (Held(ItemKey.LotteryTicket), Window.autoSell_main.Active, Window.btnFiveTicket.Usable)
        );
        var place = Registry.Hero.Position;
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.QuestTab]);
        // A quest normally leads the hero somewhere, but during a draw he has to stay where he is.
        session.Tap("UI_AutoSellQuestItem[1]/ui_get_btn");
        session.Run(0.5f);
        Assert.Equal(place, Registry.Hero.Position);

        // The restart comes in the middle of the draw. The 7 tickets and 0 draws afterwards show
        // that a broken-off draw costs nothing.
        session.Restart();
        Open();
        Assert.Equal((7, 0), (Held(ItemKey.LotteryTicket), AutoSellActivityObj.Draws));
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.MachineTab]);
        session.Tap("btnOneTicket");
        // The button becomes usable again when the draw is over, so it serves as the sign to
        // compare tickets and draws.
        session.RunUntil(() => Window.btnOneTicket.Usable, mostSeconds: 9);
        Assert.Equal((6, 1), (Held(ItemKey.LotteryTicket), AutoSellActivityObj.Draws));
        Assert.True(Window.draw_select_alphas[Window.newBieRewardSelectIdx].Active);

        TapTwice("btnFiveTicket");
        session.Run(1);
        // Of 6 tickets one draw of five leaves 1, and the draws go from 1 to 6. The second tap
        // adds nothing.
        Assert.Equal((1, 6), (Held(ItemKey.LotteryTicket), AutoSellActivityObj.Draws));
        int[] won =
        [
            .. Enumerable.Range(0, LightRun.Slots).Where(slot => Window.draw_select_alphas[slot].Active),
        ];
        // Five different slots are lit, and exactly one of them is a featured prize.
        Assert.Equal((5, 1), (won.Length, won.Count(slot => slot is FirstFeatured or SecondFeatured)));
        Assert.All(Window.prizeTray.frames, frame => Assert.True(frame.Object.ActiveInHierarchy));

        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.RebateTab]);
        int tickets = Held(ItemKey.StoneTicket);
        TapTwice("UI_AutoSellFeedbackItem[0]/ui_receive_btn");
        session.Restart();
        Open();
        Assert.Equal(
            (tickets + 1, 1),
            (Held(ItemKey.StoneTicket), Machine.AutoSellFeedbackListObj[0].RewardTaken)
        );

        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.MachineTab]);
        session.Tap("btnOneTicket");
        Registry.Hero.playDead(); // in a chapter the fight goes on behind the window, and the hero can die
        Assert.False(Window.autoSell_main.Active);
        // This was the last ticket: 7 - 1 - 5 - 1 = 0. The draw has to finish and be paid even
        // though the hero's death has closed the window.
        session.RunUntil(() => Held(ItemKey.LotteryTicket) == 0, mostSeconds: 9);
    }

    [Fact]
    public void Each_of_five_prizes_is_heard_falling_into_the_hatch()
    {
        var session = OpenOnDay(5);
        Ways.HoldExactly(5, ItemKey.LotteryTicket);
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.MachineTab]);
        // A sound lasts many frames, and the set counts it once. A voice can also be used again
        // for a later sound, which UseCount tells apart.
        HashSet<(Engine.Voice, int)> clanks = [];
        // The listener is added before the tap so that the first clank isn't missed.
        session.BeforeFrame += () =>
            clanks.UnionWith(
                from voice in session.World.Sounds.Voices
                where voice.Name == "guan_tou"
                select (voice, voice.UseCount)
            );
        session.Tap("btnFiveTicket");
        session.Run(2);
        Assert.Equal(5, clanks.Count);
    }

    [Fact]
    public void Tapping_a_reward_twice_takes_it_only_once()
    {
        const int ticketsOfToday = 3,
            scoreOfToday = 20,
            ticketsOfPack = 3,
            scoreOfPack = 100,
            priceOfOffer = 5;
        var session = OpenOnDay(5);
        string claim = "UI_AutoSellGiftLoginItem/ui_receive_btn";
        TapTwice(claim); // the first tap takes yesterday's gift, and the second one today's
        Assert.Equal((ticketsOfToday, scoreOfToday), (Held(ItemKey.LotteryTicket), Machine.Score));
        Assert.False(Window.uiGiftLoginItemJsList.ui_receive_btn.Usable);

        session.Buy("UI_AutoSellGiftChargerItem[0]/ui_recharge_btn");
        session.RunUntil(() => Machine.AutoSellRechargeGiftListObj[0].CountedPurchases == 1);
        session.Run(1);
        // Buying only makes the pack claimable; its content comes with this second button. Two
        // taps must give it once: 3 + 3 tickets and 20 + 100 points.
        TapTwice("UI_AutoSellGiftChargerItem[0]/ui_receive_btn");
        Assert.Equal(
            (ticketsOfToday + ticketsOfPack, 1, scoreOfToday + scoreOfPack),
            (Held(ItemKey.LotteryTicket), Held(ItemKey.AdvancedExchangeTicket), Machine.Score)
        );

        int coupons = Held(ItemKey.ExchangeTicket);
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.ExchangeTab]);
        TapTwice("UI_AutoSellExchangeItem[0]/buyBtn");
        // Each pair of quick taps buys once, so four taps make two purchases for 10 coupons.
        TapTwice("UI_AutoSellExchangeItem[0]/buyBtn");
        coupons -= 2 * priceOfOffer;
        Assert.Equal(
            (coupons, 2),
            (Held(ItemKey.ExchangeTicket), Machine.AutoSellExChangeListObj[0].get_times)
        );

        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime();
        // The window stays open over midnight, and the count of purchases must go back to 0
        // without a restart.
        session.RunUntil(() => Machine.AutoSellExChangeListObj[0].get_times == 0, mostSeconds: 10);
        TapTwice("UI_AutoSellExchangeItem[0]/buyBtn");
        session.Restart();
        Open();
        // The number bought is read instead of assumed. What matters is that price and count were
        // saved together: one purchase must have cost 5 coupons, two 10.
        int bought = Machine.AutoSellExChangeListObj[0].get_times;
        Assert.Equal((coupons - bought * priceOfOffer, true), (Held(ItemKey.ExchangeTicket), bought > 0));
        Assert.True(Window.uiGiftLoginItemJsList.ui_receive_btn.Usable);
    }

    [Fact]
    public void The_end_of_the_event_closes_its_window_and_mails_each_unclaimed_reward_once()
    {
        var session = OpenOnDay(LastDay);
        // Today's login gift is claimed first so that the pack bought next is the only reward left
        // for the mail.
        TapTwice("UI_AutoSellGiftLoginItem/ui_receive_btn");
        session.Buy("UI_AutoSellGiftChargerItem[0]/ui_recharge_btn");
        session.RunUntil(() => Machine.AutoSellRechargeGiftListObj[0].CountedPurchases == 1);
        // The query is bound to this pack's items here but runs only in the last assertion, so it
        // doesn't look the pack up again after the event has ended.
        var pack = Machine.AutoSellRechargeGiftListObj[0].data.Items.Select(item => (item.Key, item.count));
        session.Run(1);
        session.Tap(Window.tabNormal[V_Activity_AutoSell_UI.RankTab]);
        session.RunUntil(() => Window.uiRankItemJsList.Count > 0);
        session.Skip(Machine.EndTime - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Window.autoSell_main.Active, mostSeconds: 5);
        session.Run(3);
        Assert.False(Window.btnOpen.Active || Registry.Hud.IsAsideForWindow);
        // The end has been handled once in the running game. After another start a day later there
        // must still be just one mail for the ranking and one for the pack.
        session.Restart(away: TimeSpan.FromDays(1));
        session.Run(3);
        var mails = SaveUtil.loadAllMail()!;
        Assert.Single(mails, mail => mail.rank_type == EventRankType.VendingMachine);
        var late = Assert.Single(mails, mail => mail.title == "活动奖励补发");
        Assert.Equal(pack, late.rewardList.Select(item => (item.Key, item.count)));
    }
}
