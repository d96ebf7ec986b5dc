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

    public sealed class RequireWallTag
    {
        public bool requiresSpecificTag;
        public string tag = "";
    }

    public sealed class WallJump
    {
        public bool enableWallJump = true;

        /// <summary>For how many time steps (0.02 s) after leaving the wall the actor can still jump off it.</summary>
        public int wallJumpGraceFrames = 3;

        /// <summary>For how many time steps after a jump off the wall the player can't steer to the side.</summary>
        public int wallJumpKickbackFrames = 7;
        public bool requireHorizontalPressForJump;

        /// <summary>If true, the actor can't climb a single wall by jumping off it again and again.</summary>
        public bool needsAnotherWall;

        /// <summary>Speed upwards; to the side, the actor flies as fast as he runs.</summary>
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

    /// <param name="bufferCutoff">The actor's Y when the edge of his collision box is level with the wall's upper or lower end.</param>
    public readonly record struct BufferZoneInfo(
        bool isLedgeDetected,
        bool isInBufferZone,
        float bufferCutoff
    );
}
