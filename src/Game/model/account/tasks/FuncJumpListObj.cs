namespace EmberWilds;

/// <summary>Today's tasks, one for each feature, and which mini-games were opened today.</summary>
public partial class FuncJumpListObj
{
    public List<FuncJumpObj> allFuncList = [];

    /// <summary>1 once the adventure was opened today.</summary>
    public int game_1_play;

    /// <inheritdoc cref="game_1_play"/>
    public ref int AdventureOpenedToday => ref game_1_play;

    /// <summary>1 once 2048 was opened today.</summary>
    public int game_2_play;

    /// <inheritdoc cref="game_2_play"/>
    public ref int NumbersOpenedToday => ref game_2_play;

    /// <summary>1 once the jewels were opened today.</summary>
    public int game_3_play;

    /// <inheritdoc cref="game_3_play"/>
    public ref int JewelsOpenedToday => ref game_3_play;

    /// <summary>1 once the space shooter was opened today.</summary>
    public int game_4_play;

    /// <inheritdoc cref="game_4_play"/>
    public ref int SpaceOpenedToday => ref game_4_play;

    /// <summary>Each a <see cref="FeatureKind"/>.</summary>
    public List<int> func_type_arr =
    [
        FeatureKind.Archery,
        FeatureKind.SpecialQuests,
        FeatureKind.Abyss,
        FeatureKind.SecretRealm,
        FeatureKind.ShelterRaid,
        FeatureKind.Visits,
        FeatureKind.LimitChallenge,
        FeatureKind.Graveyard,
        FeatureKind.Mine,
        FeatureKind.WorldBoss,
        FeatureKind.Rescue,
        FeatureKind.Forest,
        FeatureKind.CoreBattle,
    ];

    /// <summary>How often each is to be done today.</summary>
    public List<int> func_count_arr = [2, 4, 1, 3, 2, 4, 2, 4, 1, 1, 2, 1, 3];

    /// <summary>What each feature yields, shown as its picture; the task itself pays experience only. A key with three parts ends with the thing's rarity.</summary>
    public List<string> func_reward_arr =
    [
        ItemKey.PetAdvance,
        ItemKey.PetFood,
        GradedKey.Of("stone12", Rarity.Gold), // the whetstone, an accessory
        GradedKey.Of("bodyTool1", Rarity.Gold), // the chainsaw, a device
        ItemKey.Experience,
        ItemKey.Glue,
        ItemKey.GearAdvance,
        ItemKey.Gold,
        ItemKey.GoldDefenceGem,
        ItemKey.PurpleStoneBox,
        ItemKey.ThanksPoints,
        GradedKey.OfPlayersLevel("clothes", Rarity.Red),
        GradedKey.Of("core1", Rarity.Gold), // the attack core
    ];

    public FuncJumpListObj()
    {
        if (Registry.IsMechUpdateOut)
            AddTask(FeatureKind.MechBattle, goal: 3, "jijia1_1_5"); // the mech's head in gold
        if (Registry.IsWingUpdateOut)
            AddTask(FeatureKind.MapSupplies, goal: 3, "wing_1_5"); // its first wing in gold
        updateFuncList();
    }

    private void AddTask(int feature, int goal, string pictured)
    {
        func_type_arr.Add(feature);
        func_count_arr.Add(goal);
        func_reward_arr.Add(pictured);
    }

    public void updateFuncList()
    {
        var opened = new SavedRecord("mini-games of the day", SaveUtil.loadFuncJumpTip());
        AdventureOpenedToday = opened.Amount(0);
        NumbersOpenedToday = opened.Amount(1);
        JewelsOpenedToday = opened.Amount(2);
        SpaceOpenedToday = opened.Amount(3);

        var saved = new List<SavedRecord>();
        var record = new SavedRecord("feature tasks", SaveUtil.loadFuncJumpAbout());
        for (int i = 0; i < record.Count; i++)
            saved.Add(record.Group(i, separator: '_'));
        allFuncList = [.. Enumerable.Range(0, func_type_arr.Count).Select(i => MakeTask(i, saved))];
    }

    /// <summary>Each saved entry serves one task.</summary>
    private FuncJumpObj MakeTask(int i, List<SavedRecord> saved)
    {
        int type = func_type_arr[i],
            progress = 0,
            claimed = 0;
        int at = saved.FindIndex(s => s.Text(0) == type.ToString());
        if (at >= 0)
        {
            (progress, claimed) = (saved[at].Amount(1), saved[at].Amount(2));
            saved.RemoveAt(at);
        }
        return new FuncJumpObj(type, func_reward_arr[i], func_count_arr[i], progress, claimed);
    }

    /// <summary>A mini-game was opened today.</summary>
    public void MarkOpenedToday(ref int game)
    {
        if (game != 0)
            return;
        game = 1;
        SaveUtil.saveFuncJumpTip();
    }

    /// <summary>The player has used a feature, for which there may be a task today.</summary>
    /// <param name="feature">A <see cref="FeatureKind"/>.</param>
    public void CountUse(int feature) => pro_do_one_now(feature);

    public void pro_do_one_now(int feature)
    {
        BeginDay();
        if (allFuncList.Find(t => t.type == feature && t is { RewardTaken: 0, IsReached: false }) is { } task)
        {
            task.curProgress++;
            if (task.EndIfDone())
                ShowDots(red: true, blue: null);
        }
        SaveUtil.saveFuncJumpAbout();
    }

    /// <summary>Gives new tasks if a day has begun since the last ones.</summary>
    public void BeginDay() => checkSkipDay();

    public void checkSkipDay()
    {
        var account = Registry.Account;
        var now = Registry.ServerNow;
        if (now.Date == account.funcJumpDay.Date)
            return;
        account.funcJumpDay = now;
        SaveUtil.saveFuncJumpDay();
        SaveUtil.resetFuncJumpAbout();
        SaveUtil.resetFuncJumpTip();
        updateFuncList();
        checkAlertPoint();
    }

    /// <summary>The button's dots: red for a waiting reward, blue for something left to do today.</summary>
    public void checkAlertPoint()
    {
        bool isRewardWaiting = allFuncList.Exists(t => t.canGetReward());
        ShowDots(red: isRewardWaiting, blue: !isRewardWaiting && IsSomethingLeft());
    }

    private bool IsSomethingLeft() =>
        allFuncList.Exists(t => !t.IsReached && Registry.Player.curLevel >= t.OpensAtLevel)
        || checkShowGameAlert()
        || Reminders.HasMissionOnOffer
        || Reminders.HasMail
        || Reminders.HasFreebieLeftToday;

    /// <summary>A mini-game that the player has open waits to be opened today.</summary>
    public bool checkShowGameAlert()
    {
        int level = Registry.Player.curLevel;
        return AdventureOpenedToday == 0
            || (NumbersOpenedToday == 0 && Registry.IsCoreUpdateOut && level >= Consts.NumberGameOpensAt)
            || (JewelsOpenedToday == 0 && Registry.IsMechUpdateOut && level >= Consts.JewelGameOpensAt)
            || (SpaceOpenedToday == 0 && Registry.IsWingUpdateOut && level >= Consts.SpaceGameOpensAt);
    }

    private static void ShowDots(bool red, bool? blue) =>
        Announce.To(() => Registry.Hud?.MarkFeatureList(red, blue));
}
