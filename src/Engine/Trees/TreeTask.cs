namespace Engine;

public enum TaskStatus { Running, Success, Failure }

/// <summary>One step of a behaviour tree. It is started, ticked until it no longer runs, and ended.</summary>
public abstract class TreeTask
{
    public SceneObject Object { get; private set; } = null!;
    public BehaviourTree Tree { get; private set; } = null!;
    protected Clock Clock => Object.World.Clock;

    /// <summary>Once, when the tree wakes.</summary>
    protected virtual void OnAwake() { }
    protected virtual void OnStart() { }
    protected virtual TaskStatus OnUpdate() => TaskStatus.Success;
    /// <summary>When the task is over or the tree is stopped meanwhile.</summary>
    protected virtual void OnEnd() { }

    /// <summary>Tasks inside this one.</summary>
    protected virtual IEnumerable<TreeTask> Inner => [];

    private bool _active;

    internal void Wake(BehaviourTree tree)
    {
        (Tree, Object) = (tree, tree.Object);
        OnAwake();
        foreach (var task in Inner) task.Wake(tree);
    }

    internal TaskStatus Tick()
    {
        if (!_active)
        {
            _active = true;
            OnStart();
        }
        var status = OnUpdate();
        if (status != TaskStatus.Running) Stop();
        return status;
    }

    internal void Stop()
    {
        if (!_active) return;
        _active = false;
        foreach (var task in Inner) task.Stop();
        OnEnd();
    }
}

/// <summary>Runs its tasks one after the other; fails with the first that fails.</summary>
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
            if (status != TaskStatus.Success) return status;
            _at++;
        }
        return TaskStatus.Success;
    }
}

/// <summary>Runs its task again and again, at most once a tick; ends when the task fails.</summary>
public sealed class RepeatTask(TreeTask task) : TreeTask
{
    protected override IEnumerable<TreeTask> Inner => [task];
    protected override TaskStatus OnUpdate() => task.Tick() == TaskStatus.Failure ? TaskStatus.Failure : TaskStatus.Running;
}

/// <summary>The mind of an actor: ticks a tree of tasks once a frame, while it is enabled and started.</summary>
public sealed class BehaviourTree : Component
{
    /// <summary>Makers of trees by name; the game fills them in before its first scene.</summary>
    public static Dictionary<string, Func<TreeTask>> Kinds { get; } = [];

    /// <summary>Name in <see cref="Kinds"/> of the tree that this actor thinks with.</summary>
    public string Kind { get; set; } = "";

    /// <summary>Values that the tree's tasks share.</summary>
    public Dictionary<string, object> Shared { get; } = [];

    /// <summary>True between <see cref="Begin"/> and <see cref="End"/>, also while the component is switched off.</summary>
    public bool IsBegun { get; private set; }

    private TreeTask? _root;

    protected internal override void Start() => Begin();

    public void Begin()
    {
        if (_root == null)
        {
            if (!Kinds.TryGetValue(Kind, out var make)) throw new InvalidOperationException($"no behaviour tree \"{Kind}\"");
            _root = make();
            _root.Wake(this);
        }
        IsBegun = true;
    }

    public void End()
    {
        IsBegun = false;
        _root?.Stop();
    }

    protected internal override void OnDisable() => _root?.Stop();

    internal override void Think()
    {
        if (!IsBegun || Clock.Delta <= 0) return;       // actors don't think while the game is paused
        if (_root!.Tick() != TaskStatus.Running) IsBegun = false;
    }
}
