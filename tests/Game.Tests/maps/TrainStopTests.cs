/*
 * Checks the tram that brings the hero to the ring road and his later jump onto a train. The
 * constructor puts the scene "proving_trains" in place of the map before it goes there, then waits
 * until the hero's parent is the tram, so each test begins aboard. While a ride or jump runs,
 * Guide.Scene has control, and the tests use the change of control to tell the stages apart.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public class TrainStopTests : ModeMap
{
    private static readonly Vector2 JumpingPlace = new(15.1f, 3.5f);

    /// <summary>At this time after the hero's arrival at the platform's edge, the screen is dark.</summary>
    private const float SecondsIntoTheDark = 12;

    public TrainStopTests()
    {
        Session.World.Scenes.Substitute(MapScenes.Of(MapId.RingRoad), by: "proving_trains");
        Registry.Hud.goToMap(MapId.RingRoad, Player_in_area_id.area0);
        Session.RunUntil(() => Registry.Hero.Object.Parent!.Name == "tram");
    }

    /// <summary>
    /// Having control is not enough: he must move more than 0.2 within 0.3 seconds of W, so the
    /// caller has to leave him where the way up is free.
    /// </summary>
    private void AssertHeWalks()
    {
        var from = Registry.Hero.Position;
        Session.Press(Key.W, seconds: 0.3f);
        Assert.True(Vector2.Distance(from, Registry.Hero.Position) > 0.2f, "he can't move");
        // One of these objects enters zones, and the other is stopped by walls
        Assert.True(Registry.Hero.Feet.Active && Registry.Hero.Object.Child("feet")!.Active);
    }

    private void GoToTheEdge()
    {
        // The tram ride is under Guide.Scene too, so without this wait the walk's end condition
        // would hold at once.
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Tester.WalkTo(JumpingPlace, until: () => Registry.InControl == Guide.Scene);
    }

    [Fact]
    public void The_tram_carries_the_hero_past_all_walls_and_sets_him_down()
    {
        Session.Press(Key.W, seconds: 10);
        Assert.Equal(Guide.Scene, Registry.InControl);
        // Ten seconds of W have not shifted him from his place on the tram, which is his parent.
        Assert.Equal(new Vector2(0, 0.1f), Registry.Hero.Object.LocalPosition);

        Session.Run(1.2f);
        var tramStop = new Vector2(11, 3.6f);
        Assert.True(Vector2.Distance(tramStop, Registry.Hero.Position) < 0.01f);
        AssertHeWalks();
    }

    [Fact]
    public void After_a_death_the_hero_stands_at_his_save_point_and_does_not_ride_again()
    {
        var savePoint = new Vector2(9, 6);
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Tester.WalkTo(savePoint, until: () => Player.getCurAreaSavePointId() == 1);
        Tester.WalksOn = false;
        Blow.FellsHero();
        Tester.PlayUntil(() => !Registry.IsPlayerDead);
        Session.RunUntil(() => Registry.OpenChoice == ChooseKind.GoOnAfterDeath);
        Session.Tap("chooseBtn2");
        Session.Run(0.5f);
        if (Registry.Hud.IsAsideForWindow)
            Session.Back();
        // These three seconds give a second ride time to show: it would carry him off the save
        // point.
        Session.Run(3);

        Assert.True(Vector2.Distance(savePoint, Registry.Hero.Position) < 0.1f);
        AssertHeWalks();
    }

    [Fact]
    public void A_player_who_travels_away_in_the_middle_of_the_ride_can_walk_again()
    {
        Session.Run(3);
        Travel(MapId.Shelter);
        Session.Run(10);
        AssertHeWalks();
    }

    [Fact]
    public void The_hero_jumps_onto_the_train_while_the_screen_is_dark()
    {
        GoToTheEdge();
        Session.RunUntil(() => Registry.Hero.TravelCover.Tint.A == 1);
        // The jumping place is at X 15.1, so he is still at the edge when the cover has become
        // fully opaque.
        Assert.True(Registry.Hero.Position.X < 16);

        Session.Run(2.5f);
        Assert.Equal((Player_in_area_id.area1, 0), (Player.getCurAreaId(), Registry.Hero.TravelCover.Tint.A));
        AssertHeWalks();
        Session.Run(30);
        // After half a minute there are three or four pieces of tunnel, so they neither run out
        // nor pile up.
        Assert.InRange(The<Map_5_subway_train_main_out>().curHoleArr.Count, 3, 4);
    }

    [Fact]
    public void A_hero_who_is_revived_at_the_edge_gets_the_next_train()
    {
        GoToTheEdge();
        Session.Run(SecondsIntoTheDark);
        Registry.Hero.playDead();
        Session.Run(1);
        Registry.Hud.reliveByAd(isEarned: true);
        // The wait is limited to 18 seconds, so a next train that does not come fails the test.
        Session.RunUntil(
            () => Player.getCurAreaId() == Player_in_area_id.area1 && Registry.InControl != Guide.Scene,
            mostSeconds: 18
        );
        AssertHeWalks();
    }

    [Fact]
    public void A_player_who_leaves_in_the_dark_sees_the_next_map()
    {
        GoToTheEdge();
        Session.Run(SecondsIntoTheDark);
        Travel(MapId.Shelter);
        Session.Run(6);
        // He left while the cover was dark; nothing of the jump he broke off may keep the new map
        // hidden.
        Assert.Equal(0, Registry.Hero.TravelCover.Tint.A);
        AssertHeWalks();
    }
}
