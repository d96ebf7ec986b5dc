using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>
/// The body of a platformer's thing: an upright box that is moved by velocities and feels floors, walls and slopes with rays.
/// Velocities are units a second; accelerations and gravity change them once a step.
/// </summary>
public partial class KorruPhysics : Component
{
    public delegate void OnPhysicsCollisionDelegate(
        KorruObject.Side side,
        Collider collider,
        KorruObject.CollisionType type
    );

    /// <summary>Leaning no further than this from upright, what is met sideways is a wall.</summary>
    public float slopeAngleBuffer = 10;

    /// <summary>Off: nothing moves it, and it doesn't fall.</summary>
    public bool isEnabled = true;

    /// <summary>It goes through floors and walls.</summary>
    public bool willIgnoreTerrain;

    /// <summary>What has this body.</summary>
    public KorruObject? korruObject;
    public Gravity gravitySettings = new();
    public Pushing pushing = new();
    public bool freezeMovementX,
        freezeMovementY;

    /// <summary>It begins on the ground right below it, without falling there first.</summary>
    public bool willSnapToFloorOnStart;

    /// <summary>A head that is no further than this below the end of a ceiling slides past it; 0 = it stops there.</summary>
    public float cornerReach;
    public Advanced advanced = new();

    /// <summary>Where it is, how fast, and what it touches.</summary>
    public Properties properties = new();

    /// <summary>What <see cref="properties"/> were when this step began.</summary>
    public Properties previousFrameProperties = new();

    /// <summary>The platforms and belts that carry it now.</summary>
    public List<PhysicsMoverInfo> physicsMovers = [];
    public Clamping clamping = new();

    /// <summary>On the ground the feet reach so much deeper, so that the body follows slopes and small steps down.</summary>
    public float slopeDetectionMargin = 1;
    public Collider? boxCollider;

    // ---- for the coming step only

    /// <summary>Pushes that count for the coming step only.</summary>
    public Vector2 singleFrameVelocityAddition;

    /// <summary>The velocity that was asked for, by <see cref="MoveX"/> and <see cref="MoveY"/>.</summary>
    public Vector2 attemptedVelocity;

    /// <summary>A way, not a velocity: by what it is carried along.</summary>
    public Vector2 directTranslationThisFrame;
    public bool isXMovementFrozenForSingleFrame,
        isYMovementFrozenForSingleFrame,
        isGravityFrozenForSingleFrame;

    /// <summary>The layers met sideways and away from the floor.</summary>
    public ulong collisionLayerMask;

    /// <summary>The layers that are met towards the floor.</summary>
    public ulong collisionLayerMaskDown;

    /// <summary>Where its box is now.</summary>
    public Box rectangle;

    /// <summary>It has met a slope in this step.</summary>
    public bool didHitSlopeThisFrame;

    /// <summary>Between a slope and a ceiling it was moved out of the way in this step.</summary>
    public bool wasOffsetForSlopeCeilingContact;

    /// <summary>The way in which it was last looked for walls.</summary>
    public Direction.Horizontal bufferedHorizontalDirection;

    /// <summary>By how much a slope has lifted it in this step.</summary>
    public float slopeOffsetThisFrame;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public AccelerationType accelerationType;
    public VelocityType velocityXType,
        velocityYType;
    public List<Force> forces = [];

    /// <summary>The velocity that all <see cref="forces"/> give together in this step.</summary>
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

    /// <summary>Movement has to be asked for anew in every step.</summary>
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

    /// <summary>The velocity stays until somebody asks for another.</summary>
    public void SetVelocityX(float v) => (velocityXType, properties.velocity.X) = (VelocityType.Locked, v);

    /// <inheritdoc cref="SetVelocityX"/>
    public void SetVelocityY(float v) => (velocityYType, properties.velocity.Y) = (VelocityType.Locked, v);

    /// <inheritdoc cref="Properties.TargetVelocity"/>
    public void SetAccelerationCapX(float targetVelocity) => properties.TargetVelocity.X = targetVelocity;

    /// <summary>Moves nothing by itself: an acceleration that was asked for ends at this velocity.</summary>
    public void StopAcceleratingAtX(float targetVelocity) => SetAccelerationCapX(targetVelocity);

    public void SetAccelerationCapY(float targetVelocity) => properties.TargetVelocity.Y = targetVelocity;

    /// <inheritdoc cref="StopAcceleratingAtX"/>
    public void StopAcceleratingAtY(float targetVelocity) => SetAccelerationCapY(targetVelocity);

    /// <summary>A push in the coming step. To the side it ends with that step; up or down it becomes the velocity, from which gravity then takes.</summary>
    public void ApplySingleFrameVelocityAddition(Vector2 v) => singleFrameVelocityAddition += v;

    public void ClearSingleFrameVelocity() => singleFrameVelocityAddition = default;

    /// <summary>For this step only: who pushes on adds it again in each.</summary>
    public void AddToExternalVelocity(Vector2 v) => properties.externalVelocity += v;

