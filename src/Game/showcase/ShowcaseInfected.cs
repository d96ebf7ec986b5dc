/*
 * Drives one enemy without a state field: it is dead at health 0, striking while _strikes is set,
 * resting until _rest, and otherwise chasing the hero or starting a blow. Update chooses among
 * these each frame. Strike only begins the attack clip; the clip then calls enableNearAttackBox to
 * deal the damage and endNearAttack to hand control back to Update. Hurt lowers health and leads
 * to Die, after which the clip's deadAnimPlayOver fades and destroys the object.
 */
namespace EmberWilds.Showcase;

/// <summary>An infected of the showcase: seeks the hero round obstacles, strikes, gets hurt, dies and drops.</summary>
public sealed class ShowcaseInfected : Component
{
    public string kind = "normal";
    public int maxHealth = 1600,
        health = 1600,
        damage = 90;
    public float speed = 0.9f,
        reach = 0.75f;
    public bool isBoss;

    public bool IsDead => health <= 0;

    /// <summary>Where a boss will strike: a red circle of this radius shows it until the blow lands.</summary>
    private const float BlowRadius = 0.62f,
        BlowSeconds = 0.87f;

    /// <summary>The ground is seen at a slant, so arms reach less far up and down; a giant strikes from beside him, where all of it is seen.</summary>
    private Vector2 Slant => new(1, isBoss ? 0.3f : 0.65f);

    private Figure _figure;
    private PathAgent _agent;
    /// <summary>
    /// Cleared only by endNearAttack, so an attack clip has to reach that call before Update acts
    /// again.
    /// </summary>
    private bool _strikes;
    /// <summary>
    /// _rest and _nextPath are moments on Clock.Now, not seconds left; _side is an angle in
    /// radians, up to about 69 degrees either way.
    /// </summary>
    private float _rest,
        _nextPath,
        _side;
    /// <summary>
    /// Where the hero stood when the blow began. A boss hits around this spot, so the hero can walk
    /// out of the circle.
    /// </summary>
    private Vector2 _aim;

    protected override void Awake()
    {
        Object.Add(new GroundLine());
        _figure = Object.Add(new Figure { Layer = "live_idx" });
        _agent = Object.Add(new PathAgent { MaxSpeed = speed, AvoidRadius = isBoss ? 0.6f : 0.3f });
        _side = isBoss ? 0 : World.Chance.Range(-1.2f, 1.2f);
    }

    protected override void Start() => _figure.Kind = kind;

    protected override void OnEnable() => ShowcaseFight.Of(World).Infected.Add(this);

    protected override void OnDisable() => ShowcaseStart.All<ShowcaseFight>(World)?.Infected.Remove(this);

    protected override void Update()
    {
        // Stands before the return so that the flash also fades while striking or dead; 0.9 is
        // gone in about 0.11 seconds.
        _figure.Flash = Math.Max(0, _figure.Flash - Clock.Delta * 8);
        if (IsDead || _strikes || Clock.Now < _rest)
            return;
        var hero = ShowcaseFight.Of(World).Hero;
        var way = hero.Position - Position;
        _figure.FlipX = way.X > 0;
        if (hero.IsDead)
        {
            _agent.ClearPath();
            _figure.Play("idle");
            return;
        }
        // Dividing by Slant lengthens the vertical part: at 0.65, a hero 0.5 straight above counts
        // as 0.77 away, out of a reach of 0.75, while 0.5 sideways is within it.
        if ((way / Slant).Length() < reach)
        {
            Strike(hero.Position);
            return;
        }
        if (Clock.Now >= _nextPath || !_agent.HasPath)
        {
            // each comes from a side of its own, or they would queue up
            _nextPath = Clock.Now + 0.5f;
            // way can't be zero here, since that distance has already led to Strike, so it can be
            // normalised.
            _agent.SetDestination(
                hero.Position
                    - Vector2.Transform(Vector2.Normalize(way), Matrix3x2.CreateRotation(_side)) * reach * 0.8f
            );
        }
        _figure.Play(_agent.HasPath ? "move" : "idle");
        _figure.WalkAt(speed);
    }

