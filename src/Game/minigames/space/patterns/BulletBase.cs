namespace EmberWilds.SpaceShooter;

/// <summary>A bullet that flies straight on until its time is over.</summary>
public sealed class BulletBase : Component
{
    /// <summary>Units a second.</summary>
    public Vector2 velocity;

    protected override void Update() => NotBuilt.Yet();
}
