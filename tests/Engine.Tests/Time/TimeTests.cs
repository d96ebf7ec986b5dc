/*
 * Checks what runs on the world's clock: delayed calls, tweens, routines and the short life of a
 * collider, and also the easing curves, which need no world. The other tests plan something in a
 * fresh TestWorld, let a chosen time pass and compare what was recorded. Errors thrown on purpose
 * must be struck out with ExpectError, or disposing of the world fails the test.
 */
namespace Engine.Tests;

public class TimeTests
{
    /// <summary>
    /// Counts the touches reported to its object. The routine test uses it merely as a component
    /// that can own a routine.
    /// </summary>
    private sealed class Ear : Component
    {
        public int heard;

        protected override void OnTriggerEnter(Collider mine, Collider other) => heard++;
    }

    [Fact]
    public void Delayed_calls_come_punctually_and_in_order_and_never_inside_the_call_that_plans_them()
    {
        using var test = new TestWorld();
        var lines = new List<string>();
        test.World.Delays.Plan(0.2f, () => lines.Add("second"));
        test.World.Delays.Plan(
            0.1f,
            () =>
            {
                // A delay of 0 still waits until the calls already due are through, so this line
                // comes after "same time" although it is planned earlier than that one runs.
                test.World.Delays.Plan(0, () => lines.Add("planned inside"));
                lines.Add("first");
            }
        );
        // Stands between two calls due at the same moment, to show that an error is logged and
        // doesn't keep the next call from running.
        test.World.Delays.Plan(0.1f, () => throw new InvalidOperationException("broken on purpose"));
        test.World.Delays.Plan(0.1f, () => lines.Add("same time"));
        Assert.Empty(lines);
        test.Run(0.3f);
        Assert.Equal(["first", "same time", "planned inside", "second"], lines);
        test.ExpectError("broken on purpose");
    }

    [Fact]
    public void A_pause_holds_game_time_and_lets_real_time_go_on()
    {
        using var test = new TestWorld();
        var (game, real) = (test.Make("game"), test.Make("real"));
        var calls = new List<string>();
        test.World.Tweens.MoveX(game, 1, seconds: 0.5f);
        test.World.Tweens.MoveX(real, 1, seconds: 0.5f).InRealTime();
        test.World.Delays.Plan(0.5f, () => calls.Add("game"));
        test.World.Delays.Plan(0.5f, () => calls.Add("real"), realTime: true);
        game.Add(new Body { Velocity = new(0, 1) });
        // Holds the tween, the delayed call and the moving body alike; the body would otherwise
        // have risen by 1 in the second that follows.
        test.World.Clock.Scale = 0;
        test.Run(1);
        Assert.Equal((Vector2.Zero, new Vector2(1, 0)), (game.Position, real.Position));
        Assert.Equal(["real"], calls);
        test.World.Clock.Scale = 1;
        // The delay of 0.5 s hasn't run down during the pause, so it needs this much game time
        // after it.
        test.Run(0.6f);
        Assert.Equal(["real", "game"], calls);
    }

    /// <summary>A blow opens its collider for one time step of 0.02 s, and closes it by a delayed call.</summary>
    [Theory]
    [InlineData(1 / 144f)]
    [InlineData(1 / 60f)]
    [InlineData(1 / 35f)]
    [InlineData(0.1f)]
    public void A_blow_as_short_as_a_step_hits_at_any_frame_rate(float frame)
    {
        using var test = new TestWorld();
        test.Make("target").Add<Collider>();
        var blade = test.Make("blade");
        var ear = blade.Add<Ear>();
        // Blade and target both stand at the origin, so they touch whenever this collider is
        // enabled. It starts disabled, so that no touch is counted before the first blow.
        var edge = blade.Add(new Collider { Enabled = false });
        const int Blows = 20;
        for (int i = 0; i < Blows; i++)
            test.World.Delays.Plan(
                0.3f * i,
                () =>
                {
                    edge.Enabled = true;
                    // With frames of 0.1 s, five steps fall into one frame, and the collider opens
                    // and closes within it. With frames of 1/144 s, about three frames share one
                    // step. In both cases the physics must see the open collider once.
                    test.World.Delays.Plan(Clock.StepSeconds, () => edge.Enabled = false);
                }
            );
        for (float time = 0; time < 0.3f * Blows; time += frame)
            test.World.Frame(frame);
        // Equality catches both a missed blow and one that is counted twice.
        Assert.Equal(Blows, ear.heard);
    }

    [Fact]
    public void Of_two_tweens_on_one_value_the_later_wins_and_both_go_on()
    {
        using var test = new TestWorld();
        var o = test.Make("thing");
        test.World.Tweens.MoveLocalX(o, 10, seconds: 1);
        test.World.Tweens.MoveLocalX(o, -4, seconds: 0.5f);
        // At 0.5 s the first tween is still on its way to 10, but the second one writes after it
        // and has arrived at -4. Once the second has ended, the first is seen again and reaches
        // 10.
        test.Run(0.5f);
        Assert.Equal(-4, o.LocalPosition.X, 3);
        test.Run(0.6f);
        Assert.Equal(10, o.LocalPosition.X, 3);
    }

