namespace EmberWilds;

// Saves and loads the mine and the abyss
public static partial class SaveUtil
{
    /// <summary>The drill, and how far the player is in the mine. A new game begins on floor 1, with the drill at level 1.</summary>
    public static string getKuanDongInfo() => Saved("Kuang_Dong_Info", whenEmpty: "1|1|0|0|0|0|0|0|0");

    /// <summary>Saves the drill, and how far the player is in the mine.</summary>
    public static void SaveMine() => saveKuanDongInfo();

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
    /// The sweeps left in both abysses, which bring rewards without playing, and how far the rewards for floors were taken.
    /// </summary>
    public static string getDeepHoleInfo() =>
        Saved("Deep_Hole_Info", whenEmpty: $"{DailyTries.SweepsOfAbyss}|0|0|0|0|0|0|0|0");

    /// <summary>Saves the sweeps left in both abysses, and how far their rewards were taken.</summary>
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
