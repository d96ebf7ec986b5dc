namespace EmberWilds.KorruEngine;

public partial class Attack
{
    /// <summary>Who attacks.</summary>
    public sealed class Slots
    {
        public KorruActor? actor;
    }

    /// <summary>What somebody may want to do while he attacks.</summary>
    public enum ActionType
    {
        GroundMoving,
        AirMoving,
        Jumping,
        Turning,
        Dashing,
        Climbing,
        Crouching,
        WallClinging,
        StairClimbing,
        GroundPounding,
        FlutterJumping,
        Gliding,
    }

    public sealed class ActionsAllowedDuringAttack
    {
        public bool groundMoving,
            airMoving,
            jumping,
            turning,
            attacking,
            dashing,
            climbing,
            crouching,
            wallClinging,
            stairClimbing,
            groundPounding,
            flutterJumping,
            gliding;
    }

    public sealed class CanceledBy
    {
        public bool onMove,
            onJump,
            onTurn,
            onKnockback,
            onDash,
            onCrouch,
            onWallCling,
            onStairClimb,
            onGroundPound,
            onFlutterJump,
            onGlide;
    }

    public sealed class Cancels
    {
        public bool dash,
            crouch,
            wallClinging,
            groundPound,
            flutterJump,
            glide;
    }
}
