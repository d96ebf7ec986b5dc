/*
 * Checks the hero's way through the maps: save points, areas, exits, the arrow that shows the way,
 * and the modes with rules of their own. Most tests enter a map with `Travel` or
 * `EnterProvingGround`, move the hero by walking or by setting his position, let the session run
 * and then read where he is or where the arrow leads. `SeeWhatLiesOnTheWay` and `Follow` carry the
 * hero past stations that the arrow visits before its final goal. Much of the state is static in
 * `Registry`, so it has to be read again after each journey unless a test wants the old value.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class WayThroughTests : ModeMap
{
    // Places of the map "proving_house"
    private static readonly Vector2 FirstSave = new(2, 1.5f),
        Hatch = new(14.5f, 0.8f),
        HatchEnd = new(16.5f, 5),
        SecondArea = new(19, 5),
        SecondSave = new(21, 2),
        PastSecondSave = new(23, 2),
        EndOfArrow = new(24, 5),
        NearEndOfArrow = new(23.2f, 4.2f),
        Exit = new(24.5f, 5);

    private static Vector2 Feet => Registry.Hero.getFootPos();

    [Fact]
    public void Resuming_a_chapter_leads_to_the_last_save_point()
    {
        EnterProvingGround(MapId.ClockStreet, "house");
        Tester.WalkTo(FirstSave);
        Tester.WalkTo(Hatch);
        Session.Run(3);
        // The hero only walked onto the hatch, so being near its end shows that it carried him
        // there.
        Assert.InRange(Vector2.Distance(Feet, HatchEnd), 0, 0.3f);
        Tester.WalkTo(SecondArea);
        // Entering an area already counts as progress: the saved point is its start, even though
        // no save point in it has been touched yet.
        Assert.Equal(
            (Player_in_area_id.area1, SavePoint.StartOfArea),
            (Player.getCurAreaId(), Player.getCurAreaSavePointId())
        );

        Tester.WalkTo(SecondSave);
        // Two units beyond the save point, far more than the tolerance of 0.3, so that a hero who
        // simply stayed where he was would fail the check after resuming.
        Tester.WalkTo(PastSecondSave);
        // Noted before resuming, because the resumed chapter has to be paid for like any other
        // start, with `Stamina.ChapterCost`.
        int stamina = Registry.Stamina;
        Registry.MainScene!.loadMainMap(MapId.Resume);
        Session.RunUntil(() => Entrance.HasArrived);
        Assert.InRange(Vector2.Distance(Feet, SecondSave), 0, 0.3f);
        Assert.Equal(
            (stamina - Stamina.ChapterCost, EndOfArrow),
            (Registry.Stamina, Registry.WayArrowPointsAt?.Position)
        );

        // This place is about 1.1 away from the end of the arrow (0.8 to the left and 0.8 down).
        // Coming that near must be enough to turn the arrow towards the exit.
        Tester.WalkTo(NearEndOfArrow);
        Assert.Same(The<V_Go_Next_Map>().Object, WayAhead.LeadsTo);
        Tester.WalkTo(Exit);
        Assert.Equal(MapId.Shelter, Player.getCurMapId());
    }

    [Fact]
    public void The_arrow_leads_on_after_the_screen_was_black()
    {
        const int Dormitory = 605;
        Travel(Dormitory);
        // With the fights switched off nothing stops the hero on his way to the stairs.
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        var stairs = new Vector2(9.95f, 2.2f);
        // The target itself lies at a height of 2.2. Feet above 5 can therefore only mean that the
        // stairs have taken him elsewhere, and the walk ends there.
        Tester.WalkTo(stairs, until: () => Feet.Y > 5);
        Session.RunUntil(() => Registry.InControl != Guide.Scene);
        Session.Run(1);
        Assert.True(Registry.Hud.WayArrow.Active);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)] // the hero turns back before the exit
    public void A_hero_who_walks_through_the_exit_while_somebody_speaks_leaves_after_the_last_word(
        float further,
        bool leaves
    )
    {
        EnterProvingGround(MapId.ClockStreet, "house");
        var hero = Registry.Hero;
        hero.setPlayerPos(SecondArea, WhoComesAlong.All);
        Session.Run(5);
        var words = Registry.CurrentMap.PassingWords;
        words.Add(new PassingWords.Line("等一下，我还没说完。", Seconds: 4));
        // The hero first stops 0.3 before the exit at 24.5. From there he is set to 25.5, beyond
        // it, or back to 23.5.
        hero.setPlayerPos(Exit - new Vector2(0.3f, 0), WhoComesAlong.All);
        Session.Run(1);
        hero.setPlayerPos(Exit + new Vector2(further, 0), WhoComesAlong.All);
        Session.Run(1);
        // Only about two of the four seconds of speech are over, so he must still be in the
        // chapter in both cases, even when he is already past the exit.
        Assert.Equal((false, MapId.ClockStreet), (words.IsIdle, Player.getCurMapId()));

        // The decision falls after the last word and depends on where the hero is by then, not on
        // his having been near the exit.
        Session.RunUntil(() => words.IsIdle);
        Session.Run(5);
        Assert.Equal(leaves, Player.getCurMapId() == MapId.Shelter);
    }

    [Fact]
    public void No_talk_begins_during_a_fight_even_if_the_hero_has_just_been_at_the_exit()
    {
        EnterProvingGround(MapId.ClockStreet, "house");
        var hero = Registry.Hero;
        hero.setPlayerPos(SecondArea, WhoComesAlong.All);
        Session.Run(5);
        var words = Registry.CurrentMap.PassingWords;
        words.Add(new PassingWords.Line("等一下，我还没说完。", Seconds: 2));
        hero.setPlayerPos(Exit - new Vector2(0.3f, 0), WhoComesAlong.All);
        Session.Run(1);
        // He leaves the exit while the words are still running, so that no departure is pending
        // when the fight starts.
        hero.setPlayerPos(SecondArea, WhoComesAlong.All);
        Session.RunUntil(() => words.IsIdle);
        // The enemy comes only after the earlier words have ended, so the new chat meets a fight
        // and not another speech.
        var enemy = UltimatePool.spawn(Session.World.Templates.Find(Arena.MonsterFolder + "peopleA")!)!;
        enemy.Get<V_Monster>().setMonsterObj(MonsterType.Ordinary, level: 80);
        enemy.Position = SecondArea + new Vector2(2, 0);
        Session.Run(0.5f);
        words.AddChat([new("四十个名字。", Seconds: 3)]);
        // The chat would take 3 seconds. Had it begun, it would still be heard after 1.5, so
        // silence here means that it was held back.
        Session.Run(1.5f);
        Assert.Equal((true, false), (TestPlayer.Living.Any(), words.AreBeingHeard));
    }

    [Fact]
    public void Dropped_loot_goes_with_the_hero_into_the_next_area()
    {
        EnterProvingGround(MapId.ClockStreet, "house");
        Registry.Hero.hidePet();
        var dropper = new SceneObject(Session.World, "dropper") { Position = Feet + new Vector2(0, 2) };
        Util.dropOneItem(dropper, new CollectObj("material4", 1));
        // Counted after the drop and before the walk. The first check then shows that the loot is
        // still lying there, without which the gain in the next area would prove nothing.
        int before = Player.Bag.getItemCount("material4");
        Tester.WalkTo(FirstSave);
        Session.Run(1);
        Assert.Equal(before, Player.Bag.getItemCount("material4"));

        Tester.WalkTo(Hatch);
        Session.Run(3);
        Assert.Equal(before + 1, Player.Bag.getItemCount("material4"));
    }

    [Fact]
    public void Nobody_is_sent_back_into_the_area_that_teaches_walking()
    {
        // The weapon is noted before the journey, since entering the first chapter must neither
        // start in its first area nor exchange what the hero holds.
        var weapon = Player.Weapons.Slots[EquipType.Melee];
        Travel(MapId.FirstChapter);
        Assert.Equal(
            (Player_in_area_id.area1, weapon),
            (Player.getCurAreaId(), Player.Weapons.Slots[EquipType.Melee])
        );
    }

    [Fact]
    public void Monsters_that_disappear_at_the_heros_death_do_not_count_as_beaten()
    {
        Travel(MapId.BrokenBridge);
        // With a single wave there would be no next one to which the fight could wrongly move on.
        var fight = Map.AllBelow<SpawnArea>().First(fight => fight.waveMaxArr.Length > 1);
        fight.eventStart();
        // The whole wave has to be out before the hero dies. Only then could the vanished monsters
        // be mistaken for a beaten wave.
        Session.RunUntil(() => fight.hasSpawnCount == fight.curWaveMaxTrue);
        Registry.Hero.playDead(hasGroundUnderHim: false); // otherwise the hero would be offered a revival on the spot
        Session.RunUntil(() => !Registry.IsPlayerDead);

        fight.checkUpdate(); // the game calls this method again and again
        Assert.Equal(0, fight.curWaveIdx);
    }

    [Fact]
    public void A_hero_who_comes_back_to_a_save_point_keeps_the_fights_that_he_had_won_before_it()
    {
        Travel(MapId.ClockStreet);
        var point = Map.AllBelow<SavePoint>().First();
        // The fights of the save point's own area, in the order of the scene. The test needs at
        // least three of them, otherwise `meanwhile` and `after` would be the same fight.
        var fights = point.Object.Parent!.AllBelow<SpawnArea>().ToList();
        var (before, meanwhile, after) = (fights[0], fights[1], fights[^1]);
        // The second round repeats everything from the restored state, so a result that holds for
        // one death only is noticed.
        for (int deaths = 0; deaths < 2; deaths++)
        {
            before.eventEnd();
            // This fight is under way when the save point is touched and is won afterwards. It has
            // to stay won like the earlier one, while the last fight, which is also ended after
            // the save point, must be armed again.
            meanwhile.IsBeingFought = true;
            Registry.Hero.Position = point.Position;
            Session.Run(0.2f);
            meanwhile.eventEnd();
            after.eventEnd();
            Registry.Hero.playDead(hasGroundUnderHim: false);
            Session.RunUntil(() => !Registry.IsPlayerDead);
            Tester.WalksOn = false;
            Tester.PlayFor(2);
            Assert.Equal((false, false, true), (IsArmed(before), IsArmed(meanwhile), IsArmed(after)));
        }

        // The collider is the sign: a fight that is over has it disabled, one that can start again
        // has it enabled.
        static bool IsArmed(SpawnArea fight) => fight.Object.Get<Collider>().Enabled;
    }

    [Fact]
    public void The_way_arrow_disappears_with_the_place_that_it_points_at()
    {
        EnterProvingGround(MapId.ClockStreet, "house");
        // A clone is used as the goal, so that it can be destroyed without taking anything from
        // the hero.
        var place = Registry.WayArrowPointsAt = Registry.Hero.Middle.Clone();
        var hud = Registry.Hud;
        hud.showWayArrow();
        Session.Run(0.1f);
        Assert.True(hud.WayArrow.Active);

        place.Destroy();
        Session.Run(0.1f);
        Assert.False(hud.WayArrow.Active);
    }

    [Theory]
    [InlineData(MapId.ClockStreet)]
    [InlineData(MapId.LastSubway)] // the way into the next area is by train
    [InlineData(MapId.Carrier)] // the way into the next area is by lift
    [InlineData(MapId.PrisonTrain)]
    public void The_arrow_leads_from_the_landing_into_the_second_area(int chapter)
    {
        Travel(chapter);
        var place = Registry.WayArrowPointsAt!.Parent!;
        // Path and position are noted now, because the journey below replaces the goal of the
        // arrow and the old place may be gone by then.
        var (path, goal) = (place.Path, place.Position);
        var way = new List<Vector2>();
        // With `orNearest` the search may end short of the goal, so the last point is compared
        // with it: up to 1.5 is accepted.
        Map.World.Paths.GroundAt(Feet)!.Find(Feet, goal, way, orNearest: true);
        Assert.InRange(Vector2.Distance(way[^1], goal), 0, 1.5f);
        Registry.Hud.goToMap(chapter, Player_in_area_id.area1);
        Session.RunUntil(() => Entrance.HasArrived);
        Assert.NotEqual(path, WayAhead.LeadsTo?.Path);
    }

    [Theory]
    [InlineData(MapId.BrokenBridge)]
    [InlineData(MapId.Prison)]
    public void The_arrow_leads_to_the_car_first_where_the_hero_has_to_drive(int chapter)
    {
        Travel(chapter);
        SeeWhatLiesOnTheWay();
        var car = The<playerDriveCar>();
        // The object is fetched once and its position is read after each step. The arrow's goal
        // therefore has to move itself, first to the car and then, once the hero drives, more than
        // 5 units ahead of it.
        var place = Registry.WayArrowPointsAt!;
        Registry.Hero.setPlayerPos(car.outCarPos.Position, WhoComesAlong.Nobody);
        Session.Run(0.5f);
        Assert.InRange(Vector2.Distance(car.Position, place.Position), 0, 0.01f);
        car.driveNow();
        Session.Run(0.5f);
        Assert.True(place.Position.X > car.Position.X + 5);
    }

    [Fact]
    public void The_arrow_never_points_back_while_the_hero_runs_round_corners()
    {
        Travel(MapId.MinePit);
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        var (last, steps, back) = (Feet, 0, 0);
        // The condition for stopping is used as a probe: it measures each step and returns false
        // to let the hero walk on. It ends the walk early only if the arrow has no place left to
        // point at.
        Tester.WalkTo(
            Registry.WayArrowPointsAt!.Parent!.Position,
            until: () =>
            {
                var step = Feet - last;
                last = Feet;
                if (Registry.WayArrowPointsAt is not { } place)
                    return true;
                steps++;
                // A negative product means that the step led away from the arrow. A step of (0.1,
                // 0) towards a place at (-3, 0) gives -0.3 and counts as one step back.
                back += Vector2.Dot(step, place.Position - Registry.Hero.Middle.Position) < 0 ? 1 : 0;
                return false;
            }
        );
        // More than 100 steps are required, because a walk that ended at once would also have no
        // steps back.
        Assert.Equal((true, 0), (steps > 100, back));
    }

    [Fact]
    public void Past_a_save_point_the_arrow_leads_on_into_the_next_area()
    {
        Travel(MapId.SpaceStation);
        // Following the save point to the end of its arrow is what makes the arrow choose its next
        // goal.
        Follow(Map.AllBelow<SavePoint>().First());
        Assert.EndsWith("area1/relivePoint", WayAhead.LeadsTo?.Path);
    }

    [Fact]
    public void After_the_heros_death_the_arrow_leads_on_to_the_boss()
    {
        Travel(MapId.ClockStreet);
        Registry.Hero.playDead(hasGroundUnderHim: false);
        Session.RunUntil(() => !Registry.IsPlayerDead);
        Tester.WalksOn = false;
        Tester.PlayFor(2);
        // After the revival the arrow may need a moment to appear, and the next line relies on its
        // having a goal.
        Session.RunUntil(() => Registry.WayArrowPointsAt != null);
        var landing = Registry.WayArrowPointsAt!.Parent!;
        Registry.Hero.setPlayerPos(landing.Position, WhoComesAlong.Nobody);
        Session.RunUntil(() => Player.getCurAreaId() == Player_in_area_id.area1);
        var boss = new Vector2(13.6f, 34.1f);
        // The position is compared exactly, so it has to be changed here whenever the boss is
        // moved in the map.
        Assert.Equal(boss, WayAhead.LeadsTo?.Position);
    }

    [Theory]
    [InlineData(MapId.MillTown)]
    [InlineData(MapId.Prison)]
    public void In_a_last_area_without_a_boss_the_arrow_leads_to_the_exit(int chapter)
    {
        Travel(chapter);
        Registry.Hud.goToMap(chapter, Player_in_area_id.area1);
        Session.RunUntil(() => Entrance.HasArrived);
        SeeWhatLiesOnTheWay();
        var exit = The<V_Go_Next_Map>().Object;
        Assert.Same(exit, WayAhead.LeadsTo);

        // The exit is checked twice, on arrival and again past the last save point, as each of the
        // two moments could choose a different goal.
        Follow(Map.AllBelow<SavePoint>().Last());
        Assert.Same(exit, WayAhead.LeadsTo);
    }

    /// <summary>In the prison the arrow first leads to a place with something to see.</summary>
    private void SeeWhatLiesOnTheWay()
    {
        // Other maps have no such place, so callers may use this method for any chapter.
        if (Player.getCurMapId() != MapId.Prison)
            return;
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        var sight = Registry.WayArrowPointsAt!.Parent!;
        // Guards the assumption about the map: if the first goal is another kind of place, the
        // test fails here and not in the wait below.
        Assert.StartsWith("by_", sight.Name);
        Registry.Hero.setPlayerPos(sight.Position, WhoComesAlong.Nobody);
        Session.RunUntil(() => Registry.WayArrowPointsAt is { } place && place.Parent != sight);
    }

    /// <summary>
    /// Needs a save point whose arrow has a target. The hero is put on the save point, and only
    /// when the arrow has taken up its target is he put there too; moving him at once would skip
    /// the touch of the save point.
    /// </summary>
    private void Follow(SavePoint save)
    {
        var hero = Registry.Hero;
        hero.setPlayerPos(save.Position, WhoComesAlong.Nobody);
        var goal = save.m_Way_Arrow_Point!.tarPoint!;
        Session.RunUntil(() => WayAhead.LeadsTo == goal);
        hero.setPlayerPos(goal.Position, WhoComesAlong.Nobody);
        Session.Run(0.5f);
    }

    [Fact]
    public void In_the_abyss_each_jump_leads_to_a_floor_in_another_area()
    {
        // The abyss has only two difficulties, and the second one is its nightmare
        Registry.AbyssDifficulty = Difficulty.Hard;
        // Two jumps more than there are areas, so the test also covers what happens once each area
        // has been used.
        const int areasOfAbyss = M_goto_map_point.AbyssAreas,
            hops = areasOfAbyss + 2;
        Registry.AbyssAreasLeft.Remove(0);
        EnterProvingGround(MapId.Abyss, "hole");
        int floor = Player.NextNightmareAbyssFloor;
        List<Player_in_area_id> areas = [Player.getCurAreaId()];
        for (int hop = 0; hop < hops; hop++)
        {
            Tester.WalkTo(Feet + new Vector2(2, 0));
            // All three conditions are needed: the map has changed, the hero has arrived, and no
            // scene holds him. Otherwise the next walk would start too early.
            Session.RunUntil(() =>
                !Registry.IsMapChanging && Entrance.HasArrived && Registry.InControl != Guide.Scene
            );
            areas.Add(Player.getCurAreaId());
        }
        // The list holds the starting area and one entry per jump. Only its first `areasOfAbyss`
        // entries must differ from each other, later ones may repeat. The floor rises by one with
        // each jump.
        Assert.Equal(
            (areasOfAbyss, floor + hops),
            (areas.Take(areasOfAbyss).Distinct().Count(), Player.NextNightmareAbyssFloor)
        );
        // Pairs each area with the one after it. This also catches a repetition at the point where
        // the areas begin anew.
        Assert.All(areas.Zip(areas.Skip(1)), step => Assert.NotEqual(step.First, step.Second));
    }

    [Fact]
    public void The_survival_mode_has_its_own_weapons_and_shows_no_experience()
    {
        // The number added to the base is the island, so this enters island 1.
        EnterProvingGround(MapId.SurvivalBase + 1, "house");
        Assert.Equal(
            (true, 1, false),
            (Registry.IsInSurvival, Registry.SurvivalIsland, Registry.Hud.UI_EXP.Active)
        );
        Assert.Same(Player.SurvivalWeapons, Player.Weapons);
        Session.Run(1.5f);
        Assert.True(The<V_Collect>().isPicking);

        Travel(MapId.Shelter);
        Assert.Same(Player.UsualWeapons, Player.Weapons);
        // Back in the shelter the health must equal the usual maximum, so nothing of the survival
        // mode's health remains.
        Assert.Equal(
            (false, true, Player.maxHp),
            (Registry.IsInSurvival, Registry.Hud.UI_EXP.Active, Player.Health)
        );
    }

    /// <summary>The shelter has a button for the event for new servers until day 14, and one for the event with a theme from day 8 on.</summary>
    [Theory]
    [InlineData(3, true, false)]
    [InlineData(9, true, true)]
    [InlineData(15, false, true)]
    public void The_shelter_shows_the_events_of_the_servers_day(int day, bool firstWeeks, bool themed)
    {
        const int lastDayOfNewcomerGifts = 10;
        // Both days are set before the journey, since the buttons are read right after it.
        Registry.ServerDay = Registry.PlayerDay = day;
        Travel(MapId.Shelter);
        // The gifts for newcomers end after day 10: days 3 and 9 still show them, day 15 doesn't.
        Assert.Equal(
            (firstWeeks, themed, day <= lastDayOfNewcomerGifts),
            (
                Registry.Hud.NewServerWindow.btnDay7Btn.Active,
                Registry.Hud.ThemeDaysWindow.btnTwoDayBtn.Active,
                Registry.Hud.NewcomerGifts.new_day_reward_btn.Active
            )
        );
    }
}
