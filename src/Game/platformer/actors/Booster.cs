namespace EmberWilds.KorruEngine;

/// <summary>duzu: an actor that begins every level on his feet, with what he has learnt.</summary>
public sealed class Booster : KorruActor
{
    private const int Jumps = 2;

    /// <summary>Dust that a jump, a dash or a hard landing leaves behind.</summary>
    public KorruPool? puffs;
    private static readonly Vector2 Feet = new(0, -1);

    public override void Reset()
    {
        SetToRegularController();
        if (slots.controller is not { } controller)
            return;
        var learnt = DataManager.Instance;
        if (!learnt.hasUnlockedBounce && controller.bounceState is { } bounce)
            bounce.isEnabled = true;
        learnt.hasUnlockedDoubleJump = true;
        if (controller.Object.Find<JumpState>() is { } jump)
            jump.multipleJumpNumber = Jumps;
        if (!learnt.hasUnlockedWallCling && controller.Object.Find<WallClingState>() is { } cling)
            cling.isEnabled = false;
        if (!learnt.hasUnlockedFly && slots.physicsObject is { } body)
            body.gravitySettings.usesGravity = true;
    }

    public override void NotifyOfControllerJumping(int jumpNumber) => Puff();

    public override void OnStateEntered(KorruState state)
    {
        if (state is DashState)
            Puff();
    }

    public override void OnPhysicsCollision(Collider collider, Side side, CollisionType type)
    {
        if (side is Side.Top or Side.Bottom && slots.controller?.currentState is GroundPoundState)
            Puff();
    }

    private void Puff()
    {
        if (puffs?.Spawn() is not { } puff)
            return;
        ParentHelper.Parent(puff, ParentHelper.ParentObject.Particles);
        puff.Position = Position + Feet * Object.LocalScale.Y;
        puff.Find<KorruParticle>()?.Play();
    }

    public void SetToRegularController()
    {
        if (waterProperties.landController is { } land && land != slots.controller)
            SetController(land);
    }
}
