namespace EmberWilds.SpaceShooter;

/// <summary>A bullet that flies straight on until its time is over.</summary>
public sealed class BulletBase : Component
{
    private const float Seconds = 4;

    /// <summary>In units a second.</summary>
    public Vector2 velocity;

    protected override void OnSpawned() => After(Seconds, () => AdvancedObjectPooler.GiveBack(Object));

    protected override void Update() => Position += velocity * Clock.Delta;

    public void Fly(float angle, float speed)
    {
        Object.Angle = angle * (180 / MathF.PI);
        velocity = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * speed;
    }

    /// <summary>Fires a bullet at a target. A position of 0 0 leaves the bullet where it is.</summary>
    public static void Aim(SceneObject bullet, SceneObject? target, float speed, Vector2 position)
    {
        if (position != default)
            bullet.Position = position;
        var flight = bullet.Find<BulletBase>() ?? bullet.Add(new BulletBase());
        AdvancedObjectPooler.Launch(bullet);
        flight.Fly(Math2DHelpers.GetAngle(target, bullet, otherwiseRandom: true), speed);
    }
}
