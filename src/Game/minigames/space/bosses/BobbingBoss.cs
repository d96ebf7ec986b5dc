namespace EmberWilds.SpaceShooter;

/// <summary>A boss that swings up and down before the right border.</summary>
public abstract class BobbingBoss : AttackBoss
{
    private const float FromBorder = 1;

    /// <summary>How far it swings from the middle, up and down. The borders say it.</summary>
    public float movementRange = 1;

    /// <summary>Radians a second.</summary>
    public float movementSpeed = 1;

    /// <summary>Of its swing, in radians.</summary>
    private float _phase;

    protected override void Start()
    {
        base.Start();
        movementRange =
            (Field.TopBorderCollider.Position.Y - Field.BotBorderCollider.Position.Y) / 2 - FromBorder;
        GlideTo(new(PostX, 0), Arrive);
    }

    protected virtual void Arrive() { }

    /// <summary>Swings on for a frame.</summary>
    protected void Bob()
    {
        Object.LocalPosition = Object.LocalPosition with { Y = MathF.Sin(_phase) * movementRange };
        _phase += movementSpeed * Clock.Delta;
    }
}
