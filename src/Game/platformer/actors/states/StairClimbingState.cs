/*
 * Lets an actor walk up and down stairs whose collisions stay off otherwise. In each step,
 * StepMind first tests whether a climb has run out of stairs, then CheckStairs decides whether to
 * begin one. Beginning takes two stages: TryStepOn only allows the body to collide with the Stairs
 * layer, and StepOn starts the state in a later check, once the body stands on that layer. While
 * climbing, UpdateMovement sets the sideways speed and picks the clip. Drop ends the climb and
 * blocks another until the actor stands on a surface or has left the stair collider.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

public class StairClimbingState : KorruState
{
    public const string idString = "StairClimbing";

    public enum Substate
    {
        Stopped,
        Moving,
    }

    public sealed class Animations
    {
        public string movingUp = "",
            movingDown = "",
            standingDown = "";
    }

    public sealed class StairControls
    {
        public bool requireUpButtonToWalkOntoStairs = true,
            requireUpButtonToJumpOntoStairs = true;
    }

    public Animations animations = new();
    public bool canJump,
        canTurn = true,
        willDamageKnockOffStairs = true,
        canMoveWithUpDown;
    public float speed = 1;
    public bool canDropThrough = true;
    public StairControls controls = new();
    /// <summary>
    /// Outlasts IsCurrent: OnEnded doesn't clear it, only Drop and OnDisable do, so StepMind goes
    /// on watching for the end of the stairs while another state is current.
    /// </summary>
    public bool isClimbing;
    public Collider? boxCollider;
    public Substate substate;

    /// <summary>
    /// With UpSign 1, facing this way is facing up the stairs; with UpSign -1 it is facing down
    /// them.
    /// </summary>
    public Direction.Horizontal stairDirection;

    /// <summary>For this many time steps, an actor who comes onto the stairs can't drop off them.</summary>
    public int currentFramesBeforeDropIsAllowed,
        totalFramesBeforeDropIsAllowed = 2;
    public Collider? stairCollider;

    public bool canEnableStairCollisions = true;

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = false;
        // canTurn is copied here once; changing it later doesn't reach willAllowDirectionChange.
        willAllowDirectionChange = canTurn;
        boxCollider = Object.Find<Collider>();
        GetController();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        isClimbing = false;
        stairCollider = null;
    }

    private float UpSign => controller.UpSign();
    private Direction.Vertical DownWay => UpSign > 0 ? Direction.Vertical.Down : Direction.Vertical.Up;
    private Direction.Vertical UpWay => UpSign > 0 ? Direction.Vertical.Up : Direction.Vertical.Down;
    private bool IsStandingOnStairs => Body.GetSurfaceLayer() == Layer_name.Stairs;

    /// <summary>Whether the actor faces up the stairs.</summary>
    private bool FacesUp => (controller.direction.horizontal == stairDirection) == UpSign > 0;

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        if (other != stairCollider)
            return;
        stairCollider = null;
        canEnableStairCollisions = true;
    }

    // ---- stepping on the stairs, and leaving them

    protected internal override void StepMind()
    {
        if (!isEnabled)
            return;
        if (IsCurrent || isClimbing)
        {
            // The countdown is read before it is lowered: after StepOn sets 2, the next two steps
            // see 2 and 1 and can't drop him; the third sees 0 and can.
            if (!IsStandingOnStairs && !HasStairsBelow() && currentFramesBeforeDropIsAllowed < 1)
                Drop();
            currentFramesBeforeDropIsAllowed = Math.Max(currentFramesBeforeDropIsAllowed - 1, 0);
        }
        CheckStairs(controller.WantedWay.Y);
    }

    private bool HasStairsBelow() =>
        TopOfStairs(Direction.Horizontal.Left).didHit || TopOfStairs(Direction.Horizontal.Right).didHit;

    private RaycastHelper.StairsInfo TopOfStairs(Direction.Horizontal side) =>
        RaycastHelper.IsAtTopOfStairs(DownWay, side, Actor.slots.collider!, Body.IsOnSurface(), UpSign);

    public void CheckStairs(float inputDirection)
    {
        canEnableStairCollisions |= stairCollider == null || Body.IsOnSurface();
        if (isClimbing)
        {
            if (controller.isKnockbackActive && willDamageKnockOffStairs)
                Drop();
        }
        else if (IsStandingOnStairs)
            StepOn();
        else if (canEnableStairCollisions && TryStepOn(isUpPressed: inputDirection == 1))
            Body.AddToDownCollisions(Layer_name.Stairs);
        else
            Body.RemoveFromDownCollisions(Layer_name.Stairs);
    }

    private void StepOn()
    {
        isClimbing = true;
        currentFramesBeforeDropIsAllowed = totalFramesBeforeDropIsAllowed;
        // Zeroing the speed before Begin would leave OnBegin only a speed of 0 from which to
        // choose its substate.
        Begin();
        Body.SetVelocityX(0);
        Body.SetVelocityY(0);
        Body.FreezeGravityForSingleFrame();
    }

    private bool TryStepOn(bool isUpPressed)
    {
        bool stands = Body.IsOnSurface();
        if (
            !isUpPressed
            && (stands ? controls.requireUpButtonToWalkOntoStairs : controls.requireUpButtonToJumpOntoStairs)
        )
            return false;
        // FindStairs runs first and stores stairDirection and stairCollider even if a later
        // condition refuses. The last condition keeps out an actor who is still rising: a
        // velocity.Y of 3 gives 3 with UpSign 1, but -3 with UpSign -1, which passes.
        return FindStairs(stands)
            && controller is { isKnockbackActive: false, isStunned: false }
            && !IsLockedForAttack(Attack.ActionType.StairClimbing)
            && Body.properties.velocity.Y * UpSign <= 0;
    }

    private bool FindStairs(bool stands)
    {
        var own = Actor.slots.collider!;
        var facing = controller.direction.horizontal;
        var above = RaycastHelper.IsOnStairs(DownWay, own, stands, UpSign);
        var top = TopOfStairs(facing);
        var foot = RaycastHelper.IsAtFootOfStairs(UpWay, facing, own, stands, UpSign);
        var found =
            above.didHit ? above
            : top.didHit ? top
            : foot;
        if (!found.didHit)
            return false;
        // Must be set before the return below, because FacesUp reads it.
        stairDirection = found.stairDirection;
        stairCollider ??= found.stairCollider;
        // On the stairs, any facing will do. At the foot he must face up them, and at the top down
        // them with his box above their position, so that walking past doesn't take him onto them.
        return above.didHit
            || (foot.didHit ? FacesUp : top.didHit && !FacesUp && IsAbove(found.stairCollider!));
    }

    private bool IsAbove(Collider stairs)
    {
        var own = Box.Of(Actor.slots.collider!);
        return UpSign > 0 ? own.Bottom > stairs.Object.Position.Y : own.Top < stairs.Object.Position.Y;
    }

    public void Drop()
    {
        // StepMind runs CheckStairs right after this, so the block must be set by then; otherwise
        // up, still pressed, could turn the collisions on again in the same step.
        isClimbing = canEnableStairCollisions = false;
        Body.RemoveFromDownCollisions(Layer_name.Stairs);
        End();
    }

    public override void OnBegin()
    {
        Object.Find<JumpState>()?.End();
        if (controller.isDashing)
            Object.Find<DashState>()?.End();
        Body.SetVelocityY(0);
        substate = Body.properties.velocity.X != 0 ? Substate.Moving : Substate.Stopped;
        if (!Actor.IsAttacking())
            PlayAnimationForSubstate();
    }

    public override void OnEnded()
    {
        Body.RemoveFromDownCollisions(Layer_name.Stairs);
        // If another state has already taken over, its speed and its place as current state must
        // stay untouched.
        if (!IsCurrent)
            return;
        Body.SetVelocityX(0);
        ToDefault();
    }

    // ---- walking on the stairs

    public override void UpdateMovement()
    {
        float way = controller.WantedWay.X;
        // Sideways input goes first. Up leads along stairDirection: if that is left (-1), up (1)
        // gives -1, a walk to the left.
        if (way == 0 && canMoveWithUpDown)
            way = controller.WantedWay.Y * (int)stairDirection;
        var now = Body.properties;
        now.acceleration.X = now.deceleration.X = 0;
        if (way == 0 || controller.isKnockbackActive)
        {
            Body.SetVelocityX(0);
            Show(Substate.Stopped, FacesUp);
            return;
        }
        // Read before FaceDirection, so that Show can notice a turn and change the clip though the
        // substate stays Moving.
        bool facedUp = FacesUp;
        controller.FaceDirection(way > 0 ? Direction.Horizontal.Right : Direction.Horizontal.Left);
        if (Actor.currentAttack is { canceledBy.onStairClimb: true } attack)
            attack.Cancel();
        if (IsCurrent)
        {
            now.TargetVelocity.X = way * speed;
            Body.SetVelocityX(way * speed);
        }
        Show(Substate.Moving, facedUp);
    }

    private void Show(Substate now, bool facedUp)
    {
        if (now == substate && facedUp == FacesUp)
            return;
        substate = now;
        if (!Actor.IsAttacking())
            PlayAnimationForSubstate();
    }

    public override void PlayAnimationForSubstate()
    {
        // Standing and facing up leads to PlayAnimation, as does a clip name without characters.
        string other =
            substate == Substate.Moving ? (FacesUp ? animations.movingUp : animations.movingDown)
            : FacesUp ? ""
            : animations.standingDown;
        if (other.Length > 0)
            PlaySecondaryAnimation(other);
        else
            PlayAnimation();
    }
}
