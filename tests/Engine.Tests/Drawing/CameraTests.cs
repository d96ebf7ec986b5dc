/*
 * Checks where the camera stands while it follows a target, keeps to the limits of the map,
 * shakes, or is led by a Cinematic. The tests set up the world's camera, let time pass and compare
 * positions. A playing Cinematic takes the camera over by clearing Follows, and must restore it
 * when it ends or is destroyed.
 */
namespace Engine.Tests;

public class CameraTests
{
    [Fact]
    public void The_camera_glides_after_the_hero_and_moves_what_is_mounted_on_it()
    {
        using var test = new TestWorld();
        var camera = test.World.Camera;
        var (hero, lens) = (test.Make("hero"), test.Make("lens"));
        lens.Add<CameraMount>();
        var fog = test.Make("fog", 1, 0, lens);
        (camera.Target, camera.LagSeconds, camera.Offset) = (hero, new(0.125f, 0), new(0.4f, 0));
        hero.Position = new(10, 10);
        test.Run(0.1f);
        Assert.InRange(camera.Position.X, 5, 7); // the camera glides after the hero, and has covered two thirds of the way
        Assert.Equal(10, camera.Position.Y);
        test.Run(2);
        Assert.Equal(10 + 0.4f, camera.Position.X, 3);
        Assert.Equal(camera.Position + Vector2.UnitX, fog.Position);
        camera.Follows = false;
        hero.Position = default;
        test.Run(1);
        Assert.Equal(10 + 0.4f, camera.Position.X, 3);
    }

    /// <summary>
    /// The map ends at y = 13. A hero at 11 needs room up to 12.5, so the limit holds; one at 12.5
    /// needs 14, which goes beyond it.
    /// </summary>
    [Theory]
    [InlineData(11, 13)] // the picture ends at the upper edge of the map
    [InlineData(12.5f, 12.5f + 1.5f)]
    public void The_picture_ends_with_the_map_unless_the_hero_needs_room_above_him(float heroY, float top)
    {
        using var test = new TestWorld();
        var camera = test.World.Camera;
        (camera.Target, camera.Limits, camera.RoomAboveTarget) = (
            test.Make("hero", 20, heroY),
            (default, new(40, 13)),
            1.5f
        );
        test.Frame();
        Assert.Equal(top, camera.Position.Y + camera.HalfHeight, 3);
    }

    [Fact]
    public void A_shake_moves_the_picture_but_not_the_position_of_the_camera()
    {
        using var test = new TestWorld();
        var camera = test.World.Camera;
        camera.Target = test.Make("hero", 3, 4);
        camera.ShakeOffset = new(0.1f, 0);
        test.Frame();
        Assert.Equal(new Vector2(3, 4), camera.Position);
        // The picture moves right by 0.1 units, so the camera's own position appears that much
        // left of the middle of the screen.
        Assert.Equal(camera.Screen.X / 2 - 0.1f * camera.PixelsInUnit, camera.ToScreen(camera.Position).X, 2);
    }

    /// <summary>
    /// The checks fit a journey of 1 s to each place and back: at the gate from 1 to 1.5 s, at the
    /// boss from 2.5 to 3.5 s, home at 4.5 s. They look at 1.3, 3 and 5 s.
    /// </summary>
    [Fact]
    public void A_cinematic_shows_its_places_and_then_gives_the_camera_back()
    {
        using var test = new TestWorld();
        var camera = test.World.Camera;
        camera.Target = test.Make("hero");
        var film = test.Make("film")
            .Add(
                new Cinematic
                {
                    Targets = [test.Make("gate", 10), test.Make("boss", 10, 8)],
                    Travel = [1],
                    Hold = [0.5f, 1],
                }
            );
        film.Play();
        test.Run(1.3f);
        Assert.Equal(new Vector2(10, 0), camera.Position);
        test.Run(1.7f);
        Assert.Equal((new Vector2(10, 8), true), (camera.Position, film.IsPlaying));
        test.Run(2);
        Assert.Equal((Vector2.Zero, false, true), (camera.Position, film.IsPlaying, camera.Follows));
    }

    /// <summary>
    /// Hero and boss stand 1 unit from opposite edges of the map, so the limits shift the camera
    /// away from both.
    /// </summary>
    [Fact]
    public void A_cinematic_shows_nothing_beyond_the_map_and_comes_back_without_a_jump()
    {
        using var test = new TestWorld();
        var camera = test.World.Camera;
        (camera.Target, camera.Limits) = (test.Make("hero", 1, 10), (default, new(40, 20)));
        test.Frame();
        var before = camera.Position;
        var film = test.Make("film")
            .Add(new Cinematic { Targets = [test.Make("boss", 39, 10)], Hold = [0.5f] });
        film.Play();
        test.Run(1.2f);
        Assert.Equal(40, camera.Position.X + camera.HalfSize.X, 3);
        var last = camera.Position;
        // Leaves the last position seen while the film was still playing. It must be close to
        // where the camera stood at first, or the handover would show as a jump.
        for (; film.IsPlaying; test.Frame())
            last = camera.Position;
        Assert.InRange(Vector2.Distance(before, last), 0, 0.1f);
    }

    /// <summary>
    /// The camera waits at the boss for as long as Play is not called. The hold of 2 s counts from
    /// the playing, not from the arrival, so it is still there 2.9 s after Play.
    /// </summary>
    [Fact]
    public void A_camera_that_was_sent_ahead_waits_where_the_cinematic_begins()
    {
        using var test = new TestWorld();
        test.World.Camera.Target = test.Make("hero");
        var film = test.Make("film").Add(new Cinematic { Targets = [test.Make("boss", 10)], Hold = [2] });
        film.GoAhead();
        test.Run(5);
        Assert.Equal(new Vector2(10, 0), test.World.Camera.Position);
        film.Play();
        test.Run(2.9f);
        Assert.Equal(new Vector2(10, 0), test.World.Camera.Position);
        test.Run(1.3f);
        Assert.Equal((Vector2.Zero, false), (test.World.Camera.Position, film.IsPlaying));
    }

    /// <summary>
    /// Turns back halfway through the journey. The hold of 9 s must be dropped, or the film would
    /// still be playing at the check.
    /// </summary>
    [Fact]
    public void A_camera_that_was_sent_ahead_to_a_cinematic_can_turn_back()
    {
        using var test = new TestWorld();
        test.World.Camera.Target = test.Make("hero");
        var film = test.Make("film").Add(new Cinematic { Targets = [test.Make("boss", 10)], Hold = [9] });
        film.GoAhead();
        test.Run(0.5f);
        film.TurnBack();
        test.Run(2.2f);
        Assert.Equal((Vector2.Zero, false), (test.World.Camera.Position, film.IsPlaying));
    }

    /// <summary>
    /// No frame runs between the destruction and the check, so the camera must be given back at
    /// once.
    /// </summary>
    [Fact]
    public void When_a_cinematic_is_unloaded_the_camera_follows_the_hero_again()
    {
        using var test = new TestWorld();
        var film = test.Make("film").Add(new Cinematic { Targets = [test.Make("gate", 10)] });
        film.Play();
        test.Run(0.5f);
        Assert.False(test.World.Camera.Follows);
        film.Object.DestroyNow();
        Assert.True(test.World.Camera.Follows);
    }
}
