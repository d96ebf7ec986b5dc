/*
 * Keeps the progress in the mine and in the abyss, each as one record with normal and nightmare
 * values side by side. The save methods copy the values from Registry.Account, and the get methods
 * return the text for the caller to split.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string getKuanDongInfo() => Saved("Kuang_Dong_Info", whenEmpty: "1|1|0|0|0|0|0|0|0");

    public static void SaveMine() => saveKuanDongInfo();

    /// <summary>
    /// Fields are known only by their position, so the order here must match the default of
    /// getKuanDongInfo, where drill level and next floor start at 1.
    /// </summary>
    public static void saveKuanDongInfo() =>
        Save(
            "Kuang_Dong_Info",
            Row(
                Registry.Account.DrillLevel,
                Registry.Account.NextMineFloor,
                Registry.Account.MineSweepsLeft,
                Registry.Account.ClaimedMineMilestone,
                Registry.Account.NextNightmareMineFloor,
                Registry.Account.NightmareMineSweepsLeft,
                Registry.Account.ClaimedNightmareMineMilestone
            ) + SixSpareFields
        );

    /// <summary>
    /// Normal sweeps start at the daily number, but nightmare sweeps, the third field, start at 0.
    /// </summary>
    public static string getDeepHoleInfo() =>
        Saved("Deep_Hole_Info", whenEmpty: $"{DailyTries.SweepsOfAbyss}|0|0|0|0|0|0|0|0");

    public static void saveDeepHoleInfo() =>
        Save(
            "Deep_Hole_Info",
            Row(
                Registry.Account.AbyssSweepsLeft,
                Registry.Account.ClaimedAbyssMilestone,
                Registry.Account.NightmareAbyssSweepsLeft,
                Registry.Account.ClaimedNightmareAbyssMilestone
            ) + SixSpareFields
        );
}
