/*
 * Saves the lumber camp, the forest and the graveyard, one record for each, from the counters in
 * Registry.Account. Loaders return the whole text, or a starting record when nothing is saved. The
 * order of fields in a starting record must match its saver, since readers get either one.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    public static string getFaMuChangInfo() => Saved("Fa_Mu_Chang_Info", whenEmpty: "1|0|0|0|0|0|0|0|0");

    public static void SaveLumberCamp() => saveFaMuChangInfo();

    public static void saveFaMuChangInfo() =>
        Save(
            "Fa_Mu_Chang_Info",
            Row(Registry.Account.LumberMachineLevel, Registry.Account.ForestBossesBeaten) + SixSpareFields
        );

    /// <summary>
    /// Begins with a bar because the day goes in front: "0" for a new game, "1" after
    /// clearForstInfo. Seven health values of 1 come next, then the day's fights.
    /// </summary>
    private static readonly string FreshForest = $"|1,1,1,1,1,1,1|{DailyTries.Forest}|0|0|0|0|0|0";

    /// <summary>A new game is on day 0, since the forest isn't open yet.</summary>
    public static string getForstInfo() => Saved("Forst_Info", whenEmpty: "0" + FreshForest);

    public static void clearForstInfo() => Save("Forst_Info", "1" + FreshForest);

    public static void SaveForest() => saveForstInfo();

    public static void saveForstInfo()
    {
        var a = Registry.Account;
        // The invariant culture keeps a point in the decimals; a decimal comma would look like the
        // separator between two bosses. Four places are kept, so 0.33333 is saved as 0.3333 and
        // 0.00004 as 0.
        string health = string.Join(
            ',',
            a.ForestBossHealth.Select(h => h.ToString("0.####", CultureInfo.InvariantCulture))
        );
        Save(
            "Forst_Info",
            $"{a.ForestDay}|{health}|{a.ForestFightsLeft}|{Flag(a.IsForestRewardTaken)}|{a.ForestRewardGear}"
                + SixSpareFields
        );
    }

    public static string LoadMuDiInfo() => Saved("Mu_Di_info", whenEmpty: $"{DailyTries.Graveyard}|0|0|0|0|0");

    public static void SaveGraveyard() => saveMuDiInfo();

    public static void saveMuDiInfo() =>
        Save(
            "Mu_Di_info",
            Row(
                Registry.Account.GraveyardTriesLeft,
                Registry.Account.GraveyardVisitsToday,
                Registry.Account.GraveyardAdvertsToday
            )
        );
}
