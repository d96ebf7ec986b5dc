/*
 * Plays two stretches of the game and counts the frames whose game work and drawing together
 * exceed a limit. Run builds one SmoothBench for each stretch, lets Play steer a test player
 * through it, and adds up the counts. The session raises FrameTook, and Note then draws the world,
 * so the drawing is timed inside the handler. Frames under the loading picture are kept apart and
 * don't count towards the result. The studio belongs to Run and outlives both stretches, while
 * each stretch disposes of its own session.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>
/// Counts the frames of an hour's play that keep the main thread busy for more than 8 ms. A player may feel such a
/// frame.
/// </summary>
/// <remarks>
/// Publish the program before you run this. Otherwise code that runs for the first time is compiled in the middle of a
/// frame.
/// </remarks>
public sealed class SmoothBench : IDisposable
{
    /// <summary>
    /// A frame of exactly 8 ms isn't dear yet; the comparison is strict.
    /// </summary>
    private const double DearMilliseconds = 8,
        MostInAnHour = 600;

    private const float SecondsOfPlay = 40;

    private readonly Session _session;
    private readonly Studio _studio;
    private readonly bool _isTold;
    private int _frames,
        _dear;
    /// <summary>
    /// The longest frame in milliseconds among those that count, that is, with the map in view.
    /// </summary>
    private double _longest;

    /// <summary>The longest frame in milliseconds while the loading picture still covers the map.</summary>
    private double _longestCovered;

    private SmoothBench(Studio studio, SessionSetup setup, bool isTold)
    {
        (_studio, _isTold) = (studio, isTold);
        _session = new(
            setup with
            {
                FramesASecond = SessionSetup.FewestFramesASecond,
                Screen = new(320, 180),
                StaysAtTitle = true,
            }
        );
        // Subscribed before Play enters the game, so the frames of loading reach Note too.
        _session.FrameTook += Note;
    }

    private static SessionSetup LateChapter =>
        new()
        {
            Account = Account.Mid with
            {
                Level = 55,
                Map = MapId.PrisonTrain,
                Chapter = MapId.PrisonTrain,
                Difficulty = Util.FirstDifficultyWith(MapId.PrisonTrain),
                Guild = GuildRole.None,
            },
        };

    private static SessionSetup BeforeShutGate =>
        new()
        {
            Account = Account.New,
            Prepare = static player => player.setCurAreaId(Player_in_area_id.area4, isSaveNow: true),
        };

    public static Result Run(BenchOptions options)
    {
        bool isTold = options.Get("tell", otherwise: 0) > 0;
        using var studio = new Studio();
        int dear = 0,
            frames = 0;
        foreach (
            var (name, setup, looks) in new[]
            {
                ("chapter 18", LateChapter, 3),
                ("chapter 1", BeforeShutGate, 1),
            }
        )
        {
            using var stretch = new SmoothBench(studio, setup, isTold);
            stretch.Play(looks);
            Console.WriteLine($"{name}: {stretch}");
            (dear, frames) = (dear + stretch._dear, frames + stretch._frames);
        }
        // Scales the count to an hour of game time, not of real time. For 160 s of counted frames
        // with 10 dear ones, the result is 10 / (160 / 3600) = 225 an hour.
        double hours = frames / SessionSetup.FewestFramesASecond / 3600;
        return new Result("smooth", dear / hours, Result.NoReference, MostInAnHour, "an hour");
    }

    private void Play(int looks)
    {
        _session.Enter();
        var player = new TestPlayer(_session) { Dodges = true };
        for (int i = 0; i < looks; i++)
        {
            // Waits for the arrival and for the end of the scene's control, since the tap and the
            // play after it need the player in control. These frames are noted as well.
            player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
            _session.Tap("UI_B");
            _session.Run(seconds: 2);
            _session.Back();
            player.PlayFor(SecondsOfPlay);
        }
    }

    /// <summary>
    /// Runs after the game's part of a frame and adds the drawing to it. For example, 5 ms of game
    /// and 4 ms of drawing make a dear frame, though neither part is dear alone.
    /// </summary>
    private void Note(Work game)
    {
        var before = Work.Now;
        _studio.Draw(_session.World);
        var drawing = Work.Now - before;
        double all = game.Milliseconds + drawing.Milliseconds;
        // A missing Hud counts as covered too, because the pattern doesn't match null.
        bool isCovered = Registry.Hud is not { LoadingScreen.Active: false } || _session.World.IsSceneOpening;
        if (_isTold && all > DearMilliseconds)
            Console.WriteLine(
                $"{_session.World.Clock.RealNow, 6:0.0} s {all, 4:0} ms: game {game.Milliseconds, 4:0}, drawing {drawing.Milliseconds, 4:0}"
                    + $"; compiling {game.CompilingMilliseconds + drawing.CompilingMilliseconds, 4:0}"
                    + $", clearing away {game.CollectingMilliseconds + drawing.CollectingMilliseconds, 3:0}{(isCovered ? "  covered" : "")}"
            );
        if (isCovered)
        {
            // Returns before _frames grows, so loading neither adds dear frames nor lengthens the
            // hour they are divided by.
            _longestCovered = Math.Max(_longestCovered, all);
            return;
        }
        _frames++;
        _longest = Math.Max(_longest, all);
        if (all > DearMilliseconds)
            _dear++;
    }

    public override string ToString() =>
        $"{_dear} of {_frames} frames took more than {DearMilliseconds} ms, the longest {_longest:0} ms;"
        + $" before the map was seen, the longest took {_longestCovered:0} ms";

    public void Dispose() => _session.Dispose();
}
