/*
 * Plays the subway map in a simulated session and checks the doors, fights, save points and
 * scenery of the moving train. The constructor enters the map and waits until the hero has arrived
 * and the train has started. xUnit builds the class anew for each test, so a test begins in
 * carriage 17. Carriages are numbered from 1 but their arrays from 0, so carriage 15 is
 * trainRoomArr[14]. The helpers ask Registry for the train at each use, which keeps them valid
 * after a restart.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests the ride on the train, which leads from the last carriage, number 17, to the first.</summary>
public class TrainRideTests : ModeMap
{
    public TrainRideTests()
    {
        Registry.Hud.goToMap(MapId.LastSubway, Player_in_area_id.area1);
        Session.RunUntil(() => Entrance.HasArrived && Registry.SubwayTrain is { isStart: true });
    }

    /// <summary>
    /// Reach of a carriage along X from its own position. The front lies towards smaller X, so a
    /// hero beyond the front of carriage 15 has an X below its position minus 2.8.
    /// </summary>
    private const float ToFront = 2.8f,
        ToRear = 3.6f;

    private static Map_5_subway_train_main Train => Registry.SubwayTrain!;
    private static int[] LiveCarriages =>
        [.. Enumerable.Range(1, Train.trainRoomArr.Length).Where(no => Train.trainRoomArr[no - 1].Active)];

    /// <summary>
    /// Starts one unit behind the doorway so that he comes at it straight along X, and stops once
    /// the carriage number changes. If the door is shut, the number stays as it was and the method
    /// still returns, so callers check where he is.
    /// </summary>
    private void WalkToDoor()
    {
        int from = Train.curNo;
        // The door's object stands at the front edge of the carriage
        var middleOfDoorway = new Vector2(0.1f, 1.2f);
        var door = Train.getCurRoom().Child("go_next_room")!.Position + middleOfDoorway;
        Tester.WalkTo(door + new Vector2(1, 0));
        Tester.WalkTo(door, until: () => Train.curNo != from);
    }

    [Fact]
    public void A_door_opens_when_only_two_monsters_are_left_and_shuts_behind_the_hero()
    {
        WalkToDoor();
        WalkToDoor();
        // Two doors have led from 17 to 15; this third one is shut.
        WalkToDoor();
        Assert.Equal([15], LiveCarriages);
        Assert.Equal("消灭掉大部分敌人可继续前进", Toast);

        RemoveAllBut(spared: 2);
        WalkToDoor();
        Assert.Empty(TestPlayer.Living);
        // D leads back to the rear. The door behind him must hold, and carriage 15 must not come
        // alive again.
        Session.Press(Key.D, seconds: 1);
        Assert.Equal([14], LiveCarriages);
        Assert.True(
            Registry.Hero.Position.X < Train.trainRoomArr[15 - 1].Position.X - ToFront,
            "he has gone back"
        );
        Assert.Equal((false, true), (Train.trainBuildArr[14 - 1].Active, Train.trainBuildArr[15 - 1].Active));
    }

    [Fact]
    public void A_door_opens_to_a_hero_who_has_fought_with_his_back_to_it()
    {
        WalkToDoor();
        WalkToDoor();
        WalkToDoor();
        Session.Press(Key.A, seconds: 1);
        Assert.Equal([15], LiveCarriages);

        RemoveAllBut(spared: 2);
        Session.Press(Key.A, seconds: 1);
        Assert.Equal([14], LiveCarriages);
    }

    [Fact]
    public void After_a_death_the_ride_begins_anew_and_its_fights_too()
    {
        Tester.PlayUntil(() => Train.curNo == 14);
        Blow.FellsHero();
        Tester.PlayUntil(() => Tester.Deaths > 0 && !Registry.IsPlayerDead && Train.curNo == 17);
        Assert.Equal([17], LiveCarriages);
        // The range covers carriages 1 to 16. Those entered before the death must have whole,
        // opaque roofs again.
        Assert.All(
            Train.trainBuildArr[..16],
            roof => Assert.True(roof.Active && roof.Get<Sprite>().Tint.A == 1)
        );

        Tester.PlayUntil(() => Train.curNo == 15 && TestPlayer.Living.Any());
    }

    [Theory]
    [InlineData(1, 9)]
    [InlineData(2, 2)]
    public void A_save_point_on_the_train_spares_the_hero_the_carriages_behind_it(int point, int carriage)
    {
        Player.setCurAreaSavePointId(point);
        Session.Restart();
        Session.Press(Key.D, seconds: 1.5f);
        Assert.Equal([carriage], LiveCarriages);
        Assert.InRange(Registry.Hero.Position.X - Train.getCurRoom().Position.X, -ToFront, ToRear);
        // Without the minus one this index means the carriage behind: for carriage 9 it is the
        // roof of carriage 10.
        Assert.True(Train.trainBuildArr[carriage].Active);
    }

    [Fact]
    public void A_player_who_quits_on_the_train_can_ride_it_again()
    {
        Tester.PlayUntil(() => Train.curNo == 15);
        Session.Restart();
        var player = new TestPlayer(Session);
        Assert.Equal(
            (MapId.LastSubway, Player_in_area_id.area1),
            (Player.getCurMapId(), Player.getCurAreaId())
        );
        player.PlayUntil(() => Registry.SubwayTrain is { curNo: 14 });
    }

    [Fact]
    public void A_long_pause_leaves_no_gap_in_the_tunnel()
    {
        Session.Run(5);
        // The first press pauses and the second resumes; the tunnel's two pieces must still lie
        // about 120 apart afterwards.
        Session.Back();
        Session.Run(40);
        Assert.Equal(0, Session.World.Clock.Scale);
        Session.Back();
        Session.Run(30);
        Assert.Equal(2, Train.curHoleArr.Count);
        Assert.InRange(Train.curHoleArr[0].Position.X - Train.curHoleArr[1].Position.X, 119, 121);
    }

    [Fact]
    public void A_passing_lamp_flashes_through_the_carriage_once()
    {
        int flashes = 0;
        bool wasLit = false;
        Session.BeforeFrame += () =>
        {
            bool isLit = Train
                .getCurRoom()
                .Children.Any(child => child.Active && child.Name.Contains("flash"));
            // Counts changes from dark to lit, so a flash that lasts many frames counts once.
            flashes += isLit && !wasLit ? 1 : 0;
            wasLit = isLit;
        };
        var blue = Train.defaultHole.AllBelow<Map_5_subway_light_box>().First(lamp => lamp.lightColor == 2);
        Session.RunUntil(() => blue.isPlaying);
        Session.Run(0.5f);
        Assert.True(flashes > 0);
        flashes = 0;
        Session.Run(2);
        Assert.Equal((0, false), (flashes, wasLit));
    }

    [Fact]
    public void After_the_train_ride_the_next_map_has_no_train()
    {
        Travel(MapId.Shelter);
        Assert.Null(Registry.SubwayTrain);
    }
}
