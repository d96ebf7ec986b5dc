using System.Numerics;

namespace EmberWilds.Tests;

public class CarMotionTests
{
    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(1, -0.3f, "W")]
    [InlineData(-1, 0.6f, "W")]
    [InlineData(-1, 0.5f, "A")]
    [InlineData(-1, -0.6f, "S")]
    [InlineData(1, -0.4f, "S")]
    public void The_stick_has_three_directions(float x, float y, string key) =>
        Assert.Equal(key, CarMotion.KeyOf(new(x, y)));

    /// <summary>Left alone, the car rolls down its road with 10 to the right and 5 down.</summary>
    [Theory]
    [InlineData("", "", 1, 10, -5)]
    [InlineData("", "W", 5, 11, -5)]
    [InlineData("", "W", 50, 13.5f, -5)]
    [InlineData("", "S", 50, 10, -6.75f)]
    [InlineData("", "A", 10, 7.6f, -3.8f)]
    [InlineData("", "A", 200, -3, 1.5f)]
    [InlineData("A", "", 5, -1.8f, 0.9f)]
    [InlineData("A", "W", 5, -2.6f, 1.82f)]
    [InlineData("A", "S", 5, -3.12f, 1.3f)]
    public void From_full_speed_the_stick_brakes_or_swerves(string before, string key, int steps, float x, float y)
    {
        var motion = new CarMotion();
        var velocity = Vector2.Zero;
        foreach (string held in Enumerable.Repeat(before, 200).Concat(Enumerable.Repeat(key, steps)))
            velocity = motion.Step(held);
        Assert.Equal(x, velocity.X, 0.001f);
        Assert.Equal(y, velocity.Y, 0.001f);
    }
}