    [Fact]
    public void An_error_in_one_tween_ends_only_that_tween()
    {
        using var test = new TestWorld();
        var o = test.Make("thing");
        test.World.Tweens.Value(
            o,
            from: 0,
            to: 1,
            seconds: 1,
            _ => throw new InvalidOperationException("broken on purpose")
        );
        test.World.Tweens.MoveX(o, 10, seconds: 1);
        test.Run(1.1f);
        Assert.Equal(10, o.Position.X, 3);
        // ExpectError removes a single entry. A tween that went on throwing in each frame would
        // leave more of them, and Dispose would fail.
        test.ExpectError("tween on \"thing\": InvalidOperationException: broken on purpose");
    }

    [Fact]
    public void An_endless_tween_goes_back_and_forth_until_it_is_killed()
    {
        using var test = new TestWorld();
        var o = test.Make("lamp");
        // Linear easing makes the angles easy to work out: 720 degrees a second, so 360 after 0.5
        // s, and 360 again after 1.5 s, on the way back.
        test.World.Tweens.Turn(o, toDegrees: 720, seconds: 1).Ease(Ease.Linear).Repeat(backAndForth: true);
        test.Run(0.5f);
        Assert.Equal(360, o.LocalAngle, 0);
        test.Run(1);
        Assert.Equal(360, o.LocalAngle, 0);
        // At 1.8 s the way back has 0.2 s left, which is 144 degrees.
        const float nearlyBack = 0.2f * 720;
        test.Run(0.3f);
        Assert.Equal(nearlyBack, o.LocalAngle, 0);
        test.World.Tweens.Kill(o);
        test.Run(0.5f);
        Assert.Equal(nearlyBack, o.LocalAngle, 0);
    }

    [Fact]
    public void A_routine_pauses_while_its_owner_is_inactive()
    {
        using var test = new TestWorld();
        var owner = test.Make("owner").Add<Ear>();
        var times = new List<float>();
        // Notes the time and then waits 0.1 s, so entries come at about 0, 0.1 and 0.2 s, and the
        // fourth is due at about 0.3 s.
        IEnumerator<float> Steps()
        {
            for (; ; )
            {
                times.Add(test.World.Clock.Now);
                yield return 0.1f;
            }
        }
        test.World.Routines.Run(owner, Steps());
        test.Run(0.26f);
        owner.Object.Active = false;
        test.Run(1);
        Assert.Equal(3, times.Count);
        owner.Object.Active = true;
        // One frame is enough although only 0.26 s had passed before the break: the wait ran out
        // while the owner was inactive. The missed rounds aren't made up for, so just one entry is
        // added.
        test.Run(0.02f);
        Assert.Equal(4, times.Count);
    }

    [Fact]
    public void Every_ease_leads_from_start_to_end()
    {
        // Rounded to four places, since a curve may miss 0 or 1 by a tiny amount.
        foreach (var ease in Enum.GetValues<Ease>())
            Assert.Equal(
                (0f, 1f),
                (MathF.Round(Easing.Apply(ease, 0), 4), MathF.Round(Easing.Apply(ease, 1), 4))
            );
        // Squares worked out by hand: 0.5² = 0.25, 1 - 0.5² = 0.75 and 2 × 0.25² = 0.125.
        Assert.Equal(
            [0.25f, 0.75f, 0.125f],
            [
                Easing.Apply(Ease.InQuad, 0.5f),
                Easing.Apply(Ease.OutQuad, 0.5f),
                Easing.Apply(Ease.InOutQuad, 0.25f),
            ]
        );
    }

    [Fact]
    public void Ending_the_fade_of_a_picture_does_not_end_its_movement()
    {
        using var test = new TestWorld();
        var picture = test.Make("bull").Add<Sprite>();
        test.World.Tweens.MoveX(picture.Object, 4, seconds: 1);
        test.World.Tweens.Fade(picture, toAlpha: 0, seconds: 1);
        // The movement belongs to the object and the fade to the sprite, so killing by the sprite
        // leaves the movement alone. No frame has run yet, so the alpha stays at 1.
        test.World.Tweens.Kill(picture);
        test.Run(1.1f);
        Assert.Equal((4f, 1f), (picture.Position.X, picture.Tint.A));
    }

    private sealed class Fuse : Component
    {
        public int bangs;

        /// <summary>
        /// Plans a new bang each time the component is enabled, which is how a reused object gets a
        /// fresh fuse.
        /// </summary>
        protected override void OnEnable() => After(1, () => bangs++);
    }

    [Fact]
    public void A_delayed_call_is_dropped_when_its_object_is_destroyed_or_reused()
    {
        using var test = new TestWorld();
        var bomb = test.Make("bomb");
        // Sits on a child of the bomb, so the call must also be dropped when only the parent is
        // switched off and respawned.
        var fuse = test.Make("fuse", parent: bomb).Add<Fuse>();
        var destroyed = test.Make("dud").Add<Fuse>();
        test.Run(0.5f);
        destroyed.Object.Destroy();
        bomb.Active = false;
        bomb.Respawn();

        // The time is now 1.3 s. The first bang was due at 1 s and must not come; the one planned
        // by the respawn at 0.5 s is due at 1.5 s, within the next run.
        test.Run(0.8f);
        Assert.Equal((0, 0), (fuse.bangs, destroyed.bangs));
        test.Run(0.3f);
        Assert.Equal(1, fuse.bangs);
    }
}
