namespace Engine;

/// <summary>
/// A piece of behaviour on a scene object. Override the callbacks you need; the others cost nothing.
/// Public fields and properties are filled from the scene file and copied when the object is cloned.
/// </summary>
public abstract class Component
{
    public SceneObject Object { get; internal set; } = null!;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (Object != null)
                FollowSwitches();
        }
    }

    /// <summary>True until the object is destroyed, even while it is switched off or waits in a pool.</summary>
    public bool Exists => Object is { Exists: true } && !_removed;

    /// <summary>True while the component is enabled, and the object and all its parents are active.</summary>
    public bool IsSwitchedOn => _running;

    public World World => Object.World;
    public Clock Clock => World.Clock;

    public Vector2 Position
    {
        get => Object.Position;
        set => Object.Position = value;
    }

    /// <summary>Calls something later, unless by then the component is destroyed, or its object has come out of a pool again.</summary>
    public void After(float seconds, Action call, bool realTime = false) =>
        World.Delays.PlanFor(this, seconds, call, realTime);

    /// <summary>Calls a public method of this component later, by its name.</summary>
    public void After(float seconds, string method) =>
        After(seconds, () => ClipCalls.Call(this, method, number: 0));

    /// <summary>Runs once, before all other callbacks, as soon as the object is active.</summary>
    protected internal virtual void Awake() { }

    protected internal virtual void OnEnable() { }

    protected internal virtual void OnDisable() { }

    /// <summary>Runs once, before the first <see cref="Update"/>, and never inside the call that made the object.</summary>
    protected internal virtual void Start() { }

    protected internal virtual void Update() { }

    /// <summary>Runs at every time step of 0.02 s, before contacts are found.</summary>
    protected internal virtual void FixedUpdate() { }

    /// <summary>Runs in every frame, after tweens and figures have moved.</summary>
    protected internal virtual void LateUpdate() { }

    /// <summary>Runs when a collider of this object begins to touch another one. An actor is told of its parts' contacts, too.</summary>
    protected internal virtual void OnTriggerEnter(Collider mine, Collider other) { }

    protected internal virtual void OnTriggerExit(Collider mine, Collider other) { }

    protected internal virtual void OnSpawned() { }

    protected internal virtual void OnDestroy() { }

    internal virtual void Think() { }

    /// <summary>Runs after tweens and delayed calls, and before LateUpdate.</summary>
    internal virtual void Animate() { }

    internal readonly Callbacks Overrides;

    internal Callbacks LoopsJoined;
    internal bool Started { get; private set; }
    private bool _enabled = true,
        _running,
        _awake,
        _removed,
        _waitsForStart;

    protected Component() => Overrides = Callback.Of(GetType());

    internal void FollowSwitches()
    {
        if (!_awake && Object.ActiveInHierarchy && !_removed)
            WakeUp();
        bool run = _enabled && !_removed && Object.ActiveInHierarchy;
        if (run == _running)
            return;
        _running = run;
        if (run)
        {
            JoinLoop();
            Call(nameof(OnEnable), static c => c.OnEnable());
        }
        else
            Call(nameof(OnDisable), static c => c.OnDisable());
    }

    private void WakeUp()
    {
        _awake = true;
        if ((Overrides & Callbacks.Awake) != 0)
            Call(nameof(Awake), static c => c.Awake());
    }

    private void JoinLoop()
    {
        Object.World.Loop.Join(this);
        if (Started || _waitsForStart)
            return;
        _waitsForStart = true;
        Object.World.Loop.WaitForStart(this);
    }

    internal void RunStart()
    {
        _waitsForStart = false;
        if (Started || !_running)
            return;
        Started = true;
        if ((Overrides & Callbacks.Start) != 0)
            Call(nameof(Start), static c => c.Start());
    }

    internal void Remove()
    {
        if (_removed)
            return;
        if (_running)
        {
            _running = false;
            Call(nameof(OnDisable), static c => c.OnDisable());
        }
        _removed = true;
        if (_awake)
            Call(nameof(OnDestroy), static c => c.OnDestroy());
    }

    /// <summary>Runs a callback. An exception is logged with the object and the method, and the game goes on.</summary>
    internal void Call(string method, Action<Component> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name}.{method} on \"{Object.Path}\"", error);
        }
    }
}
