namespace EmberWilds.KorruEngine;

/// <summary>A platform that goes from place to place, or turns at walls, and takes its passengers along.</summary>
public class MovingPlatform : PhysicsMover
{
    public enum CoordinateType
    {
        World,

        /// <summary>The places count from where the platform stands in the level.</summary>
        Relative,
    }

    public enum MovementMode
    {
        Waypoints,
        TurnOnWallContact,
    }

    public enum UseDimensions
    {
        XAndY,
        X,
        Y,
    }

    private const float Near = 0.0001f;

    public CoordinateType coordinateType;
    public List<Vector2> waypoints = [];
    public MovementMode movementMode;
    public UseDimensions useDimensions;

    /// <summary>
    /// Whether the platform begins at the place <see cref="startingWaypoint"/>. If not, it begins where it stands in
    /// the level, and its starting directions must lead to the first place.
    /// </summary>
    public bool willStartAtWaypoint = true;
    public int startingWaypoint;

    /// <summary>
    /// The speed along both axes. With <see cref="MovementMode.Waypoints"/>, X is the whole speed, and Y isn't used.
    /// </summary>
    public Vector2 moveSpeed = Vector2.One;

    public bool isMovementEnabled = true;
    public bool willStartWhenPlayerIsOnTop;
    public Direction.Horizontal startingDirectionX = Direction.Horizontal.Right;
    public Direction.Vertical startingDirectionY = Direction.Vertical.Up;
    public KorruPhysics? physicsObject;

    public Vector2 currentMovementSpeed;
    public int currentWaypointIndex;
    public bool hasPlayerOnTop, // stays true once somebody has stood on the platform
        isMoving;
    public Direction.Horizontal directionX;
    public Direction.Vertical directionY;

    protected override void Awake()
    {
        FindBody();
        if (coordinateType == CoordinateType.Relative)
            waypoints = waypoints.ConvertAll(place => place + Position);
        if (movementMode != MovementMode.Waypoints || !willStartAtWaypoint)
            return;
        currentWaypointIndex = startingWaypoint;
        SetPosition(Target.X, Target.Y);
    }

    protected void FindBody()
    {
        physicsObject ??= Object.Find<KorruPhysics>();
        if (physicsObject != null)
            physicsObject.advanced.raycastAmounts.disablePhysicsWhenOffCamera = false;
    }

    protected override void Start()
    {
        (directionX, directionY) = (startingDirectionX, startingDirectionY);
        StartUnlessAwaited();
    }

    protected void StartUnlessAwaited()
    {
        if (!willStartWhenPlayerIsOnTop && isMovementEnabled)
            StartMoving();
    }

    public virtual void StartMoving()
    {
        isMoving = true;
        if (movementMode == MovementMode.Waypoints)
            SetWaypointMovementSpeed();
    }

    // ---- passengers

    public override void NotifyOfObjectOnTop(KorruPhysics body) => hasPlayerOnTop = true;

    public override void MovePhysics(KorruPhysics body) => Carry(physicsObject, body);

    public virtual Vector2 GetVelocity() => physicsObject?.properties.velocity ?? default;

    // ---- each time step

    protected internal override void StepMovement()
    {
        if (!isMovementEnabled)
            return;
        if (isMoving)
            Move();
        else if (willStartWhenPlayerIsOnTop && hasPlayerOnTop)
            StartMoving();
    }

    protected virtual void Move()
    {
        if (movementMode == MovementMode.Waypoints)
            MoveForWaypoints();
        else
        {
            MoveHorizontal();
            MoveVertical();
        }
    }

    public void MoveHorizontal()
    {
        if (moveSpeed.X == 0 || physicsObject is not { } body)
            return;
        if (body.DidHitEitherWallThisFrame())
            directionX =
                directionX == Direction.Horizontal.Left
                    ? Direction.Horizontal.Right
                    : Direction.Horizontal.Left;
        body.SetVelocityX(moveSpeed.X * (int)directionX);
    }

    public void MoveVertical()
    {
        if (moveSpeed.Y == 0 || physicsObject is not { } body)
            return;
        // The platform goes back up from a floor, but stops at a ceiling
        if (body.IsOnSurface())
            directionY = directionY == Direction.Vertical.Up ? Direction.Vertical.Down : Direction.Vertical.Up;
        body.SetVelocityY(moveSpeed.Y * (int)directionY);
    }

    // ---- from place to place

    /// <summary>The next place; an axis that isn't used stays as it is.</summary>
    private Vector2 Target
    {
        get
        {
            var place = waypoints[currentWaypointIndex];
            return useDimensions switch
            {
                UseDimensions.X => Position with { X = place.X },
                UseDimensions.Y => Position with { Y = place.Y },
                _ => place,
            };
        }
    }

    public void SetWaypointMovementSpeed() =>
        currentMovementSpeed = KorruMath.VelocityForAngle(
            moveSpeed.X,
            KorruMath.AngleFromPoint(Position, Target)
        );

    public void MoveForWaypoints()
    {
        if (physicsObject is not { } body)
            return;
        var target = Target;
        bool isThereX = HasReached((int)directionX, Position.X, target.X),
            isThereY = HasReached((int)directionY, Position.Y, target.Y);
        if (isThereX && isThereY)
        {
            Arrive(target);
            return;
        }
        body.SetVelocityX(isThereX ? 0 : UpTo(target.X - Position.X, currentMovementSpeed.X));
        body.SetVelocityY(isThereY ? 0 : UpTo(target.Y - Position.Y, currentMovementSpeed.Y));
    }

    private static bool HasReached(int direction, float at, float target) => (target - at) * direction < Near;

    /// <summary>
    /// Lowers the speed in the last time step before a place. Otherwise the platform would go too far and be set back
    /// without its passengers.
    /// </summary>
    private static float UpTo(float rest, float speed)
    {
        float seconds = PhysicsManager.Instance.fixedDeltaTime;
        return MathF.Abs(rest) < MathF.Abs(speed * seconds) ? rest / seconds : speed;
    }

    private void Arrive(Vector2 target)
    {
        physicsObject!.StopAllMovement();
        SetPosition(target.X, target.Y);
        currentWaypointIndex = (currentWaypointIndex + 1) % waypoints.Count;
        SetWaypointMovementSpeed();
        MoveToWaypoint();
    }

    /// <summary>Notes in which directions the next place lies.</summary>
    public void MoveToWaypoint()
    {
        var way = Target - Position;
        directionX = (Direction.Horizontal)Sign(Position.X, Target.X);
        directionY = (Direction.Vertical)Sign(Position.Y, Target.Y);

        static int Sign(float from, float to) =>
            MathF.Round(from * 100) == MathF.Round(to * 100) ? 0 : MathF.Sign(to - from);
    }

    public void SetPosition(float x, float y)
    {
        Position = new(x, y);
        if (physicsObject is { } body)
            body.properties.position = body.previousFrameProperties.position = new(x, y);
    }
}
