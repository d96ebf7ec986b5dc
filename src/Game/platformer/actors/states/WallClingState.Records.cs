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

    /// <summary>He holds on only to walls of this tag.</summary>
    public sealed class RequireWallTag
    {
        public bool requiresSpecificTag;
        public string tag = "";
    }

    public sealed class WallJump
    {
        public bool enableWallJump = true;

        /// <summary>For this many steps after he has left the wall, a jump is still one from the wall.</summary>
        public int wallJumpGraceFrames = 3;

        /// <summary>For this many steps he flies away from the wall, whatever is pressed.</summary>
        public int wallJumpKickbackFrames = 7;
        public bool requireHorizontalPressForJump;

        /// <summary>Nobody gets higher on one wall alone: above the place where he jumped off, it holds him only after the ground or another wall.</summary>
        public bool needsAnotherWall;

        /// <summary>Upwards; aside he flies as fast as he runs.</summary>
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

    /// <summary>An end of the wall beside him.</summary>
    /// <param name="isInBufferZone">He is past it.</param>
    /// <param name="bufferCutoff">His height when his box ends there.</param>
    public readonly record struct BufferZoneInfo(
        bool isLedgeDetected,
        bool isInBufferZone,
        float bufferCutoff
    );
}
