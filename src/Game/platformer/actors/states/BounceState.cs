/*
 * Turns a contact from above into damage for the other actor and a short rise for this one.
 * AttemptContactEffect checks the contact and passes it on to OnDoContactDamage, which starts the
 * bounce through SpringOff and then deals the damage. UpdateMovement carries the rise step by
 * step, and isBounceActive guards it against a second start.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor land on somebody's head, hurt him and spring up again.</summary>
public sealed class BounceState : KorruState
{
    public const string idString = "Bouncing";
    /// <summary>
    /// The gap left between the two boxes after the lift.
    /// </summary>
    private const float Clearance = 0.05f;

    /// <summary>
    /// For how many time steps (0.02 s) the actor rises: <c>minFrames</c>, or up to <c>maxFrames</c> while the jump
    /// button is held.
    /// </summary>
    public int minFrames = 6,
        maxFrames = 15;
    public float speed = 8;
    public bool canBounceFromGroundPound;
    public int damageDealt = 1;

    public int hangtimeFrames;
    public int currentBounceFrame;
    public bool isBounceActive;
    public int currentHangtimeFrame;

    protected override void Awake()
    {
        id = idString;
        isConcurrent = true;
        blockAutoChange.toDefaultOnLanding = blockAutoChange.toFalling = false;
        GetController();
    }

    public override bool AttemptContactEffect(Collider own, Collider other)
    {
        if (!CanBounce(own, other))
            return false;
        DoContactDamage(other);
        return true;
    }

    private bool CanBounce(Collider bouncerCol, Collider otherCol) =>
        isEnabled
        && controller.isEnabled
        && IsColliderBelow(bouncerCol, otherCol)
        && !Body.IsOnSurface()
        && (controller.StateID() != GroundPoundState.idString || canBounceFromGroundPound)
        && otherCol.Object.Find<KorruActor>() is { canBounceOn: true };

    public override void OnDoContactDamage(KorruActor damagedActor)
    {
        var own = Actor.slots.collider!;
        // A contact during a running bounce doesn't start a new one, but the damage below is still
        // dealt.
        SpringOff(damagedActor);
        damagedActor.Damage(damageDealt, willCauseKnockback: false, BattleEnums.DamageType.Regular, own);
        damagedActor.OnBouncedOn(own);
    }

    public void SpringOff(KorruActor other)
    {
        var own = Actor.slots.collider!;
        // Without a collider on the other actor, the lift is the height of the own box plus
        // Clearance.
        StartBounce(own, other.slots.collider ?? own);
    }

    private void StartBounce(Collider bouncerCol, Collider otherCol)
    {
        if (isBounceActive)
            return;
        // If this state is still current from an earlier bounce, Begin changes nothing, and the
        // fields set below start the new bounce.
        Begin();
        currentBounceFrame = 0;
        Body.properties.isFalling = false;
        isBounceActive = true;
        Body.SetVelocityY(0);
        Body.FreezeGravityForSingleFrame();
        Box mine = Box.Of(bouncerCol),
            theirs = Box.Of(otherCol);
        // Clears the overlap: with the own bottom at 1.8 and the other's top at 2, the lift is 0.2
        // + 0.05 = 0.25. Reversed gravity pushes downwards instead.
        float lift =
            PhysicsManager.Instance.gravityScale >= 0
                ? MathF.Abs(mine.Bottom - theirs.Top) + Clearance
                : -MathF.Abs(theirs.Bottom - mine.Top) - Clearance;
        Actor.SetPosition(Actor.Position + new Vector2(0, lift));
    }

    public override void OnBegin() => Object.Find<JumpState>()?.OnBounce();

    public override void UpdateMovement()
    {
        if (!isBounceActive)
            return;
        currentBounceFrame++;
        // With 6 and 15, the actor gets 5 steps of upward speed, or 14 while the button is held.
        bool isOver =
            currentBounceFrame >= maxFrames
            || (currentBounceFrame >= minFrames && Controls is not { isJumpButtonDown: true });
        if (!isOver)
            Body.ApplySingleFrameVelocityAddition(new(0, speed * controller.UpSign()));
        else if (currentHangtimeFrame < hangtimeFrames)
        {
            currentHangtimeFrame++;
            Body.SetVelocityY(0);
            Body.FreezeGravityForSingleFrame();
        }
        else
        {
            currentBounceFrame = currentHangtimeFrame = 0;
            isBounceActive = false;
            Actor.NotifyOfControllerJumpCresting();
            Body.SetVelocityY(0);
            End();
        }
    }

    public override void OnStateChanged()
    {
        // Only a jump or a knockback cuts the bounce short; under other states, such as falling,
        // it runs on.
        if (controller.StateID() is BaseJumpState.idString or KnockbackState.idString)
        {
            currentBounceFrame = 0;
            End();
        }
    }

    /// <summary>
    /// Must be cleared however the bounce ends, or StartBounce would refuse the next one.
    /// </summary>
    public override void OnEnded() => isBounceActive = false;
}
