/*
 * Checks what surrounds the play in a level: screen shake, camera, music, the sky's tiles,
 * anchored display objects and the message at a flag. Each test opens a StoryLevel first, since it
 * supplies the world and clock, then calls a service or adds a component by hand and lets time
 * run. Shake, music and settings are reached through static instances, the rest through the
 * level's world. Checks are made after set stretches of time, so they depend on the speeds of the
 * fades and movements they test.
 */
using System.Numerics;
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

public sealed class LevelServiceTests
{
    /// <summary>
    /// Serves the tests in which the map doesn't matter: duzu just stands on a floor.
    /// </summary>
    private const string Room = """
        .@......
        ########
        """;

    [Fact]
    public void A_shake_swings_less_and_less_and_leaves_the_view_where_it_was()
    {
        using var level = new StoryLevel(Room);
        var camera = KorruCameraBase.Main!;
        ScreenShake.Instance.ShakeForDuration(
            ScreenShake.Magnitude.Fierce,
            duration: 0.6f,
            ScreenShake.EndingMagnitude.None
        );
        // The farthest swing of the first 0.3 seconds is compared with that of the last shake,
        // which must be smaller by at least 0.01 yet still visible, hence the lower limit of
        // 0.001.
        float first = FarthestIn(0.3f),
            later = 0;
        level.RunUntil(() => ScreenShake.Instance.remainingShakes == 1);
        later = FarthestIn(0.3f);
        Assert.InRange(later, 0.001f, first - 0.01f);
        level.RunUntil(() => ScreenShake.Instance.remainingShakes == 0);
        Assert.Equal(Vector2.Zero, camera.shakeOffset);

        // Samples the offset every 0.02 seconds and keeps the greatest length, as a single sample
        // could catch the view in mid-swing near zero. Calling it moves the clock on by the given
        // seconds.
        float FarthestIn(float seconds)
        {
            float farthest = 0;
            for (float end = level.World.Clock.Now + seconds; level.World.Clock.Now < end; level.Run(0.02f))
                farthest = MathF.Max(farthest, camera.shakeOffset.Length());
            return farthest;
        }
    }

    [Fact]
    public void The_ground_below_a_long_fall_is_seen_in_time_to_steer()
    {
        // With 30 empty rows between them, the ledge's top is at 32 and the ground's at 1, a fall
        // of 31 cells.
        string shaft = string.Join('\n', Enumerable.Repeat(".", 30));
        using var level = new StoryLevel($".@.......\n###......\n{shaft}\n#########");
        var camera = level.World.Camera;
        level.Hold(Key.D, seconds: 0.5f);
        // Stops when the lower edge of the view passes height 1, the moment the ground's surface
        // comes into sight.
        level.RunUntil(() => camera.Position.Y - camera.HalfSize.Y < 1);
        // RunUntil returns the seconds it took, here from the first sight of the ground to the
        // landing; at least 0.35 must remain for steering.
        Assert.InRange(level.RunUntil(() => level.Feet.Y < 1.1f), 0.35f, 1);
        level.Run(1.5f);
        Assert.Equal(camera.HalfSize.Y, camera.Position.Y, 0.1f);
    }

    [Fact]
    public void Music_fades_out_within_three_seconds_and_can_fade_in_again()
    {
        using var level = new StoryLevel(Room);
        var music = KorruSoundManager.Instance;
        music.Fade();
        level.Run(1);
        // About 0.4 is lost in the first second; at that rate silence comes after 2.5 seconds,
        // within the three allowed.
        Assert.InRange(music.fadeMultiplier, 0.55f, 0.65f);
        level.Run(2);
        Assert.Equal((0, KorruSoundManager.FadeType.None), (music.fadeMultiplier, music.fadeType));
        music.FadeInAfterDuration(1);
        // Four seconds cover the one second of waiting and the whole fade in.
        level.Run(4);
        Assert.Equal(1, music.fadeMultiplier);
    }

