/*
 * Checks the tasks that ask the player to use a feature: how uses are counted, what a restart
 * keeps, which tasks a content pack adds, and when the mini games show a dot. The list is built
 * when the account or a new FuncJumpListObj is made, from the Registry flags and the saved record,
 * so both must be set before that.
 */
namespace EmberWilds.Tests;

public class FeatureTaskTests : AccountGame
{
    /// <summary>
    /// Looks the task up anew each time, because a restart replaces the list. Single throws if a
    /// kind is missing or listed twice.
    /// </summary>
    private FuncJumpObj Task(int type) => Account.FeatureTasks.allFuncList.Single(t => t.type == type);

    [Fact]
    public void Using_a_feature_counts_for_its_task_until_the_next_day()
    {
        Account.FeatureTasks.BeginDay();
        // Three uses against an expected 2: progress stops at the goal. No save is called here, so
        // CountUse has to store it.
        for (int i = 0; i < 3; i++)
            Account.FeatureTasks.CountUse(FeatureKind.Archery);
        Restart();
        Assert.Equal(
            (2, true, true),
            (
                Task(FeatureKind.Archery).curProgress,
                Task(FeatureKind.Archery).IsReached,
                Task(FeatureKind.Archery).canGetReward()
            )
        );

        // Moves to 2 April, the same day of the month, so a comparison by that number alone would
        // miss the change. CountUse itself drops the old progress and starts at 1.
        SetTime(Registry.LastServerTime.AddMonths(1));
        Account.FeatureTasks.CountUse(FeatureKind.Archery);
        Assert.Equal((1, false), (Task(FeatureKind.Archery).curProgress, Task(FeatureKind.Archery).IsReached));
    }

    [Fact]
    public void A_content_pack_adds_its_own_tasks()
    {
        const int withoutPacks = 13;
        Assert.Equal(withoutPacks, Account.FeatureTasks.allFuncList.Count);
        // Each record is "kind_progress_claimed". If a task has two, the first one counts
        Save(
            "Player_Func_Jump_Has_Get",
            $"{FeatureKind.MechBattle}_2_0|{FeatureKind.LimitChallenge}_1_0|{FeatureKind.LimitChallenge}_2_1|{FeatureKind.MapSupplies}_9_1"
        );
        // The flag comes first, because the list picks its tasks while it is constructed.
        Registry.IsMechUpdateOut = true;
        Account.FeatureTasks = new FuncJumpListObj();
        Assert.Equivalent(
            new { curProgress = 2, unLocakLevel = Consts.MechOpensAt },
            Task(FeatureKind.MechBattle)
        );
        // The first record says 1, unclaimed, and the second says 2, claimed; the second must not
        // overwrite the first.
        Assert.Equal(1, Task(FeatureKind.LimitChallenge).curProgress);
        // Only the pack's task is added; the saved record for MapSupplies doesn't bring in
        // another.
        Assert.Equal(withoutPacks + 1, Account.FeatureTasks.allFuncList.Count);
    }

    /// <summary>
    /// One level too low, exactly the level, and the right level with the pack closed: both
    /// conditions are needed for the dot.
    /// </summary>
    [Theory]
    [InlineData(Consts.NumberGameOpensAt - 1, true, false)]
    [InlineData(Consts.NumberGameOpensAt, true, true)]
    [InlineData(Consts.NumberGameOpensAt, false, false)]
    public void A_mini_game_has_a_dot_as_soon_as_it_is_open(int level, bool isPackOpen, bool asks)
    {
        Account.FeatureTasks.AdventureOpenedToday = 1; // otherwise the adventure, which is open at every level, would bring the dot
        (Player.curLevel, Registry.IsCoreUpdateOut) = (level, isPackOpen);
        Assert.Equal(asks, Account.FeatureTasks.checkShowGameAlert());
    }
}
