namespace EmberWilds;

// Saves and loads the day's tasks, one for each feature
public static partial class SaveUtil
{
    private const int TaskFields = 25,
        TipFields = 15;

    /// <summary>Today's tasks, one for each feature.</summary>
    public static string loadFuncJumpAbout() =>
        Saved("Player_Func_Jump_Has_Get", Repeated(NoQuest, TaskFields));

    /// <summary>Saves that none of the day's tasks has begun.</summary>
    public static void resetFuncJumpAbout() => Save("Player_Func_Jump_Has_Get", Repeated(NoQuest, TaskFields));

    /// <summary>Saves today's tasks, one for each feature.</summary>
    public static void saveFuncJumpAbout() =>
        Save(
            "Player_Func_Jump_Has_Get",
            string.Concat(
                Registry.Account.FeatureTasks.allFuncList.Select(t =>
                    $"{t.type}_{t.curProgress}_{t.RewardTaken}|"
                )
            ) + Repeated(NoQuest, count: 10)
        );

    /// <summary>Which of the arcade games were opened today.</summary>
    public static string loadFuncJumpTip() => Saved("Player_Func_Jump_Tip", Zeros(TipFields));

    /// <summary>Notes that none of the arcade games was opened today.</summary>
    public static void resetFuncJumpTip() => Save("Player_Func_Jump_Tip", Zeros(TipFields));

    /// <summary>Saves which of the arcade games were opened today.</summary>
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

    /// <summary>The day that the feature tasks belong to; at first the day of the registration.</summary>
    public static string loadFuncJumpDay()
    {
        if (Load("Player_Func_Jump_Day").Length == 0)
            Save("Player_Func_Jump_Day", Registry.PlayerFirstDay);
        return Load("Player_Func_Jump_Day");
    }

    /// <summary>Notes that the feature tasks belong to today.</summary>
    public static void saveFuncJumpDay() => Save("Player_Func_Jump_Day", Registry.ServerNow);
}
