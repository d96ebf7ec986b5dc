namespace Play;

/// <summary>The runs of the crawler, one for each stage of a player's life.</summary>
internal static class CrawlRuns
{
    private const int UsualKeys = 600;

    private static IReadOnlyList<ICrawlRule> Rules =>
        [new NoProgressWithoutPlaying(), new WhatWasShownIsPaid(), new ARestartChangesNothing()];

    /// <summary><paramref name="keys"/> is how many buttons are pressed at each stage; null = the usual number.</summary>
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
