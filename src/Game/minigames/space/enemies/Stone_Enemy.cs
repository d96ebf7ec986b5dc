namespace EmberWilds.SpaceShooter;

/// <summary>A stone that falls faster and faster. For scripts; the game itself has no use for it.</summary>
public sealed class Stone_Enemy : Component
{
    private const float Seconds = 4;

    /// <summary>Hundredths of a unit in a frame of 35 a second, for each second in <see cref="MoveSpeed"/>, which goes on counting.</summary>
    public float speed,
        MoveSpeed;

    protected override void Start()
    {
        // by this name shots burst on it, and it costs the ship: see Targets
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
