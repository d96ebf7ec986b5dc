namespace EmberWilds.SpaceShooter;

/// <summary>A stone that falls faster and faster.</summary>
public sealed class Stone_Enemy : Component
{
    private const float Seconds = 4;

    /// <summary>
    /// The stone's speed is the product of these two, in hundredths of a unit per 1/35 of a second.
    /// <see cref="MoveSpeed" /> is the stone's age in seconds.
    /// </summary>
    public float speed,
        MoveSpeed;

    protected override void Start()
    {
        // because of this name, shots burst on the stone, and a ship that touches it is lost: see Targets
        Object.Name = "SmallEnemy";
        After(Seconds, Object.Destroy);
    }

    protected override void Update()
    {
        MoveSpeed += Clock.Delta;
        Position +=
            Vector2.TransformNormal(-Vector2.UnitY, Object.ToWorld)
            * (MoveSpeed * speed / 100 * Clock.ThirtyFifthsPassed);
    }
}
