namespace EmberWilds.SpaceShooter;

/// <summary>A stone that falls faster and faster.</summary>
public sealed class Stone_Enemy : Component
{
    private const float Seconds = 4;

    public float speed,
        MoveSpeed;

    protected override void Start()
    {
        Object.Name = "SmallEnemy";
        After(Seconds, Object.Destroy);
    }

    protected override void Update()
    {
        MoveSpeed += Clock.Delta;
        Position +=
            Vector2.TransformNormal(-Vector2.UnitY, Object.ToWorld) * (MoveSpeed * speed / 100 * Clock.FramesPassed);
    }
}
