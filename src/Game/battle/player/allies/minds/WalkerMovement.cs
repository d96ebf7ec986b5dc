namespace EmberWilds;

/// <summary>A task that moves an ally or a critter.</summary>
public abstract class WalkerMovement<TWalker> : PathAgentMovement
    where TWalker : Walker
{
    private Action<bool> _arrived = null!;

    protected TWalker Me { get; private set; } = null!;

    protected override void OnAwake()
    {
        base.OnAwake();
        Me = Object.Get<TWalker>();
        _arrived = onArrivedCallBack;
        pathAgent.NavigationStarted += Me.playMoveAnimForAi;
        pathAgent.DestinationInvalid += () => onArrivedCallBack(isArrived: true);
    }

    protected override void OnStart()
    {
        pathAgent.Suspended = false;
        base.OnStart();
    }

    /// <summary><paramref name="isArrived"/> is false when the walker didn't reach its goal.</summary>
    protected virtual void onArrivedCallBack(bool isArrived)
    {
        if (isArrived)
            Me.playIdleAnimForAi();
    }

    protected float DistanceTo(Vector2 place) => Vector2.Distance(Me.Feet.Position, place);

    protected void WalkTo(Vector2 goal) => SetDestination(goal, asksAtOnce: false, _arrived);

    protected void Rest()
    {
        Stop();
        prevDestination = Me.Feet.Position; // otherwise the walker would never set out for the same place again
        Me.playIdleAnimForAi();
    }
}
