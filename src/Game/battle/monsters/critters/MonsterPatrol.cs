namespace EmberWilds;

/// <summary>Lets a critter wander from one of its points to another.</summary>
public sealed class MonsterPatrol : WalkerMovement<V_Worm>
{
    /// <summary>How near the player must be for a critter to wander, in world units.</summary>
    private const float SeenWithin = 15;

    private int waypointIndex;

    private List<SceneObject> Waypoints => Me.posArr;

    protected override void OnStart()
    {
        speed = Me.moveSpeed;
        base.OnStart();
        ChooseAnotherPoint();
    }

    protected override TaskStatus OnUpdate()
    {
        bool isSeen =
            Me.worm_pb_name == Worm_All_Pb.worm_girl || Util.DistanceToPlayer(Me.Position) <= SeenWithin;
        if (!isSeen || Waypoints.Count < 2 || HasPath())
            return TaskStatus.Running;
        WalkTo(Waypoints[waypointIndex % Waypoints.Count].Position);
        ChooseAnotherPoint();
        return TaskStatus.Running;
    }

    private void ChooseAnotherPoint()
    {
        if (Waypoints.Count > 1)
            waypointIndex = (waypointIndex + Util.rndInt(1, Waypoints.Count)) % Waypoints.Count;
    }
}
