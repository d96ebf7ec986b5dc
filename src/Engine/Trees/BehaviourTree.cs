namespace Engine;

/// <summary>Controls an actor by a tree of tasks, which runs once a frame while the component is enabled and begun.</summary>
public sealed class BehaviourTree : Component
{
    public static Dictionary<string, Func<TreeTask>> Kinds { get; } = [];

    public string Kind { get; set; } = "";

    /// <summary>True from <see cref="Begin"/> until <see cref="End"/> or until the tree is over, also while the component is switched off.</summary>
    public bool IsBegun { get; private set; }

    private TreeTask? _root;

    protected internal override void Start() => Begin();

    public void Begin()
    {
        if (_root == null)
        {
            if (!Kinds.TryGetValue(Kind, out var make))
                throw new InvalidOperationException($"no behaviour tree \"{Kind}\"");
            _root = make();
            _root.Wake(Object);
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
        if (!IsBegun || Clock.Delta <= 0)
            return;
        if (_root!.Tick() != TaskStatus.Running)
            IsBegun = false;
    }
}
