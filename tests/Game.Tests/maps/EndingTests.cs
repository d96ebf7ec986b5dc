/*
 * Plays the end of the story: the last boss, the farewell and the film at the space station, the
 * rocket's start, and the lifts that lead up to a boss. The local helper The travels to a map,
 * waits out its opening scene and switches off the spawn areas; ComeUpTo also puts the hero just
 * below the wanted object. Tests that need a fight switch its area on again by name.
 * AssertPlaysOnInShelter is the common check that the player has the screen back after a film,
 * however it ended.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class EndingTests : ModeMap
{
    /// <summary>
    /// Standing here brings out the two enemies of the area "little_boss_feet" once that area is
    /// switched on.
    /// </summary>
    private static readonly Vector2 AtRocketsFeet = new(13.9f, 30);

    /// <summary>
    /// The second before the wait gives an opening scene the chance to begin; without it the wait
    /// could end before the scene has started. The component itself then comes from the overload
    /// without a map.
    /// </summary>
    private T The<T>(int map)
        where T : Component
    {
        Travel(map);
        Session.Run(1);
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        // Keeps enemies from disturbing tests that are about something else.
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        return The<T>();
    }

    /// <summary>
    /// Leaves the hero 1.4 below the object, so that the test itself makes the last step that sets
    /// things off.
    /// </summary>
    private T ComeUpTo<T>(int map)
        where T : Component
    {
        var place = The<T>(map);
        Registry.Hero.setPlayerPos(place.Position - new Vector2(0, 1.4f), WhoComesAlong.All);
        Session.Run(1);
        return place;
    }

    private void AssertPlaysOnInShelter()
    {
        // Arrival alone isn't enough, because a scene may still be in control in the shelter.
        Session.RunUntil(() =>
            Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived && Registry.InControl != Guide.Scene
        );
        Assert.Equal(1, Registry.Hud.hud_main.Alpha);
        Assert.False(Registry.Hud.filmBars.Active || Registry.Hud.TitleCard.Active);
        // A film left on the camera's mount would travel with the camera into the next map.
        Assert.Empty(Registry.mainCamera!.Mount!.AllBelow<Film>());
    }

    [Fact]
    public void Nobody_leaves_without_the_farewell_and_the_film_runs_to_the_title()
    {
        var ending = ComeUpTo<Ending>(MapId.SpaceStation);
        Tester.WalkTo(ending.Position, until: () => Registry.Hud.isPlayingStory);
        // The toast lasts 30 seconds and the run below 20, so it is still due when its parent is
        // found with an alpha of 0.
        Announce.Toast("按[key=e]对话", seconds: 30); // the hint that appears beside anybody who can speak
        Session.Run(20);
        Assert.True(
            Registry.Hud.isPlayingStory && ending.openBoat.Active,
            "the boat has to wait for the story"
        );
        Assert.Equal(0, Registry.Hud.ToastText.Object.Parent!.Get<Widget>().Alpha);
        // Signs may stay active during the story, but then their tint has to be fully transparent.
        Assert.DoesNotContain(
            Map.AllBelow<OverHead>(),
            sign => sign.Object.ActiveInHierarchy && sign.Object.Get<Sprite>().Tint.A > 0
        );

        // From here the tester plays the story through. The title card is the moment at which the
        // clamp, the hero's pose and the vanished passengers are checked.
        Tester.PlayUntil(() => Registry.Hud.TitleCard.Active);
        Assert.True(ending.heldClamp.Active);
        Assert.Equal("dir_left_pull", Registry.Hero.Figure.State);
        Assert.Equal(0, Shown(ending.passengers));
        AssertPlaysOnInShelter();
    }

    [Fact]
    public void Words_that_are_still_waiting_are_heard_at_the_boat_before_the_farewell()
    {
        Util.MarkAsHappened("heard_reunion");
        var ending = ComeUpTo<Ending>(MapId.SpaceStation);
        var words = Registry.CurrentMap.PassingWords;
        // Waits for an empty queue, so that the added line is the one heard at the boat.
        Session.RunUntil(() => words.IsIdle);
        words.AddChat([new("最后一条船了。", Seconds: 3)]);
        Tester.WalkTo(ending.Position);
        // The order of these two waits is what is tested: the waiting line comes within two
        // seconds of the arrival, and the farewell begins after it.
        Session.RunUntil(() => words.AreBeingHeard, mostSeconds: 2);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
    }

    [Fact]
    public void The_last_boss_dies_twice_and_has_his_last_words_before_the_win_is_told()
    {
        var arena = The<Map_Area_Boss_Service>(MapId.SpaceStation);
        // Adding the collider's offset puts the hero in the middle of the area that starts the
        // fight, not at the object's origin.
        Registry.Hero.setPlayerPos(arena.Position + arena.Object.Get<Collider>().Offset, WhoComesAlong.All);
        Session.RunUntil(() => arena.boss != null);
        Blow.Fells(arena.boss!);
        // The first death brings the second boss. Until he falls too, the barrier stays shut and
        // no arrow shows a way on.
        Session.RunUntil(() => arena.boss_step_2 != null);
        Assert.DoesNotContain(HeroYard.Flying<Effect>(), e => e.Name.StartsWith("break_wood"));
        Assert.True(arena.ExitBarrier!.Active);
        Assert.Null(Registry.WayArrowPointsAt);

        // After the second death the speeches come in this order. The barrier opens early, while
        // the banners for the win and the loot wait until he has finished.
        Blow.Fells(arena.boss_step_2!);
        Session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("本期账目"));
        Session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("账不平"));
        Assert.False(
            arena.ExitBarrier.Active
                || Registry.Hud.ChapterWonBanner.IsSeen
                || Registry.Hud.PickUpBanners[0].IsShownOrWaits
        );
        // The crystal is taken by its place in the array, so its name is checked before the test
        // relies on it.
        var crystal = arena.over_close_arr[0];
        Assert.Equal(("crystal", true), (crystal.Name, crystal.Active));
        Session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("大石头灭了"));
        Session.Run(0.1f);
        // The people who slept in the boss's hall look up, and then leave row by row
        Assert.Equal((false, arena.wokenRows.Length), (crystal.Active, Shown(arena.wokenRows)));
        Session.RunUntil(() => Shown(arena.wokenRows) == 0, mostSeconds: 6);
        Session.RunUntil(
            () => Registry.Hud.ChapterWonBanner.IsSeen && Registry.Hud.PickUpBanners[0].IsShownOrWaits,
            mostSeconds: 8
        );

        // The save point nearest to the arena is where the hero goes next; from there the arrow
        // must point to the ending.
        Tester.WalkTo(
            Map.AllBelow<SavePoint>()
                .MinBy(point => Vector2.Distance(point.Position, arena.Position))!
                .Position
        );
        Assert.Equal(The<Ending>().Object, WayAhead.LeadsTo);
    }

    [Fact]
    public void A_hero_who_has_fallen_to_the_last_boss_is_not_told_everything_again()
    {
        var arena = The<Map_Area_Boss_Service>(MapId.SpaceStation);
        arena.startBossBattle();
        Assert.False(arena.isSkipMovie);

        // Stands for a lost fight. The first start plays the scene, and a start after the reset
        // has to skip it.
        arena.reset();
        arena.startBossBattle();
        Assert.True(arena.isSkipMovie);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_leaves_in_the_middle_of_the_ending_has_his_screen_back(bool skips)
    {
        var ending = ComeUpTo<Ending>(MapId.SpaceStation);
        Tester.WalkTo(ending.Position, until: () => Registry.Hud.isPlayingStory);
        // Text in the film shows that it is really running, so both ways of leaving cut it off in
        // the middle.
        Tester.PlayUntil(() => Registry.Hud.FilmText.Text.Length > 0);
        // Skipping and travelling away end the film by different paths, yet must leave the same
        // screen behind.
        if (skips)
            Session.Tap(Registry.Hud.SkipFilmKey);
        else
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        AssertPlaysOnInShelter();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_rocket_leaves_with_the_hero_and_the_player_has_his_screen_back(bool skips)
    {
        var rocket = The<LiftOff>(MapId.LaunchSite);
        float ground = rocket.Position.Y;
        Registry.Hero.setPlayerPos(The<V_Go_Next_Map>().Position, WhoComesAlong.All);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        Tester.PlayUntil(() => Registry.Hud.filmBars.Active);
        // Without the skip, the rocket has to climb more than 10 units above the height noted
        // before the start.
        if (skips)
            Session.Tap(Registry.Hud.SkipFilmKey);
        else
            Session.RunUntil(() => rocket.Position.Y > ground + 10);
        AssertPlaysOnInShelter();
        // The hero must be opaque again and the camera back at its height for walking, whichever
        // way the film ended.
        Assert.Equal(
            (1, CameraRig.HalfHeightOnFoot),
            (Registry.Hero.Figure.Tint.A, Registry.mainCamera!.HalfHeight)
        );
    }

    [Fact]
    public void The_tower_lift_waits_while_an_elite_would_bar_the_hatch()
    {
        var lift = ComeUpTo<go_to_boss>(MapId.LaunchSite);
        var fight = Map.AllBelow<SpawnArea>().Single(area => area.Object.Name == "little_boss_feet");
        // ComeUpTo has switched all areas off, so this one is brought back for the test.
        fight.Object.Active = true;
        Tester.WalkTo(AtRocketsFeet, until: () => TestPlayer.Living.Any());
        Session.RunUntil(() => TestPlayer.Living.Count() == 2);
        // With both enemies alive, a second on the lift must not set it off.
        Registry.Hero.setPlayerPos(lift.Position, WhoComesAlong.All);
        Session.Run(1);
        Assert.False(Registry.IsOnLift);

        RemoveAllBut(spared: 0);
        Session.Run(2);
        Touch(lift);
        // Being near the top isn't enough; the ride must also have let go of the hero.
        Session.RunUntil(() => Registry.Hero.Position.Y > lift.endPos.Position.Y - 1 && !Registry.IsOnLift);
    }

    [Theory]
    [InlineData(MapId.Carrier)]
    [InlineData(MapId.LaunchSite)]
    public void A_hero_who_walks_back_during_the_ride_still_arrives_and_the_lift_fetches_him_again(int map)
    {
        var lift = ComeUpTo<go_to_boss>(map);
        Ride();
        // Keeps pulling the hero back after the ride as well; he has to stay within one unit of
        // the upper end.
        Session.Press(Key.S, seconds: 1);
        AssertIsAbove();

        // The hero hasn't come down by the lift, which must fetch him all the same
        Registry.Hero.setPlayerPos(lift.startPos.Position - new Vector2(0, 1.2f), WhoComesAlong.All);
        Session.Run(1);
        Ride();
        AssertIsAbove();

        void Ride()
        {
            Touch(lift);
            Session.RunUntil(() => Registry.IsOnLift);
            // Holds the key down in half-second pieces for as long as the ride lasts, so the hero
            // tries to walk back all the way.
            while (Registry.IsOnLift)
                Session.Press(Key.S, seconds: 0.5f);
        }

        void AssertIsAbove() => Assert.InRange(lift.endPos.Position.Y - Registry.Hero.Feet.Position.Y, -1, 1);
    }

    [Fact]
    public void The_tower_lift_does_not_leave_without_a_hero_who_is_called_away_from_it()
    {
        var lift = The<go_to_boss>(MapId.LaunchSite);
        var (hero, hail) = (Registry.Hero, The<UnmissableTalk>());
        hero.setPlayerPos(AtRocketsFeet, WhoComesAlong.All);
        Session.Run(1);
        Map.AllBelow<SpawnArea>().Single(area => area.Object.Name == "little_boss_feet").Object.Active = true;
        Session.RunUntil(() => TestPlayer.Living.Count() == 2);
        // The order matters: the hero is noticed by the speaker, the enemies go, and he stands on
        // the lift before the story begins. The lift is then free to leave just as the talk calls
        // him away.
        hero.setPlayerPos(hail.speaker!.Position, WhoComesAlong.All);
        Session.Run(0.2f);
        RemoveAllBut(spared: 0);
        hero.setPlayerPos(lift.Position, WhoComesAlong.All);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        Tester.PlayUntil(() => !Registry.Hud.isPlayingStory);
        Session.Run(1);
        Assert.False(Registry.IsOnLift);

        // The missed ride must not leave the lift stuck: a new touch still takes the hero up.
        Touch(lift);
        Session.RunUntil(() => hero.Position.Y > lift.endPos.Position.Y - 1 && !Registry.IsOnLift);
    }
}
