namespace EmberWilds;

/// <summary>A shot of the player's side. It flies, and minds walls; whoever it touches works out the damage.</summary>
public partial class V_Bullet : Component
{
    private const int Bounces = 2;
    private const float LeftAfterBounce = 0.51f,
        LeastWay = 1e-5f;

    private static readonly List<RayHit> Hits = [];

    public Player_Bullet_All_Pb bullet_type;
    public Body rig;
    public Collider box;
    public Effect picture;

    /// <summary>How it looks in flight, unless its gun says otherwise.</summary>
    [EffectName]
    public string shotEffect = "";

    /// <summary>How it looks on what it hits, unless its gun says otherwise.</summary>
    [EffectName]
    public string hitEffect = "";

    /// <summary>The glows of a bolt.</summary>
    public SceneObject? iceShine,
        posionShine;

    /// <summary>Where it was shot: monsters are pushed away from there.</summary>
    public Vector2 startPos;

    /// <summary>Where its straight way began: at the shot, or at the last bounce.</summary>
    public Vector2 shootStartPos;

    /// <summary>A target has used it up.</summary>
    public bool isHit;

    /// <summary>Who has shot it: a <see cref="FighterId"/>.</summary>
    public int isPlayerShoot = FighterId.Player;

    /// <inheritdoc cref="isPlayerShoot"/>
    public ref int Shooter => ref isPlayerShoot;

    /// <summary>Factor on the shooter's attack.</summary>
    public float atkRate;

    /// <summary>The main shot of several: only it runs what a hit sets off.</summary>
    public bool isFrontMainArrow;

    /// <inheritdoc cref="isFrontMainArrow"/>
    public ref bool IsMainShot => ref isFrontMainArrow;

    /// <summary>Sure to be critical.</summary>
    public bool mustBaoJi;

    /// <inheritdoc cref="mustBaoJi"/>
    public ref bool SureCritical => ref mustBaoJi;

    /// <summary>Sure to do three times the damage.</summary>
    public bool mustBaoJiX3;

    /// <inheritdoc cref="mustBaoJiX3"/>
    public ref bool SureTriple => ref mustBaoJiX3;

    /// <summary>The first monster that it hits strikes less hard for a while.</summary>
    public bool mustMoveSlow;

    /// <inheritdoc cref="mustMoveSlow"/>
    public ref bool WeakensFirstMonster => ref mustMoveSlow;

    /// <summary>It is the ice bolt of a gear set, and freezes.</summary>
    public bool isEqGroupIceArrow;

    /// <inheritdoc cref="isEqGroupIceArrow"/>
    public ref bool IsIceBolt => ref isEqGroupIceArrow;

    /// <summary>How often it may still bounce off a wall.</summary>
    public int wall_flip_count;

    private BulletFlight _flight;
    private float _age;
    private string? _gunsHit;

    /// <summary>Its age at the last hit that it showed.</summary>
    private float _shownAt;

    /// <summary>Where it flies; 1 long.</summary>
    public Vector2 Way { get; private set; }

    public static bool IsWall(Collider other) =>
        other.Object.Tag is "ob_build_hurt_front" or "ob_build_hurt_back";

    /// <summary>Where a shot sets out: at the muzzle, or at the body of who stands so close to a wall that his gun reaches into it.</summary>
    public static Vector2 StartOf(Vector2 body, Vector2 muzzle)
    {
        var stretch = muzzle - body;
        World.Current.Contacts.AllHits(body, stretch, Hits, partnersOf: "player_attack", stretch.Length());
        return Hits.Exists(static hit => IsWall(hit.Collider)) ? body : muzzle;
    }

    /// <summary>For this flight only.</summary>
    public void TakeLook([EffectName] string shot, [EffectName] string hit)
    {
        if (picture.Name != shot)
            picture.Name = shot;
        _gunsHit = hit;
    }

    public void init()
    {
        startPos = shootStartPos = Position;
        isHit = false;
    }

    /// <summary>Takes one from the pool and sends it off; null when it can't be made.</summary>
    /// <param name="shooter">A <see cref="FighterId"/>.</param>
    /// <param name="body">The middle of the shooter: what is between it and the muzzle is hit, too.</param>
    /// <param name="look">Of the gun; null = as the template has it.</param>
    public static V_Bullet? Launch(
        SceneObject template,
        int shooter,
        Vector2 body,
        Vector2 from,
        Vector2 way,
        float damageFactor,
        GunLook? look,
        bool isIce
    )
    {
        if (UltimatePool.spawn(template)?.Get<V_Bullet>() is not { } bullet)
            return null;
        bullet.Position = from;
        (bullet.Shooter, bullet.IsIceBolt) = (shooter, isIce);
        if (look != null)
            bullet.TakeLook(look.Shot, look.Hit);
        bullet.shoot(way, damageFactor);
        bullet.HitUpToMuzzle(body);
        return bullet;
    }

