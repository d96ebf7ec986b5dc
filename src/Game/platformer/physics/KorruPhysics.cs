using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>
/// The body of a platformer's thing: an upright box that is moved by velocities and feels floors, walls and slopes with
/// rays. Velocities are units a second; accelerations and gravity change them at each time step (0.02 s).
/// </summary>
public partial class KorruPhysics : Component
{
    public delegate void OnPhysicsCollisionDelegate(
        KorruObject.Side side,
        Collider collider,
        KorruObject.CollisionType type
    );

    /// <summary>In degrees from upright: something steeper is a wall, and not a slope.</summary>
    public float slopeAngleBuffer = 10;

    public bool isEnabled = true;

    public bool willIgnoreTerrain;

    public KorruObject? korruObject;
    public Gravity gravitySettings = new();
    public Pushing pushing = new();
    public bool freezeMovementX,
        freezeMovementY;

    public bool willSnapToFloorOnStart;

    /// <summary>
    /// How far the body may reach under the edge of a ceiling and still slide past it; 0 = the ceiling stops the body.
    /// </summary>
    public float cornerReach;
    public Advanced advanced = new();

    public Properties properties = new();

    public Properties previousFrameProperties = new();

    public List<PhysicsMoverInfo> physicsMovers = [];
    public Clamping clamping = new();

    /// <summary>How far below its feet a standing body looks for the floor, so that it follows slopes and small steps down.</summary>
    public float slopeDetectionMargin = 1;
    public Collider? boxCollider;

    // ---- for the coming time step only

    public Vector2 singleFrameVelocityAddition;

    public Vector2 attemptedVelocity;

    /// <summary>A distance, not a velocity.</summary>
    public Vector2 directTranslationThisFrame;
    public bool isXMovementFrozenForSingleFrame,
        isYMovementFrozenForSingleFrame,
        isGravityFrozenForSingleFrame;

    public ulong collisionLayerMask;
    public ulong collisionLayerMaskDown;

    public Box rectangle;

    public bool didHitSlopeThisFrame;

    /// <summary>True when a low ceiling has stopped a body that walks up a slope.</summary>
    public bool wasOffsetForSlopeCeilingContact;

    public Direction.Horizontal bufferedHorizontalDirection;

    public float slopeOffsetThisFrame;
    public AccelerationType accelerationType;
    public VelocityType velocityXType,
        velocityYType;
    public List<Force> forces = [];

    public Vector2 tempForces;

    public event OnPhysicsCollisionDelegate? OnPhysicsCollision;

    protected override void Awake()
    {
        properties.position = previousFrameProperties.position = Position;
        AddToCollisions(Layer_name.Terrain);
        if (Object.Tag is Tag_Name.Player or Tag_Name.Enemy)
        {
            AddToCollisions(Layer_name.SceneBoundary);
            AddToCollisions(Layer_name.Pushable);
        }
        korruObject ??= Object.Find<KorruObject>();
        ResetCollider();
        if (boxCollider?.Layer == Layer_name.Pushable)
            AddToCollisions(Layer_name.Pushable);
        if (willIgnoreTerrain)
            RemoveFromCollisions(Layer_name.Terrain);
    }

    protected override void OnEnable()
    {
        PhysicsManager.Instance.RegisterPhysicsObject(this);
        properties.position = previousFrameProperties.position = Position;
        SyncGravityScale();
    }

    protected override void OnDisable()
    {
        Object.OwnDrawOffset = default;
        PhysicsManager.IfThere?.UnregisterPhysicsObject(this);
    }

    // ---- asking for movement

    /// <summary>
    /// Moves the body to the side. This lasts for one time step only, so the caller has to ask again at each time step.
    /// </summary>
    public void MoveX(float velocity)
    {
        velocityXType = VelocityType.Unlocked;
        attemptedVelocity.X = velocity;
        if (velocity != 0)
            properties.TargetVelocity.X = velocity;
    }

    /// <inheritdoc cref="MoveX"/>
    public void MoveY(float velocity)
    {
        velocityYType = VelocityType.Unlocked;
        attemptedVelocity.Y = velocity;
        if (velocity != 0)
            properties.TargetVelocity.Y = velocity;
    }

    public void SetVelocityX(float v) => (velocityXType, properties.velocity.X) = (VelocityType.Locked, v);

    public void SetVelocityY(float v) => (velocityYType, properties.velocity.Y) = (VelocityType.Locked, v);

    public void SetAccelerationCapX(float targetVelocity) => properties.TargetVelocity.X = targetVelocity;

    /// <summary>Sets the velocity at which an acceleration ends.</summary>
    public void StopAcceleratingAtX(float targetVelocity) => SetAccelerationCapX(targetVelocity);

    public void SetAccelerationCapY(float targetVelocity) => properties.TargetVelocity.Y = targetVelocity;

    /// <inheritdoc cref="StopAcceleratingAtX"/>
    public void StopAcceleratingAtY(float targetVelocity) => SetAccelerationCapY(targetVelocity);

    /// <summary>
    /// Pushes the body once. A push to the side ends with the coming time step. A push up or down becomes the body's
    /// velocity, which gravity then changes.
    /// </summary>
    public void ApplySingleFrameVelocityAddition(Vector2 v) => singleFrameVelocityAddition += v;

