namespace EmberWilds.KorruEngine;

public partial class Attack
{
    public sealed class Slots
    {
        public KorruActor? actor;

        public Figure? animator;

        public Drawable? spriteRenderer;

        public Collider? boxCollider;

        /// <summary>Null = the attack uses its actor's energy.</summary>
        public Energy? mp;
    }

    public sealed class AttackUI
    {
        public SceneObject? uiTemplate;
        public bool onlyShowWhenEnabled = true;
    }

    public sealed class ProjectileProperties
    {
        public KorruPool? korruPool;

        /// <summary>0 = any number of shots.</summary>
        public int limitInstances;

        /// <summary>Whether the shot is fired as the attack begins; otherwise the attack's animation fires it.</summary>
        public bool willAutoCreateProjectile = true;

        public bool isAimable;
    }

    public abstract class ByState<T>
    {
        public T? standing,
            moving,
            dashing,
            jumping,
            climbing,
            crouching,
            wallClinging,
            stairClimbing,
            groundPounding,
            flutterJumping,
            gliding;

        protected T? For(string state, T? otherwise) =>
            state switch
            {
                DefaultState.idString or LandingState.idString => standing,
                MovingState.idString => moving,
                BaseJumpState.idString or FallingState.idString => jumping,
                DashState.idString => dashing,
                LadderState.idString => climbing,
                CrouchState.idString => crouching,
                WallClingState.idString => wallClinging,
                StairClimbingState.idString => stairClimbing,
                GroundPoundState.idString => groundPounding,
                FlutterJumpState.idString => flutterJumping,
                GlideState.idString => gliding,
                _ => otherwise,
            };
    }

    public sealed class AttackAnimations : ByState<string>
    {
        /// <summary>The animation for a state of the actor, by the state's id; null when there is none.</summary>
        public string? For(string state) => For(state, otherwise: null);
    }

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
            turning;

        public bool attacking;
        public bool dashing,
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

    public sealed class CanInitiateFrom : ByState<bool>
    {
        /// <summary>
        /// Whether an attack may begin in a state. A state that isn't listed allows it, unless the actor pushes
        /// something.
        /// </summary>
        public bool Allows(string state) => For(state, otherwise: state != PushingState.idString);
    }

    public enum EnableType
    {
        Permanent,
        UntilDeath,

        /// <summary>The weapon stays until another unique weapon takes its button.</summary>
        Unique,
    }

    public sealed class Movement
    {
        public Vector2 speed;

        /// <summary>Whether a positive X leads ahead of the actor; otherwise it leads to the right.</summary>
        public bool useRelativeHorizontalMovement = true;

        public bool freezeGravity;
    }

    public enum AttackDirection
    {
        Ahead,
        Behind,
    }

    public sealed class KnockbackForce
    {
        public bool willUse;

        public Vector2 speed = new(30, 0);

        /// <summary>In time steps (0.02 s).</summary>
        public int frames = 8;

        public string onHitTag = TagLayerHelper.Tag_Name.Enemy;

        public bool hasActivated;
    }

    public enum ProjectileDestination
    {
        None,
        Target,
        Angle,
    }

    public readonly record struct ProjectileTargeting(
        ProjectileDestination projectileDestination,
        SceneObject? otherTransform,
        float angle
    );
}
