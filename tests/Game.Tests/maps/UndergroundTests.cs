/*
 * Plays the flooded drain and the air-raid shelter by moving the hero between fixed places and
 * checking what each place sets off. Stroll opens a map and switches its fights off, so that
 * monsters do not disturb the walk; a test that needs them switches one area on again afterwards.
 * UndergroundRuleTests needs no session: it checks two static formulas by their numbers.
 */
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class UndergroundTests : ModeMap
{
    // The first three places are on the map of the high water, the others in the air-raid shelter
    private static readonly Vector2 MainDrain = new(12, 9.6f),
        PumpRoom = new(10.6f, 12.4f),
        ValveRoom = new(21, 10.2f),
        Hall = new(20, 12.2f),
        TunnelMouth = new(33.5f, 5),
        InTheDark = new(23.9f, 3.9f),
        BetweenLamps = new(14.2f, 3.5f);

    private void Stroll(int map)
    {
        Travel(map);
        Session.Run(1);
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
    }

    [Fact]
    public void Ice_balls_hurt_the_hero_in_the_channel_and_stop_once_he_is_past_it()
    {
        Stroll(MapId.HighWater);
        var ice = The<Map_7_ice_ball_event_1>();
        Tester.WalkTo(MainDrain);
        long health = Player.Health;
        // The wait asks for a loss of more than a fiftieth of full health. An ice ball takes at
        // least a tenth, so one hit is enough.
        Session.RunUntil(() => Player.Health < health - Player.maxHp / 50);

        var door = The<Map_7_wall_door>();
        Tester.WalkTo(PumpRoom);
        // The pump room does not end the event; it stops further on, in the valve room.
        Assert.True(door.isOpen && ice.isEventStart);
        Tester.WalkTo(ValveRoom);
        Assert.False(ice.isEventStart);
    }

    [Fact]
    public void The_main_drain_is_under_water_and_the_pump_room_is_not()
    {
        Stroll(MapId.HighWater);
        var water = Session.World.Shallows!;
        Assert.True(water.Covers(MainDrain));
        Assert.False(water.Covers(PumpRoom));
        Stroll(MapId.AirRaidShelter);
        Assert.Null(Session.World.Shallows);
    }

    [Fact]
    public void Stones_fall_behind_the_blast_door_and_the_hero_wakes_in_the_shelter()
    {
        Stroll(MapId.AirRaidShelter);
        var rockfall = The<Map_5_area1_hill_event>();
        Tester.WalkTo(Hall);
        Tester.WalkTo(TunnelMouth);
        Tester.WalkTo(BetweenLamps);
        Assert.True(
            Registry.Hero.DarknessPicture is { IsSwitchedOn: true, Tint.A: > 0.7f },
            "no darkness between the lamps"
        );
        Player.setCurDifficult(Difficulty.Normal); // the achievement counts chapters on this difficulty alone
        Tester.WalkTo(rockfall.Position, until: () => rockfall.isStart);
        Assert.Contains(rockfall.Object.Children, stone => stone.Name.Contains("stoneBall"));
        // The chapter counts as won: the achievement's next aim is the chapter after it
        Assert.Equal(
            MapId.AirRaidShelter + 1,
            Player.Achievements.getAchieveCurInfoByType(AchieveKind.Chapters).curLevel
        );
        // All three are needed: the new map, the finished arrival and the end of the scene in
        // which he wakes.
        Session.RunUntil(() =>
            Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived && Registry.InControl != Guide.Scene
        );
    }

    [Theory]
    [InlineData(0)]
    [InlineData(V_Go_Next_Map.TooManyMonsters)]
    public void A_hero_who_has_run_past_the_neighbour_hears_him_before_the_roof_falls(int infected)
    {
        Stroll(MapId.AirRaidShelter);
        var (rockfall, hero) = (The<Map_5_area1_hill_event>(), Registry.Hero);
        The<UnmissableTalk>().speaker!.Object.Active = true;
        if (infected > 0)
        {
            // Stroll has switched all fights off, so this one is switched on by name, and the hero
            // is put in the dark until enough monsters live.
            Map.AllBelow<SpawnArea>().Single(area => area.Object.Name == "monster_dark").Object.Active = true;
            hero.setPlayerPos(InTheDark, WhoComesAlong.All);
            Session.RunUntil(() => TestPlayer.Living.Count() >= infected);
        }
        // Put straight at the rockfall, he has skipped the talk. It must come first, and the
        // stones wait until he walks there again.
        hero.setPlayerPos(rockfall.Position, WhoComesAlong.All);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        Assert.False(rockfall.isStart);
        Tester.PlayUntil(() => !Registry.Hud.isPlayingStory);
        Tester.WalkTo(rockfall.Position, until: () => rockfall.isStart);
        Assert.InRange(Vector2.Distance(hero.Position, rockfall.Position), 0, 2);
    }
}

public class UndergroundRuleTests
{
    /// <summary>
    /// Of 1000 health, Normal takes 10 percent and each harder level 2 points more: 100, 120, 140,
    /// 160.
    /// </summary>
    [Theory]
    [InlineData(Difficulty.Normal, 100)]
    [InlineData(Difficulty.Hard, 120)]
    [InlineData(Difficulty.Nightmare, 140)]
    [InlineData(Difficulty.Hell, 160)]
    public void An_ice_ball_takes_a_share_of_all_health(int difficulty, long damage) =>
        Assert.Equal(damage, Map_7_ice_ball_event_1.DamageOf(maxHealth: 1000, difficulty));

    /// <summary>
    /// The rise is steep near the lamp and slower further off: 52 in the first 2 units, 83 in the
    /// next 8.
    /// </summary>
    [Theory]
    [InlineData(0, 100)]
    [InlineData(2, 152)]
    [InlineData(10, 235)]
    public void The_tunnel_is_darker_away_from_the_lamps(float distance, int opacity) =>
        Assert.Equal(opacity, Map_5_area2_shadow.OpacityAt(distance));
}
