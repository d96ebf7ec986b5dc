/*
 * Runs small behaviour trees frame by frame and compares the diary that their steps write.
 * BehaviourTree.Kinds is a static table from a name to a function that builds a tree, so each test
 * sets its "test" entry before it adds a component of that kind.
 */
namespace Engine.Tests;

public class BehaviourTreeTests
{
    /// <summary>
    /// Runs for the given number of updates and then returns its result. The count is set again in
    /// OnStart, so a repeated step takes its full time each round.
    /// </summary>
    private sealed class Step(
        string name,
        int ticks,
        List<string> diary,
        TaskStatus result = TaskStatus.Success
    ) : TreeTask
    {
        private int _left;

        protected override void OnStart()
        {
            _left = ticks;
            diary.Add($"start {name}");
        }

        protected override TaskStatus OnUpdate() => --_left > 0 ? TaskStatus.Running : result;

        protected override void OnEnd() => diary.Add($"end {name}");
    }

    [Fact]
    public void A_tree_repeats_its_tasks_in_order_until_it_is_switched_off()
    {
        using var test = new TestWorld();
        var diary = new List<string>();
        BehaviourTree.Kinds["test"] = () =>
            new RepeatTask(
                new SequenceTask(new Step("wait", ticks: 2, diary), new Step("hit", ticks: 3, diary))
            );
        var mind = test.Make("actor").Add(new BehaviourTree { Kind = "test" });
        for (int i = 0; i < 5; i++)
            test.Frame();
        // The last entry shows that the second round has begun, while its two-tick wait isn't
        // over.
        Assert.Equal(["start wait", "end wait", "start hit", "end hit", "start wait"], diary);
        diary.Clear();
        // Switching off ends the running task at once, without another frame. Switching on begins
        // again with the first task.
        mind.Enabled = false;
        Assert.Equal(["end wait"], diary);
        mind.Enabled = true;
        test.Frame();
        Assert.Equal(["end wait", "start wait"], diary);
    }

    [Fact]
    public void A_failed_task_ends_the_tree_and_skips_what_follows()
    {
        using var test = new TestWorld();
        var diary = new List<string>();
        BehaviourTree.Kinds["test"] = () =>
            new SequenceTask(
                new Step("look", ticks: 1, diary, TaskStatus.Failure),
                new Step("hit", ticks: 1, diary)
            );
        var mind = test.Make("actor").Add(new BehaviourTree { Kind = "test" });
        test.Frame();
        // A second frame shows that a tree without RepeatTask doesn't start again once it has
        // failed.
        test.Frame();
        Assert.Equal((false, "start look, end look"), (mind.IsBegun, string.Join(", ", diary)));
    }
}
