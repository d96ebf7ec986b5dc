namespace EmberWilds.SpaceShooter;

/// <summary>A boss that swings up and down before the right border.</summary>
public abstract class BobbingBoss : AttackBoss
{
    /// <summary>Half of the way up and down; from the borders.</summary>
    public float movementRange = 1;

    /// <summary>Radians a second.</summary>
    public float movementSpeed = 1;
    private float _y;

    protected override void Start()
    {
        base.Start();
        movementRange = (Field.TopBorderCollider.Position.Y - Field.BotBorderCollider.Position.Y) / 2 - 1;
        GlideTo(new(Post, 0), Arrive);
    }

    protected virtual void Arrive() { }

    protected void Bob()
    {
        Object.LocalPosition = Object.LocalPosition with { Y = MathF.Sin(_y) * movementRange };
        _y += movementSpeed * Clock.Delta;
    }
}
