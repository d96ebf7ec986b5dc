/*
 * Makes the actor crouch while down is wanted, with smaller colliders, and optionally creep.
 * Decide begins and ends the crouch and picks the substate for the animation, while UpdateMovement
 * watches for the end of the skid. Each way out leads to Rise, which restores the standing
 * colliders; isCrouchActive tells whether there is anything to restore. The flags set in OnBegin
 * and raised later feed WillAllowMovement, which answers whether creeping is allowed.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor crouch, and creep if he is able to.</summary>
public partial class CrouchState : KorruState
{
    public const string idString = "Crouching";

    public enum Substate
    {
        Stopped,
        Moving,
    }

    public float moveSpeed = 5;

    /// <summary>Whether the actor gets up when the crouch button is released.</summary>
    public bool willRiseWithButtonRelease;
    public bool canMove,
        canJump;

    /// <summary>Whether an actor who comes running must release the button and stand still before he creeps.</summary>
    public bool mustReleaseButtonToMove = true;
    public bool immediatelyKillDecelerationOnCrouch = true;
    public string movingAnimation = "";
    public bool allowAccelerationOnMove;

    public bool isSkidComplete;
    public bool hasPlayerReleasedHorizontal,
        hasStoppedMovingSinceCrouch;
    public Substate substate;
    public bool isCrouchActive;

    protected override void Awake()
    {
        id = idString;
        blockAutoChange.toDefaultOnLanding = blockAutoChange.toFalling = false;
        GetController();
    }

    protected override void Start() => GetColliders();

    /// <summary>Lets the actor get up, so that he never begins a level on his knees.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        Rise();
    }

    // ---- crouching down and getting up

    protected internal override void Decide()
    {
        if (TimeStandsStill() || !isEnabled || !controller.isEnabled)
            return;
        // With Y at 0 the actor gets up only if willRiseWithButtonRelease is set; with Y at 1 he
        // gets up either way, given headroom.
        if (controller.WantedWay.Y != -1)
        {
            if (
                isCrouchActive
                && (willRiseWithButtonRelease || controller.WantedWay.Y == 1)
                && CanExitCrouch()
            )
                ExitCrouch();
        }
        else if (
            Body.IsOnSurface()
            && controller.StateID()
                is not (
                    StairClimbingState.idString
                    or LadderState.idString
                    or BaseJumpState.idString
                    or GroundPoundState.idString
                    or KnockbackState.idString
                )
        )
            Begin();
        // An actor who cannot creep stays Stopped even while he still skids.
        if (isCrouchActive)
            Show(canMove && Body.properties.velocity.X != 0 ? Substate.Moving : Substate.Stopped);
        // Once raised, the flag stays up until the next OnBegin, so a short release is enough.
        hasPlayerReleasedHorizontal |= controller.WantedWay.X == 0;
    }

    /// <summary>False under a low ceiling.</summary>
    public bool CanExitCrouch() =>
        !isCrouchActive
        || !RaycastHelper.IsUnderOverhang(
            (Direction.Vertical)(int)controller.UpSign(),
            nonCrouchingColliderSize,
            actorCollider!.Position
        );

    /// <summary>
    /// Does not look for headroom itself; Decide and UpdateMovement ask CanExitCrouch first.
    /// </summary>
    public void ExitCrouch()
    {
        ToDefault();
        Rise();
    }

    private void Rise()
    {
        // Makes a second call harmless, and keeps a standing size that was never measured from
        // reaching the colliders.
        if (!isCrouchActive)
            return;
        isCrouchActive = false;
        SetToNonCrouchingCollider();
    }

    public override void OnBegin()
    {
        isCrouchActive = true;
        if (Actor.currentAttack is { canceledBy.onCrouch: true } attack)
            attack.Cancel();
        // Has to come before the shrinking, in case Start found no collider to measure.
        GetColliders();
        SetToCrouchingCollider();
        substate = Substate.Stopped;
        var now = Body.properties;
        // Without a skid to wait for, creeping is free at once; otherwise UpdateMovement raises
        // this when the horizontal velocity reaches 0.
        isSkidComplete =
            immediatelyKillDecelerationOnCrouch
            || controller.movingState is { movementProperties.deceleration: 0 };
        if (immediatelyKillDecelerationOnCrouch)
        {
            Body.SetVelocityX(0);
            now.deceleration.X = now.acceleration.X = 0;
        }
        hasStoppedMovingSinceCrouch = now.velocity.X == 0;
        hasPlayerReleasedHorizontal = controller.WantedWay.X == 0;
    }

    public override void OnStateChanged() => Rise();

    // ---- creeping

    public override void UpdateMovement()
    {
        if (Body.properties.velocity.X == 0)
            hasStoppedMovingSinceCrouch = isSkidComplete = true;
        // Under a low ceiling the actor stays down, and the test is repeated at each step while
        // the attack lasts.
        if (Actor.currentAttack is { cancels.crouch: true } && CanExitCrouch())
            ExitCrouch();
    }

    /// <summary>
    /// An actor who slides in holding right must let go once and stand still once. The two need not
    /// coincide, as both flags stay raised.
    /// </summary>
    public bool WillAllowMovement() =>
        canMove
        && isSkidComplete
        && (!mustReleaseButtonToMove || (hasPlayerReleasedHorizontal && hasStoppedMovingSinceCrouch));

    private void Show(Substate now)
    {
        // Asks for an animation only when the substate changes, not at each Decide.
        if (now == substate)
            return;
        substate = now;
        PlayAnimationForSubstate();
    }

    public override void PlayAnimationForSubstate()
    {
        if (substate == Substate.Moving && movingAnimation.Length > 0)
            PlaySecondaryAnimation(movingAnimation);
        else
            PlayAnimation();
    }
}