    [Fact]
    public void Music_that_begins_while_another_fades_out_is_heard()
    {
        using var level = new StoryLevel(Room);
        var music = KorruSoundManager.Instance;
        music.Fade();
        level.Run(0.5f);
        // SetMusic has to end the running fade; otherwise the multiplier would be 0 after three
        // more seconds, not 1.
        music.SetMusic("title", willLoop: true, volume: 1);
        level.Run(3);
        Assert.Equal(1, music.fadeMultiplier);
    }

    [Fact]
    public void A_sky_is_stacked_without_gaps_and_has_clouds_between_its_bands()
    {
        using var level = new StoryLevel(Room);
        var made = level.World.Scenes.Make("sky");
        // Gives every template the same art, so that all tiles are equally high and their expected
        // distances are even.
        SceneObject Template(string name)
        {
            var template = level.World.Scenes.Make(name);
            template.Add(new Sprite { Art = "adventure#cloud" });
            return template;
        }
        var builder = made.Add(
            new CreateSkyBackground
            {
                bands = [Template(name: "1"), Template(name: "2"), Template(name: "3"), Template(name: "4")],
                transitions = [Template(name: "12"), Template(name: "23"), Template(name: "34")],
                clouds = [Template("cloud")],
                tileParent = made,
            }
        );
        builder.CreateSprites();
        // The second call must replace the first one's sprites. If it added to them, there would
        // be 14 tiles instead of 7 and twice as many clouds.
        builder.CreateSprites();
        var tiles = made.Children.Where(o => o.Name != "cloud").Select(o => o.LocalPosition.Y);
        // Four bands and the three transitions between them make seven tiles, 3 apart, listed from
        // the top down to 0.
        Assert.Equal([18, 15, 12, 9, 6, 3, 0], tiles);
        const int transitions = 3,
            sides = 2;
        Assert.Equal(transitions * sides * builder.cloudCount, made.Children.Count(o => o.Name == "cloud"));
    }

    [Fact]
    public void An_object_anchored_to_a_corner_of_the_screen_stays_there()
    {
        using var level = new StoryLevel(Room);
        var corner = level.World.Scenes.Make("corner");
        corner.Add(
            new KorruUIAnchor { anchor = KorruUIAnchor.Anchor.UpperLeft, distanceFromAnchor = new(1, -1) }
        );
        level.Run(0.02f);
        var half = level.World.Camera.HalfSize;
        // The upper left corner is (-half.X, half.Y) from the screen's centre, and the distance
        // (1, -1) is added to it. A half size of (10, 5) would give (-9, 4).
        Assert.Equal(new(1 - half.X, half.Y - 1), corner.Position);
    }

    [Fact]
    public void At_a_flag_duzu_waits_until_the_word_on_the_screen_has_blinked()
    {
        using var level = new StoryLevel(
            """
            .@..F.....
            ##########
            """,
            keepsDuzuForNextLevel: true
        );
        level.Hold(Key.D, seconds: 0.6f);
        // Set after the walk to the flag but before BeginAgain, so that the message belongs to the
        // new start.
        GameManager.Instance.settings.showReadyMessage = true;
        var sign = level.World.Scenes.Make("ready");
        var word = level.World.Scenes.Make("word").Add(new Label());
        // Hidden at first, so that finding it active later proves that ReadyMessage has switched
        // it on.
        word.Object.Active = false;
        sign.Add(new ReadyMessage { text = word });
        level.BeginAgain();
        level.Hold(Key.D);
        level.Run(1);
        // The flag's column puts the new start at x 4.5. D has been down for a second, yet he must
        // not have moved.
        Assert.Equal(("准备", true, 4.5f), (word.Text, word.Object.Active, level.Duzu.Position.X));
        // One blink is the word going and coming back; only then may he walk on, and a second
        // after he passes x 6 the word must be gone for good.
        level.RunUntil(() => !word.Object.Active, mostSeconds: 1);
        level.RunUntil(() => word.Object.Active, mostSeconds: 0.5f);
        level.RunUntil(() => level.Duzu.Position.X > 6, mostSeconds: 3);
        level.Run(1);
        Assert.False(word.Object.Active);
    }
}
