/*
 * Makes one run for each difficulty, which plays the chosen levels one after another in the same
 * game. The recorded keystrokes are looked up only when the run is played. The first level that
 * isn't won ends the run with a failure.
 */
using EmberWilds.Rehearsal;

namespace Play;

internal static class AdventureRuns
{
    private const int DayWithAllLevelsOpen = 45;

    /// <param name="levels">None = all levels that have a recorded run.</param>
    public static IEnumerable<Run> Of(int[] levels) =>
        Proof.Difficulties.Select(difficulty => new Run(
            $"adventure-{difficulty}",
            new() { Account = Ways.ArcadeVisitor, Day = DayWithAllLevelsOpen },
            trial =>
                Play(
                    trial,
                    [.. RunBook.Of(difficulty).Where(run => levels.Length == 0 || levels.Contains(run.Level))]
                )
        ));

    private static void Play(Trial trial, LevelRun[] runs)
    {
        // Without this check, a choice of levels with nothing recorded for this difficulty would
        // pass as "0 levels won".
        if (runs.Length == 0)
            throw new RehearsalException("no run was found for these levels yet: Play prove N");
        var player = new AdventurePlayer(trial.Session);
        foreach (var run in runs)
        {
            player.GoTo(run);
            player.Play(run);
            trial.TakePicture($"{run.Level:00}-result");
            if (!Registry.AdventureGameWindow!.isWinThisGame)
                throw trial.Session.Failure(
                    $"the run no longer wins level {run.Level}: Play prove {run.Level}"
                );
        }
        player.GoHome();
        trial.Remarks.Add($"{runs.Length} levels won");
    }
}
