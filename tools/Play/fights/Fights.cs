/*
 * Supplies the fight runs with session setups and table rows, and plays a fight to its end, where
 * Win throws on a defeat that TryToWin only returns.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

internal static class Fights
{
    private const float PatienceSeconds = 20;

    /// <summary>A player with a pet and some skills, but without follower and mech.</summary>
    public static readonly SessionSetup Usual = new() { Account = Account.Camp, Level = 15 };

    /// <summary>
    /// Has to stand below Usual, since static fields are set in the order of the text.
    /// </summary>
    public static readonly SessionSetup[] AtBothFrameRates =
    [
        Usual with
        {
            FramesASecond = SessionSetup.FewestFramesASecond,
        },
        Usual with
        {
            FramesASecond = 144,
        },
    ];

    public static List<Dictionary<string, string>> Rows(string table)
    {
        // The rows are read into a list before the file is closed; a column name that occurs twice
        // makes ToDictionary throw.
        using var file = new CsvFile(Path.Combine(Folders.Content, "data", table + ".csv"));
        var rows = new List<Dictionary<string, string>>();
        while (file.Read())
            rows.Add(
                file.Columns.Index()
                    .ToDictionary(column => column.Item, column => file[column.Index].ToString())
            );
        return rows;
    }

    public static void Win(Trial trial)
    {
        if (!TryToWin(trial))
            throw trial.Player.Failure("the player has lost");
    }

    /// <summary>A monster that can't die only has to be hit.</summary>
    public static bool TryToWin(Trial trial)
    {
        int deathsBefore = trial.Player.Deaths;
        trial.Player.Temper = Temper.Fights;
        if (TestPlayer.Living.FirstOrDefault(monster => monster.IsUndying) is { } undying)
            trial.Expect(() => undying.Figure.Flash > 0, PatienceSeconds, otherwise: "it can't be hit");
        else
            trial.Player.PlayUntil(() => !TestPlayer.Living.Any());
        // Play goes on after a death, so a player who falls and then clears the field has still
        // lost.
        return trial.Player.Deaths == deathsBefore;
    }
}
