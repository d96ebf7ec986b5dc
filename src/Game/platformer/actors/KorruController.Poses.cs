/*
 * Turns the controller's actor round, plays animations that take precedence over those of his
 * states, stuns him and lets him drop through one-way floors. Each timed action is a routine whose
 * handle is kept, so that starting it again or cancelling it stops the earlier run. Overriding
 * animations share isOverridingAnimationInProgress and finish in EndOverride, which hands the
 * figure back to the current state. Turning respects such an override and then changes only the
 * direction, not the animation.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Facing, turning, being stunned, and animations that are played in place of a state's own.</summary>
public partial class KorruController
{
    private const float OneWaySeconds = 0.25f;

    private StepRoutine? _turning,
        _single,
        _flip,
        _enabling,
        _stun;

    /// <summary>
    /// Zero for an empty clip name or an actor without a figure, so the routines below don't wait
    /// for an animation that can't play.
    /// </summary>
    private float SecondsOf(string clip) =>
        clip.Length > 0 && slots.anim is { } figure ? figure.SecondsOf(clip) : 0;

    // ---- facing

    public virtual bool CanChangeDirection() =>
        isTurningAllowed
        && !isKnockbackActive
        && slots.actor?.currentAttack is not { actionsAllowedDuringAttack.turning: false }
        && currentState is not { willAllowDirectionChange: false };

    /// <summary>
    /// Does nothing if the actor already faces that way or may not turn now. SetDirection skips
    /// these checks, the turning animation and the cancelling of attacks.
    /// </summary>
    public virtual void FaceDirection(Direction.Horizontal horizontal)
    {
        if (horizontal != direction.horizontal && CanChangeDirection())
            Turn();
    }

    public virtual void FaceVerticalDirection(Direction.Vertical vertical) => direction.vertical = vertical;

    public void SetDirection(Direction.Horizontal horizontal)
    {
        direction.horizontal = horizontal;
        Mirror(horizontal);
    }

    /// <summary>
    /// Direction is shown by the sign of the actor's X scale; the other parts of the scale stay as
    /// they are.
    /// </summary>
    private void Mirror(Direction.Horizontal horizontal)
    {
        if (slots.actor is { } actor)
            actor.Object.LocalScale = actor.Object.LocalScale with
            {
                X = horizontal == Direction.Horizontal.Left ? -1 : 1,
            };
    }

    /// <summary>
    /// Doesn't ask CanChangeDirection itself; FaceDirection does that before it calls.
    /// </summary>
    public virtual void Turn()
    {
        direction.horizontal =
            direction.horizontal == Direction.Horizontal.Left
                ? Direction.Horizontal.Right
                : Direction.Horizontal.Left;
        Mirror(direction.horizontal);
        if (slots.actor is { currentAttack.canceledBy.onTurn: true } actor)
            actor.CancelAttack();
        // An actor on the move goes on in his new direction; one who stands still must not start
        // walking because he turned.
        if (WantedWay.X != 0)
            WantedWay.X = (int)direction.horizontal;
        CancelTurn();
        if (slots.actor is { Object.ActiveInHierarchy: true })
            _turning = Routines.Run(this, Turning());
    }

    /// <summary>
    /// A stopped routine never reaches the line that clears isTurning, so the flag is cleared here.
    /// </summary>
    public void CancelTurn()
    {
        isTurning = false;
        _turning?.Stop();
    }

    private IEnumerator<float> Turning()
    {
        // Crouching comes first, even on the ground; otherwise the clip depends on whether the
        // body is on a surface.
        string clip =
            StateID() == CrouchState.idString ? turnAnimations.crouchAnimation
            : slots.physicsObject?.IsOnSurface() == true ? turnAnimations.groundAnimation
            : turnAnimations.airAnimation;
        // Ends before isTurning is set, so in these cases the turn is over at once.
        if (isOverridingAnimationInProgress || clip.Length == 0 || StateID() == LadderState.idString)
            yield break;
        isTurning = true;
        slots.anim?.Play(clip, from: 0);
        yield return SecondsOf(clip);
        isTurning = false;
        // The turning clip has replaced the state's animation, which must be brought back.
        currentState?.PlayAnimationForSubstate();
    }

    // ---- animations in place of a state's own

    public void PlaySingleAnimation(string clip, bool willAllowAttacks)
    {
        canAttackThroughOverridingAnimation = willAllowAttacks;
        Restart(ref _single, Override(clip));
    }

    /// <summary>Plays an animation in place of the states' own, until <see cref="StopLoopingAnimation"/>.</summary>
    public void PlayLoopingAnimation(string clip, bool willAllowAttacks = false)
    {
        canAttackThroughOverridingAnimation = willAllowAttacks;
        // Otherwise a single animation still running would reach EndOverride and cut the loop
        // short.
        _single?.Stop();
        isOverridingAnimationInProgress = true;
        slots.anim?.Play(clip, from: 0);
    }

    public void StopLoopingAnimation() => EndOverride();

    private void EndOverride()
    {
        // Clears both flags before the state plays its animation again, so attacks are no longer
        // judged by the override that has ended.
        isOverridingAnimationInProgress = canAttackThroughOverridingAnimation = false;
        currentState?.PlayAnimation();
    }

    /// <summary>
    /// Takes the field by reference, so the old run is stopped and the new handle stored in one go.
    /// The stopped run doesn't reach its own ending and so can't end the new one early.
    /// </summary>
    private void Restart(ref StepRoutine? routine, IEnumerator<float> steps)
    {
        routine?.Stop();
        routine = Routines.Run(this, steps);
    }

    /// <summary>Plays an animation once, in place of the states' own.</summary>
    private IEnumerator<float> Override(string clip)
    {
        isOverridingAnimationInProgress = true;
        if (clip.Length > 0)
            slots.anim?.Play(clip, from: 0);
        yield return SecondsOf(clip);
        EndOverride();
    }

    public virtual void AnimateGravityFlip()
    {
        // On a ladder or during an attack the flip has no clip of its own. Override then gets an
        // empty name, plays nothing, waits 0 seconds and returns to the state's animation.
        bool isFree = StateID() != LadderState.idString && slots.actor?.currentAttack == null;
        Restart(ref _flip, Override(isFree ? turnAnimations.gravityFlipAnimation : ""));
    }

    public virtual void AnimateEnable()
    {
        if (slots.actor is { Object.ActiveInHierarchy: true } && Enabled)
            Restart(ref _enabling, Enabling());
    }

    private IEnumerator<float> Enabling()
    {
        // The body stands still until the clip is over, and is looked up again after the wait.
        if (willPausePhysicsOnEnable && slots.physicsObject is { } pausing)
            pausing.isEnabled = false;
        isOverridingAnimationInProgress = true;
        if (animations.onEnabledAnimation.Length > 0)
            slots.anim?.Play(animations.onEnabledAnimation, from: 0);
        yield return SecondsOf(animations.onEnabledAnimation);
        if (willPausePhysicsOnEnable && slots.physicsObject is { } body)
            body.isEnabled = true;
        EndOverride();
    }

    // ---- stunned

    public void Stun()
    {
        slots.physicsObject?.SetVelocityX(0);
        slots.physicsObject?.SetVelocityY(0);
        // A second stun during the first starts the full stunDuration again.
        Restart(ref _stun, Stunned());
    }

    public void EndStun()
    {
        // As in CancelTurn, the stopped routine can't clear its flag itself.
        _stun?.Stop();
        isStunned = false;
    }

    private IEnumerator<float> Stunned()
    {
        isStunned = true;
        yield return stunDuration;
        isStunned = false;
    }

    // ---- one-way floors

    public void DropThroughOneWayPlatform()
    {
        // Down is meant from the actor's point of view: with gravity flipped, UpSign is negative
        // and his floor lies above him.
        var way = UpSign() > 0 ? Direction.Vertical.Down : Direction.Vertical.Up;
        if (
            slots.actor?.Object.Find<Collider>() is { } box
            && RaycastHelper.DropThroughFloorRaycast(way, box, UpSign())
        )
            TemporarilyDisableOneWayPlatforms();
    }

    /// <summary>
    /// Lets the actor fall through one-way floors for a moment. The routine belongs to his body: this controller's
    /// routines would be stopped when he falls into water and another controller takes over.
    /// </summary>
    public void TemporarilyDisableOneWayPlatforms()
    {
        if (slots.physicsObject is { } body)
            Routines.Run(body, FallThrough(body));
    }

    private IEnumerator<float> FallThrough(KorruPhysics body)
    {
        // An actor on stairs has to let go of them as well, or the stair state would still hold
        // him.
        if (currentState is StairClimbingState { canDropThrough: true } stairs)
            stairs.Drop();
        Object.Find<WallClingState>()?.ResetCooldownFrames(); // for some time steps the actor can't cling to the wall beside him
        body.DisableOneWayPlatforms();
        yield return OneWaySeconds;
        body.EnableOneWayPlatforms();
    }
}
