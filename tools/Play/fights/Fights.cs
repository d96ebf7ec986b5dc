using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What the runs in the arena have in common.</summary>
internal static class Fights
{
    /// <summary>Has a pet and some skills, but neither follower nor mech: monsters live long enough to show what they do.</summary>
    public static readonly SessionSetup Usual = new() { Account = Account.Camp, Level = 15 };

    /// <summary>On a slow machine and on a fast display.</summary>
    public static readonly SessionSetup[] AtBothRates =
    [
        Usual with
        {
            FramesASecond = 35,
        },
        Usual with
        {
            FramesASecond = 144,
        },
    ];

    /// <summary>The rows of a table, read without a game.</summary>
    public static List<Dictionary<string, string>> Rows(string table)
    {
        using var file = new CsvFile(Path.Combine(Folders.Content, "data", table + ".csv"));
        var rows = new List<Dictionary<string, string>>();
        while (file.Read())
            rows.Add(file.Columns.Index().ToDictionary(column => column.Item, column => file[column.Index].ToString()));
        return rows;
    }

    /// <summary>Plays until nobody is left. The player may relive, but monsters that go because he stays dead aren't beaten.</summary>
    public static void Win(Trial trial)
    {
        trial.Player.Temper = Temper.Fights;
        trial.Player.PlayUntil(() => !TestPlayer.Living.Any());
        bool hasRunOutOfLives = trial.Player.Deaths > Consts.const_cur_version_max_dead_relive;
        if (hasRunOutOfLives)
            throw trial.Player.Failure("the player has lost");
    }
}
