/*
 * Steers duzu through tiny levels drawn as rows of text and checks where he ends up. Each test
 * builds its own TinyLevel, holds or lets go of keys, and lets time pass with Run or PeakWithin
 * before it reads position and state. A held key stays down until LetGo, so the order of the calls
 * is the script of the test. The lowest row is the floor, so feet that stand on it are at Y 1.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class RunAndJumpTests
{
    private const string Floor = "########################";

    [Fact]
    public void Duzu_walks_to_the_wall_and_stops_there()
    {
        using var level = new TinyLevel("            #", "            #", "  @         #", Floor);
        Assert.Equal((1f, "Default"), (level.Feet.Y, level.State));
        level.Hold(Key.D);
        level.Run(0.5f);
        Assert.Equal("Moving", level.State);
        level.Run(2);
        // Twelve characters come before the #, so the wall begins at X 12 and duzu's middle stops
        // at 11.5.
        Assert.Equal(12 - 0.5f, level.Duzu.Position.X, 0.01f); // duzu is one cell wide
        level.LetGo(Key.D);
        level.Run(0.2f);
        Assert.Equal((1f, "Default"), (level.Feet.Y, level.State));
    }

    /// <summary>Heights are in cells, for the jump that <see cref="TinyLevel"/> gives duzu.</summary>
    [Theory]
    [InlineData(0.04f, 1.8f)]
    [InlineData(1, 3.3f)]
    public void A_jump_is_the_higher_the_longer_its_key_is_held(float seconds, float height)
    {
        using var level = new TinyLevel("  @", Floor);
        level.Hold(Key.Space);
        float peak = level.PeakWithin(seconds);
        level.LetGo(Key.Space);
        // He may still be rising when the key is let go, so the higher of both peaks counts; the 1
        // taken off is the floor's height.
        Assert.Equal(height, MathF.Max(peak, level.PeakWithin(1)) - 1, 0.15f);
        Assert.Equal((1f, "Default"), (level.Feet.Y, level.State));
    }

    [Theory]
    [InlineData(0.06f, true)] // the game remembers a press for 0.1 seconds
    [InlineData(0.3f, false)]
    public void A_jump_key_pressed_shortly_before_the_landing_starts_the_next_jump(
        float before,
        bool isRemembered
    )
    {
        using var level = new TinyLevel("  @", Floor);
        Tap();
        float air = 0;
        // Measures the first jump from the end of its tap to the landing. The second jump gets the
        // same tap, so the third can be timed to begin "before" seconds ahead of its landing.
        for (; !level.Body.IsOnSurface(); air += 0.02f)
            level.Run(0.02f);
        Tap();
        level.Run(air - before);
        Tap();
        level.Run(before);
        Assert.Equal(isRemembered, level.PeakWithin(0.3f) > 2);

        void Tap()
        {
            level.Hold(Key.Space);
            level.Run(0.04f);
            level.LetGo(Key.Space);
        }
    }

    [Fact]
    public void Slopes_and_steps_down_keep_duzus_feet_on_the_ground()
    {
        using var level = new TinyLevel("      /##\\", "  @  /####\\", Floor);
        level.Hold(Key.D);
        int inAir = 0;
        for (int step = 0; step < 90; step++)
        {
            level.Run(0.02f);
            inAir += level.Body.IsOnSurface() ? 0 : 1;
        }
        // The slope down ends at X 11, so beyond 13 the whole hill lies behind him.
        Assert.True(level.Feet.X > 13, $"he got to {level.Feet}");
        Assert.Equal((0, 1f), (inAir, level.Feet.Y));
    }

    [Fact]
    public void Duzu_jumps_through_a_plank_from_below_and_drops_through_it_with_down_and_jump()
    {
        using var level = new TinyLevel("  ---", "     ", "  @  ", Floor);
        level.Hold(Key.Space);
        level.Run(1.5f);
        level.LetGo(Key.Space);
        // The plank is in the fourth row from below, so its upper side is at 4.
        Assert.Equal(4, level.Feet.Y, 0.01f);
        level.Hold(Key.S);
        level.Run(0.1f);
        level.Hold(Key.Space);
        level.Run(1);
        Assert.Equal(1, level.Feet.Y, 0.01f);
    }

    [Theory]
    [InlineData(35)]
    [InlineData(144)]
    public void The_same_keys_lead_to_the_same_place_at_every_frame_rate(float framesASecond)
    {
        Assert.Equal(RunAndJump(framesASecond: 50), RunAndJump(framesASecond), 0.25f);

        static float RunAndJump(float framesASecond)
        {
            using var level = new TinyLevel("  @", Floor);
            level.Hold(Key.D);
            level.Run(0.4f, framesASecond);
            level.Hold(Key.Space);
            level.Run(0.4f, framesASecond);
            level.LetGo(Key.Space);
            level.Run(0.8f, framesASecond);
            return level.Feet.X;
        }
    }
}
