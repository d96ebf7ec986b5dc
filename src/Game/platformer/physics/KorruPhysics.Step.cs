/*
 * Turns the requests gathered since the last step, such as a wanted velocity, a push or a direct
 * distance, into a new position for the body. StepPhysics is the way in: it runs Move, then wipes
 * those requests, so each must be made again to last. Move settles the horizontal axis completely,
 * position included, before it starts on the vertical one. On both axes a velocity is worked out
 * first, then checked for collisions, then added to the position. ResetFlags has to store the old
 * state before the step, because landing and wall hits are found by comparing properties with
 * previousFrameProperties.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Moves a body by one time step.</summary>
public partial class KorruPhysics
{
    private const float OffCameraMargin = 6;

    /// <summary>
    /// Turns velocities into distances. Accelerations and gravity are added without it, so another
    /// step length changes how far a body goes in a step, but not how much its velocity changes.
    /// </summary>
    private static float StepSeconds => PhysicsManager.Instance.fixedDeltaTime;

    /// <summary>
    /// Clears nothing: it copies the current state into the previous one. The values are copied one
    /// by one because both records must stay separate objects; sharing one would make every
    /// comparison between them come out equal. Surface tags, the slope angle and the floor's
    /// accelerations are not copied.
    /// </summary>
    public void ResetFlags()
    {
        Properties now = properties,
            before = previousFrameProperties;
        (before.velocity, before.externalVelocity, before.TargetVelocity) = (
            now.velocity,
            now.externalVelocity,
            now.TargetVelocity
        );
        (before.acceleration, before.deceleration) = (now.acceleration, now.deceleration);
        (before.isGrounded, before.isAgainstCeiling, before.isFalling) = (
            now.isGrounded,
            now.isAgainstCeiling,
            now.isFalling
        );
        (before.isAgainstLeftWall, before.isAgainstRightWall) = (
            now.isAgainstLeftWall,
            now.isAgainstRightWall
        );
        before.position = now.position;
    }

    public void StepPhysics()
    {
        RefreshRectangle();
        if (
            !advanced.raycastAmounts.disablePhysicsWhenOffCamera
            || CameraHelper.Instance.CameraContainsPoint(Position, OffCameraMargin)
        )
            Move();
        if (!IsOnSurface())
            properties.slopeAngle = 0;
        // This happens even when the camera test has skipped Move, so requests made to a resting
        // body are dropped and do not pile up until it comes into view.
        properties.externalVelocity =
            singleFrameVelocityAddition =
            directTranslationThisFrame =
            attemptedVelocity =
                default;
        didHitSlopeThisFrame = wasOffsetForSlopeCeilingContact = false;
        isXMovementFrozenForSingleFrame =
            isYMovementFrozenForSingleFrame =
            isGravityFrozenForSingleFrame =
                false;
        slopeOffsetThisFrame = 0;
    }

    private void RefreshRectangle() => rectangle = GetColliderRect(properties.position);

    private void Move()
    {
        ApplyPhysicsMovers();
        // The box is computed from the position and does not follow it by itself, so it is taken
        // again before the checks below rely on it.
        RefreshRectangle();
        TranslateDirectly();
        UpdateVelocityX();
        // Must come before the horizontal check, since VelocityX includes the tempForces that are
        // summed here.
        UpdateForces();
        CheckHorizontalCollisions(VelocityX * StepSeconds, isTranslatingDirectly: false);
        ApplyHorizontalVelocity();
        if (willSnapToFloorOnStart)
        {
            // The step ends here, without gravity or vertical velocity, so the body stays where
            // the anchoring has put it. Sideways movement has already been applied.
            AnchorToFloor();
            willSnapToFloorOnStart = false;
            return;
        }
        // One or the other sets the vertical velocity. ApplyGravity does not look at
        // attemptedVelocity, so a MoveY request counts only in a step without gravity.
        if (gravitySettings.usesGravity && !isGravityFrozenForSingleFrame)
            ApplyGravity();
        else
            UpdateVelocityY();
        // singleFrameVelocityAddition counts twice here, since ApplyGravity has put it into VelocityY. The only effect is
        // that a body reaches the ceiling one time step early
        CheckVerticalCollisions(
            (VelocityY + singleFrameVelocityAddition.Y) * StepSeconds,
            isTranslatingDirectly: false
        );
        ApplyVerticalVelocity();
    }

    private void TranslateDirectly()
    {
        if (willIgnoreTerrain)
        {
            // The whole distance is added unchecked. Below, the distance goes to the collision
            // checks instead, without StepSeconds because it is no velocity.
            properties.position += directTranslationThisFrame;
            RefreshRectangle();
            return;
        }
        if (directTranslationThisFrame.X != 0)
        {
            CheckHorizontalCollisions(directTranslationThisFrame.X, isTranslatingDirectly: true);
            RefreshRectangle();
        }
        if (directTranslationThisFrame.Y != 0)
            CheckVerticalCollisions(directTranslationThisFrame.Y, isTranslatingDirectly: true);
    }

    /// <summary>
    /// Only the body's own velocity carries over to the next step. For example, 3 of its own, 1
    /// external and 2 from forces make 6 units a second, or 0.12 units in a step of 0.02 s.
    /// </summary>
    private float VelocityX =>
        properties.velocity.X + properties.externalVelocity.X + singleFrameVelocityAddition.X + tempForces.X;

    /// <summary>With gravity, the velocity already includes the push for this single time step.</summary>
    private float VelocityY => properties.velocity.Y + properties.externalVelocity.Y + tempForces.Y;

    // ---- velocity

    private void UpdateVelocityX()
    {
        accelerationType = AccelerationType.None;
        var now = properties;
        if (attemptedVelocity.X != 0 && (now.acceleration.X != 0 || now.FloorAcceleration.X != 0))
        {
            accelerationType = AccelerationType.Accelerating;
            AccelerateX();
        }
        else
            (now.velocity.X, velocityXType) = Coast(
                now.velocity.X,
                velocityXType,
                attemptedVelocity.X,
                GetAdjustedAcceleration(now.deceleration.X, now.FloorDeceleration.X)
            );
    }

    private void UpdateVelocityY()
    {
        accelerationType = AccelerationType.None;
        var now = properties;
        if (attemptedVelocity.Y != 0 && (now.acceleration.Y != 0 || now.FloorAcceleration.Y != 0))
        {
            accelerationType = AccelerationType.Accelerating;
            float gain = GetAdjustedAcceleration(now.acceleration.Y, now.FloorAcceleration.Y);
            now.velocity.Y = Capped(now.velocity.Y + gain, now.TargetVelocity.Y);
        }
        else
            (now.velocity.Y, velocityYType) = Coast(
                now.velocity.Y,
                velocityYType,
                attemptedVelocity.Y,
                GetAdjustedAcceleration(now.deceleration.Y, now.FloorDeceleration.Y)
            );
    }

    /// <summary>The velocity of a body without an acceleration.</summary>
    private (float Velocity, VelocityType Type) Coast(
        float velocity,
        VelocityType type,
        float attempted,
        float deceleration
    )
    {
        // Without a deceleration, an unlocked velocity becomes the attempted one at once, so a
        // body that nobody moves stops dead. A locked one stays.
        if (attempted != 0 || deceleration == 0 || velocity == 0)
            return (type == VelocityType.Locked ? velocity : attempted, type);
        accelerationType = AccelerationType.Decelerating;
        // Slowing from 5 by 2 gives 3, 1, then 0. Locking keeps the remaining speed if the
        // deceleration is later taken away; unlocked, it would drop to 0 at once.
        return (Decelerate(velocity, deceleration), VelocityType.Locked);
    }

    /// <summary>
    /// Compares sizes but returns the value with its sign: -0.5 and -0.2 give -0.2. Two zeros give
    /// 0, which Coast takes as no deceleration.
    /// </summary>
    public static float GetAdjustedAcceleration(float own, float ofFloor) =>
        own == 0 ? ofFloor
        : ofFloor == 0 ? own
        : MathF.Abs(own) < MathF.Abs(ofFloor) ? own
        : ofFloor;

    private void AccelerateX()
    {
        float next =
            GetAdjustedAcceleration(properties.acceleration.X, properties.FloorAcceleration.X)
            + properties.velocity.X;
        bool faces =
            korruObject?.slots.controller is { direction.horizontal: not Direction.Horizontal.Neutral };
        // While the controller points to a side, a target of 0 is a real cap and holds the body at
        // 0. Otherwise 0 means no cap, as in Capped.
        bool isCapped = faces || properties.TargetVelocity.X != 0;
        properties.velocity.X =
            isCapped && MathF.Abs(next) > MathF.Abs(properties.TargetVelocity.X)
                ? properties.TargetVelocity.X
                : next;
    }

    private static float Capped(float next, float targetVelocity) =>
        targetVelocity != 0 && MathF.Abs(next) > MathF.Abs(targetVelocity) ? targetVelocity : next;

    /// <summary>
    /// Slows a body down, at most to 0. States may hand over a deceleration with a sign; only its size counts.
    /// </summary>
    private static float Decelerate(float velocity, float by) =>
        velocity > 0 ? MathF.Max(velocity - MathF.Abs(by), 0) : MathF.Min(velocity + MathF.Abs(by), 0);

    public virtual void ApplyGravity()
    {
        // A negative scale makes the pull negative, so subtracting it speeds the body upwards.
        float scale = GravityScale(),
            pull = scale * gravitySettings.gravity,
            most = gravitySettings.maxFallSpeed;
        // A push replaces the old velocity: a push of 10 with a pull of 1 gives 9, even if the
        // body was falling at 8. The fall limit is not applied in this case.
        if (singleFrameVelocityAddition.Y != 0)
            properties.velocity.Y = singleFrameVelocityAddition.Y - pull;
        else
        {
            float velocity = properties.velocity.Y - pull;
            // Only the falling direction is limited. At -14.5 with a pull of 1 the result is
            // -15.5, held at -15; a fast rise is left alone.
            properties.velocity.Y = scale >= 0 ? MathF.Max(velocity, -most) : MathF.Min(velocity, most);
        }
        // Only ever sets the flag; this method does not clear it when the body rises or lands.
        if (
            (properties.velocity.Y < 0 && scale > 0 && !properties.isGrounded)
            || (properties.velocity.Y > 0 && scale < 0 && !properties.isAgainstCeiling)
        )
            properties.isFalling = true;
    }

    // ---- forces

    private void UpdateForces()
    {
        tempForces = default;
        // Runs backwards so that removing a force does not make the loop skip one. The speed is
        // added before the count falls, so a force of 3 steps acts three times, and one of 0 still
        // acts once.
        for (int i = forces.Count - 1; i >= 0; i--)
        {
            tempForces += forces[i].speed;
            if (--forces[i].remainingFrames < 1)
                forces.RemoveAt(i);
        }
    }

    /// <summary>
    /// Leaves tempForces as it is, so a force removed here still counts in the velocity until the
    /// next UpdateForces.
    /// </summary>
    private void CheckForcesForTerrainHit(KorruObject.Side side) =>
        forces.RemoveAll(force =>
            side switch
            {
                KorruObject.Side.Left or KorruObject.Side.Right => force.clearOnWallCollision,
                KorruObject.Side.Top => force.clearOnCeilingCollision,
                KorruObject.Side.Bottom => force.clearOnGroundCollision,
                _ => false,
            }
        );

    // ---- the place

    private void ApplyHorizontalVelocity()
    {
        // A freeze holds back the position only; the velocity is kept and acts again afterwards.
        // The clamp applies even to a frozen body, and does not change the velocity either.
        if (!freezeMovementX && !isXMovementFrozenForSingleFrame)
            properties.position.X += VelocityX * StepSeconds;
        if (clamping.willClampX)
            properties.position.X = Within(properties.position.X, clamping.min.X, clamping.max.X);
    }

    private void ApplyVerticalVelocity()
    {
        if (!freezeMovementY && !isYMovementFrozenForSingleFrame)
            properties.position.Y += VelocityY * StepSeconds;
        if (clamping.willClampY)
            properties.position.Y = Within(properties.position.Y, clamping.min.Y, clamping.max.Y);
    }

    private static float Within(float at, float min, float max) =>
        at > max ? max
        : at < min ? min
        : at;

    // ---- telling others

    private void NotifyOfCollision(Collider? collider, KorruObject.Side side, KorruObject.CollisionType type)
    {
        if (collider == null)
            return;
        korruObject?.OnPhysicsCollision(collider, side, type);
        OnPhysicsCollision?.Invoke(side, collider, type);
        // The other object is told only when contact begins, and gets the opposite side, because
        // it sees the touch from its own place.
        if (type == KorruObject.CollisionType.Enter && boxCollider != null)
            collider
                .Object.Find<KorruObject>()
                ?.NotifyOfCollisionWithPhysicsObject(boxCollider, KorruObject.Opposite(side), type);
    }

    /// <summary>
    /// Reports only contacts that are new since ResetFlags, so a body at rest does not report its
    /// floor again at each step.
    /// </summary>
    public virtual void NotifyOfVerticalPhysicsCollisions(Collider collider)
    {
        bool isUpright = GravityScale() >= 0;
        if (DidLandThisFrame())
        {
            NotifyOfCollision(
                collider,
                isUpright ? KorruObject.Side.Bottom : KorruObject.Side.Top,
                KorruObject.CollisionType.Enter
            );
            // Stays Bottom even with gravity turned over, although listeners are then told Top:
            // for forces, ground means whatever the body lands on.
            CheckForcesForTerrainHit(KorruObject.Side.Bottom);
        }
        if (DidHitCeilingThisFrame())
        {
            NotifyOfCollision(
                collider,
                isUpright ? KorruObject.Side.Top : KorruObject.Side.Bottom,
                KorruObject.CollisionType.Enter
            );
            CheckForcesForTerrainHit(KorruObject.Side.Top);
        }
    }
}
