/*
 * Sets off the events of a test road (crossing cars, racing cars, trains, an exploding ship and a
 * flower bud) and checks when they run, whom they hurt and whether they come back. ModeMap
 * supplies the session, map, player and tester, and the constructor enters the road before each
 * test. An event starts either because the hero comes near or through its startEvent.
 * EnterAreaAgain then resets the area's events, which shows what may happen a second time.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class RoadEventTests : ModeMap
{
    // Places of the map "proving_road"
    private static readonly Vector2 Crossing = new(5.5f, 1.5f),
        RaceBegins = new(1.5f, 4.5f),
        OnRacingLane = new(20, 14.05f),
        RaceEnds = new(4.5f, 4.5f),
        OnTracks = new(20, 18.5f);

    public RoadEventTests() => EnterProvingGround(MapId.NorthWall, "road");

    /// <summary>
    /// Finds the vehicles by the start of their figure's kind and leaves out those switched off.
    /// The list is a snapshot, so it has to be asked for anew after time has passed.
    /// </summary>
    private static List<SceneObject> Driving(string kind) =>
        [
            .. Map.AllBelow<Figure>()
                .Where(figure => figure.IsSwitchedOn && figure.Kind.StartsWith(kind, StringComparison.Ordinal))
                .Select(figure => figure.Object),
        ];

    private static void EnterAreaAgain() => The<EnterAreaSetNormal>().resetCurEventArr();

    [Fact]
    public void Each_wave_of_crossing_cars_leaves_another_lane_empty()
    {
        var crossing = The<Map_15_car_event>();
        // The lowest lane, 0, lies at a height of 9
        int[] JustLeft() =>
            [
                .. Driving("cross_car")
                    .Where(car => car.Position.X < 4)
                    .Select(car => (int)car.Position.Y - 9)
                    .Order(),
            ];
        Tester.WalkTo(Crossing, until: () => crossing.isEventStart);
        Session.Run(0.5f);
        Assert.Equal(Guide.Scene, Registry.InControl);
        // Cars west of X = 4 belong to the newest wave, and a car at a height of 10.4 is in lane
        // 10 - 9 = 1. Lane 0 is empty here, then lane 1, then lane 2.
        Assert.Equal([1, 2], JustLeft());
        Session.Run(3);
        Assert.Equal([0, 0, 2, 2], JustLeft());
        Session.Run(3);
        Assert.Equal([0, 1], JustLeft());
        Assert.Equal((Guide.Player, Vector2.Zero), (Registry.InControl, Registry.Hero.Darkness.LocalPosition));

        Session.Back();
        Session.Run(20);
        Session.Back();
        // All eight cars of the three waves must still be there after the 20 seconds between the
        // two presses of Back.
        Assert.Equal(2 + 4 + 2, Driving("cross_car").Count);

        // Even with the area's events reset and the hero back at the crossing, no new cars may
        // come, and the earlier ones must have left.
        EnterAreaAgain();
        Registry.Hero.setPlayerPos(Crossing, WhoComesAlong.All);
        Session.Run(15);
        Assert.Empty(Driving("cross_car"));
    }

    [Fact]
    public void Racing_cars_hurt_the_hero_and_drive_on_after_he_has_left()
    {
        Tester.WalkTo(RaceBegins);
        long health = Player.Health;
        Registry.Hero.setPlayerPos(OnRacingLane, WhoComesAlong.Nobody);
        // The hero stands still on the lane, so his health falls without any action of his own.
        Session.RunUntil(() => Player.Health < health);

        Registry.Hero.setPlayerPos(RaceEnds, WhoComesAlong.Nobody);
        Session.Run(1);
        // Leaving must not make the cars vanish at once: they finish their way and are gone 11
        // seconds later.
        Assert.NotEmpty(Driving("race_car"));
        Session.Run(10);
        Assert.Empty(Driving("race_car"));
    }

    [Fact]
    public void The_trains_go_on_in_their_order_after_a_reset()
    {
        var trains = The<Map_2_boss_train>();
        trains.startEvent();
        Session.Run(9.9f);
        Assert.Equal(trains.train_1_start_pos.Position, trains.train_1.Position);
        Session.Run(2.1f);
        // The reset comes 12 seconds after the start, with the first train already on its way. It
        // must still reach its end.
        trains.reset();
        Session.Run(20);
        Assert.Equal(trains.train_1_end_pos.Position, trains.train_1.Position);

        trains.startEvent();
        Session.Run(4);
        // The second start goes on with train 2 instead of repeating train 1, and train 3 has to
        // wait its turn.
        Assert.Equal(32, trains.train_2.Position.X, 0.5f);
        Assert.Equal(trains.train_3_start_pos.Position, trains.train_3.Position);
    }

    [Fact]
    public void A_hero_on_the_tracks_is_told_to_run_once_the_first_train_has_set_out()
    {
        Registry.Hero.setPlayerPos(OnTracks, WhoComesAlong.Nobody);
        The<Map_2_boss_train>().startEvent();
        Session.Run(9.9f);
        Assert.False(IsTold());
        // The warning is tied to the train's start: silent at 9.9 seconds, it must come within the
        // next second.
        Session.RunUntil(IsTold, mostSeconds: 1);

        static bool IsTold() => Registry.Hud.SpeechText.Text.Contains("九。跑。");
    }

    [Fact]
    public void A_ship_that_the_hero_destroys_explodes_and_hurts_monsters()
    {
        var ship = The<Map_14_big_ship_boom>();
        var bud = The<Map_14_flower_spawn_point>();
        // Puts the bud about 3.6 units from the ship, so that the explosion reaches the flower.
        bud.Position = ship.Position + new Vector2(3, 2);
        bud.startEvent();
        var flower = TestPlayer.Living.Single();
        Registry.Hero.setPlayerPos(ship.Position - new Vector2(0, 0.6f), WhoComesAlong.Nobody);
        Session.Run(1.5f);
        // Read after the wait and just before the blows, so the loss below falls into the time of
        // the explosion.
        long health = flower.Stats.curHp;

        Session.Press(Key.Space, seconds: 1);
        Assert.True(ship.isDead);
        Assert.False(ship.atk_box.Enabled);
        // A destroyed ship must also leave the list of props in reach, besides losing its hit box.
        Assert.DoesNotContain(ship.mySortLiveUtil, Registry.PropsInReach!);
        // The explosion has to cost the flower at least a fifth of its health.
        Assert.True(flower.Stats.curHp <= health * 0.8);
    }

    [Fact]
    public void Only_one_flower_grows_from_a_bud_until_its_area_begins_anew()
    {
        var bud = The<Map_14_flower_spawn_point>();
        Tester.WalkTo(bud.Position, until: () => !bud.IsSwitchedOn);
        var flower = TestPlayer.Living.Single();
        Assert.Equal((Monster_All_Pb.flower, bud.Position), (flower.Kind, flower.Position));
        Session.RunUntil(() => flower.isAttacking);
        // The tester fights where he is and does not leave the area, which would disturb the check
        // of the bud.
        Tester.WalksOn = false;
        Tester.PlayUntil(() => flower.isDead);

        // Coming near the same bud again brings no second flower until the area's events are
        // reset.
        Registry.Hero.setPlayerPos(bud.Position - new Vector2(1, 0), WhoComesAlong.Nobody);
        Session.Run(0.5f);
        Assert.Empty(TestPlayer.Living);
        EnterAreaAgain();
        Session.Run(0.1f);
        Assert.Single(TestPlayer.Living);
    }

    [Fact]
    public void A_bud_that_flowered_before_a_save_point_stays_gone_however_often_the_hero_dies()
    {
        var bud = The<Map_14_flower_spawn_point>();
        bud.startEvent();
        Player.setCurAreaSavePointId(1);
        // Two resets stand for two deaths: a bud that survives the first as gone could still
        // return with the second.
        EnterAreaAgain();
        EnterAreaAgain();
        Assert.False(bud.IsSwitchedOn);
    }
}
