/*
 * Plays the rescue of survivors on a proving map: freeing them, leading them to the tent, being
 * paid, and the ways in which a run ends or starts afresh. The constructor enters the map and
 * keeps its Map_1300_Event. Begin starts a run, FreeSurvivor makes one survivor follow the hero,
 * and FetchSurvivor also brings him to the tent. EscortedSurvivor in the Registry links these
 * steps: it is set while someone follows and null again after the handover. Begin can be called
 * repeatedly, and some tests use this to replace or follow up a run.
 */
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class RescueTests : ModeMap
{
    private static readonly Vector2 Tent = new(10, 1.6f),
        PoisonFog = new(14, 2),
        SandFog = new(18, 2);
    private readonly Map_1300_Event _rescue;

    public RescueTests()
    {
        EnterProvingGround(MapId.Rescue, provingGround: "rescue");
        _rescue = Map.Get<Map_1300_Event>();
    }

    private int Thanks => (int)Player.Bag.getItemCount(ItemKey.ThanksPoints);

    /// <summary>
    /// Starts the event directly, without talking at the tent's door. A positive secondsAgo moves
    /// the start into the past: 3600 makes the run an hour long at once, without an hour of play.
    /// </summary>
    private void Begin(float secondsAgo = 0)
    {
        Registry.RewardWindows.LimitOrRescueSince = Session.World.Clock.Now - secondsAgo;
        (Registry.IsInRescue, Registry.RescuedSurvivors) = (true, 0);
        Registry.Hud.MapClock.Object.Active = true;
        _rescue.startEvent();
        // Slightly longer than RearmSeconds, so that this interval is over before the hero acts.
        Session.Run(Map_1300_Event.RearmSeconds + 0.1f);
    }

    private void FreeSurvivor()
    {
        // The list can still hold survivors who are gone, hence the filter; First throws if nobody
        // is waiting.
        var survivor = _rescue.npcList.First(waiting => waiting.Exists);
        Tester.WalkTo(survivor.Position - new Vector2(0, 0.5f));
        // Must come before the talk, because a pen does not open while three monsters live.
        RemoveAllBut(spared: 0);
        Session.Talk(survivor.Get<M_Can_Talk>());
        Tester.PlayUntil(() => Registry.EscortedSurvivor != null);
    }

    private void FetchSurvivor()
    {
        FreeSurvivor();
        Tester.WalkTo(Tent);
        Session.RunUntil(() => Registry.EscortedSurvivor == null, mostSeconds: 1);
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 5, false)]
    [InlineData(3600, 0, false)] // a run of an hour or more never counts as the best
    public void Three_survivors_at_the_tent_end_the_run(float secondsAgo, int best, bool isNewBest)
    {
        // A best of 0 stands for no record yet, so the first row sets one. A best of 5 cannot be
        // beaten, because the three trips take longer than five seconds.
        PlayerAccount.BestRescueSeconds = best;
        int thanks = Thanks;
        Begin(secondsAgo);
        Assert.Equal(
            (1, Map_1300_Event.WaitingSurvivors),
            (Shown(_rescue.block_arr), Shown(_rescue.spawnNpcPosArr))
        );
        // A visit to the tent without a survivor must pay nothing.
        Tester.WalkTo(Tent);
        Session.Run(1);
        Assert.StartsWith("战斗用时: ", Registry.Hud.MapClock.Text);
        Assert.Equal(thanks, Thanks);

        FetchSurvivor();
        Assert.Equal(
            (thanks + Map_1300_Event.ThanksForOne, Map_1300_Event.WaitingSurvivors - 1),
            (Thanks, Shown(_rescue.spawnNpcPosArr))
        );
        FetchSurvivor();
        FetchSurvivor();
        Session.Run(1);

        // Each survivor pays ThanksForOne, and the third also completes the run, which adds
        // ThanksForAll once.
        int earned = 3 * Map_1300_Event.ThanksForOne + Map_1300_Event.ThanksForAll;
        Assert.Equal((thanks + earned, false, ""), (Thanks, Registry.IsInRescue, Registry.Hud.MapClock.Text));
        // Looks at whether the record changed at all, since the exact time of the run is not known
        // beforehand.
        Assert.Equal(isNewBest, PlayerAccount.BestRescueSeconds != best);
        Assert.Equal("极限营救成功", Registry.Hud.TitleOfResult.Text);
        Touch(The<M_Ji_Xian_Reward_Box>());
        Assert.True(The<M_Ji_Xian_Reward_Box>().isOpen);
    }

    [Fact]
    public void The_arrow_leads_to_a_survivor_and_then_to_the_tent()
    {
        Begin();
        Assert.Contains(WayAhead.LeadsTo, _rescue.spawnNpcPosArr.Where(spot => spot.Active));
        FreeSurvivor();
        Session.Frame();
        // While a survivor follows, the arrow must point at the tent's door and no longer at a
        // waiting place.
        Assert.Equal(_rescue.door, WayAhead.LeadsTo);
        Tester.WalkTo(Tent);
        Session.RunUntil(() => Registry.EscortedSurvivor == null, mostSeconds: 1);
        var waiting = _rescue.spawnNpcPosArr.Where(spot => spot.Active).ToList();
        Assert.Contains(WayAhead.LeadsTo, waiting);

        // Picks a waiting place that the arrow does not point at, so at least two must be left.
        // With the hero set down just below it, the arrow has to change over to it.
        var met = waiting.Last(spot => spot != WayAhead.LeadsTo);
        Registry.Hero.setPlayerPos(met.Position - new Vector2(0, 0.6f), WhoComesAlong.Nobody);
        Session.Run(1);
        Assert.Same(met, WayAhead.LeadsTo);
    }

    [Fact]
    public void A_player_who_quits_in_the_middle_of_a_rescue_reads_at_home_that_it_is_over()
    {
        Begin();
        Session.Restart();
        Session.Run(3);
        Assert.Equal((MapId.Shelter, "上次是在外面离开的，那一场已经结束"), (Player.getCurMapId(), Toast));
    }

    [Fact]
    public void The_door_of_the_tent_offers_a_rescue_only_while_none_is_running()
    {
        Tester.WalkTo(Tent);
        Assert.True(Registry.Hud.TalkKey.Active);
        Begin();
        Assert.False(Registry.Hud.TalkKey.Active);
    }

    [Fact]
    public void A_reward_left_in_its_box_is_paid_when_the_next_run_begins()
    {
        Begin();
        for (int rescued = 0; rescued < RescueMission.SurvivorsToRescue; rescued++)
            FetchSurvivor();
        const int coinsInBox = 1000;
        // The box of the finished run is left closed. The next Begin must pay its 1000 coins, and
        // the one after that must add nothing, so the same sum is expected twice.
        int withReward = Purse.Held(Currency.Coins) + coinsInBox;
        Begin();
        Assert.Equal(withReward, Purse.Held(Currency.Coins));
        Begin();
        Assert.Equal(withReward, Purse.Held(Currency.Coins));
    }

    [Fact]
    public void A_new_run_has_new_survivors_and_travelling_away_ends_it()
    {
        Begin();
        FreeSurvivor();
        // Copied, so that the new run cannot change the list of the old survivors.
        var first = _rescue.npcList.ToList();
        Begin();
        // The survivor freed in the old run must no longer follow: reaching the tent hands nobody
        // over, and the count stays 0.
        Tester.WalkTo(Tent);
        Session.Run(1);
        Assert.Equal(0, Registry.RescuedSurvivors);
        Assert.DoesNotContain(first, survivor => survivor.Exists);
        Assert.Equal(Map_1300_Event.WaitingSurvivors, _rescue.npcList.Count);

        // Entering the fog first gives the journey a fog kind to reset.
        Tester.WalkTo(PoisonFog);
        Travel(MapId.Shelter);
        Assert.Equal((false, 0), (Registry.IsInRescue, Registry.RescueFogKind));
    }

    [Fact]
    public void The_screen_names_the_fog_round_the_player_and_poison_fog_hurts()
    {
        Begin();
        PlayerAccount.RescueLevel = 20;
        var label = Registry.Hud.HandicapLines[0];
        Tester.WalkTo(SandFog);
        Assert.Contains("沙尘领域", label.Text);

        Tester.WalkTo(PoisonFog);
        Assert.Contains("毒气领域", label.Text);
        // Read once the hero is in the fog, so the loss that follows happens there; it must come
        // within four seconds.
        long health = Player.Health;
        Session.RunUntil(() => Player.Health < health, mostSeconds: 4);

        Tester.WalkTo(Tent);
        Assert.Equal((0, false), (Registry.RescueFogKind, label.Object.Active));
    }

    [Fact]
    public void A_pen_stays_shut_while_three_monsters_live()
    {
        Begin();
        var latch = The<M_1300_go_next>();
        Tester.WalkTo(latch.Position - new Vector2(0.4f, 0));
        // Switched on means that the pen is still shut, and the toast gives the reason.
        Assert.Equal((true, "消灭掉附近敌人后可营救幸存者"), (latch.IsSwitchedOn, Toast));

        // Two is the largest number of monsters that lets the pen open.
        RemoveAllBut(spared: 2);
        // The hero steps back and returns, so that the latch meets a fresh approach after the
        // monsters are gone.
        Tester.WalkTo(latch.Position - new Vector2(2, 0));
        Tester.WalkTo(latch.Position - new Vector2(0.4f, 0));
        Assert.False(latch.IsSwitchedOn);
    }
}
