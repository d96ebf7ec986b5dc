namespace EmberWilds.KorruEngine;

/// <summary>A blow pushes the actor away, and for a moment he has no control.</summary>
public sealed class KnockbackState : KorruState
{
    public const string idString = "Knockback";
    private const int StillFrames = 16;

    public float speed = 12;

    /// <summary>In time steps (0.02 s).</summary>
    public int maxFrames = 12;
    public Direction.Horizontal knockbackDirection = Direction.Horizontal.Right;
    public int currentKnockbackFrame;

    /// <summary>Time steps from the blow until the actor has control again, including the time steps of the push.</summary>
    public int framesBeforeControlResumesAfterKnockback;

    protected override void Awake()
    {
        id = idString;
        framesBeforeControlResumesAfterKnockback = maxFrames + StillFrames;
        GetController();
    }

    public override void UpdateMovement()
    {
        if (!controller.isKnockbackActive)
            return;
        var now = Body.properties;
        if (now.velocity.Y * PhysicsManager.Instance.gravityScale > 0)
            now.velocity.Y = 0;
        if (currentKnockbackFrame >= framesBeforeControlResumesAfterKnockback)
            End();
        else
        {
            float push = currentKnockbackFrame < maxFrames ? speed * (int)knockbackDirection : 0;
            if (push != 0)
                now.TargetVelocity.X = push;
            Body.SetVelocityX(push);
            now.acceleration.X = now.deceleration.X = 0;
        }
        currentKnockbackFrame++;
    }

    public override void OnBegin() => currentKnockbackFrame = 0;

    public override void OnEnded()
    {
        bool wasActive = controller.isKnockbackActive;
        currentKnockbackFrame = 0;
        controller.isKnockbackActive = false;
        if (!wasActive)
            return; // a death ends all states, even if the actor wasn't knocked back
        Body.SetVelocityX(0);
        ToDefault();
    }

    public override void OnStateChanged()
    {
        currentKnockbackFrame = 0;
        controller.isKnockbackActive = false;
    }
}
