namespace EmberWilds.KorruEngine;

public partial class WallClingState
{
    public enum Substate
    {
        None,
        Stopped,
        Sliding,
        Climbing,
        LedgeHanging,
    }

    /// <summary>The tag of the walls to which the actor can cling, if he can't cling to all.</summary>
    public sealed class RequireWallTag
    {
        public bool requiresSpecificTag;
        public string tag = "";
    }

    public sealed class WallJump
    {
        public bool enableWallJump = true;

        /// <summary>For this many time steps after the actor has left the wall, a jump still counts as a jump off the wall.</summary>
        public int wallJumpGraceFrames = 3;

        /// <summary>For this many time steps after a jump off the wall, the actor flies away from it, whatever the player presses.</summary>
        public int wallJumpKickbackFrames = 7;
        public bool requireHorizontalPressForJump;

        /// <summary>
        /// Whether the actor needs the ground or another wall between two jumps off the same wall. Above the place where he
        /// jumped off, the wall doesn't hold him, so nobody gets higher on one wall alone.
        /// </summary>
        public bool needsAnotherWall;

        /// <summary>Speed upwards; to the side the actor flies as fast as he runs.</summary>
        public float speed = 12;
    }

    public sealed class WallClimb
    {
        public bool enableClimbing;
        public float climbSpeed = 5;
    }

    public sealed class LedgeGrab
    {
        public bool enableLedgeGrab,
            canLedgeJump = true;
    }

    public sealed class Animations
    {
        public string climbWallMoving = "",
            climbWallStopped = "",
            ledgeHang = "";
    }

    /// <summary>An end of the wall beside the actor.</summary>
    /// <param name="isInBufferZone">True when the actor is past the end.</param>
    /// <param name="bufferCutoff">The Y of the actor's position at which his collision box ends exactly at this end of the wall.</param>
    public readonly record struct BufferZoneInfo(
        bool isLedgeDetected,
        bool isInBufferZone,
        float bufferCutoff
    );
}
