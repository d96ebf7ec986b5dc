/*
 * Ties the actor to a crate and moves both at the crate's own pace. A hold starts either in
 * OnPush, when the body runs into a crate, or in Grab, when the pull button is pressed; both go
 * through AssignPushableCollider, which stores the crate and its side and begins the state.
 * UpdateMovement then tests at each time step whether the hold still stands, and pushes, pulls,
 * waits or lets go. Forget clears the stored hold, also when another state takes over.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor push a crate by walking into it, or hold on to it and pull it along.</summary>
public class PushingState : KorruState
{
    public const string idString = "Pushing";

    public enum PullButton
    {
        Up,
        Misc_1,
        Misc_2,
    }

    public enum ActionsAllowed
    {
        PushingAndPulling,
        PushingOnly,
        PullingOnly,
    }

    public enum PushMode
    {
        None,
        Pushing,
        Pulling,
    }

    /// <summary>If the crate is further away than this, it has slipped from the actor's hands.</summary>
    private const float ArmLength = 0.5f;

    public string endingAnimation = "",
        pullingAnimation = "";
    public PullButton pullButton;
    public ActionsAllowed actionsAllowed;

    /// <summary>Whether the actor pushes or pulls a crate: <see cref="pushMode"/> says which.</summary>
    public bool isPushing;
    public KorruPhysics? otherPhysics;
    public KorruObject.Side pushSide;
    public bool isAttachedToPushableObject;
    public PushMode pushMode;
    public Collider? controllerCollider,
        otherCollider;

    /// <summary>
    /// LetGo copies this to currentFramesSincePush, and OnEnded returns to the default state only
    /// if that is at least 1, so keep this above 0.
    /// </summary>
    public int frameBuffer = 2;

    /// <summary>Counts down after the actor has let go.</summary>
    public int currentFramesSincePush;

    /// <summary>
    /// Kept so that OnDestroy unsubscribes from the same body that Awake subscribed to.
    /// </summary>
    private KorruPhysics? _body;

    protected override void Awake()
    {
        id = idString;
        GetController();
        controllerCollider = controller.Object.Find<Collider>();
        _body = controller.slots.physicsObject ?? Object.FindInParents<KorruPhysics>();
        if (_body == null)
            return;
        _body.pushing.canPushObjects = true;
        _body.OnPhysicsCollision += OnPush;
    }

    protected override void OnDestroy()
    {
        Forget();
        if (_body != null)
            _body.OnPhysicsCollision -= OnPush;
    }

    /// <summary>
    /// Turns directions into towards and away: multiplied by this, movement towards the crate is
    /// positive on both sides.
    /// </summary>
    private int Side => pushSide == KorruObject.Side.Right ? 1 : -1;

    // ---- taking hold of a crate

    public void OnPush(KorruObject.Side side, Collider col, KorruObject.CollisionType collisionType)
    {
        // Contact alone isn't enough: the actor must face the crate, stand on a surface and be
        // free of attacks, dashes, knockback and crouching.
        if (
            !isEnabled
            || !controller.isEnabled
            || actionsAllowed == ActionsAllowed.PullingOnly
            || col.Layer != Layer_name.Pushable
            || side != Facing
            || !Body.IsOnSurface()
            || controller is { isKnockbackActive: true } or { isDashing: true }
            || Actor.IsAttacking()
            || controller.currentState is CrouchState
        )
            return;
        // Repeated contact with the same crate only renews the flags, so the state doesn't begin
        // again at each collision.
        if (!IsCurrent || (otherCollider != null && otherCollider.Object != col.Object))
            AssignPushableCollider(side, col);
        else
            isAttachedToPushableObject = isPushing = true;
    }

    private KorruObject.Side Facing =>
        controller.direction.horizontal == Direction.Horizontal.Right
            ? KorruObject.Side.Right
            : KorruObject.Side.Left;

    public void AssignPushableCollider(KorruObject.Side side, Collider col)
    {
        isAttachedToPushableObject = isPushing = true;
        otherPhysics = col.Object.Find<KorruPhysics>();
        otherCollider = col;
        // A crate without physics can't be moved, so the state doesn't begin.
        if (otherPhysics == null)
            return;
        pushSide = side;
        Begin();
    }

    public bool GetIsButtonDownThisFrame() =>
        Controls is { } input
        && pullButton switch
        {
            PullButton.Up => input.IsUpButtonDownThisFrame(),
            PullButton.Misc_1 => input.isMisc_1ButtonDownThisFrame,
            _ => input.isMisc_2ButtonDownThisFrame,
        };

    protected internal override void Decide()
    {
        if (!isEnabled || !controller.isEnabled || TimeStandsStill())
            return;
        bool isPressed = GetIsButtonDownThisFrame();
        // The button that grabs also lets go, but only while pulling. The return keeps the same
        // press from grabbing the crate again.
        if (isPushing)
        {
            if (isPressed && pushMode == PushMode.Pulling)
                LetGo();
            return;
        }
        if (isPressed && actionsAllowed != ActionsAllowed.PushingOnly && Body.IsOnSurface())
            Grab();
        currentFramesSincePush = Math.Max(currentFramesSincePush - 1, 0);
    }

    private void Grab()
    {
        var facing = controller.direction.horizontal;
        var own = Actor.slots.collider!;
        if (RaycastHelper.IsNextToPullableObject(facing, own) is not { } crate)
            return;
        AssignPushableCollider(Facing, crate);
        // Begin can be refused, and then the crate just stored must be forgotten.
        if (!IsCurrent)
        {
            Forget();
            return;
        }
        pushMode = PushMode.Pulling;
        PlaySecondaryAnimation(pullingAnimation);
        var box = Box.Of(crate);
        // Sets the actor's edge against the crate: with the crate's left side at 5 and an actor 1
        // wide, x is 4.5. Pull needs boxes that don't overlap.
        float x = Side > 0 ? box.Left - own.Size.X / 2 : box.Right + own.Size.X / 2;
        Actor.SetPosition(Actor.Position with { X = x });
    }

    // ---- moving the crate

    public override void UpdateMovement()
    {
        float towards = controller.WantedWay.X * Side;
        // An actor who pulls may stand still and keep his hold; otherwise the hold ends as soon as
        // he stops walking towards the crate.
        if (
            !isPushing
            || otherPhysics is not { Exists: true }
            || !Body.IsOnSurface()
            || !IsInReach()
            || (pushMode != PushMode.Pulling && towards <= 0)
        )
        {
            LetGo();
            return;
        }
        blockMovingStateMovement = true; // Push and Pull move the actor, at the crate's speed
        // While the crate is in the air neither is moved from here, but the hold remains.
        if (!otherPhysics.IsOnSurface())
            return;
        if (towards > 0 && actionsAllowed != ActionsAllowed.PullingOnly)
            Push();
        else if (towards < 0 && actionsAllowed != ActionsAllowed.PushingOnly && isAttachedToPushableObject)
            Pull();
        else
            Body.SetVelocityX(0);
    }

    private bool IsInReach()
    {
        Box own = Box.Of(Actor.slots.collider!),
            other = Box.Of(otherCollider!);
        // The gap between the facing edges. With the crate's left side at 5, a right edge at 4.8
        // gives 0.2 and holds; 4.3 gives 0.7 and lets go. Overlapping boxes give a negative gap,
        // which also holds.
        float gap = Side > 0 ? other.Left - own.Right : own.Left - other.Right;
        return gap < ArmLength && own.Bottom < other.Top && other.Bottom < own.Top;
    }

    private void Push()
    {
        // Only a change from pulling needs the animation, since beginning the state already deals
        // with it otherwise.
        if (pushMode == PushMode.Pulling)
            PlayAnimation();
        pushMode = PushMode.Pushing;
        // This is a speed, not a factor, whatever the name says
        float pace = otherPhysics!.pushing.movementFactorWhenPushed * Side;
        Walk(pace);
        // Lasts for one frame, so it is given anew at each step; the crate gets the actor's pace
        // and stays in front of him.
        otherPhysics.ApplySingleFrameVelocityAddition(new(pace, 0));
    }

    private void Pull()
    {
        if (pushMode != PushMode.Pulling)
            PlaySecondaryAnimation(pullingAnimation);
        pushMode = PushMode.Pulling;
        float pace = -otherPhysics!.pushing.movementFactorWhenPushed * Side;
        Walk(pace);
        Box own = Box.Of(Actor.slots.collider!),
            other = Box.Of(otherCollider!);
        // While the boxes overlap only the actor moves, until he is clear of the crate; then it
        // follows him.
        if (Side > 0 ? other.Left >= own.Right : other.Right <= own.Left)
            otherPhysics.ApplySingleFrameVelocityAddition(new(pace, 0));
    }

    private void Walk(float pace)
    {
        var now = Body.properties;
        // Clears what would add to the pace or delay it, so that actor and crate keep the same
        // speed.
        now.externalVelocity.X = now.acceleration.X = now.deceleration.X = 0;
        Body.MoveX(pace);
    }

    // ---- letting go of the crate

    private void Forget()
    {
        otherPhysics = null;
        otherCollider = null;
        // Clearing blockMovingStateMovement gives the movement back to MovingState; left set, it
        // would keep the actor from walking while this state is current.
        isPushing = isAttachedToPushableObject = blockMovingStateMovement = false;
        pushMode = PushMode.None;
    }

    private void LetGo()
    {
        Forget();
        // Must be set before End, because OnEnded reads it to tell letting go from other endings.
        currentFramesSincePush = frameBuffer;
        if (!hasEnded)
            End();
    }

    public override void OnStateChanged() => Forget();

    public override void OnEnded()
    {
        Forget();
        // If another state is already current, it must not be replaced by the default one.
        if (currentFramesSincePush < 1 || !IsCurrent)
            return;
        ToDefault();
        if (Object.ActiveInHierarchy)
            Run(EndingRoutine());
    }

    private IEnumerator<float> EndingRoutine()
    {
        if (endingAnimation.Length == 0 || !Body.IsOnSurface())
            yield break;
        yield return PlayFor(endingAnimation);
        // The actor may have started something else during the clip; the standing animation is
        // brought back only if he still stands.
        if (controller.currentState is DefaultState standing)
            standing.PlayAnimation();
    }
}
