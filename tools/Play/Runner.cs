/*
 * Plays runs one after another and turns each into an outcome. A session is kept and handed to the
 * next run as long as the setup is the same object and nothing has failed. For each run a trial is
 * built on that session, with a recording, film and frame watch if the options ask for them. These
 * are taken down before the session can be ended, because they hang on its events.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>
/// The studio must not be null if the options ask for a film or for slow frames.
/// </summary>
public sealed class Runner(PlayOptions options, Studio? studio, Action<string> tell)
{
    private Session? _session;
    private SessionSetup? _setup;

    /// <summary>
    /// Runs are played lazily, as the caller asks for the next outcome. The finally block also ends
    /// the session if the caller stops early.
    /// </summary>
    public IEnumerable<Outcome> Play(IEnumerable<Run> runs)
    {
        try
        {
            foreach (var run in runs)
                if (Play(run) is { } outcome)
                    yield return outcome;
        }
        finally
        {
            EndSession();
        }
    }

    /// <returns>Null if there was nothing to play.</returns>
    private Outcome? Play(Run run)
    {
        int errors = 0;
        void Count(Log.Level level, string text) => errors += level == Log.Level.Error ? 1 : 0;
        Log.Written += Count;
        Trial? trial = null;
        Recording? recording = null;
        FrameWatch? watch = null;
        string? failure = null;
        try
        {
            trial = new Trial(SessionFor(run), run, options.Shots) { Tell = tell };
            recording = options.Sound == null ? null : new Recording(trial.Session, options.Sound, run.Name);
            trial.Film =
                options.Film == null ? null : new Film(trial.Session, studio!, options.Film, run.Name);
            watch = options.SlowFrameMilliseconds is { } milliseconds
                ? new FrameWatch(trial, studio!, milliseconds)
                : null;
            run.Play(trial);
            // A run that played to its end still fails if the game has logged an error.
            if (trial.Session.Errors.Count > 0)
                throw trial.Player.Failure("the game has logged an error");
        }
        catch (Exception error)
        {
            // A failed rehearsal explains itself by its message; any other exception is given with
            // its stack trace.
            failure = error is RehearsalException ? error.Message : error.ToString();
            trial?.TakePicture("failed");
        }
        // Every exception is caught above, so these steps are reached after a failure too. What
        // wasn't built by then is null and skipped.
        Log.Written -= Count;
        recording?.Dispose();
        watch?.Dispose();
        trial?.Dispose();
        // Only a run that passed can go unreported; a failure always gives an outcome.
        if (failure == null && trial is { IsReported: false })
            return null;
        var outcome = new Outcome(run, trial?.Seconds ?? 0, trial?.Deaths ?? 0, errors, failure)
        {
            Places = trial?.Places ?? [],
            Remarks = trial == null ? [] : [.. trial.Remarks, .. trial.Player.Mishaps],
            Measures = trial?.Measures,
        };
        // The next run must not inherit a game in an unknown state, or its logged errors.
        if (outcome.HasFailed)
            EndSession();
        return outcome;
    }

    private Session SessionFor(Run run)
    {
        // Compares by reference, so an equal but separate setup gets a new session. The run's own
        // setup is remembered, not the altered copy that the session gets.
        if (!ReferenceEquals(_setup, run.Setup))
            EndSession();
        _setup = run.Setup;
        // Seed, studio and screen are set only when a session is created; a run that shares one
        // keeps them.
        return _session ??= new Session(
            run.Setup with
            {
                Seed = run.Seed ?? options.Seed,
                Studio = studio,
                Screen = options is { Film: null, SlowFrameMilliseconds: null }
                    ? run.Setup.Screen
                    : Film.Screen,
            }
        );
    }

    private void EndSession()
    {
        _session?.TakeErrors();
        _session?.Dispose();
        _session = null;
    }
}
