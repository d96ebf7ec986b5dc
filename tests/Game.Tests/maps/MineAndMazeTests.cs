/*
 * Checks the mine, where a geologist joins the hero and a boss appears among trains, and the dark
 * maze with its sleepers and its second door. Tests start directly in the chapter through a
 * prepared account. Long stretches are left to a TestPlayer that plays until a condition is true,
 * while short ones move the hero or press keys directly. The results are read from the current
 * map's objects.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class MineAndMazeTests
{
    private static SceneObject Map => Registry.CurrentMap.Object;

    private static Session In(int chapter, int difficulty = Difficulty.Normal) =>
        new(Account.Mid with { Map = chapter, Chapter = chapter, Difficulty = difficulty });

    [Fact]
    public void The_geologist_joins_the_hero_by_herself()
    {
        using var session = In(MapId.MinePit);
        var tester = new TestPlayer(session);
        // Taken before the play begins, so that the same object can be asked afterwards whether it
        // has gone.
        var waiting = Map.AllBelow<Map_2_follower_event>().Single().Object;
        var cook = Map.AllBelow<Map_Area_Boss_Service>().Single();

        tester.PlayUntil(() => cook.IsFightOn);

        // The waiting figure must be off and exactly one follower there: a figure left standing
        // would mean two geologists, and none at all a lost one.
        Assert.False(waiting.Active);
        var follower = Assert.Single(Map.AllBelow<V_Follower>());
        Assert.InRange(Util.DistanceToPlayer(follower.Position), 0, Walker.LostDistance);
    }

    [Fact]
    public void The_geologist_is_still_with_the_hero_after_a_restart()
    {
        using var session = In(MapId.MinePit);
        new TestPlayer(session).PlayUntil(() => session.Player.getCurAreaId() == Player_in_area_id.area2);
        session.Restart();
        session.Run(2);

        var follower = Assert.Single(Map.AllBelow<V_Follower>());
        // Closer than in the test above, because a restart should bring her in beside the hero.
        Assert.InRange(Util.DistanceToPlayer(follower.Position), 0, 3);
    }

    [Fact]
    public void No_train_hits_the_player_while_the_boss_appears()
    {
        using var session = In(MapId.MinePit);
        var tester = new TestPlayer(session);
        var cook = Map.AllBelow<Map_Area_Boss_Service>().Single();
        tester.PlayUntil(() => cook.IsFightOn);

        // Read when the fight is on but the boss's scene still runs. Health may rise until control
        // comes back, but not fall.
        long health = session.Player.Health;
        session.RunUntil(() => Registry.InControl != Guide.Scene);

        Assert.True(session.Player.Health >= health);
    }

    [Fact]
    public void The_infected_of_the_maze_sleep_until_a_shot_wakes_them()
    {
        using var session = new Session(Account.Camp with { Map = MapId.DarkMaze, Chapter = MapId.DarkMaze });
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        var fight = Map.AllBelow<SpawnArea>().First(area => area.Object.Name == "monster_sleepers");
        Registry.Hero.setPlayerPos(fight.Object.Get<Collider>().Middle, WhoComesAlong.All);
        // Waits for at least four infected and then four more seconds, in which none of them may
        // have begun to act by itself.
        session.RunUntil(() => TestPlayer.Living.Count() >= 4);
        session.Run(4);
        Assert.All(TestPlayer.Living, sleeper => Assert.False(sleeper.ActsByItself));

        // The hero changes to the handgun so that Space fires a shot. One woken sleeper is enough
        // for the test.
        Registry.Hero.Movement.changeCurUseWeapon(EquipType.Handgun);
        session.Press(Key.Space, seconds: 2);
        Assert.Contains(TestPlayer.Living, woken => woken.ActsByItself);
    }

    /// <summary>
    /// The win is recorded directly, without a fight. Nothing is asserted after the journey, since
    /// reaching the shelter, either straight or by way of the camp, is the check itself.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Winning_the_mine_opens_the_shelter_even_if_the_player_leaves_by_the_pause_menu(
        bool restsInCampFirst
    )
    {
        using var session = new Session(Account.Camp with { Map = MapId.MinePit, Chapter = MapId.MinePit });
        var hud = Registry.Hud;
        Assert.False(session.Player.OwnsShelter);
        ChapterWin.Record(now: 0);
        if (restsInCampFirst)
            Go(hud.goToCamp, MapId.Camp);
        Go(hud.goToBaseCity, MapId.Shelter);

        // Calls the menu key's handler, confirms the question and waits for the new map, then for
        // the arrival, then two seconds more, so that a second journey starts from a settled
        // state. There may be no current map for a while during the change, hence the question
        // mark.
        void Go(Action<SceneObject?> key, int map)
        {
            key(null);
            session.Tap("twiceOkBtn");
            session.RunUntil(() => Registry.CurrentMap?.Object.Name == MapScenes.Of(map));
            session.RunUntil(() => Entrance.HasArrived);
            session.Run(2);
        }
    }

    /// <summary>
    /// Both things are in the scene on either difficulty and are found even when inactive; exactly
    /// one of them may be active, the door or the stones.
    /// </summary>
    [Theory]
    [InlineData(Difficulty.Normal, false)]
    [InlineData(Difficulty.Hard, true)]
    public void The_door_of_the_second_maze_is_walled_up_except_on_one_difficulty(int difficulty, bool isOpen)
    {
        using var session = In(MapId.DarkMaze, difficulty);
        var door = Map.Subtree().Single(thing => thing.Name == "second_maze");
        var stones = Map.Subtree().Single(thing => thing.Name == "second_maze_shut");
        Assert.Equal((isOpen, !isOpen), (door.Active, stones.Active));
    }
}
