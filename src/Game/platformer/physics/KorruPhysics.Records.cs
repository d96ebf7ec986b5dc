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

        /// <summary>The highest speed of a fall, in units a second.</summary>
        public float maxFallSpeed = 15;

        /// <summary>Whether the body falls; off = it floats.</summary>
        public bool usesGravity = true;

        /// <summary>Factor on the gravity. Below 0 the body falls upwards.</summary>
        public float gravityScale = 1;
    }

    public sealed class Properties
    {
        /// <summary>The body's own velocity, in units a second.</summary>
        public Vector2 velocity;

        /// <summary>A velocity that is added to the body's own for this time step only.</summary>
        public Vector2 externalVelocity;

        /// <summary>
        /// The velocity that an acceleration can't exceed, with the sign of its direction. 0 sets no limit,
        /// except along x for an actor that faces a side.
        /// </summary>
        public Vector2 velocityCap;

        /// <inheritdoc cref="velocityCap"/>
        public ref Vector2 TargetVelocity => ref velocityCap;

        /// <summary>By how much the velocity changes at each time step (0.02 s). An acceleration to the left or down is negative.</summary>
        public Vector2 acceleration,
            deceleration;

        /// <summary>
        /// The changes of speed that a floor such as ice allows. The smaller of the floor's and the body's own value
        /// counts; a value of 0 is ignored.
        /// </summary>
        public Vector2 externalAcceleration,
            externalDeceleration;

        /// <inheritdoc cref="externalDeceleration"/>
        public ref Vector2 FloorDeceleration => ref externalDeceleration;

        /// <inheritdoc cref="externalAcceleration"/>
        public ref Vector2 FloorAcceleration => ref externalAcceleration;

        /// <summary>Whether the body touches something below it, whichever way it falls. <see cref="IsOnSurface"/> tells whether it stands.</summary>
        public bool isGrounded;
        public bool isAgainstCeiling,
            isAgainstLeftWall,
            isAgainstRightWall;

        /// <summary>Whether the body is on its way down, or on its way up while gravity is turned over.</summary>
        public bool isFalling;

        /// <summary>Where the body is in the world. Its object follows at the end of the time step.</summary>
        public Vector2 position;

        /// <summary>Tag and layer of the floor under the body.</summary>
        public string surfaceTag = "",
            surfaceLayer = "";

        /// <summary>Tag of the last wall that the body met.</summary>
        public string wallTag = "";

        /// <summary>Slope of the floor in degrees.</summary>
        public float slopeAngle;
    }

    public sealed class Advanced
    {
        public RaycastAmounts raycastAmounts = new();
        public Slopes slopes = new();
    }

    public sealed class RaycastAmounts
    {
        /// <summary>Number of rays that look for walls.</summary>
        public int horizontal = 5;

        /// <summary>Number of rays that look for floors and ceilings.</summary>
        public int vertical = 3;

        /// <summary>Whether the body rests while nobody can see it.</summary>
        public bool disablePhysicsWhenOffCamera = true;
    }

    public sealed class Slopes
    {
        /// <summary>Whether the body looks at the ground ahead with further rays, to follow a slope closely.</summary>
        public bool enableDetailedSlopeCollisions;
        public int slopeRaycasts = 3;

        /// <summary>Distance from one of these rays to the next, in units.</summary>
        public float slopeRaycastIncrement = 0.1f;
        public float slopeRaycastDistance = 1.5f;
    }

    public sealed class Pushing
    {
        /// <summary>For scripts; the game itself has no use for it. Actors who have a PushingState can push.</summary>
        public bool canPushObjects;

        /// <summary>
        /// The speed at which the body is pushed or pulled. The actor who moves it walks at the same speed.
        /// </summary>
        public float movementFactorWhenPushed;
    }

    public sealed class Clamping
    {
        public bool willClampX,
            willClampY;

        /// <summary>The limits of the body's position: <see cref="max"/> to the right and above, <see cref="min"/> to the left and below.</summary>
        public Vector2 max,
            min;
    }

    /// <summary>A push that lasts some time steps, or until the body meets what ends it.</summary>
    public sealed class Force
    {
        /// <summary>The velocity that the push adds at each time step.</summary>
        public Vector2 speed;

        /// <summary>How many time steps (0.02 s) the push still lasts.</summary>
        public int remainingFrames;

        /// <summary>Whether the push ends when the body meets the ground, a wall or a ceiling.</summary>
        public bool clearOnGroundCollision,
            clearOnWallCollision,
            clearOnCeilingCollision;
    }

    public sealed class PhysicsMoverInfo
    {
        public required PhysicsMover physicsMover;

        /// <summary>For how many more time steps (0.02 s) the platform carries the body, unless the feet find the platform again.</summary>
        public int framesBeforeRemoval;
    }
}
