/*
 * Checks how a figure plays the clips of its kind: which methods it calls, where its parts are,
 * and what happens when a state, a kind or a clip is missing. Make builds a world with the kind
 * "imp" and an object that carries both a Figure and a Fighter, and the figure's clip events call
 * the Fighter's methods by name. Clip makes motions in which the first part's X equals the
 * percentage of the clip that has passed, so a progress of 0.3 reads as 30. The tests rely on this
 * to tell the moment of a clip from the place of a part.
 */
namespace Engine.Tests;

public class FigureTests
{
    /// <summary>
    /// Clip events find these methods by name, and the event's Number arrives as the strength of
    /// Hit. Each call is written to the list, so the tests see the order as well as the number of
    /// calls.
    /// </summary>
    public sealed class Fighter : Component
    {
        public List<string> calls = [];
        public string? next;

        public void Hit(int strength) => calls.Add($"hit {strength}");

        public void Step() => calls.Add("step");

        public void End()
        {
            calls.Add("end");
            // Starts a state while the figure is still calling the old state's events, which is
            // the case that the row with next = "attack" is about.
            if (next != null)
                Object.Get<Figure>().Play(next, from: 0);
        }
    }

    /// <summary>Moves the first part evenly by 100.</summary>
    private static FigureClip Clip(string name, float seconds, bool loops, params ClipEvent[] events) =>
        new(
            [name],
            seconds,
            loops,
            IsDrawnByBody: false,
            [
                new(
                    Part: 0,
                    Channel.X,
                    new(new(At: 0, Value: 0), new(At: 100, Value: 100, Ease.Linear)),
                    LaterPercent: 0
                ),
            ],
            Arts: [],
            events
        );

    /// <summary>
    /// The caller must dispose the world, the first of the three. The hand hangs on the hip, 50
    /// above it, and so moves along with it.
    /// </summary>
    private static (TestWorld, Figure, Fighter) Make()
    {
        var test = new TestWorld();
        test.World.Figures.Add(
            new()
            {
                Name = "imp",
                FeetSpeed = 100,
                Parts = [new("hip"), new("hand") { Parent = 0, At = new(0, -50) }],
                Clips =
                [
                    Clip(
                        "move",
                        seconds: 1,
                        loops: true,
                        new(At: 0, "Step", Number: 0, CalledBy: ""),
                        new(At: 0.5f, "Step", Number: 0, CalledBy: "")
                    ),
                    Clip(
                        "attack",
                        seconds: 1,
                        loops: false,
                        new(At: 0, "Hit", Number: 1, CalledBy: ""),
                        new(At: 0.5f, "Hit", Number: 2, CalledBy: ""),
                        new(At: 0.5f, "End", Number: 0, CalledBy: ""),
                        new(At: 1, "Hit", Number: 3, "gun")
                    ),
                ],
            }
        );
        var o = test.Make("imp");
        return (test, o.Add(new Figure { Kind = "imp", UnitsInOne = 1 }), o.Add<Fighter>());
    }

    [Theory]
    [InlineData("attack", 1, "", 0.4f, "hit 1")]
    [InlineData("attack", 1, "", 3, "hit 1, hit 2, end, hit 3")]
    [InlineData("attack", 20, "", 0.1f, "hit 1, hit 2, end, hit 3")] // one long frame calls all events that it passes, in their order
    [InlineData("attack", 1, "attack", 0.6f, "hit 1, hit 2, end, hit 1")] // a new state drops the rest of the old state's events
    [InlineData("attack", 1, "", 3, "hit 1, hit 2, end", "body")] // the gun's events belong to another figure
    [InlineData("attack", 1, "", 3, "hit 3", "gun")]
    [InlineData("move", 1, "", 1.2f, "step, step, step")]
    [InlineData("move", -1, "", 1.2f, "")] // a clip that plays backwards calls nothing
    [InlineData("move", 0, "", 1.2f, "")]
    [InlineData("nothing", 1, "", 1.2f, "")]
    public void Clips_call_methods_by_name(
        string state,
        float speed,
        string next,
        float seconds,
        string expected,
        string partsOf = ""
    )
    {
        // In "move" the steps come at 0, at 0.5 and at 1, where the loop starts over, so 1.2 s
        // gives three. In "attack" with next set, End starts the clip anew at 0.5 s. By 0.6 s only
        // its first event has come again, and the old "hit 3" never comes.
        var (test, figure, fighter) = Make();
        using var _ = test;
        (figure.Speed, figure.PartsOf, fighter.next) = (speed, partsOf, next.Length > 0 ? next : null);
        figure.Play(state);
        // An empty PartsOf lets the events of every caller through, while "body" leaves out those
        // marked "gun" and "gun" leaves out those without a mark.
        test.Run(seconds);
        Assert.Equal(expected, string.Join(", ", fighter.calls));
    }

