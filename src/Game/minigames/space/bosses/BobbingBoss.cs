namespace EmberWilds.SpaceShooter;

/// <summary>A boss that swings up and down near the right border.</summary>
public abstract class BobbingBoss : AttackBoss
{
    private const float FromBorder = 1;

    /// <summary>Computed from the borders.</summary>
    public float movementRange = 1;

    /// <summary>In radians a second.</summary>
    public float movementSpeed = 1;

    /// <summary>In radians.</summary>
    private float _phase;

    protected override void Start()
    {
        base.Start();
        movementRange =
            (Field.TopBorderCollider.Position.Y - Field.BotBorderCollider.Position.Y) / 2 - FromBorder;
        GlideTo(new(PostX, 0), Arrive);
    }

    protected virtual void Arrive() { }

    protected void Bob()
    {
        Object.LocalPosition = Object.LocalPosition with { Y = MathF.Sin(_phase) * movementRange };
        _phase += movementSpeed * Clock.Delta;
    }
}
