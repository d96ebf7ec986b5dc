/*
 * Carries one bullet from Fly, which places, wakes and speeds it, until its time runs out or Hit
 * rolls the damage; both ends merely make the object inactive, so Fly can launch it again.
 */
namespace EmberWilds.Showcase;

/// <summary>A bullet in flight. It goes back to the fight's pool when it hits or has flown its way.</summary>
public sealed class ShowcaseShot : Component
{
    private const float Speed = 11,
        Seconds = 0.5f;

    private Body _body;
    private float _left;

    protected override void Awake() => _body = Object.Get<Body>();

    public void Fly(Vector2 from, Vector2 way)
    {
        Object.Position = from;
        Object.Angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        Object.Active = true;
        // way should have length 1, or the bullet's speed differs from Speed.
        _body.Velocity = way * Speed;
        _left = Seconds;
    }

    protected override void Update()
    {
        _left -= Clock.Delta;
        if (_left <= 0)
            Object.Active = false;
    }

    public void Hit(ShowcaseInfected infected)
    {
        // If the bullet touches two infected at once, only the first is hurt.
        if (!Object.Active)
            return;
        Object.Active = false;
        bool critical = World.Chance.Percent(18);
        int damage = World.Chance.Range(340, 430);
        infected.Hurt(critical ? damage * 3 : damage, _body.Velocity, critical);
    }
}
