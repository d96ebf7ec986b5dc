/*
 * Gives tasks their life cycle: Wake hands the actor down the tree, the first Tick calls OnStart
 * before OnUpdate, and any result but Running leads to Stop, so that the next Tick starts the task
 * anew.
 */
namespace Engine;

public enum TaskStatus
{
    Running,
    Success,
    Failure,
}

/// <summary>One step of a behaviour tree.</summary>
public abstract class TreeTask
{
    public SceneObject Object { get; private set; } = null!;
    protected Clock Clock => Object.World.Clock;

    protected virtual void OnAwake() { }

    protected virtual void OnStart() { }

    protected virtual TaskStatus OnUpdate() => TaskStatus.Success;

    protected virtual void OnEnd() { }

    protected virtual IEnumerable<TreeTask> Inner => [];

    private bool _active;

    internal void Wake(SceneObject actor)
    {
        Object = actor;
        OnAwake();
        foreach (var task in Inner)
            task.Wake(actor);
    }

    internal TaskStatus Tick()
    {
        if (!_active)
        {
            _active = true;
            OnStart();
        }
        var status = OnUpdate();
        if (status != TaskStatus.Running)
            Stop();
        return status;
    }

    internal void Stop()
    {
        // Makes OnEnd run once for each start, however often Stop is called. Inner tasks are
        // stopped before the outer one ends.
        if (!_active)
            return;
        _active = false;
        foreach (var task in Inner)
            task.Stop();
        OnEnd();
    }
}
