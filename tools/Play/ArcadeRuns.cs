/*
 * Offers one run for each of three arcade games. Each starts from its own setup with the same
 * account, hands the session to an automatic player for that game, and adds the result to the
 * trial's remarks.
 */
using EmberWilds.Rehearsal;

namespace Play;

internal static class ArcadeRuns
{
    /// <summary>A new setup for each run.</summary>
    private static SessionSetup Visitor => new() { Account = Ways.ArcadeVisitor };

    public static Run[] All() =>
        [
            new("2048", Visitor, PlayNumbers),
            new("jewels", Visitor, PlayJewels),
            new("space", Visitor, FlyThrough),
        ];

    private static void PlayNumbers(Trial trial)
    {
        var player = new NumberPlayer(trial.Session);
        player.PlayTheDay();
        trial.Remarks.Add($"best tile {player.Best}, best score {player.Score}");
    }

    private static void PlayJewels(Trial trial)
    {
        var player = new JewelPlayer(trial.Session);
        player.PlayTheDay();
        trial.Remarks.Add($"{player.Score} points");
    }

    /// <summary>
    /// The score and the lost lives are only reported; neither makes this method fail the run.
    /// </summary>
    private static void FlyThrough(Trial trial)
    {
        var (score, livesLost) = new SpacePilot(trial.Session).PassTheRun();
        trial.Remarks.Add($"{score} points, {livesLost} lives lost");
    }
}
