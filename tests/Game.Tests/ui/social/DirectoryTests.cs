/*
 * Exercises the window that lists the game's features, with a reward for each finished task and a
 * button that leads to the feature. A test finishes a task by writing its progress and IsReached
 * into Registry.Account.FeatureTasks, and only then taps "btnFuncJump", so that the window opens
 * on the changed state. The row, its button and the player's experience then show the result.
 * Registry is global, while the session belongs to one test, because xUnit builds the class anew
 * for each test and disposes it afterwards.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class DirectoryTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    private static V_Func_Jump_UI Directory => Registry.Hud.FeatureDirectory;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Every_row_of_the_directory_has_a_name_and_leads_somewhere()
    {
        var jump = new FeatureJump(Registry.Hud, _session.Player);
        _session.Tap("btnFuncJump");
        for (int tab = 1; tab <= 5; tab++)
        {
            Directory.showList(tab);
            Assert.NotEmpty(Directory.ShownRows);
            Assert.All(
                Directory.ShownRows,
                row =>
                {
                    Assert.NotEqual("", row.func_name.Text);
                    // WayTo answers null when a kind of feature leads nowhere; HuntTomorrow is the
                    // one kind allowed to do so.
                    Assert.True(
                        row.type == FeatureKind.HuntTomorrow
                            || jump.WayTo(row.type, toWeakestThing: false) != null,
                        $"{row.type}"
                    );
                }
            );
        }
    }

    [Fact]
    public void The_directory_opens_at_the_first_reward_that_waits()
    {
        var task = Registry.Account.FeatureTasks.allFuncList.First(task => task.type == FeatureKind.Mine);
        (task.curProgress, task.IsReached) = (task.tarCount, true);
        _session.Tap("btnFuncJump");
        int row = Directory.uiJumpItemJsList.FindIndex(row => row.type == task.type);
        // No ScrollTo comes first, unlike in the next test, so the tap relies on the window having
        // opened at this row.
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn");
        Assert.Equal(1, task.RewardTaken);
    }

    [Fact]
    public void A_finished_task_pays_once_and_its_button_then_leads_to_the_feature()
    {
        var task = Registry.Account.FeatureTasks.allFuncList.First(task => task.type == FeatureKind.Visits);
        (task.curProgress, task.IsReached) = (task.tarCount, true);
        long before = _session.Player.TotalExperience;
        _session.Tap("btnFuncJump");
        int row = Directory.uiJumpItemJsList.FindIndex(row => row.type == task.type);
        _session.ScrollTo($"UI_FuncJumpItem[{row}]/goBtn");
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn");
        long after = _session.Player.TotalExperience;
        Assert.True(after > before);

        _session.Restart();
        // The index was found in the window's list but is used here on allFuncList, so both lists
        // must keep the same order.
        Assert.Equal(
            (after, 1),
            (_session.Player.TotalExperience, Registry.Account.FeatureTasks.allFuncList[row].RewardTaken)
        );
        _session.Tap("btnFuncJump");
        _session.ScrollTo($"UI_FuncJumpItem[{row}]/goBtn");
        // The reward is already taken after the restart, so the same button now opens the ranking
        // and closes the directory.
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn");
        _session.RunUntil(() => Registry.Hud.RankingWindow.Active);
        Assert.False(Directory.ui_jump_main.Active);
    }

    [Fact]
    public void At_the_top_level_no_task_offers_experience()
    {
        _session.Player.curLevel = Consts.TopLevel;
        var task = Registry.Account.FeatureTasks.allFuncList[0];
        (task.curProgress, task.IsReached) = (task.tarCount, true);
        _session.Tap("btnFuncJump");
        Assert.All(Directory.uiJumpItemJsList, row => Assert.False(row.reward.Active));
        // The task is finished, yet its button reads "go there" instead of offering a reward.
        Assert.Equal("前往", Directory.uiJumpItemJsList[0].goBtnTxt.Text);
    }
}
