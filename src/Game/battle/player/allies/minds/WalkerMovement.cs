namespace EmberWilds;

/// <summary>A task that moves an ally or a critter, whose figure walks when he sets out and stands when he has arrived.</summary>
public abstract class WalkerMovement<TWalker> : PathAgentMovement
    where TWalker : Walker
{
    private Action<bool> _arrived = null!;

    /// <summary>The ally or critter that this task moves.</summary>
    protected TWalker Me { get; private set; } = null!;

    protected override void OnAwake()
    {
        base.OnAwake();
        Me = Object.Get<TWalker>();
        _arrived = onArrivedCallBack;
        pathAgent.NavigationStarted += Me.playMoveAnimForAi;
        // No way there: he stands still as if he had arrived, and a stroller looks for another goal
        pathAgent.DestinationInvalid += () => onArrivedCallBack(isArrived: true);
    }

    protected override void OnStart()
    {
        pathAgent.Suspended = false;
        base.OnStart();
    }

    /// <summary>Its way is over. False when it couldn't get there.</summary>
    protected virtual void onArrivedCallBack(bool isArrived)
    {
        if (isArrived)
            Me.playIdleAnimForAi();
    }

    protected float DistanceTo(Vector2 place) => Vector2.Distance(Me.Feet.Position, place);

    protected void WalkTo(Vector2 goal) => SetDestination(goal, asksAtOnce: false, _arrived);

    /// <summary>It stops and stands.</summary>
    protected void Rest()
    {
        Stop();
        prevDestination = Me.Feet.Position; // or he would never set out for the same place again
        Me.playIdleAnimForAi();
    }
}