    /// <summary>Moves it by this way in the coming step, whatever its velocity.</summary>
    public void ApplyDirectTranslation(Vector2 t) => directTranslationThisFrame += t;

    public void FreezeXMovementForSingleFrame() => isXMovementFrozenForSingleFrame = true;

    public void FreezeYMovementForSingleFrame() => isYMovementFrozenForSingleFrame = true;

    public void FreezeGravityForSingleFrame() => isGravityFrozenForSingleFrame = true;

    /// <summary>Pushes it for so many steps, or until it meets what shall end the push.</summary>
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

    /// <summary>Ends all that <see cref="ApplyForce"/> has begun.</summary>
    public void ClearForces() => forces.Clear();

    public void StopAllMovement()
    {
        properties.acceleration = default;
        SetVelocityX(0);
        SetVelocityY(0);
    }

    /// <summary>Forgets what the body touches.</summary>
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

    // ---- what it can touch

    /// <summary>From now on it meets what is on this layer.</summary>
    public void AddToCollisions(string layerName)
    {
        collisionLayerMask |= Mask(layerName);
        AddToDownCollisions(layerName);
        if (layerName == Layer_name.Terrain)
            EnableOneWayPlatforms();
    }

    /// <summary>From now on it goes through what is on this layer.</summary>
    public void RemoveFromCollisions(string layerName)
    {
        collisionLayerMask &= ~Mask(layerName);
        RemoveFromDownCollisions(layerName);
        if (layerName == Layer_name.Terrain)
            DisableOneWayPlatforms();
    }

    /// <summary>From now on it can stand on what is on this layer.</summary>
    public void AddToDownCollisions(string layerName) => collisionLayerMaskDown |= Mask(layerName);

    public void RemoveFromDownCollisions(string layerName) => collisionLayerMaskDown &= ~Mask(layerName);

    /// <summary>It can stand on floors that let it through from below.</summary>
    public void EnableOneWayPlatforms() => AddToDownCollisions(Layer_name.OneWayPlatform);

    /// <summary>It falls through floors that let it through from below.</summary>
    public void DisableOneWayPlatforms() => RemoveFromDownCollisions(Layer_name.OneWayPlatform);

    /// <summary>The layer as a set of one.</summary>
    private ulong Mask(string layerName) => World.ContactLayers.Mask(layerName);

    public void ResetCollider()
    {
        if (Object.Find<Collider>() is not { } box)
            return;
        boxCollider = box;
        slopeDetectionMargin = box.Size.Y / 2;
    }

    // ---- gravity

    /// <summary>Follows the level's gravity, and turns over with it.</summary>
    public void SyncGravityScale()
    {
        float scale = PhysicsManager.Instance.gravityScale;
        if (scale != gravitySettings.gravityScale)
            korruObject?.OnGravityScaleChanged(scale);
        gravitySettings.gravityScale = scale;
    }

    /// <summary>1 = falls as usual; below 0 it falls upwards.</summary>
    public float GravityScale() => gravitySettings.gravityScale;

    // ---- where it stands

    /// <summary>It stands: on the floor, or on the ceiling while gravity is turned upside down.</summary>
    public bool IsOnSurface() =>
        (properties.isGrounded && GravityScale() > 0) || (properties.isAgainstCeiling && GravityScale() < 0);

    /// <summary>The tag of what it stands on; null in the air.</summary>
    public string? GetSurfaceTag() => IsOnSurface() ? properties.surfaceTag : null;

    /// <summary>The layer of what it stands on; null in the air.</summary>
    public string? GetSurfaceLayer() => IsOnSurface() ? properties.surfaceLayer : null;

    private bool BeganToStand => properties.isGrounded && !previousFrameProperties.isGrounded;
    private bool BeganToHitAbove => properties.isAgainstCeiling && !previousFrameProperties.isAgainstCeiling;

    /// <summary>It stands, and didn't in the step before.</summary>
    public bool DidLandThisFrame() => GravityScale() > 0 ? BeganToStand : BeganToHitAbove;

    /// <summary>Its head met something, and hadn't in the step before.</summary>
    public bool DidHitCeilingThisFrame() => GravityScale() < 0 ? BeganToStand : BeganToHitAbove;

    public bool DidHitLeftWallThisFrame() =>
        properties.isAgainstLeftWall && !previousFrameProperties.isAgainstLeftWall;

    public bool DidHitRightWallThisFrame() =>
        properties.isAgainstRightWall && !previousFrameProperties.isAgainstRightWall;

    public bool DidHitEitherWallThisFrame() => DidHitLeftWallThisFrame() || DidHitRightWallThisFrame();

    public bool IsAgainstEitherWall() => properties.isAgainstLeftWall || properties.isAgainstRightWall;

    /// <summary>How far it has come in the last step.</summary>
    public Vector2 GetPositionChangeFromLastFrame() => properties.position - previousFrameProperties.position;

    /// <summary>Where its box would be if it were at this place.</summary>
    public Box GetColliderRect(Vector2 position) =>
        boxCollider == null ? new(X: 0, Y: 0, Width: 1, Height: 1) : Box.At(position, boxCollider);
}