    [Theory]
    [InlineData(45)]
    [InlineData(100)]
    [InlineData(160)]
    [InlineData(235)]
    public void The_foot_on_the_ground_does_not_slide_whether_the_figure_strolls_or_runs(float speed)
    {
        using var test = new TestWorld();
        // On the ground the foot goes evenly from 50 to -50 within the figure, 100 units in a clip
        // of 1 s, which matches the FeetSpeed of 100 below.
        FigureClip walk = new(
            ["move"],
            Seconds: 1,
            Loops: true,
            IsDrawnByBody: false,
            [
                new(
                    Part: 0,
                    Channel.Step,
                    new(new(At: 0, Value: 50), new(At: 100, Value: -50, Ease.Linear)),
                    LaterPercent: 0
                ),
            ],
            Arts: [],
            Events: []
        );
        test.World.Figures.Add(
            new()
            {
                Name = "walker",
                FeetSpeed = 100,
                Parts = [new("foot_1")],
                Clips = [walk],
            }
        );
        var figure = test.Make("walker").Add(new Figure { Kind = "walker", UnitsInOne = 1 });
        figure.WalkAt(speed);
        // Sets the clip to a moment and reads the foot's place at once, without a frame in
        // between.
        float WhereAt(float moment)
        {
            figure.Play("move", moment);
            return figure.PlaceOf("foot_1").Translation.X;
        }
        // The real time that half a clip takes at the figure's own playing speed. In this time the
        // body moves on by speed * seconds, and the foot must move back by just as much to stay
        // where it is. At a speed of 100 with the clip at its normal pace this is 0.5 s, and 50
        // units from 25 to -25.
        float seconds = 0.5f / figure.Speed;
        Assert.Equal(speed * seconds, MathF.Abs(WhereAt(moment: 0.75f) - WhereAt(moment: 0.25f)), 1);
        Assert.False(figure.Slides);
    }

    [Fact]
    public void A_figure_shows_a_new_state_at_once_and_keeps_its_picture_if_the_state_is_missing()
    {
        var (test, figure, fighter) = Make();
        using var _ = test;
        figure.Play("attack", from: 0.3f);
        Assert.Equal(("attack", 0.3f), (figure.State, figure.Progress));
        // In a figure's parts, y grows downwards, and in the world upwards
        Assert.True(Vector2.Distance(new(30, 50), figure.PlaceOf("hand").Translation) < 0.01f);
        test.Run(0.5f);
        // Without a moment to start from, playing the current state again leaves it where it is:
        // 0.3 + 0.5 = 0.8.
        figure.Play("attack");
        Assert.Equal(0.8f, figure.Progress, 4);
        // Drops the calls that "attack" made on its way from 0.3 to 0.8, so that the check below
        // sees only those of "sneeze".
        fighter.calls.Clear();
        // No clip has this name. The figure takes the state and counts its progress on, but the
        // hip stays at 80, where "attack" left it.
        figure.Play("sneeze");
        test.Run(1.5f);
        Assert.Equal("sneeze", figure.State);
        Assert.Equal(80, figure.PlaceOf("hip").Translation.X, 2);
        Assert.Empty(fighter.calls);
        Assert.True(figure.Progress >= 1);
        Assert.False(figure.HasState("sneeze"));
    }

    [Fact]
    public void A_figure_that_changes_its_kind_continues_at_the_same_moment_of_its_clip()
    {
        var (test, figure, fighter) = Make();
        using var _ = test;
        test.World.Figures.Add(
            new()
            {
                Name = "mech",
                Parts = [new("hull")],
                Clips =
                [
                    Clip("idle", seconds: 1, loops: true),
                    Clip(
                        "attack",
                        seconds: 1,
                        loops: false,
                        new ClipEvent(At: 0.5f, "Hit", Number: 9, CalledBy: "")
                    ),
                ],
            }
        );
        figure.Play("attack", from: 0.4f);
        // One frame takes 0.02 s, which is the 2 in the sum below.
        test.Frame();
        figure.Kind = "mech";
        // Passes 0.5 with the new kind's clip. Only its event may come, neither those of the imp
        // at the same moment nor the one at 0, which was skipped by starting at 0.4.
        test.Run(0.2f);
        Assert.Equal(("attack", "hit 9"), (figure.State, Assert.Single(fighter.calls)));
        Assert.Equal(40 + 2 + 20, figure.PlaceOf("hull").Translation.X, 2);
        // The new kind has no "move", so the hull stays at 62.
        figure.Play("move");
        test.Run(0.3f);
        Assert.Equal(62, figure.PlaceOf("hull").Translation.X, 2);
    }

    [Fact]
    public void A_figure_can_hold_its_picture_for_a_moment_while_its_clip_goes_on()
    {
        var (test, figure, _) = Make();
        using var __ = test;
        figure.Play("attack", from: 0);
        figure.HoldPicture(0.1f);
        test.Run(0.1f);
        Assert.Equal(0, figure.PlaceOf("hip").Translation.X, 3);
        Assert.Equal(0.1f, figure.Progress, 3);
        // The hold is over, and the picture jumps to where the clip is by now, at 30. Had the clip
        // waited too, it would be at 20.
        test.Run(0.2f);
        Assert.Equal(30, figure.PlaceOf("hip").Translation.X, 3);
        figure.FlipX = true;
        // The turn brings the hand from 50 above the hip to 50 beside it, at 30 - 50 = -20, and
        // the flip mirrors this to 20.
        figure.Turn("hip", degrees: 90);
        Assert.True(Vector2.Distance(new(20, 0), figure.PlaceOf("hand").Translation) < 0.01f);
        // A looping clip that runs backwards from 0 goes on from its end, so after 0.2 s it is at
        // 0.8.
        figure.Speed = -1;
        figure.Play("move", from: 0);
        test.Run(0.2f);
        Assert.Equal(0.8f, figure.Progress, 3);
    }

    [Fact]
    public void Everything_can_be_called_on_a_figure_without_a_kind()
    {
        var (test, figure, _) = Make();
        using var __ = test;
        figure.Kind = "";
        test.Frame();
        // Without a kind there is no clip to play, but the state must be remembered for the kind
        // that comes later.
        figure.Play("attack");
        figure.Kind = "imp";
        test.Frame();
        Assert.Equal("attack", figure.State);
    }
}
