using System.Numerics;

namespace EmberWilds.Tests;

public class CarMotionTests
{
    /// <summary>The keys that a direction stands for: A (back) within 30 degrees, S (down) from 20 degrees below the way ahead on, and W (up) for all other directions.</summary>
    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(1, -0.3f, "W")]
    [InlineData(-1, 0.6f, "W")]
    [InlineData(-1, 0.5f, "A")]
    [InlineData(-1, -0.6f, "S")]
    [InlineData(1, -0.4f, "S")]
    public void The_stick_has_three_directions(float x, float y, string key) =>
        Assert.Equal(key, CarMotion.KeyOf(new(x, y)));

    /// <summary>
    /// Left alone, the car rolls down its road with 10 to the right and 5 down, and backwards with 3 and 1.5.
    /// Each step changes the speed by 0.08 and 0.04. A car that rolls the wrong way is braked by 0.16 and 0.08 more, unless it swerves.
    /// A swerve grows by 0.2 a step, backwards by 0.104, up to a limit.
    /// </summary>
    [Theory]
    [InlineData("", "", 1, 10, -5)]
    [InlineData("", "W", 5, 10 + 5 * 0.2f, -5)]
    [InlineData("", "W", 50, 10 + 3.5f, -5)]
    [InlineData("", "S", 50, 10, -5 - 1.75f)]
    [InlineData("", "A", 10, 10 - 10 * 0.24f, -5 + 10 * 0.12f)]
    [InlineData("", "A", 200, -3, 1.5f)]
    [InlineData("A", "", 5, -3 + 5 * 0.24f, 1.5f - 5 * 0.12f)]
    [InlineData("A", "W", 5, -3 + 5 * 0.08f, 1.5f - 5 * 0.04f + 5 * 0.104f)]
    [InlineData("A", "S", 5, -3 + 5 * 0.08f - 5 * 0.104f, 1.5f - 5 * 0.04f)]
    public void From_full_speed_the_stick_brakes_or_swerves(
        string before,
        string key,
        int steps,
        float x,
        float y
    )
    {
        var motion = new CarMotion();
        var velocity = Vector2.Zero;
        foreach (string held in Enumerable.Repeat(before, 200).Concat(Enumerable.Repeat(key, steps)))
            velocity = motion.Step(held);
        Assert.Equal(x, velocity.X, 0.001f);
        Assert.Equal(y, velocity.Y, 0.001f);
    }
}
