using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>The directory of features.</summary>
public sealed class DirectoryTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    private static V_Func_Jump_UI Directory => Registry.Hud!.FeatureDirectory;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Every_row_has_words_and_leads_somewhere()
    {
        var jump = new FeatureJump(Registry.Hud!, _session.Player);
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
                    Assert.True(
                        row.type == FeatureKind.HuntTomorrow || jump.WayTo(row.type, prefersLowest: false) != null,
                        $"{row.type}"
                    );
                }
            );
        }
    }

    [Fact]
    public void It_opens_at_the_first_reward_that_waits()
    {
        var task = Registry.Account!.FeatureTasks.allFuncList.First(task => task.type == FeatureKind.Mine);
        (task.curProgress, task.isOver) = (task.tarCount, true);
        _session.Tap("btnFuncJump");
        int row = Directory.uiJumpItemJsList.FindIndex(row => row.type == task.type);
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn"); // without scrolling
        Assert.Equal(1, task.hasGet);
    }

    [Fact]
    public void A_finished_task_pays_once_and_its_key_then_leads_to_the_feature()
    {
        var task = Registry.Account!.FeatureTasks.allFuncList.First(task => task.type == FeatureKind.Visits);
        (task.curProgress, task.isOver) = (task.tarCount, true);
        long before = _session.Player.curExp;
        _session.Tap("btnFuncJump");
        int row = Directory.uiJumpItemJsList.FindIndex(row => row.type == task.type);
        _session.ScrollTo($"UI_FuncJumpItem[{row}]/goBtn");
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn");
        long after = _session.Player.curExp;
        Assert.True(after > before);

        _session.Restart();
        Assert.Equal((after, 1), (_session.Player.curExp, Registry.Account.FeatureTasks.allFuncList[row].hasGet));
        _session.Tap("btnFuncJump");
        _session.ScrollTo($"UI_FuncJumpItem[{row}]/goBtn");
        _session.Tap($"UI_FuncJumpItem[{row}]/goBtn");
        _session.RunUntil(() => Registry.Hud!.uiRankMain.Active);
        Assert.False(Directory.ui_jump_main.Active);
    }
}
