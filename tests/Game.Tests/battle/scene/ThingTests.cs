/*
 * Checks how the hero deals with things on the ground: picking up, searching, breaking and blowing
 * up. The constructor brings each test to the proving ground of one chapter, and the tests then
 * walk the hero to fixed places, press keys and compare the things of the map and the counts in
 * the bag. Simulated time has to run after a key press before its effect is read.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class ThingTests : ModeMap
{
    // Places of the map "proving_house"
    private static readonly Vector2 Bandage = new(3.5f, 3),
        BetweenBinAndToolbox = new(1.9f, 4.7f),
        BesideCrate = new(8.5f, 3),
        BeforePile = new(12, 3.1f);

    private const int Chapter = MapId.ClockStreet;

    public ThingTests() => EnterProvingGround(Chapter, "house");

    /// <summary>
    /// Takes the first thing of the kind and throws if the map has none, so a test can't pass on an
    /// empty map.
    /// </summary>
    private static V_Destroy Thing(Destroy_All_Pb kind) =>
        Map.AllBelow<V_Destroy>().First(thing => thing.Kind == kind);

    [Fact]
    public void A_thing_that_was_picked_up_is_gone_at_the_next_visit()
    {
        long before = Player.Bag.getItemCount(ItemKey.Bandage);
        Tester.WalkTo(Bandage);
        Assert.Equal(before + 2, Player.Bag.getItemCount(ItemKey.Bandage));

        // The same chapter is entered again, and nothing to collect may be left in it.
        Travel(Chapter);
        Assert.Empty(Map.AllBelow<V_Collect>());
    }

    [Fact]
    public void A_survivor_who_comes_as_a_reward_is_announced_without_delaying_other_news()
    {
        const string news = "一条新消息";
        Player.Bag.Gain(new(ItemKey.Survivor, 1), PlayerItemListObj.NotInServerLog);
        Assert.Equal("获得1个幸存者", Toast);
        // No time passes before the next check, so the news has to replace the announcement at
        // once instead of waiting behind it.
        Registry.Hud.TellNews(news);
        Assert.Equal(news, Toast);
    }

    [Fact]
    public void A_player_who_falls_dead_onto_a_thing_does_not_pick_it_up()
    {
        long before = Player.Bag.getItemCount(ItemKey.Bandage);
        // He has to be dead before he is moved, otherwise he would reach the bandage alive and the
        // test would check an ordinary pick-up.
        Registry.Hero.playDead();
        Registry.Hero.Position = Bandage;
        Session.Run(0.5f);
        Assert.Equal(before, Player.Bag.getItemCount(ItemKey.Bandage));
    }

    [Fact]
    public void One_press_of_the_key_searches_all_spots_within_reach()
    {
        // With a chance of 0 the result doesn't depend on luck.
        Player.InstantSearchChance = 0;
        Tester.WalkTo(BetweenBinAndToolbox);
        Session.Press(Key.E, seconds: 0.1f);
        Session.Run(0.1f);
        // Spots that are switched off are left out, as the key isn't expected to search them.
        Assert.All(
            Map.AllBelow<V_Search>().Where(spot => spot.IsSwitchedOn),
            spot => Assert.True(spot.isSearchEnd)
        );
        Assert.False(Session.IsShown("btnSearch"));
    }

    [Fact]
    public void A_crate_breaks_under_blows_but_a_salvage_pile_needs_a_dismantling_kit()
    {
        var (crate, pile) = (Thing(Destroy_All_Pb.woodBox), Thing(Destroy_All_Pb.boomCar));
        Tester.WalkTo(BesideCrate);
        Session.Press(Key.Space, seconds: 5);
        Assert.True(crate.isDead);

        // The kit is given only after the crate is broken, so the crate is shown to need no kit.
        Player.Bag.Gain(
            new CollectObj(ItemKey.DismantlingKit, 1),
            PlayerItemListObj.NotInServerLog,
            isTold: false
        );
        Tester.WalkTo(BeforePile);
        Session.Press(Key.Space, seconds: 2);
        // Two seconds of blows must leave the pile's box enabled. This makes sure that the change
        // further down comes from the key and not from the blows.
        Assert.True(pile.box.Enabled);

        long charges = Player.Bag.getItemCount(ItemKey.DismantlingKit);
        Session.Press(Key.E, seconds: 0.1f);
        Session.Run(0.6f);
        // Both halves matter: the pile no longer blocks, and exactly one charge was spent on it.
        Assert.Equal(
            (false, charges - 1),
            (pile.box.Enabled, Player.Bag.getItemCount(ItemKey.DismantlingKit))
        );
    }

    [Theory]
    [InlineData("woodBox_a", true)]
    [InlineData("car_a", false)]
    public void Only_a_thing_of_wood_breaks_into_wood(string name, bool isOfWood)
    {
        var thing = Session.World.Templates.Make($"things/{name}", Map)!.Get<V_Destroy>();
        // The new thing gets one frame before it is broken.
        Session.Frame();
        thing.deadNow();
        Assert.Equal(isOfWood, HeroYard.Flying<Effect>().Exists(e => e.Name.StartsWith("break_wood")));
    }

    [Fact]
    public void A_hero_who_is_revived_beside_a_salvage_pile_can_still_blow_it_up()
    {
        Player.Bag.Gain(
            new CollectObj(ItemKey.DismantlingKit, 1),
            PlayerItemListObj.NotInServerLog,
            isTold: false
        );
        Tester.WalkTo(BeforePile);
        Registry.Hero.playDead();
        Session.Run(1);
        // The revival happens on the spot, so the hero is still beside the pile and doesn't walk
        // up to it again before the key is pressed.
        Registry.Hud.reliveByAd(isEarned: true);
        Session.Press(Key.E, seconds: 0.1f);
        Session.Run(0.6f);
        Assert.False(Thing(Destroy_All_Pb.boomCar).box.Enabled);
    }
}
