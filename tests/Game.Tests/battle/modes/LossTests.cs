/*
 * Checks what remains after the hero falls or his time runs out: mode flags, labels on the screen,
 * monsters, and the place where he wakes up. The tests use the session and the helpers of ModeMap,
 * and two of them put a proving map in place of the mode's own. The hero is brought down by a
 * blow, by playDead or by an expiring countdown. The session then runs until he has arrived at a
 * hub, and the state left there is examined.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class LossTests : ModeMap
{
    [Theory]
    [InlineData(MapId.Rescue, "rescue")]
    [InlineData(MapId.FirstLimitChallenge, "street")]
    [InlineData(MapId.FirstArchery, "street")]
    [InlineData(MapId.FirstSecretRealm, "realm")]
    [InlineData(MapId.MeleeArena, "arena")]
    [InlineData(MapId.FirstForest, "clearing")]
    [InlineData(MapId.GuildMine, "veins")]
    [InlineData(MapId.Graveyard, "graves")]
    [InlineData(MapId.WorldBoss, "square")]
    public void After_a_lost_run_none_of_its_effects_remain(int map, string ground)
    {
        Registry.GuildWindows ??= new();
        // State of several modes is switched on at once, whichever map the row names, so the
        // return home has to clear more than that map's own mode.
        Registry.LimitChallengeStreet = Registry.ForestDayInFight = 2;
        Registry.IsInSecretRealm = Registry.IsBreakingUpMeeting = Registry.IsInRescue = true;
        EnterProvingGround(map, ground);
        Session.Run(2);
        Assert.False(Registry.Hud.btnTopBarGrid.Object.Active);
        Registry.Hud.openBtnBar();

        Tester.WalksOn = false;
        // One death need not end a run, because the hero may be revived on the same map; he is
        // felled again until the map changes. The range check keeps this from looping forever: it
        // fails once a sixth death is counted and he is still there.
        while (Player.getCurMapId() == map)
        {
            Assert.InRange(Tester.Deaths, 0, 5);
            Blow.FellsHero();
            Registry.Hud.openJiXianBuffList(); // the button that opens the list of buffs works even while the screen is dark
            Tester.PlayUntil(() => !Registry.IsPlayerDead);
            Tester.PlayFor(1);
        }
        Session.RunUntil(() => Entrance.HasArrived);
        Session.Run(6);

        Assert.True(MapId.IsHub(Player.getCurMapId()) && Registry.Hud.btnTopBarGrid.Object.Active);
        Assert.False(Registry.Hud.KeyBar.Active || Registry.Hud.ji_xian_buff_list_main.Active);
        Assert.Equal(
            (false, false, false),
            (ModeTraits.HasCountdown, Registry.IsInRescue, Registry.IsInSecretRealm)
        );
        Assert.Equal((Player.maxHp, ""), (Player.Health, Registry.Hud.StatusLine.Text));
        Assert.DoesNotContain(
            [Registry.Hud.MapClock, Registry.Hud.SecondStatusLine, Registry.Hud.ModeBoardText],
            label => label.Object.Active
        );
        Assert.Empty(TestPlayer.Living);
    }

    [Theory]
    [InlineData(MapId.MineFloor, MapId.MineEntrance, System_Name_All.kuang_dong_1000)]
    [InlineData(MapId.FirstForest, MapId.LumberCamp, System_Name_All.go_forst)]
    public void A_fallen_hero_wakes_up_at_the_gate_through_which_he_set_out(
        int map,
        int hub,
        System_Name_All gate
    )
    {
        Travel(map);
        Registry.Hero.playDead();
        Session.RunUntil(() => Player.getCurMapId() == hub && Entrance.HasArrived);
        Session.Run(1);
        // He need not stand on the gate itself; up to three units away counts as being at it.
        Assert.InRange(Util.DistanceToPlayer(Session.TalkPoint(gate).Position), 0, 3);
    }

    [Fact]
    public void A_hero_who_survives_the_time_in_the_forest_is_not_told_that_he_has_fallen()
    {
        Registry.ForestDayInFight = 2;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        Session.Run(3);
        // A tenth of a second is left, so the countdown ends well within the one second allowed
        // below, and no blow is involved.
        Registry.Hud.ModeSecondsLeft = 0.1f;
        Session.RunUntil(() => Registry.IsPlayerDead, mostSeconds: 1);
        // Half a second after the death the toast must still be visible, while the usual screen
        // for a fallen hero must not have appeared.
        Session.Run(0.5f);
        Assert.Equal(
            (true, "战斗剩余时间不足，挑战结束"),
            (Registry.Hud.ToastText.Object.ActiveInHierarchy, Toast)
        );
        Assert.False(Registry.Hud.fallenBg.Object.Active);
        Session.RunUntil(() => Player.getCurMapId() == MapId.LumberCamp && Entrance.HasArrived);
        // This toast replaces the earlier one some time after the arrival, hence a wait and not an
        // immediate comparison.
        Session.RunUntil(() => Toast == "守林的伤不会好，下次接着打", mostSeconds: 5);
    }
}
