namespace EmberWilds;

/// <summary>A behaviour task that moves its actor with the actor's path agent.</summary>
public abstract class PathAgentMovement : TreeTask
{
    /// <summary>Seconds between two searches for a way to a goal that moves.</summary>
    private const float SearchEverySeconds = 0.25f;
    private const float SamePlaceSquared = 1e-10f;

    public float speed = 5;
    public bool destinationReached;
    public Vector2 prevDestination;
    public PathAgent pathAgent = null!;

    private float _nextSearch;

    /// <summary>Sends the actor to a place.</summary>
    /// <param name="callback">Called with true when the goal was reached, otherwise with false.</param>
    public bool SetDestination(Vector2 destination, bool asksAtOnce = false, Action<bool>? callback = null)
    {
        if (Vector2.DistanceSquared(destination, prevDestination) < SamePlaceSquared)
            return false;
        if (!asksAtOnce && Clock.Now < _nextSearch && pathAgent.HasPath)
            return false;
        prevDestination = destination;
        destinationReached = false;
        _nextSearch = Clock.Now + SearchEverySeconds;
        return pathAgent.SetDestination(destination, callback);
    }

    public bool HasPath() => pathAgent.HasPath;

    public Vector2 Velocity() => pathAgent.Direction * pathAgent.Speed;

    public bool HasArrived() => destinationReached;

    public void Stop() => pathAgent.Stop();

    public void OnDestinationReached(bool isReached) => destinationReached = isReached;

    public void UpdateSpeed(float speed) => pathAgent.MaxSpeed = speed;

    protected override void OnAwake() => pathAgent = Object.Get<PathAgent>();

    protected override void OnStart()
    {
        destinationReached = false;
        prevDestination = pathAgent.FootPosition;
        _nextSearch = 0;
        UpdateSpeed(speed);
    }

    protected override void OnEnd() => Stop();
}
