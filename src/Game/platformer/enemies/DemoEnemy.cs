using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>An enemy who flies out of the level when he is beaten.</summary>
public sealed class DemoEnemy : Enemy
{
    private const float Lift = 30,
        DegreesAStep = 5;

    public bool willLaunchOnDeath = true;

    public float deathVelocity = 15;

    /// <summary>Makes the ground solid again for an enemy who is used again.</summary>
    protected override void OnSpawned()
    {
        if (slots.physicsObject is not { } body)
            return;
        body.AddToCollisions(Layer_name.Terrain);
        body.willIgnoreTerrain = false;
    }

    public override void OnHit(int damageTaken, Collider by)
    {
        if (!isDead || slots.physicsObject is not { } body)
            return;
        body.RemoveFromCollisions(Layer_name.Terrain);
        body.isEnabled = true;
        if (willLaunchOnDeath) // deathVelocity may be negative from an earlier death, since enemies are used again
            deathVelocity = MathF.Abs(deathVelocity) * (by.Position.X > Position.X ? -1 : 1);
        body.gravitySettings.usesGravity = true;
        body.SetVelocityX(deathVelocity);
        body.ApplySingleFrameVelocityAddition(new(0, Lift));
    }

    protected internal override void StepMovement()
    {
        if (!isDead || slots is not { spriteHolder: { } picture, physicsObject: { isEnabled: true } body })
            return;
        body.willIgnoreTerrain = true;
        body.SetVelocityX(deathVelocity);
        picture.LocalAngle += DegreesAStep;
        if (Object.Find<MovingPlatform>() is { } platform)
            platform.isMovementEnabled = false;
    }
}
