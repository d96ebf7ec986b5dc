namespace Engine;

/// <summary>Repeats a task, at most once in a tick. It ends when the task fails.</summary>
public sealed class RepeatTask(TreeTask task) : TreeTask
{
    protected override IEnumerable<TreeTask> Inner => [task];

    protected override TaskStatus OnUpdate() =>
        task.Tick() == TaskStatus.Failure ? TaskStatus.Failure : TaskStatus.Running;
}
