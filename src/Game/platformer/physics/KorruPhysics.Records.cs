namespace EmberWilds.KorruEngine;

public partial class KorruPhysics
{
    /// <summary>Whether a velocity stays as it was set (locked), or becomes what <see cref="MoveX"/> or <see cref="MoveY"/> has asked for.</summary>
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
        /// <summary>By how much the velocity falls at each time step (0.02 s).</summary>
        public float gravity = 1;

        /// <summary>In units a second.</summary>
        public float maxFallSpeed = 15;

        public bool usesGravity = true;

        /// <summary>Below 0 the body falls upwards.</summary>
        public float gravityScale = 1;
    }

    public sealed class Properties
    {
        /// <summary>The body's own velocity, in units a second.</summary>
        public Vector2 velocity;

        /// <summary>A velocity that is added to the body's own for this time step only.</summary>
        public Vector2 externalVelocity;

        /// <summary>The velocity at which an acceleration ends.</summary>
        public Vector2 velocityCap;

        public ref Vector2 TargetVelocity => ref velocityCap;

        /// <summary>How much the velocity changes at each time step (0.02 s). An acceleration to the left or down is negative.</summary>
        public Vector2 acceleration,
            deceleration;

        /// <summary>
        /// What a floor such as ice allows. The smaller of the floor's and the body's own value counts; a value of 0 is
        /// ignored.
        /// </summary>
        public Vector2 externalAcceleration,
            externalDeceleration;

        public ref Vector2 FloorDeceleration => ref externalDeceleration;

        public ref Vector2 FloorAcceleration => ref externalAcceleration;

        /// <summary>Whether the body touches something below it, whichever way it falls. <see cref="IsOnSurface"/> tells whether it stands.</summary>
        public bool isGrounded;
        public bool isAgainstCeiling,
            isAgainstLeftWall,
            isAgainstRightWall;

        /// <summary>Whether the body is on its way down, or on its way up while gravity is turned over.</summary>
        public bool isFalling;

        /// <summary>Where the body is. Its object follows at the end of the time step.</summary>
        public Vector2 position;

        public string surfaceTag = "",
            surfaceLayer = "";

        public string wallTag = "";

        /// <summary>In degrees.</summary>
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
        /// <summary>Whether the body looks at the ground ahead with further rays, to follow a slope closely.</summary>
        public bool enableDetailedSlopeCollisions;
        public int slopeRaycasts = 3;

        public float slopeRaycastIncrement = 0.1f;
        public float slopeRaycastDistance = 1.5f;
    }

    public sealed class Pushing
    {
        /// <summary>Has no effect: actors who have a PushingState can push.</summary>
        public bool canPushObjects;

        /// <summary>The speed at which the body is pushed or pulled.</summary>
        public float movementFactorWhenPushed;
    }

    public sealed class Clamping
    {
        public bool willClampX,
            willClampY;

        public Vector2 max,
            min;
    }

    /// <summary>A push that lasts some time steps, or until the body meets what ends it.</summary>
    public sealed class Force
    {
        public Vector2 speed;

        /// <summary>In time steps (0.02 s).</summary>
        public int remainingFrames;

        public bool clearOnGroundCollision,
            clearOnWallCollision,
            clearOnCeilingCollision;
    }

    public sealed class PhysicsMoverInfo
    {
        public required PhysicsMover physicsMover;

        /// <summary>For how many more time steps (0.02 s) the mover moves the body. A touch starts the count anew.</summary>
        public int framesBeforeRemoval;
    }
}
