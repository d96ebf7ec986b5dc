using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class BuildingTests : ModeMap
{
    public BuildingTests() => Enter(5, "house");

    private static Sprite Shed => Map.Subtree().First(thing => thing.Name == "shed").Get<Sprite>();

    [Fact]
    public void Who_stands_behind_a_building_is_drawn_behind_it_and_shines_through()
    {
        var hero = MyGameGolbal.playerView!.Get<Figure>();
        Tester.WalkTo(new(12, 6.5f));
        Session.Run(0.5f);
        Assert.True(hero.Order < Shed.Order && Shed.Tint.A < Colour.White.A);

        Tester.WalkTo(new(12, 5.4f));
        Session.Run(0.5f);
        Assert.True(hero.Order > Shed.Order && Shed.Tint.A == Colour.White.A);
    }

    [Fact]
    public void An_ambush_comes_for_the_player()
    {
        var ambush = The<GameOverCheck>();
        MyGameGolbal.playerViewJs!.hideFollowerFight(); // they would let nobody near him
        Tester.WalkTo(new(14.5f, 8.5f));
        Tester.Temper = Temper.Watches;
        Tester.WalksOn = false;
        Tester.PlayUntil(() => Tester.Hurts > 0);
        Tester.Temper = Temper.Fights;
        Tester.PlayUntil(ambush.checkAllMonsterIsDead);
    }
}
