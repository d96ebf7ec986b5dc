/*
 * Turns each stage into a run that lets a crawler press keys under all three rules.
 */
namespace Play;

internal static class CrawlRuns
{
    private const int UsualKeys = 600;

    /// <summary>
    /// Builds new rules at every read, so no run inherits another's counters. The restart comes
    /// last, after the other rules have compared their snapshots.
    /// </summary>
    private static IReadOnlyList<ICrawlRule> Rules =>
        [new NoProgressWithoutPlaying(), new WhatWasShownIsPaid(), new ARestartChangesNothing()];

    /// <param name="keys">How many buttons to press at each stage; null = the usual number.</param>
    public static IEnumerable<Run> All(int? keys) =>
        Stages.All.Select(stage => new Run(
            stage.Name,
            new() { Account = stage.Account, Day = stage.Day },
            trial =>
            {
                int pressed = new Crawler(trial.Session, stage, Rules).Press(keys ?? UsualKeys);
                trial.Remarks.Add($"{pressed} keys pressed");
            }
        ));
}
