/*
 * Checks the car's steering without a session or a map: first how a stick position becomes a key,
 * then which velocity CarMotion gives after a row of steps.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public class CarMotionTests
{
    /// <summary>
    /// The cases lie close to the borders between keys. Fully left, a height of 0.6 is still "W"
    /// and 0.5 is "A"; fully right, -0.3 is "W" and -0.4 is "S".
    /// </summary>
    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(1, -0.3f, "W")]
    [InlineData(-1, 0.6f, "W")]
    [InlineData(-1, 0.5f, "A")]
    [InlineData(-1, -0.6f, "S")]
    [InlineData(1, -0.4f, "S")]
    public void Each_position_of_the_stick_counts_as_one_of_three_keys(float x, float y, string key) =>
        Assert.Equal(key, CarMotion.KeyOf(new(x, y)));

    /// <summary>Speeds are in units a second, along x and y.</summary>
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
    public void At_full_speed_the_stick_makes_the_car_brake_or_swerve(
        string before,
        string key,
        int steps,
        float x,
        float y
    )
    {
        var motion = new CarMotion();
        var velocity = Vector2.Zero;
        // The first 200 steps bring the car to a steady speed. Five steps of "W" then add 5 * 0.2
        // = 1 to x, while 50 add just 3.5, as the swerve has a limit.
        foreach (string held in Enumerable.Repeat(before, 200).Concat(Enumerable.Repeat(key, steps)))
            velocity = motion.Step(held);
        Assert.Equal(x, velocity.X, 0.001f);
        Assert.Equal(y, velocity.Y, 0.001f);
    }
}
