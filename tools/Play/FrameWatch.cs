/*
 * Adds the time of drawing to the time the game took for each frame. Note tells of a slow frame at
 * once, and counts frames for the summary that Dispose puts in the remarks; without Dispose there
 * is no summary, and Note stays subscribed.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Draws every frame of a run, and reports those that take too long.</summary>
internal sealed class FrameWatch : IDisposable
{
    /// <summary>
    /// In milliseconds. The counts overlap: a frame of 60 ms is counted under 20, 30 and 50.
    /// </summary>
    private static readonly double[] Steps = [20, 30, 50, 100];

    private readonly Trial _trial;
    private readonly Studio _studio;

    private readonly double _least;
    private readonly int[] _longer = new int[Steps.Length];
    private int _frames;
    private double _longest;

    public FrameWatch(Trial trial, Studio studio, double leastMilliseconds)
    {
        (_trial, _studio, _least) = (trial, studio, leastMilliseconds);
        trial.Session.FrameTook += Note;
    }

    private void Note(Work game)
    {
        // The event brings only the game's share, so drawing is measured here.
        var before = Work.Now;
        _studio.Draw(_trial.Session.World);
        var drawing = Work.Now - before;
        double all = game.Milliseconds + drawing.Milliseconds;
        if (all >= _least)
            _trial.Tell(
                $"{_trial.Seconds, 7:0.0} s {all, 4:0} ms: game {game.Milliseconds, 4:0}, drawing {drawing.Milliseconds, 4:0}"
                    + $"; compiling {game.CompilingMilliseconds + drawing.CompilingMilliseconds, 4:0}, clearing away {game.CollectingMilliseconds + drawing.CollectingMilliseconds, 3:0}"
                    + $"; {(game.Bytes + drawing.Bytes) / 1024, 5} KB  {Place()}"
            );
        // Frames behind the loading screen may be told of, but don't enter the summary.
        if (IsCovered)
            return;
        _frames++;
        _longest = Math.Max(_longest, all);
        for (int i = 0; i < Steps.Length; i++)
            if (all >= Steps[i])
                _longer[i]++;
    }

    /// <summary>
    /// Also true while there is no Hud, since the pattern doesn't match null.
    /// </summary>
    private static bool IsCovered => Registry.Hud is not { LoadingScreen.Active: false };

    private string Place()
    {
        string windows = string.Join(' ', OpenWindows.curOpenWinList.Select(window => window.ToString()));
        return $"{Registry.MapScene} {(IsCovered ? "covered " : "")}{windows}";
    }

    public void Dispose()
    {
        _trial.Session.FrameTook -= Note;
        var counts = Steps.Zip(_longer, (milliseconds, count) => $"{count} over {milliseconds:0} ms");
        _trial.Remarks.Add($"{_frames} frames: {string.Join(", ", counts)}; the longest {_longest:0} ms");
    }
}
