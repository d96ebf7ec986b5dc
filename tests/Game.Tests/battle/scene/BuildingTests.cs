/*
 * Plays through a small map with a house, a shed and an ambush, and checks how rooms, monsters and
 * drawing order work together. The constructor enters the map and keeps its building; each test
 * then walks the hero to named places and looks at the state that results. The order of the walks
 * matters, since entering a place is what starts its fight, opens a room or changes the layers.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class BuildingTests : ModeMap
{
    // Places of the map "proving_house"
    private static readonly Vector2 Hall = new(6, 6),
        Yard = new(6, 2.5f),
        StairsUp = new(8.5f, 7),
        YardFight = new(9.5f, 0.8f),
        StairsDown = new(3, 8),
        Jar = new(3.5f, 6),
        BeforeLocker = new(3.5f, 7.1f),
        BehindShed = new(12, 6.5f),
        BeforeShed = new(12, 5.4f),
        Ambush = new(14.5f, 8.5f);
    private readonly GroupBuildReset _house;

    public BuildingTests()
    {
        // The map has to be entered first, because the building is looked up in it.
        EnterProvingGround(MapId.ClockStreet, "house");
        _house = The<GroupBuildReset>();
    }

    /// <summary>
    /// Searches the current map on each access and throws if it has no "shed".
    /// </summary>
    private static Sprite Shed => Map.Subtree().First(thing => thing.Name == "shed").Get<Sprite>();

    [Fact]
    public void The_fight_outside_waits_while_the_player_is_in_a_room()
    {
        // Reaching this place brings out the one monster that the test follows to its end.
        Tester.WalkTo(YardFight);
        var outer = TestPlayer.Living.Single();
        Tester.WalkTo(Yard);
        outer.playSkill_126(); // with this skill the monster would pull the hero to itself a second later
        Tester.WalkTo(Hall);
        // Long enough for the pull to strike if the monster were not held; the hero must still
        // stand within 1 of the hall.
        Session.Run(1);
        Assert.True(Vector2.Distance(Hall, Registry.Hero.getFootPos()) < 1);
        Assert.Equal(
            (true, 0, "front_building_idx"),
            (outer.IsHeldOutsideRoom, _house.build.Get<Sprite>().Tint.A, Shed.Layer)
        );

        // The monster outside is alive, but it is the room's own enemies that keep the stairs
        // shut, as the message says.
        Tester.WalkTo(StairsUp);
        Assert.Equal("消灭掉大部分敌人可继续前进", Toast);
        Tester.WalkTo(Hall);
        Tester.WalkTo(Yard);
        Assert.Equal((false, "live_idx", null), (outer.IsHeldOutsideRoom, Shed.Layer, Registry.House));
        Assert.True(Registry.HeroObject!.Get<Figure>().Order > _house.build.Get<Sprite>().Order);
        Assert.InRange(Util.DistanceToPlayer(outer.Position), 0, 10);
        // The same monster has to come back, not a new one in its place.
        Assert.Equal(outer, TestPlayer.Living.Single());
    }

    [Fact]
    public void A_hero_who_turns_round_in_the_door_is_outside_again()
    {
        Tester.WalkTo(Yard);
        Session.World.Input.Press(Key.W);
        // The key is let go as soon as the hero counts as inside, so that he turns round while
        // still near the door.
        Session.RunUntil(() => Registry.IsInHouse);
        Session.World.Input.Release(Key.W);
        Session.Press(Key.S, seconds: 1);
        Assert.Equal((null, 1), (Registry.House, _house.build.Get<Sprite>().Tint.A));
    }

    [Fact]
    public void The_stairs_open_when_the_room_is_nearly_clear()
    {
        Tester.WalkTo(Hall);
        // Three survivors are few enough for the stairs to open, and they serve as a count to
        // compare after the way back.
        RemoveAllBut(spared: 3);
        Session.Run(1);
        Tester.WalkTo(StairsUp, until: () => _house.getRoom(roomLevel: 2)!.Active);
        Assert.Equal(
            (false, _house.getRoom(roomLevel: 2)),
            (_house.getRoom(roomLevel: 1)!.Active, Registry.PlayersRoom)
        );

        // Gives the hero a second upstairs before he turns back to the stairs.
        Session.Run(1);
        Tester.WalkTo(StairsDown, until: () => _house.getRoom(roomLevel: 1)!.Active);
        Assert.Equal(3, TestPlayer.Living.Count());
        Tester.WalksOn = false;
        // The three spared monsters must still be beatable after their room was switched off and
        // on again.
        Tester.PlayUntil(() => !TestPlayer.Living.Any());
    }

    [Fact]
    public void A_hero_inside_a_room_can_break_and_search_its_things()
    {
        Tester.WalkTo(Hall);
        RemoveAllBut(spared: 0);
        Tester.WalkTo(Jar);
        Assert.True(Map.AllBelow<V_Destroy>().Single(thing => thing.Object.Name == "jar").isDead);
        Tester.WalkTo(BeforeLocker);
        // A short press must be enough, as the locker is checked only 0.2 seconds after it begins.
        Session.Press(Key.E, seconds: 0.1f);
        Session.Run(0.1f);
        Assert.True(Map.AllBelow<V_Search>().Single(spot => spot.Object.Name == "locker").isSearchEnd);
    }

    [Fact]
    public void A_figure_behind_a_building_is_drawn_behind_it_and_shines_through()
    {
        var hero = Registry.HeroObject!.Get<Figure>();
        Tester.WalkTo(BehindShed);
        Session.Run(0.5f);
        Assert.True(hero.Order < Shed.Order && Shed.Tint.A < Colour.White.A);

        // Same x as behind the shed, but y is 5.4 instead of 6.5, which puts the hero in front.
        Tester.WalkTo(BeforeShed);
        Session.Run(0.5f);
        Assert.True(hero.Order > Shed.Order && Shed.Tint.A == Colour.White.A);
    }

    [Fact]
    public void An_ambush_attacks_the_player_even_after_it_was_frozen()
    {
        var ambush = The<GameOverCheck>();
        Registry.Hero.HideFollowers();
        Tester.WalkTo(Ambush);
        Session.Run(1.5f);
        foreach (var monster in TestPlayer.Living)
        {
            // Opened and closed at once, so that only what freezing leaves behind can keep the
            // monsters from attacking.
            monster.openFreezeEffect();
            monster.closeFreezeEffect();
        }
        Tester.Temper = Temper.Watches;
        Tester.WalksOn = false;
        // The hero only watches here, so the wait ends when a monster has hurt him; after that he
        // may fight back.
        Tester.PlayUntil(() => Tester.FramesHurt > 0);
        Tester.Temper = Temper.Fights;
        Tester.PlayUntil(ambush.checkAllMonsterIsDead);
    }
}
