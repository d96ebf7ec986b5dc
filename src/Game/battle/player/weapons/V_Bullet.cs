namespace EmberWilds;

/// <summary>A shot of the player's side.</summary>
public partial class V_Bullet : Component
{
    public Player_Bullet_All_Pb bullet_type;
    public Body rig;
    public Collider box;
    public Effect picture;

    /// <summary>Where the bullet was shot.</summary>
    public Vector2 startPos;

    /// <summary>Where the bullet's straight way began: at the shot, or at the last bounce.</summary>
    public Vector2 shootStartPos;
    public bool isHit;

    private BulletFlight _flight;
    private float _age;

    public Vector2 Way { get; private set; }

    public void init()
    {
        startPos = shootStartPos = Position;
        isHit = false;
    }

    /// <summary>Fires a bullet, and returns it; null when none can be made.</summary>
    /// <param name="shooter">The <see cref="FighterId"/> of the shooter.</param>
    /// <param name="body">The middle of the shooter's body.</param>
    /// <param name="look">The look of the gun; null = as the template has it.</param>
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

    /// <summary>Fires the bullet. Set <see cref="IsMainShot"/> only afterwards, since this clears it.</summary>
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

    public void destroySelf()
    {
        if (IsSwitchedOn)
            ShowHit(Position);
        Vanish();
    }

    protected override void OnSpawned()
    {
        isHit = SureCritical = SureTriple = WeakensFirstMonster = IsIceBolt = false;
        Salvo = 0;
        _gunsHit = null;
        box.Enabled = true;
    }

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

    private void Vanish() => UltimatePool.despawn(Object);
}
