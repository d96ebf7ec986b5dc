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
        /// <summary>By what the velocity falls in a step.</summary>
        public float gravity = 1;

        /// <summary>Units a second.</summary>
        public float maxFallSpeed = 15;

        /// <summary>Off: it floats.</summary>
        public bool usesGravity = true;

        /// <summary>Below 0 the body falls upwards.</summary>
        public float gravityScale = 1;
    }

    public sealed class Properties
    {
        /// <summary>The body's own, in units a second.</summary>
        public Vector2 velocity;

        /// <summary>Comes to its own for this step only.</summary>
        public Vector2 externalVelocity;

        /// <summary>The velocity, with the sign of its way, up to which the body accelerates. 0 sets no end, except along x for an actor that faces a side.</summary>
        public Vector2 velocityCap;

        /// <inheritdoc cref="velocityCap"/>
        public ref Vector2 TargetVelocity => ref velocityCap;

        /// <summary>By what its velocity changes in a step. Accelerations have the sign of their way.</summary>
        public Vector2 acceleration,
            deceleration;

        /// <summary>What a floor such as ice allows: of this and the body's own value the smaller one counts, and one that is 0 doesn't.</summary>
        public Vector2 externalAcceleration,
            externalDeceleration;

        /// <inheritdoc cref="externalDeceleration"/>
        public ref Vector2 FloorDeceleration => ref externalDeceleration;

        /// <inheritdoc cref="externalAcceleration"/>
        public ref Vector2 FloorAcceleration => ref externalAcceleration;

        /// <summary>It touches what is below it, whichever way it falls; <see cref="IsOnSurface"/> tells whether it stands.</summary>
        public bool isGrounded;
        public bool isAgainstCeiling,
            isAgainstLeftWall,
            isAgainstRightWall;

        /// <summary>It is on its way down; while gravity is turned over, on its way up.</summary>
        public bool isFalling;

        /// <summary>Where it is in the world; its object follows at the end of the step.</summary>
        public Vector2 position;

        /// <summary>Tag and layer of the floor under the body.</summary>
        public string surfaceTag = "",
            surfaceLayer = "";

        /// <summary>Tag of the last wall that it met.</summary>
        public string wallTag = "";

        /// <summary>Of the floor, in degrees.</summary>
        public float slopeAngle;
    }

    public sealed class Advanced
    {
        public RaycastAmounts raycastAmounts = new();
        public Slopes slopes = new();
    }

    public sealed class RaycastAmounts
    {
        /// <summary>Rays that look for walls.</summary>
        public int horizontal = 5;

        /// <summary>Rays that look for floors and ceilings.</summary>
        public int vertical = 3;

        /// <summary>It rests while nobody can see it.</summary>
        public bool disablePhysicsWhenOffCamera = true;
    }

    public sealed class Slopes
    {
        /// <summary>It looks at the ground ahead with further rays, to follow a slope closely.</summary>
        public bool enableDetailedSlopeCollisions;
        public int slopeRaycasts = 3;

        /// <summary>Units from one of these rays to the next.</summary>
        public float slopeRaycastIncrement = 0.1f;
        public float slopeRaycastDistance = 1.5f;
    }

    public sealed class Pushing
    {
        /// <summary>For scripts; the game itself has no use for it. Whoever has a PushingState pushes.</summary>
        public bool canPushObjects;

        /// <summary>The speed at which it is pushed or pulled, and at which who does it walks.</summary>
        public float movementFactorWhenPushed;
    }

    public sealed class Clamping
    {
        public bool willClampX,
            willClampY;

        /// <summary>The farthest places that it may reach, right and above, left and below.</summary>
        public Vector2 max,
            min;
    }

    /// <summary>A push that lasts some steps, or until the body meets what ends it.</summary>
    public sealed class Force
    {
        /// <summary>Comes to the body's velocity in each of the steps.</summary>
        public Vector2 speed;

        /// <summary>Counted in steps.</summary>
        public int remainingFrames;

        /// <summary>The push ends when the body meets the ground, a wall or a ceiling.</summary>
        public bool clearOnGroundCollision,
            clearOnWallCollision,
            clearOnCeilingCollision;
    }

    public sealed class PhysicsMoverInfo
    {
        public required PhysicsMover physicsMover;

        /// <summary>Steps for which it still carries the body, unless the feet find it again.</summary>
        public int framesBeforeRemoval;
    }
}
