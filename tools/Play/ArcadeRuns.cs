using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The games of the arcade, each by a test player of its own.</summary>
internal static class ArcadeRuns
{
    private static readonly SessionSetup Visitor = new() { Account = Account.Mid with { Level = 60 } };

    public static Run[] All() => [new("2048", Visitor, PlayNumbers), new("jewels", Visitor, PlayJewels)];

    private static void PlayNumbers(Trial trial)
    {
        const int Goal = 512;
        var player = new NumberPlayer(trial.Session);
        player.PlayTheDay();
        trial.Remarks.Add($"best tile {player.Best}, best score {player.Score}");
        if (player.Best < Goal)
            throw trial.Player.Failure($"neither game has reached {Goal}, but {player.Best}");
    }

    private static void PlayJewels(Trial trial)
    {
        var player = new JewelPlayer(trial.Session);
        player.PlayTheDay();
        trial.Remarks.Add($"{player.Score} points");
    }
}
