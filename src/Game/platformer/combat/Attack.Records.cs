namespace EmberWilds.KorruEngine;

public partial class Attack
{
    /// <summary>The parts with which an attack works. All but the actor may be missing.</summary>
    public sealed class Slots
    {
        public KorruActor? actor;

        /// <summary>The attack's own figure, such as the arc of a blow.</summary>
        public Figure? animator;

        /// <summary>The picture that is seen only while the attack lasts.</summary>
        public Drawable? spriteRenderer;

        /// <summary>The collider that hurts while the attack lasts.</summary>
        public Collider? boxCollider;

        /// <summary>The attack's own energy; null = it uses its actor's.</summary>
        public Energy? mp;
    }

    public sealed class AttackUI
    {
        /// <summary>What the screen shows while the actor has this weapon.</summary>
        public SceneObject? uiTemplate;
        public bool onlyShowWhenEnabled = true;
    }

    public sealed class ProjectileProperties
    {
        public KorruPool? korruPool;

        /// <summary>How many shots of this attack may be in the air at the same time; 0 = any number.</summary>
        public int limitInstances;

        /// <summary>Whether the shot is fired as the attack begins; otherwise a clip says when.</summary>
        public bool willAutoCreateProjectile = true;

        /// <summary>Whether the player aims the shot with the direction buttons.</summary>
        public bool isAimable;
    }

    /// <summary>A value for each state in which the actor may be when he attacks.</summary>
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

    /// <summary>The animations of a figure, one for each state of the actor.</summary>
    public sealed class AttackAnimations : ByState<string>
    {
        /// <summary>The clip for an actor in the state of this id; null for none.</summary>
        public string? For(string state) => For(state, otherwise: null);
    }

    /// <summary>What an actor may want to do during an attack.</summary>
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

        /// <summary>Whether the actor may begin another attack.</summary>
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
        /// Whether the attack can begin in a state. No attack begins while the actor pushes something.
        /// States that aren't listed allow it.
        /// </summary>
        public bool Allows(string state) => For(state, otherwise: state != PushingState.idString);
    }

    /// <summary>How long a found weapon stays.</summary>
    public enum EnableType
    {
        Permanent,
        UntilDeath,

        /// <summary>The weapon stays until another unique weapon takes its button.</summary>
        Unique,
    }

    /// <summary>How the attack moves its actor.</summary>
    public sealed class Movement
    {
        public Vector2 speed;

        /// <summary>Whether a positive X leads ahead of the actor; otherwise it leads to the right.</summary>
        public bool useRelativeHorizontalMovement = true;

        /// <summary>Whether the actor doesn't fall during the attack.</summary>
        public bool freezeGravity;
    }

    public enum AttackDirection
    {
        Ahead,
        Behind,
    }

    /// <summary>Throws the attacker back when his blow meets something.</summary>
    public sealed class KnockbackForce
    {
        public bool willUse;

        /// <summary>Speed away from what was hit and up, in units a second.</summary>
        public Vector2 speed = new(30, 0);

        /// <summary>For how many time steps (0.02 s) the attacker is thrown back.</summary>
        public int frames = 8;

        /// <summary>Tag of the things that throw the attacker back.</summary>
        public string onHitTag = TagLayerHelper.Tag_Name.Enemy;

        /// <summary>True when this blow has already thrown the attacker back.</summary>
        public bool hasActivated;
    }

    public enum ProjectileDestination
    {
        None,
        Target,
        Angle,
    }

    /// <summary>Where the next shot goes.</summary>
    public readonly record struct ProjectileTargeting(
        ProjectileDestination projectileDestination,
        SceneObject? otherTransform,
        float angle
    );
}
