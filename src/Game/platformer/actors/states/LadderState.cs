/*
 * Finds a ladder near the actor, fixes him to its middle and moves him along it until he steps
 * off, drops or jumps. Trigger callbacks keep the list of near ladders; Decide passes the wanted
 * direction to CheckLadders, which takes hold or lets go, and UpdateMovement does the climbing.
 * The activeLadder fields describe one ladder at a time and must be set before the position tests
 * are used. isTouching says that the actor is deep enough on that ladder, isClimbing that he holds
 * it. Heights are multiplied by UpSign, so the same tests work while gravity is reversed.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor climb up and down a ladder, in its middle.</summary>
public class LadderState : KorruState
{
    public const string idString = "ClimbingLadder";

    public enum OnJump
    {
        Drop,
        Jump,
    }

    public enum Substate
    {
        Stopped,
        Moving,
        Cresting,
        Attacking,
    }

    public sealed class Animations
    {
        public string moving = "",
            cresting = "";
    }

    /// <summary>The actor can take hold of a ladder if its middle is at most this far away.</summary>
    private const float Reach = 0.675f;

    /// <summary>How deep the feet must be below the ladder's upper end for the actor to be on the ladder.</summary>
    private const float LeastDepth = 0.1f;

    /// <summary>
    /// An actor who has let go of a ladder can't take hold of one for this many time steps. The most is 10, where
    /// <see cref="KorruController.StepsSinceLadder"/> stops counting.
    /// </summary>
    private const int StepsWithoutLadder = 10;

    public float climbSpeed = 5;
    public bool canTurn = true;
    public Animations animations = new();

    public OnJump onJump;
    public bool isTouching,
        isClimbing;
    public Collider? boxCollider;
    public float activeLadderXPosition,
        activeLadderTopCrestPosition,
        activeLadderBottomCrestPosition,
        activeLadderTop,
        activeLadderBottom;
    public Substate substate;

    /// <summary>
    /// Distance of the crest positions from the ladder's ends. Half of it is how deep
    /// ClimbDownFromTop puts the actor.
    /// </summary>
    public float crestBuffer = 0.5f;

    /// <summary>
    /// Ladders whose triggers the actor is in. OnDisable empties the list so that no old ladder is
    /// found after enabling.
    /// </summary>
    private readonly List<Collider> _near = [];

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = false;
        boxCollider = Object.Find<Collider>();
        GetController();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _near.Clear();
        isTouching = isClimbing = false;
    }

    // ---- the ladder's ends, also while gravity is reversed

    private float UpSign => controller.UpSign();
    private float UpperEnd => UpSign > 0 ? activeLadderTop : activeLadderBottom;
    private float Crest => UpSign > 0 ? activeLadderTopCrestPosition : activeLadderBottomCrestPosition;

    private float Feet => UpSign > 0 ? Box.Of(boxCollider!).Bottom : Box.Of(boxCollider!).Top;

    /// <summary>
    /// The actor's Y at which his feet are at the given height. With a box 2 high, no offset and
    /// feet at 10, this is 11, or 9 while gravity is reversed.
    /// </summary>
    private float StandingAt(float feet) => feet + UpSign * (boxCollider!.Size.Y / 2 - boxCollider.Offset.Y);

    private bool HasReached(float feet) => (Actor.Position.Y - StandingAt(feet)) * UpSign >= 0;

    /// <summary>
    /// With the height at 10, feet at 9.8 are below it, but feet at 9.95 are not, as 0.05 is less
    /// than LeastDepth.
    /// </summary>
    private bool IsBelow(float height) => (height - Feet) * UpSign > LeastDepth;

    /// <summary>How far the actor is from where the animation <see cref="Animations.cresting"/> begins.</summary>
    public float GetDistanceFromTop() => MathF.Abs(activeLadderTopCrestPosition - Actor.Position.Y);

    public float GetDistanceFromBottom() => MathF.Abs(activeLadderBottomCrestPosition - Actor.Position.Y);

    public bool IsHorizontallyCenteredOnLadder() =>
        MathF.Abs(Actor.Position.X - activeLadderXPosition) < Reach;

    // ---- which ladder the actor can climb

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == Tag_Name.Ladder)
            _near.Add(other);
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        // While climbing, leaving a neighbouring ladder must not end the climb. The ladder in use
        // is recognised by its X position.
        if (!_near.Remove(other) || (isClimbing && other.Object.Position.X != activeLadderXPosition))
            return;
        if (isTouching && isEnabled && isClimbing)
            OnLadderExited(other);
        willAllowDirectionChange = true;
        isTouching = isClimbing = false;
    }

    /// <summary>
    /// Measures from the upper end, so an actor standing on top of a ladder isn't touching it. It
    /// never clears isTouching; LookForLadder does that first.
    /// </summary>
    public virtual void ProcessCollision(Collider col)
    {
        var ladder = Box.Of(col);
        if (col.Object.Tag != Tag_Name.Ladder || !IsBelow(UpSign > 0 ? ladder.Top : ladder.Bottom))
            return;
        isTouching = true;
        SetLadderValues(col);
    }

    public void SetLadderValues(Collider col)
    {
        var ladder = Box.Of(col);
        activeLadderXPosition = col.Object.Position.X;
        (activeLadderTop, activeLadderBottom) = (ladder.Top, ladder.Bottom);
        activeLadderTopCrestPosition = ladder.Top - crestBuffer;
        activeLadderBottomCrestPosition = ladder.Bottom + crestBuffer;
    }

    public void OnLadderExited(Collider col)
    {
        hasEnded = true;
        // Leaving over the upper end puts the actor on top; leaving elsewhere just returns him to
        // the default state.
        if (HasReached(UpperEnd))
            StepOff();
        else
            ToDefaultIfCurrent();
    }

    private void StepOff()
    {
        // isClimbing is cleared before the change of state, so that OnStateChanged doesn't end the
        // climb a second time.
        isTouching = isClimbing = Body.properties.isFalling = false;
        willAllowDirectionChange = true;
        Body.FreezeYMovementForSingleFrame();
        Body.SetVelocityY(0);
        controller.SetStateToDefault(
            canInterruptSelf: true,
            disallowFallingState: true,
            allowTransitionFromDeath: false
        );
        // Puts the feet exactly at the upper end, however far the last step carried the actor past
        // it.
        Actor.SetPosition(Actor.Position with { Y = StandingAt(UpperEnd) });
    }

    // ---- taking hold of the ladder, and letting go

    protected internal override void Decide()
    {
        if (TimeStandsStill())
            return;
        willAllowDirectionChange = canTurn || !isClimbing;
        CheckLadders(controller.WantedWay.Y);
    }

    public void CheckLadders(float inputDirection)
    {
        if (!isEnabled)
        {
            if (isClimbing)
                Drop();
            return;
        }
        // The ladder isn't searched for again during a climb, so another one nearby can't replace
        // its values.
        if (isClimbing)
            isTouching |= IsBelow(Crest);
        else
            LookForLadder();
        // The search above runs even during the wait, which keeps isTouching up to date for the
        // moment when it ends.
        if (controller.StepsSinceLadder < StepsWithoutLadder)
            return;
        // Up needs a ladder that the actor is touching. Down from a surface looks for one beneath
        // his feet instead, because on top of a ladder isTouching is false.
        if (!isClimbing)
        {
            if (inputDirection == 1 && isTouching && IsHorizontallyCenteredOnLadder() && CanTakeHold())
                TakeHold();
            else if (inputDirection == -1 && Body.IsOnSurface() && CanTakeHold())
                ClimbDownFromTop();
        }
        else if (Controls is { isJumpButtonDownThisFrame: true })
            JumpOff();
        else if (inputDirection == -1 && Body.IsOnSurface() && IsBelow(Crest))
            End();
    }

    private void LookForLadder()
    {
        isTouching = false;
        foreach (var ladder in _near)
        {
            ProcessCollision(ladder);
            // Stops at the first ladder within reach, so that its values stay in the activeLadder
            // fields. A ladder further off may leave isTouching true, which is why CheckLadders
            // tests the distance again.
            if (isTouching && IsHorizontallyCenteredOnLadder())
                return;
        }
    }

    private bool CanTakeHold() =>
        controller is { isKnockbackActive: false, isStunned: false }
        && controller.currentState is not GroundPoundState { canCancelWithLadder: false }
        && !IsLockedForAttack(Attack.ActionType.Climbing);

    private void TakeHold()
    {
        Begin();
        // Begin can be refused; isClimbing must not become true unless this state is really the
        // current one.
        if (!IsCurrent)
            return;
        Body.SetVelocityX(0);
        isTouching = isClimbing = true;
        willAllowDirectionChange = false;
        PlayAnimationForSubstate();
    }

    private void ClimbDownFromTop()
    {
        var way = UpSign > 0 ? Direction.Vertical.Down : Direction.Vertical.Up;
        var own = Actor.slots.collider!;
        if (RaycastHelper.GetColliderForSurface(Tag_Name.Ladder, way, own, UpSign) is not { } ladder)
            return;
        // Must come before the test of the distance, which reads activeLadderXPosition.
        SetLadderValues(ladder);
        if (!IsHorizontallyCenteredOnLadder())
            return;
        TakeHold();
        if (!isClimbing)
            return;
        Body.SetVelocityY(0);
        Body.FreezeGravityForSingleFrame();
        // With the top at 10, a box 2 high and crestBuffer 0.5, Y is 10.75 and the feet are at
        // 9.75. That is below the top, so he doesn't step off at once, and above the crest at 9.5,
        // so CheckLadders doesn't take the surface for the ladder's foot.
        Actor.SetPosition(new(activeLadderXPosition, StandingAt(UpperEnd) - UpSign * crestBuffer / 2));
        substate = Substate.Cresting;
        PlayAnimationForSubstate();
    }

    /// <summary>Lets the actor drop off the ladder when he presses the jump button.</summary>
    private void JumpOff()
    {
        // Here JumpState starts the jump, and OnStateChanged then ends the climb.
        if (onJump == OnJump.Jump)
            return;
        Drop();
        controller.TemporarilyDisableOneWayPlatforms();
    }

    public void Drop()
    {
        substate = Substate.Stopped;
        isTouching = isClimbing = false;
        hasEnded = willAllowDirectionChange = true;
        // Starts the wait in CheckLadders; otherwise the actor could take hold again at the next
        // step while up is pressed.
        controller.StepsSinceLadder = 0;
        Object.Find<JumpState>()?.OnLadderExit();
        ToDefaultIfCurrent();
    }

    public override void OnEnded()
    {
        substate = Substate.Stopped;
        isClimbing = false;
        willAllowDirectionChange = true;
        // If another state has taken over, such as a jump, going to the default state would break
        // it off.
        if (!IsCurrent)
            return;
        controller.aerialPeak = Actor.Position.Y;
        ToDefault();
    }

    public override void OnStateChanged()
    {
        if (controller.StateID() == BaseJumpState.idString && onJump == OnJump.Jump)
            controller.StepsSinceLadder = 0;
        if (isClimbing)
            End();
    }

    // ---- climbing

    public override void UpdateMovement()
    {
        if (!isClimbing)
            return;
        // These freezes last for a single frame, so they are renewed at each step of the climb.
        Body.FreezeGravityForSingleFrame();
        Body.SetVelocityX(0);
        Body.FreezeXMovementForSingleFrame();
        if (!isTouching)
            return;
        Actor.SetPosition(Actor.Position with { X = activeLadderXPosition });
        int way = (int)controller.WantedWay.Y;
        // The cast lets only whole input climb: 1 gives climbSpeed upwards, 0.6 gives 0.
        Body.SetVelocityY(UpSign * climbSpeed * way);
        if (HasReached(UpperEnd))
            StepOff();
        else
            Show(
                Actor.IsAttacking() ? Substate.Attacking
                : HasReached(Crest) ? Substate.Cresting
                : way != 0 ? Substate.Moving
                : Substate.Stopped
            );
    }

    private void Show(Substate now)
    {
        // Playing only on a change keeps the animation from starting anew at each step. An attack
        // gets no ladder animation, so its own isn't replaced.
        if (now == substate)
            return;
        substate = now;
        if (now != Substate.Attacking)
            PlayAnimationForSubstate();
    }

    public override void PlayAnimationForSubstate()
    {
        if (!IsCurrent)
            return;
        PlaySecondaryAnimation(
            substate switch
            {
                Substate.Moving => animations.moving,
                Substate.Cresting => animations.cresting,
                _ => animation,
            }
        );
    }
}
