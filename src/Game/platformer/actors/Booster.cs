namespace EmberWilds.KorruEngine;

/// <summary>duzu: an actor that begins every level on his feet, with what he has learnt.</summary>
public sealed class Booster : KorruActor
{
    private const int Jumps = 2;

    /// <summary>Dust that is left behind by a jump.</summary>
    public KorruPool? puffs;
    private static readonly Vector2 Feet = new(0, -1),
        Upright = new(1, 2),
        InRing = new(2.3f, 2);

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

    /// <summary>In water he wears his ring.</summary>
    public override void OnControllerChanged(KorruController now, KorruController before)
    {
        if (now == waterProperties.landController)
            Resize(Upright);
        else if (now == waterProperties.waterController)
            Resize(InRing);
    }

    private void Resize(Vector2 size)
    {
        if (slots.collider is { } box)
            box.Size = size;
    }

    public override void NotifyOfControllerJumping(int jumpNumber)
    {
        if (puffs?.Spawn() is not { } puff)
            return;
        ParentHelper.Parent(puff, ParentHelper.ParentObject.Particles);
        puff.Position = Position + Feet;
        puff.Find<KorruParticle>()?.Play();
    }

    public void SetToRegularController()
    {
        if (waterProperties.landController is { } land && land != slots.controller)
            SetController(land);
    }
}
