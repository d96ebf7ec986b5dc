namespace Engine;

/// <summary>Runs its tasks one after the other. It fails as soon as one of them fails.</summary>
public sealed class SequenceTask(params TreeTask[] tasks) : TreeTask
{
    private int _at;
    protected override IEnumerable<TreeTask> Inner => tasks;

    protected override void OnStart() => _at = 0;

    protected override TaskStatus OnUpdate()
    {
        while (_at < tasks.Length)
        {
            var status = tasks[_at].Tick();
            if (status != TaskStatus.Success)
                return status;
            _at++;
        }
        return TaskStatus.Success;
    }
}