    private void Strike(Vector2 at)
    {
        _agent.ClearPath();
        (_strikes, _aim) = (true, at);
        _figure.Speed = 1;
        _figure.Play("attack", 0);
        if (isBoss)
            World.Effects.Play(
                "danger_circle",
                at,
                scale: BlowRadius * Units.PixelsInWorld / 80,
                seconds: BlowSeconds,
                important: true
            );
        else
            World.Sounds.Play("monster_attack_ren", 0.7f, Position);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Testing IsDead here means that a corpse doesn't use up the bullet.
        if (other.Object.Find<ShowcaseShot>() is { } shot && !IsDead)
            shot.Hit(this);
    }

    /// <summary>
    /// push gives only a direction, for the effect's angle and a shove of fixed length. A zero push
    /// skips the shove, as normalising it would give NaN.
    /// </summary>
    public void Hurt(int amount, Vector2 push, bool critical = false)
    {
        if (IsDead)
            return;
        health = Math.Max(0, health - amount);
        var middle = Position + new Vector2(0, isBoss ? 0.8f : 0.36f);
        World.Effects.Play(critical ? "crit" : "hit_bullet", middle, MathF.Atan2(push.Y, push.X) * (180 / MathF.PI));
        ShowcaseFight
            .Of(World)
            .ShowNumber(
                middle,
                critical ? $"暴击 {amount:#,0}" : $"{amount:#,0}",
                critical ? Colour.Parse("FFA02A") : Colour.Parse("FFF3DC"),
                critical
            );
        World.Sounds.Play("monster_hurt_gun_normal", 1, Position);
        _figure.Flash = isBoss ? 0.35f : 0.9f; // a giant that is hit all the time must not be a white spot
        _figure.Hold(critical ? 0.05f : 0.02f);
        if (push != default)
            Position += Vector2.Normalize(push) * 0.025f;
        // A blow under way isn't interrupted, because the hurt clip would replace the attack clip
        // that has to call endNearAttack.
        if (IsDead)
            Die();
        else if (!isBoss && !_strikes && critical)
        {
            _figure.Play("hurt", 0);
            _rest = Clock.Now + 0.3f;
        }
    }

    /// <summary>
    /// The object outlives this call until its clip is over, so path finding and colliders are
    /// switched off by hand. The IsDead test in Hurt keeps this from running twice.
    /// </summary>
    private void Die()
    {
        _agent.Enabled = false;
        foreach (var collider in Object.AllBelow<Collider>())
            collider.Enabled = false;
        _figure.Speed = 1;
        _figure.Play("dead", 0);
        _figure.Layer = "dead_idx_1";
        World.Effects.Play(isBoss ? "death_boss" : "death_small", Position);
        World.Sounds.Play(isBoss ? "boss2_dead" : "monster_dead_ren", 1, Position);
        ShowcaseFight.Of(World).Killed(this);
    }

    // ---- called by the clips

    public void enableNearAttackBox()
    {
        var hero = ShowcaseFight.Of(World).Hero;
        if (isBoss)
        {
            World.Effects.Play("shockwave", _aim, scale: 0.6f);
            World.Sounds.Play("boss2_attack", 1, _aim);
            // Measured from _aim in a flattened circle: 0.62 to the side, but only about 0.37 up
            // or down.
            if (((hero.Position - _aim) / new Vector2(1, 0.6f)).Length() < BlowRadius)
                hero.Hurt(damage);
        }
        else if (((hero.Position - Position) / Slant).Length() < reach + 0.2f)
            hero.Hurt(damage);
    }

    public void endNearAttack()
    {
        _strikes = false;
        _rest = Clock.Now + 0.5f;
        _figure.Play("idle");
    }

    public void deadAnimPlayOver() => World.Tweens.Fade(_figure, 0, 0.6f).After(1.5f).Then(Object.Destroy);
}