    public void ClearSingleFrameVelocity() => singleFrameVelocityAddition = default;

    /// <summary>
    /// Pushes the body for one time step. Code that goes on pushing must call this again at each time step.
    /// </summary>
    public void AddToExternalVelocity(Vector2 v) => properties.externalVelocity += v;

    public void ApplyDirectTranslation(Vector2 t) => directTranslationThisFrame += t;

    public void FreezeXMovementForSingleFrame() => isXMovementFrozenForSingleFrame = true;

    public void FreezeYMovementForSingleFrame() => isYMovementFrozenForSingleFrame = true;

    public void FreezeGravityForSingleFrame() => isGravityFrozenForSingleFrame = true;

    public Force ApplyForce(
        Vector2 speed,
        int steps,
        bool clearOnGroundCollision,
        bool clearOnCeilingCollision,
        bool clearOnWallCollision
    )
    {
        var force = new Force
        {
            speed = speed,
            remainingFrames = steps,
            clearOnGroundCollision = clearOnGroundCollision,
            clearOnCeilingCollision = clearOnCeilingCollision,
            clearOnWallCollision = clearOnWallCollision,
        };
        forces.Add(force);
        return force;
    }

    public void ClearForces() => forces.Clear();

    public void StopAllMovement()
    {
        properties.acceleration = default;
        SetVelocityX(0);
        SetVelocityY(0);
    }

    public void Reset()
    {
        foreach (var record in (ReadOnlySpan<Properties>)[properties, previousFrameProperties])
            record.isGrounded =
                record.isAgainstCeiling =
                record.isAgainstLeftWall =
                record.isAgainstRightWall =
                record.isFalling =
                    false;
    }

    // ---- what the body can touch

    public void AddToCollisions(string layerName)
    {
        collisionLayerMask |= Mask(layerName);
        AddToDownCollisions(layerName);
        if (layerName == Layer_name.Terrain)
            EnableOneWayPlatforms();
    }

    public void RemoveFromCollisions(string layerName)
    {
        collisionLayerMask &= ~Mask(layerName);
        RemoveFromDownCollisions(layerName);
        if (layerName == Layer_name.Terrain)
            DisableOneWayPlatforms();
    }

    public void AddToDownCollisions(string layerName) => collisionLayerMaskDown |= Mask(layerName);

    public void RemoveFromDownCollisions(string layerName) => collisionLayerMaskDown &= ~Mask(layerName);

    public void EnableOneWayPlatforms() => AddToDownCollisions(Layer_name.OneWayPlatform);

    public void DisableOneWayPlatforms() => RemoveFromDownCollisions(Layer_name.OneWayPlatform);

    private ulong Mask(string layerName) => World.ContactLayers.Mask(layerName);

    public void ResetCollider()
    {
        if (Object.Find<Collider>() is not { } box)
            return;
        boxCollider = box;
        slopeDetectionMargin = box.Size.Y / 2;
    }

    // ---- gravity

    public void SyncGravityScale()
    {
        float scale = PhysicsManager.Instance.gravityScale;
        if (scale != gravitySettings.gravityScale)
            korruObject?.OnGravityScaleChanged(scale);
        gravitySettings.gravityScale = scale;
    }

    public float GravityScale() => gravitySettings.gravityScale;

    // ---- where the body stands

    public bool IsOnSurface() =>
        (properties.isGrounded && GravityScale() > 0) || (properties.isAgainstCeiling && GravityScale() < 0);

    /// <summary>The tag of the ground below the body; null in the air.</summary>
    public string? GetSurfaceTag() => IsOnSurface() ? properties.surfaceTag : null;

    /// <summary>The layer of the ground below the body; null in the air.</summary>
    public string? GetSurfaceLayer() => IsOnSurface() ? properties.surfaceLayer : null;

    private bool BeganToStand => properties.isGrounded && !previousFrameProperties.isGrounded;
    private bool BeganToHitAbove => properties.isAgainstCeiling && !previousFrameProperties.isAgainstCeiling;

    public bool DidLandThisFrame() => GravityScale() > 0 ? BeganToStand : BeganToHitAbove;

    public bool DidHitCeilingThisFrame() => GravityScale() < 0 ? BeganToStand : BeganToHitAbove;

    public bool DidHitLeftWallThisFrame() =>
        properties.isAgainstLeftWall && !previousFrameProperties.isAgainstLeftWall;

    public bool DidHitRightWallThisFrame() =>
        properties.isAgainstRightWall && !previousFrameProperties.isAgainstRightWall;

    public bool DidHitEitherWallThisFrame() => DidHitLeftWallThisFrame() || DidHitRightWallThisFrame();

    public bool IsAgainstEitherWall() => properties.isAgainstLeftWall || properties.isAgainstRightWall;

    public Vector2 GetPositionChangeFromLastFrame() => properties.position - previousFrameProperties.position;

    public Box GetColliderRect(Vector2 position) =>
        boxCollider == null ? new(X: 0, Y: 0, Width: 1, Height: 1) : Box.At(position, boxCollider);
}
