/*
 * Keeps the feature tasks' progress, the marks for features opened today and the day they belong
 * to as three text records. The savers build their text from Registry.Account.FeatureTasks, while
 * the resetters write blank entries and leave that object in memory as it is. Loaders return the
 * raw text for the caller to split.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const int TaskFields = 25,
        TipFields = 15;

    public static string loadFuncJumpAbout() =>
        Saved("Player_Func_Jump_Has_Get", Repeated(NoQuest, TaskFields));

    public static void resetFuncJumpAbout() => Save("Player_Func_Jump_Has_Get", Repeated(NoQuest, TaskFields));

    /// <summary>
    /// Ten NoQuest entries follow the real tasks, so a reader that asks for a few more tasks than
    /// were saved still finds blank entries.
    /// </summary>
    public static void saveFuncJumpAbout() =>
        Save(
            "Player_Func_Jump_Has_Get",
            string.Concat(
                Registry.Account.FeatureTasks.allFuncList.Select(t =>
                    $"{t.type}_{t.curProgress}_{t.RewardTaken}|"
                )
            ) + Repeated(NoQuest, count: 10)
        );

    public static string loadFuncJumpTip() => Saved("Player_Func_Jump_Tip", Zeros(TipFields));

    public static void resetFuncJumpTip() => Save("Player_Func_Jump_Tip", Zeros(TipFields));

    public static void saveFuncJumpTip()
    {
        var tasks = Registry.Account.FeatureTasks;
        Save(
            "Player_Func_Jump_Tip",
            Row(
                tasks.AdventureOpenedToday,
                tasks.NumbersOpenedToday,
                tasks.JewelsOpenedToday,
                tasks.SpaceOpenedToday
            ) + SpareFields(4)
        );
    }

    /// <summary>The day to which the feature tasks belong; at first the day of the registration.</summary>
    public static string loadFuncJumpDay()
    {
        // An empty record is filled with the first day before it is read back, so this loader can
        // write to the save.
        if (Load("Player_Func_Jump_Day").Length == 0)
            Save("Player_Func_Jump_Day", Registry.PlayerFirstDay);
        return Load("Player_Func_Jump_Day");
    }

    public static void saveFuncJumpDay() => Save("Player_Func_Jump_Day", Registry.ServerNow);
}
