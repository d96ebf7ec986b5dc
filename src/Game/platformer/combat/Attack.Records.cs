namespace EmberWilds.KorruEngine;

public partial class Attack
{
    /// <summary>All but the actor may be missing.</summary>
    public sealed class Slots
    {
        public KorruActor? actor;

        /// <summary>The attack's own figure, such as the arc of a blow.</summary>
        public Figure? animator;

        /// <summary>What is seen of the attack only while it lasts.</summary>
        public Drawable? spriteRenderer;

        /// <summary>What hurts while the attack lasts.</summary>
        public Collider? boxCollider;

        /// <summary>Empty, the attack lives on its actor's energy.</summary>
        public Energy? mp;
    }

    public sealed class AttackUI
    {
        /// <summary>What the screen shows while he has this weapon.</summary>
        public SceneObject? uiTemplate;
        public bool onlyShowWhenEnabled = true;
    }

    public sealed class ProjectileProperties
    {
        public KorruPool? korruPool;

        /// <summary>Shots in the air at once; 0 = any number.</summary>
        public int limitInstances;

        /// <summary>It shoots as it begins; else a clip says when.</summary>
        public bool willAutoCreateProjectile = true;

        /// <summary>The player's keys say where the shot goes.</summary>
        public bool isAimable;
    }

    /// <summary>A value for each way in which the actor may stand when it attacks.</summary>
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

    /// <summary>States of a figure.</summary>
    public sealed class AttackAnimations : ByState<string>
    {
        /// <summary>The clip for an actor in the state of this id; null for none.</summary>
        public string? For(string state) => For(state, otherwise: null);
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
            turning;

        /// <summary>He may begin another attack.</summary>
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
        /// <summary>Nobody strikes while he pushes. Other states that aren't named don't stand in the way.</summary>
        public bool Allows(string state) => For(state, otherwise: state != PushingState.idString);
    }

    /// <summary>How long a found weapon stays.</summary>
    public enum EnableType
    {
        Permanent,
        UntilDeath,

        /// <summary>Until another such weapon takes its button.</summary>
        Unique,
    }

    /// <summary>How the attack moves its actor.</summary>
    public sealed class Movement
    {
        public Vector2 speed;

        /// <summary>X counts ahead of the actor, else to the right.</summary>
        public bool useRelativeHorizontalMovement = true;

        /// <summary>Meanwhile the actor doesn't fall.</summary>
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

        /// <summary>Away from what was hit and up, in units a second.</summary>
        public Vector2 speed = new(30, 0);

        /// <summary>Steps in which it works.</summary>
        public int frames = 8;

        /// <summary>Only what has this tag throws him back.</summary>
        public string onHitTag = TagLayerHelper.Tag_Name.Enemy;

        /// <summary>This blow has thrown him back already.</summary>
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
