namespace Engine;

/// <summary>Runs its task again and again, at most once a tick; ends when the task fails.</summary>
public sealed class RepeatTask(TreeTask task) : TreeTask
{
    protected override IEnumerable<TreeTask> Inner => [task];

    protected override TaskStatus OnUpdate() =>
        task.Tick() == TaskStatus.Failure ? TaskStatus.Failure : TaskStatus.Running;
}
