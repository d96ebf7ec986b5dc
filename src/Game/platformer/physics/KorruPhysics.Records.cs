namespace EmberWilds.KorruEngine;

public partial class KorruPhysics
{
    /// <summary>Whether the step may replace a velocity by the one that was asked for.</summary>
    public enum VelocityType
    {
        Unlocked,
        Locked,
    }

    public enum AccelerationType
    {
        None,
        Decelerating,
        Accelerating,
    }

    public sealed class Gravity
    {
        public float gravity = 1;
        public float maxFallSpeed = 15;
        public bool usesGravity = true;

        /// <summary>Below 0 the body falls upwards.</summary>
        public float gravityScale = 1;
    }

    public sealed class Properties
    {
        public Vector2 velocity,
            externalVelocity,
            velocityCap,
            acceleration,
            deceleration,
            externalAcceleration,
            externalDeceleration;
        public bool isGrounded,
            isAgainstCeiling,
            isAgainstLeftWall,
            isAgainstRightWall,
            isFalling;
        public Vector2 position;

        /// <summary>Tag and layer of the floor under the body.</summary>
        public string surfaceTag = "",
            surfaceLayer = "";

        /// <summary>Tag of the last wall that it met.</summary>
        public string wallTag = "";
        public float slopeAngle;
    }

    public sealed class Advanced
    {
        public RaycastAmounts raycastAmounts = new();
        public Slopes slopes = new();
    }

    public sealed class RaycastAmounts
    {
        public int horizontal = 5;
        public int vertical = 3;
        public bool disablePhysicsWhenOffCamera = true;
    }

    public sealed class Slopes
    {
        public bool enableDetailedSlopeCollisions;
        public int slopeRaycasts = 3;
        public float slopeRaycastIncrement = 0.1f;
        public float slopeRaycastDistance = 1.5f;
    }

    public sealed class Pushing
    {
        public bool canPushObjects;

        /// <summary>The speed at which it is pushed or pulled, and at which who does it walks.</summary>
        public float movementFactorWhenPushed;
    }

    public sealed class Clamping
    {
        public bool willClampX,
            willClampY;
        public Vector2 max,
            min;
    }

    /// <summary>A push that lasts some steps, or until the body meets what ends it.</summary>
    public sealed class Force
    {
        public Vector2 speed;
        public int remainingFrames;
        public bool clearOnGroundCollision,
            clearOnWallCollision,
            clearOnCeilingCollision;
    }

    public sealed class PhysicsMoverInfo
    {
        public required PhysicsMover physicsMover;
        public int framesBeforeRemoval;
    }
}
