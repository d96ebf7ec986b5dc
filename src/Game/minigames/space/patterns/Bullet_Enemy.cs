namespace EmberWilds.SpaceShooter;

/// <summary>A bullet of a boss's pattern: the ship's shots pass through it, all else ends it.</summary>
public sealed class Bullet_Enemy : Component
{
    protected override void OnTriggerEnter(Collider mine, Collider other) => NotBuilt.Yet();
}
