/*
 * Leads the hero through a small realm map to check the order of elite, box and exit, the credit
 * for a floor of the headquarters, and the lanes of cars. EnterRealm chooses the variant and
 * travels; the tests then steer with Tester and fetch parts of the map through The, which takes
 * the first component of its type. The places are fixed coordinates of the proving map, so moving
 * things there means adapting them.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class RealmTests : ModeMap
{
    // Places of the map "proving_realm"
    private static readonly Vector2 EliteFight = new(6.5f, 5.5f),
        BesideLanes = new(5, 4),
        OnNorthernLane = new(5, 3.2f);

    /// <summary>
    /// Exactly one of the flags for the meeting and the headquarters is true, and it selects the
    /// variant. They are set before the travel, so they already hold when the map starts.
    /// </summary>
    private void EnterRealm(bool isFirstVariant)
    {
        (Registry.IsInSecretRealm, Registry.IsBreakingUpMeeting, Registry.IsInHeadquarters) = (
            true,
            isFirstVariant,
            !isFirstVariant
        );
        EnterProvingGround(MapId.FirstSecretRealm, provingGround: "realm");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_box_opens_after_the_elite_and_the_exit_after_the_box(bool isFirstVariant)
    {
        EnterRealm(isFirstVariant);
        var box = The<M_Mi_Jing_Reward_Box>();
        Assert.Same(box.Object, WayAhead.LeadsTo);
        // The first visit comes while the elite lives: the box must refuse, say why, and leave the
        // way out dark.
        Tester.WalkTo(box.Position);
        Assert.Equal((false, "先消灭掉所有精英怪后可打开物资箱"), (box.isOpen, Toast));
        Assert.Equal((isFirstVariant, !isFirstVariant), (box.shine_A.Active, box.shine_B.Active));
        Assert.False(IsWayOutLit());

        Tester.PlayUntil(() => !TestPlayer.Living.Any());
        Registry.Hud.ModeSecondsLeft = 2; // in the headquarters the hero dies when this time is up, unless he has opened the box
        Touch(box);
        // Three seconds outlast the two left on the countdown, so in the headquarters the hero
        // survives only because the box is open.
        Session.Run(3);
        Assert.False(Registry.IsPlayerDead);
        Assert.Equal(
            (isFirstVariant, !isFirstVariant),
            (box.open_type_img_A.Active, box.open_type_img_B.Active)
        );
        Assert.Same(The<V_Go_Next_Map>().Object, WayAhead.LeadsTo);
        Assert.True(IsWayOutLit());
        Tester.PlayUntil(() => Player.getCurMapId() != MapId.FirstSecretRealm);

        bool IsWayOutLit() => The<WayLight>().Object.Get<Effect>().Enabled;
    }

    [Fact]
    public void A_floor_of_the_headquarters_counts_as_passed_as_soon_as_its_elites_are_dead()
    {
        EnterRealm(isFirstVariant: false);
        int floor = PlayerAccount.HeadquartersFloorsPassed;
        // The floor in fight is one above the record, so passing it raises the record by one.
        PlayerAccount.HeadquartersFloorInFight = floor + 1;
        Tester.WalkTo(EliteFight);
        Assert.Equal(floor, PlayerAccount.HeadquartersFloorsPassed);
        RemoveAllBut(spared: 0);
        Session.Run(1);
        // Restarted without touching the box, to show that the floor was already credited and is
        // kept.
        Session.Restart();
        Assert.Equal(floor + 1, PlayerAccount.HeadquartersFloorsPassed);
    }

    [Fact]
    public void Each_wave_of_cars_leaves_another_lane_free_and_a_car_hurts_the_hero()
    {
        EnterRealm(isFirstVariant: true);
        var lanes = The<Map_MiJing_car_event>();
        Tester.WalkTo(BesideLanes);
        Session.Run(0.5f);
        List<int> free = [];
        for (int wave = 0; wave < 6; wave++)
        {
            Session.Run(5);
            var cars = Map.Subtree()
                .Where(car => car.Active && car.Name.StartsWith("lane_car") && car.Position.X > 11);
            // Finds the first lane whose start has no car at the same height, or -1 if none is
            // free. The exact comparison of Y works only while cars keep the height of their
            // starting point.
            free.Add(
                Array.FindIndex(
                    lanes.startPointArr,
                    lane => !cars.Any(car => car.Position.Y == lane.Position.Y)
                )
            );
        }
        // The free lane swings to and fro: 0, 1, 2, then back over 1 to 0. One entry stems from
        // five seconds of play, so another rhythm of waves would repeat or skip entries.
        Assert.Equal([0, 1, 2, 1, 0, 1], free);
        Assert.Equal(Player.maxHp, Player.Health);

        Tester.WalkTo(OnNorthernLane);
        // The lane may be the free one at first, but successive waves free different lanes, so a
        // car should come in time.
        Session.RunUntil(() => Player.Health < Player.maxHp, mostSeconds: 15);
    }
}
