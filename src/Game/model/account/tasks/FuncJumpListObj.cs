/*
 * Keeps the daily tasks and the opened mini-games in step with the save and the server's date. A
 * use of a feature enters through pro_do_one_now, which first starts a new day if the date has
 * changed, then counts the use and saves. updateFuncList rebuilds the tasks from the save, so
 * progress has to be saved before it runs. Changes that matter to the player end in ShowDots: red
 * for a waiting reward, blue for something left to do.
 */
namespace EmberWilds;

/// <summary>Today's tasks, one for each feature, and which mini-games were opened today.</summary>
public partial class FuncJumpListObj
{
    public List<FuncJumpObj> allFuncList = [];

    public int game_1_play;

    public ref int AdventureOpenedToday => ref game_1_play;

    public int game_2_play;

    public ref int NumbersOpenedToday => ref game_2_play;

    public int game_3_play;

    public ref int JewelsOpenedToday => ref game_3_play;

    public int game_4_play;

    public ref int SpaceOpenedToday => ref game_4_play;

    /// <summary>
    /// The extra tasks must be added before updateFuncList, which makes one task for each entry in
    /// the lists of types, goals and pictures.
    /// </summary>
    public FuncJumpListObj()
    {
        if (Registry.IsMechUpdateOut)
            AddTask(FeatureKind.MechBattle, goal: 3, "jijia1_1_5"); // the golden head of the mech
        if (Registry.IsWingUpdateOut)
            AddTask(FeatureKind.MapSupplies, goal: 3, "wing_1_5"); // the first wing in gold
        updateFuncList();
    }

    /// <summary>
    /// Replaces all task objects, so a FuncJumpObj held from before no longer belongs to the list.
    /// </summary>
    public void updateFuncList()
    {
        var opened = new SavedRecord("mini-games of the day", SaveUtil.loadFuncJumpTip());
        AdventureOpenedToday = opened.Amount(0);
        NumbersOpenedToday = opened.Amount(1);
        JewelsOpenedToday = opened.Amount(2);
        SpaceOpenedToday = opened.Amount(3);

        var saved = new List<SavedRecord>();
        var record = new SavedRecord("feature tasks", SaveUtil.loadFuncJumpAbout());
        // Each group holds the type, the progress and the claimed mark: "7_2_0" is two uses of
        // feature 7 with the reward not yet taken.
        for (int i = 0; i < record.Count; i++)
            saved.Add(record.Group(i, separator: '_'));
        allFuncList = [.. Enumerable.Range(0, func_type_arr.Count).Select(i => MakeTask(i, saved))];
    }

    /// <summary>
    /// Takes the field itself by reference, so that the mark is already set when the save is
    /// written. Later openings on the same day write nothing.
    /// </summary>
    public void MarkOpenedToday(ref int game)
    {
        if (game != 0)
            return;
        game = 1;
        SaveUtil.saveFuncJumpTip();
    }

    /// <param name="feature">A <see cref="FeatureKind"/>.</param>
    public void CountUse(int feature) => pro_do_one_now(feature);

    public void pro_do_one_now(int feature)
    {
        // Has to come before the search: a new day replaces the tasks, and the use would otherwise
        // count for yesterday's.
        BeginDay();
        // A reached task isn't found any more, so its progress stops at the goal. With a goal of
        // 2, the second use ends the task and shows the red dot, and a third changes nothing.
        if (allFuncList.Find(t => t.type == feature && t is { RewardTaken: 0, IsReached: false }) is { } task)
        {
            task.curProgress++;
            if (task.EndIfDone())
                ShowDots(red: true, blue: null);
        }
        SaveUtil.saveFuncJumpAbout();
    }

    public void BeginDay() => checkSkipDay();

    /// <summary>
    /// Compares dates, not hours passed: 23:59 and 00:01 are different days. The saved records must
    /// be reset before updateFuncList reads them, or yesterday's progress would come back.
    /// </summary>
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

    /// <summary>
    /// Red wins over blue, so the blue dot is considered only while no reward can be claimed.
    /// </summary>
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

    /// <summary>
    /// The adventure has no condition but being unopened; the other games count only once their
    /// update is out and the player has the level.
    /// </summary>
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
