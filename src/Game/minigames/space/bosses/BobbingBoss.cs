namespace EmberWilds.SpaceShooter;

/// <summary>A boss that swings up and down near the right border.</summary>
public abstract class BobbingBoss : AttackBoss
{
    private const float FromBorder = 1;

    /// <summary>How far the boss swings up and down from the middle. It is computed from the borders.</summary>
    public float movementRange = 1;

    /// <summary>The speed of the swing, in radians a second.</summary>
    public float movementSpeed = 1;

    /// <summary>How far the swing is, in radians.</summary>
    private float _phase;

    protected override void Start()
    {
        base.Start();
        movementRange =
            (Field.TopBorderCollider.Position.Y - Field.BotBorderCollider.Position.Y) / 2 - FromBorder;
        GlideTo(new(PostX, 0), Arrive);
    }

    protected virtual void Arrive() { }

    /// <summary>Moves the boss by one frame of its swing.</summary>
    protected void Bob()
    {
        Object.LocalPosition = Object.LocalPosition with { Y = MathF.Sin(_phase) * movementRange };
        _phase += movementSpeed * Clock.Delta;
    }
}
