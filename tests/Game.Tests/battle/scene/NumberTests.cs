/*
 * Checks how damage numbers arrange themselves, by showing them through a manager of their own and
 * reading the heights of the resulting objects. One test hits the same target repeatedly, the
 * other hits two targets at once.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class NumberTests : MonsterYard
{
    private const float LineHeight = 0.1f;

    [Fact]
    public void The_numbers_over_one_target_form_a_low_column()
    {
        Registry.FloatingNumber = World.Templates.Find("main/number");
        var numbers = new SceneObject(World, "numbers").Add<UltimateTextDamageManager>();
        for (int i = 0; i < 9; i++)
        {
            numbers.Show(
                "1183",
                attacker: new(-1, 0),
                new(HitKind.Plain, damage: 1183),
                body: new(0, 0.5f),
                isMonster: true
            );
            // Nine rounds take about 0.54 seconds, and all nine numbers must still exist
            // afterwards.
            Run(0.06f);
        }
        // Reversed, the first three heights climb by more than 0.1 each, while none of the nine
        // may lie more than 0.05 above the third.
        float[] heights =
        [
            .. numbers.Object.AllBelow<UITextDamage>().Select(number => number.Position.Y).Reverse(),
        ];
        Assert.Equal(9, heights.Length);
        Assert.True(heights[1] - heights[0] > LineHeight && heights[2] - heights[1] > LineHeight);
        Assert.All(heights, height => Assert.True(height < heights[2] + LineHeight / 2));
    }

    [Theory]
    [InlineData(0.6f, true)]
    [InlineData(1.4f, false)]
    public void The_numbers_over_neighbouring_targets_never_look_like_one_number(float apart, bool areStacked)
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
        // At a distance of 0.6 the two heights must differ by more than a line, at 1.4 they must
        // not.
        Assert.Equal(areStacked, MathF.Abs(places[0] - places[1]) > LineHeight);
    }
}
