namespace EmberWilds.Showcase;

/// <summary>An infected of the showcase: seeks the hero round obstacles, strikes, gets hurt, dies and drops.</summary>
public sealed class ShowcaseInfected : Component
{
    public string kind = "normal";
    public int maxHealth = 1600, health = 1600, damage = 90;
    public float speed = 0.9f, reach = 0.75f;
    public bool isBoss;

    public bool IsDead => health <= 0;

    private Figure _figure;
    private PathAgent _agent;
    private bool _strikes;
    private float _rest, _nextPath;

    protected override void Awake()
    {
        Object.Add(new GroundLine());
        _figure = Object.Add(new Figure { Kind = kind, Layer = "live_idx" });
        _agent = Object.Add(new PathAgent { MaxSpeed = speed, AvoidRadius = isBoss ? 0.6f : 0.25f });
    }

    protected override void OnEnable() => ShowcaseFight.Of(World).Infected.Add(this);
    protected override void OnDisable() => ShowcaseFight.Of(World).Infected.Remove(this);

    protected override void Update()
    {
        _figure.Flash = Math.Max(0, _figure.Flash - Clock.Delta * 8);
        if (IsDead || _strikes || Clock.Now < _rest) return;
        var hero = ShowcaseFight.Of(World).Hero;
        var way = hero.Position - Position;
        _figure.FlipX = way.X > 0;
        if (hero.IsDead) { _agent.ClearPath(); _figure.Play("idle"); return; }
        if (way.Length() < reach)
        {
            _agent.ClearPath();
            _strikes = true;
            _figure.Speed = 1;
            _figure.Play("attack", 0);
            return;
        }
        if (Clock.Now >= _nextPath || !_agent.HasPath)
        {
            _nextPath = Clock.Now + 0.5f;
            _agent.SetDestination(hero.Position);
        }
        _figure.Play(_agent.HasPath ? "move" : "idle");
        _figure.WalkAt(speed);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Find<ShowcaseShot>() is { } shot && !IsDead) shot.Hit(this);
    }

    public void Hurt(int amount, Vector2 push, bool critical = false)
    {
        if (IsDead) return;
        health = Math.Max(0, health - amount);
        var middle = Position + new Vector2(0, isBoss ? 0.8f : 0.36f);
        World.Effects.Play(critical ? "crit" : "hit_bullet", middle, MathF.Atan2(push.Y, push.X) * (180 / MathF.PI));
        ShowcaseFight.Of(World).ShowNumber(middle, amount.ToString("#,0"), critical ? Colour.Parse("FFA02A") : Colour.Parse("FFF3DC"), critical);
        _figure.Flash = 1;
        _figure.Hold(critical ? 0.05f : 0.02f);
        if (push != default) Position += Vector2.Normalize(push) * 0.025f;
        if (IsDead) Die();
        else if (!isBoss && !_strikes && critical)
        {
            _figure.Play("hurt", 0);
            _rest = Clock.Now + 0.3f;
        }
    }

    private void Die()
    {
        _agent.Enabled = false;
        foreach (var collider in Object.AllBelow<Collider>()) collider.Enabled = false;
        _figure.Speed = 1;
        _figure.Play("dead", 0);
        World.Effects.Play(isBoss ? "death_boss" : "death_small", Position);
        ShowcaseFight.Of(World).Killed(this);
    }

    // ---- called by the clips

    public void enableNearAttackBox()
    {
        var hero = ShowcaseFight.Of(World).Hero;
        if (Vector2.Distance(hero.Position, Position) < reach + 0.3f) hero.Hurt(damage);
    }

    public void endNearAttack()
    {
        _strikes = false;
        _rest = Clock.Now + 0.5f;
        _figure.Play("idle");
    }

    public void deadAnimPlayOver() => World.Tweens.Fade(_figure, 0, 0.6f).After(1.5f).Then(Object.Destroy);
}
