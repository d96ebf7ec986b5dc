using Engine;

namespace EmberWilds.Tests;

public sealed class NumberTests : MonsterYard
{
    private const float LineHeight = 0.1f;

    [Fact]
    public void Quick_hits_on_one_target_stand_above_each_other()
    {
        Registry.FloatingNumber = World.Templates.Find("main/number");
        var numbers = new SceneObject(World, "numbers").Add<UltimateTextDamageManager>();
        for (int i = 0; i < 4; i++)
        {
            numbers.Show(
                "1183",
                attacker: new(-1, 0),
                new(HitKind.Plain, damage: 1183),
                body: new(0, 0.5f),
                isMonster: true
            );
            Run(0.06f);
        }
        Run(0.06f);
        float[] heights =
        [
            .. numbers.Object.AllBelow<UITextDamage>().Select(number => number.Position.Y).Order(),
        ];
        Assert.Equal(4, heights.Length);
        Assert.All(heights.Skip(1).Zip(heights), pair => Assert.True(pair.First - pair.Second > LineHeight));
    }

    [Theory]
    [InlineData(0.6f, true)] // two great hits of five digits would touch
    [InlineData(1.4f, false)]
    public void Numbers_of_neighbours_never_read_as_one(float apart, bool areStacked)
    {
        Registry.FloatingNumber = World.Templates.Find("main/number");
        var numbers = new SceneObject(World, "numbers").Add<UltimateTextDamageManager>();
        foreach (float x in (float[])[0, apart])
            numbers.Show(
                "64086",
                attacker: new(x, -1),
                new(HitKind.Critical, damage: 64086),
                body: new(x, 0.5f),
                isMonster: true
            );
        var places = numbers.Object.AllBelow<UITextDamage>().Select(number => number.Position.Y).ToList();
        Assert.Equal(areStacked, MathF.Abs(places[0] - places[1]) > LineHeight);
    }
}