    /// <summary>From where it lies. The shooter sets its flags before, and <see cref="isFrontMainArrow"/> after.</summary>
    public void shoot(Vector2 dir, float damageFactor = 1)
    {
        init();
        IsMainShot = false;
        wall_flip_count = Bounces;
        this.atkRate = damageFactor;
        _age = 0;
        _shownAt = -1;
        _flight = BulletFlight.Of(bullet_type, IsIceBolt, V_Player.IsInLimitOrArchery);
        if (_gunsHit == null && picture.Name != shotEffect)
            picture.Name = shotEffect;
        ShowGlows();
        Fly(dir.Length() <= LeastWay ? default : Vector2.Normalize(dir), _flight.Speed);
    }

    /// <summary>After <see cref="shoot"/>: a muzzle may reach through a wall or past a monster, so the way from the body to it counts too.</summary>
    public void HitUpToMuzzle(Vector2 body)
    {
        if (_flight.Speed == 0)
            return;
        box.ComesFrom = body;
        var stretch = Position - body;
        World.Contacts.AllHits(body, stretch, Hits, partnersOf: box.Layer, stretch.Length());
        foreach (var hit in Hits)
        {
            if (!IsWall(hit.Collider))
                continue;
            shootStartPos = body;
            MeetWall(hit.Collider);
            return;
        }
    }

    /// <summary>A target has used it up.</summary>
    public void destroySelf()
    {
        if (IsSwitchedOn)
            ShowHit(Position);
        Vanish();
    }

    protected override void OnSpawned()
    {
        isHit = SureCritical = SureTriple = WeakensFirstMonster = IsIceBolt = false;
        _gunsHit = null;
        box.Enabled = true;
    }

    /// <summary>Its time is counted in steps, so it reaches equally far at any frame rate.</summary>
    protected override void FixedUpdate()
    {
        const float halfStep = Clock.StepSeconds / 2;
        if (_age + halfStep > _flight.Seconds)
            Vanish();
        else if (_flight.HurtSeconds > 0 && _age + halfStep > _flight.HurtSeconds)
            box.Enabled = false;
        _age += Clock.StepSeconds;
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (isHit)
            return;
        if (IsWall(other))
            MeetWall(other);
        else if (_flight.Speed > 0)
            ShowHit(Position);
        else
            Show(_gunsHit ?? hitEffect, other.Middle);
    }

    private void Fly(Vector2 way, float speed)
    {
        Way = way;
        Object.Angle = Facing.DegreesOf(way);
        rig.Velocity = way * speed;
    }

    private void ShowGlows()
    {
        var buffs = Registry.Player.RunBuffs;
        bool hasBuffs = V_Player.IsInModeWithRunBuffs;
        iceShine?.Active = IsIceBolt || (hasBuffs && buffs.ice_arrow);
        posionShine?.Active = hasBuffs && buffs.HasBleedingArrows;
    }

    private void MeetWall(Collider wall)
    {
        if (_flight.Speed == 0)
            return; // a spray or line touches walls anywhere along its length, and has no way to stop
        bool meets = ShootUtil.TryGetCollisionDirection(
            shootStartPos,
            Position - shootStartPos,
            wall,
            out var point,
            out _
        );
        Show("hit_wall", meets ? point : Position);
        if (!V_Player.IsInLimitOrArchery)
        {
            if (!BulletFlight.PassesWalls(bullet_type))
                Vanish();
        }
        else if (Registry.Player.RunBuffs.wall_flip && wall_flip_count > 0)
            Bounce(wall);
        else
            Vanish();
    }

    private void Bounce(Collider wall)
    {
        const float offWall = 0.1f;
        wall_flip_count--;
        if (
            !ShootUtil.TryGetCollisionDirection(
                shootStartPos,
                Position - shootStartPos,
                wall,
                out var point,
                out var way
            )
        )
            return;
        Position = shootStartPos = point + way * offWall;
        Fly(way, BulletFlight.UsualSpeed);
        atkRate *= LeftAfterBounce;
    }

    /// <summary>Once in a step, whether the bullet or its target hears of the contact first.</summary>
    private void ShowHit(Vector2 at)
    {
        if (_shownAt == _age)
            return;
        _shownAt = _age;
        Show(_gunsHit ?? hitEffect, at);
    }

    private void Show([EffectName] string effect, Vector2 at)
    {
        if (Registry.ShowsEffects)
            World.Effects.Play(effect, at, Object.Angle);
    }

    private void Vanish() => UltimatePool.despawn(Object);
}
