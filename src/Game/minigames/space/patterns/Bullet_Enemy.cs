namespace EmberWilds.SpaceShooter;

/// <summary>A bullet of a boss's pattern.</summary>
public sealed class Bullet_Enemy : Component
{
    /// <summary>A little larger than the playing field.</summary>
    private static readonly Vector2 Low = new(-2, -6),
        High = new(18.5f, 6);

    /// <summary>In units a second.</summary>
    public Vector2 velocity;

    protected override void OnSpawned() => Object.Name = "Enemy_Bullet";

    protected override void Update()
    {
        // All bullets are children of pools that stand at 0 0, so the local place is also the place in the playing
        // field
        var place = Object.LocalPosition + velocity * Clock.Delta;
        Object.LocalPosition = place;
        if (place.X < Low.X || place.X > High.X || place.Y < Low.Y || place.Y > High.Y)
            AdvancedObjectPooler.GiveBack(Object);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Name is not ("Basicbullet" or "acbullet" or "AutoBullet" or "Rocket"))
            AdvancedObjectPooler.GiveBack(Object);
    }
}
