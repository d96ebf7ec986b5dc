namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>For each reward of the own zone's power ranking: "1" once it was taken.</summary>
    public static string[] loadPowerQuest1() => Claims("load_Power_Quest_1");

    /// <summary>For each reward of the power ranking of all zones: "1" once it was taken.</summary>
    public static string[] loadPowerQuest2() => Claims("load_Power_Quest_2");

    public static void savePowerQuest1() =>
        Save(
            "load_Power_Quest_1",
            string.Join('|', Registry.Account.OwnZonePowerQuests.Select(q => q.RewardTaken))
        );

    public static void savePowerQuest2() =>
        Save(
            "load_Power_Quest_2",
            string.Join('|', Registry.Account.AllZonesPowerQuests.Select(q => q.RewardTaken))
        );

    private static string[] Claims(string key) => Load(key) is { Length: > 0 } saved ? saved.Split('|') : [];

    public static string LoadPowerQuestFreeInfo() => Saved("power_quest_free_info", whenEmpty: "0|0|0|0|0|0");

    public static void savePowerQuestFreeInfo() =>
        Save(
            "power_quest_free_info",
            Row(Registry.Account.OwnZonePowerGiftTaken, Registry.Account.AllZonesPowerGiftTaken)
                + SpareFields(5)
        );
}
