namespace EmberWilds.KorruEngine;

/// <summary>
/// The platformer's clock. At each time step (0.02 s) it gives all components their turns, and then moves the bodies,
/// platforms first.
/// </summary>
public sealed partial class PhysicsManager : Component
{
    public enum UpdateType
    {
        EveryFrame,
        Fixed,
        FixedWithInterpolation,
    }

    private const int FramesASecond = 60;

    private static PhysicsManager? instance;

    /// <summary>
    /// By how many seconds the bodies move on at each time step. The time step itself is a little longer (0.02 s), and
    /// the levels' speeds take that into account.
    /// </summary>
    public float fixedDeltaTime = 0.01667f;
    public UpdateType updateType;
    public bool isSceneLoading;

    public readonly List<KorruPhysics> physicsObjects = [];

    public readonly List<KorruPhysics> physicsMovers = [];

    private readonly List<Stepped?> _stepped = [];

    /// <summary>
    /// How many components take part in the present time step. One that joins in the middle of it waits for the next,
    /// so that it begins with <see cref="Stepped.ReadInput"/>.
    /// </summary>
    private int _taking;

    public static PhysicsManager Instance => Singletons.Find(instance);

    /// <summary>
    /// The clock, or null if it has already ended. For components that are being destroyed, since
    /// <see cref="Instance"/> would make a new clock.
    /// </summary>
    internal static PhysicsManager? IfThere => instance is { Exists: true } ? instance : null;

    public StepRoutines Routines { get; } = new();

    protected override void Awake()
    {
        instance = this;
        World.FrameCap = FramesASecond;
        updateType = UpdateType.FixedWithInterpolation;
    }

    protected override void OnDestroy()
    {
        foreach (var bodies in (ReadOnlySpan<List<KorruPhysics>>)[physicsObjects, physicsMovers])
            for (int i = bodies.Count - 1; i >= 0; i--)
                bodies[i].Object.Remove(bodies[i]);
    }

    // ---- who takes part

    internal void Join(Stepped component) => _stepped.Add(component);

    /// <summary>
    /// Takes a component out. Its place in the list stays empty, since this can happen in the middle of a turn.
    /// </summary>
    internal void Leave(Stepped component)
    {
        int at = _stepped.IndexOf(component);
        if (at >= 0)
            _stepped[at] = null;
    }

    public void RegisterPhysicsObject(KorruPhysics body) =>
        (body.Object.Find<PhysicsMover>() == null ? physicsObjects : physicsMovers).Add(body);

    public void UnregisterPhysicsObject(KorruPhysics body)
    {
        if (!physicsObjects.Remove(body))
            physicsMovers.Remove(body);
    }

    // ---- a time step

    /// <summary>
    /// Runs a time step. The clock rests until the players have their places, so that a level always begins in the same
    /// way.
    /// </summary>
    protected override void FixedUpdate()
    {
        if (isSceneLoading || KorruSceneManager.IfThere is { isLoadingNewScene: true })
            return;
        _stepped.RemoveAll(static component => component == null);
        _taking = _stepped.Count;
        Turn(nameof(Stepped.ReadInput), static c => c.ReadInput());
        Turn(nameof(Stepped.Decide), static c => c.Decide());
        Routines.Step();
        Turn(nameof(Stepped.StepMind), static c => c.StepMind());
        Turn(nameof(Stepped.StepMovement), static c => c.StepMovement());
        if (updateType != UpdateType.EveryFrame)
        {
            MovePhysics();
            CheckGravityScale();
        }
        Routines.EndStep();
    }

    private void Turn(string turn, Action<Stepped> call)
    {
        for (int i = 0; i < _taking; i++)
            if (_stepped[i] is { } component)
                try
                {
                    call(component);
                }
                catch (Exception error)
                {
                    Log.Error($"{component.GetType().Name}.{turn} on \"{component.Object.Path}\"", error);
                }
    }

    public void MovePhysics()
    {
        if (Clock.Scale <= 0 || isSceneLoading)
            return;
        Move(physicsMovers);
        Move(physicsObjects);
    }

    private static void Move(List<KorruPhysics> bodies)
    {
        for (int i = bodies.Count - 1; i >= 0; i--)
        {
            if (i >= bodies.Count || bodies[i] is not { Exists: true, isEnabled: true } body)
                continue;
            body.ResetFlags();
            body.StepPhysics();
            body.Position = body.properties.position;
        }
    }

    // ---- between time steps

    protected override void Update()
    {
        if (updateType == UpdateType.EveryFrame)
            MovePhysics();
        if (updateType == UpdateType.FixedWithInterpolation)
        {
            Glide(physicsMovers);
            Glide(physicsObjects);
        }
    }

    /// <summary>
    /// Draws the bodies between their last two places. Only the picture moves: for rays and triggers the body stays at
    /// its real place.
    /// </summary>
    private void Glide(List<KorruPhysics> bodies)
    {
        foreach (var body in bodies)
            if (body.isEnabled)
                body.Object.OwnDrawOffset = body.GetPositionChangeFromLastFrame() * (Clock.ShareOfStep - 1);
    }
}
