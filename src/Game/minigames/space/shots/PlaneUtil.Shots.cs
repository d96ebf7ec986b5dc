/*
 * Takes shots from their pools, sets them up and sends them off. Each pooled shot goes through
 * Load, which names and places it, and then Fire, which launches it and sets its velocity. Where
 * Load returns null, that shot is skipped without an error here. The ball is the exception: it is
 * made from a template under Field.FoesAndPickups and uses no pool.
 */
namespace EmberWilds.SpaceShooter;

// Shots of all kinds, which come from their pools
public static partial class PlaneUtil
{
    /// <summary>The speed that a force gives to a shot, for each unit of force.</summary>
    private const float SpeedOfForce = 0.02f;
    private const float PlayerForce = 500;

    /// <summary>
    /// The direction isn't normalized, so its length scales the speed: length 1 gives 500 * 0.02 =
    /// 10, length 2 gives 20.
    /// </summary>
    public static void CreatePlayerBullet(Vector2 position, Vector2 direction)
    {
        if (
            Load(template: "Bullet/BasicBullet", name: "Basicbullet", position, AngleOf(direction)) is { } shot
        )
            Fire(shot, direction * (PlayerForce * SpeedOfForce));
    }

    public static void CreateBullet(SceneObject spawner, float force)
    {
        if (Load(template: "Bullet/BasicBullet", name: "Basicbullet", spawner.Position, angle: 0) is { } shot)
            Fire(shot, new(force * SpeedOfForce, 0));
    }

    public static void CreateSelfDirectedBullet(SceneObject target, SceneObject spawner)
    {
        if (
            Load(template: "Bullet/AutoBullet", name: "AutoBullet", spawner.Position, angle: 0) is not { } shot
        )
            return;
        // Set before Fire, because a pooled shot may still hold the target of its last flight. The
        // velocity is zero since Bullet_Controller.Chase does the moving.
        shot.Get<Bullet_Controller>().target = target;
        Fire(shot, velocity: default);
    }

    /// <summary>Throws a ball.</summary>
    public static void CreateBall(SceneObject spawner, float force)
    {
        if (Make("Objects/Ball", Field.FoesAndPickups, spawner.Position) is { } ball)
            ball.Get<Body>().Velocity = new(force * SpeedOfForce, 0);
    }

    public static void CreateEnemyBullet(List<Vector2> positions, Vector2 direction, float speed)
    {
        // Here speed is used as it is, without SpeedOfForce. Direction (3, 4) with speed 10 gives
        // (6, 8). A direction of almost no length gives zero velocity, as normalizing it would
        // divide by zero.
        var velocity = direction.Length() <= 1e-5f ? default : Vector2.Normalize(direction) * speed;
        foreach (var position in positions)
        {
            // Only the picture turns to the player, from each position separately; all shots of
            // the call share one velocity.
            float angle = AngleOf(Field.Player.Position - position);
            if (Load(template: "Bullet/EnemyBullet", name: "Enemybullet", position, angle) is not { } shot)
                continue;
            setLayer(FieldLayer.Enemies, shot);
            Fire(shot, velocity);
        }
    }

    /// <summary>Fires a rocket.</summary>
    public static void CreateRocket(SceneObject front, SceneObject back)
    {
        // The middle between front and back: 4 and 1 give 4 - 3 / 2 = 2.5.
        float x = front.Position.X - (front.Position.X - back.Position.X) / 2;
        if (Load(template: "Bullet/Rocket", name: "Rocket", new(x, front.Position.Y), angle: 0) is { } rocket)
            Fire(rocket, new Vector2(-10, -15) * SpeedOfForce);
    }

    /// <summary>
    /// The name decides how Bullet_Controller treats the shot, so it is written here, before Fire
    /// launches it.
    /// </summary>
    private static SceneObject? Load([TemplateName] string template, string name, Vector2 at, float angle)
    {
        var shot = AdvancedObjectPooler.GetAvailableObject(World.Current.Templates.Find(template));
        if (shot != null)
            (shot.Name, shot.Position, shot.Angle) = (name, at, angle);
        return shot;
    }

    private static void Fire(SceneObject shot, Vector2 velocity)
    {
        AdvancedObjectPooler.Launch(shot);
        shot.Get<Body>().Velocity = velocity;
    }
}
