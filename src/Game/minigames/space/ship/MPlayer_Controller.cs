namespace EmberWilds.SpaceShooter;

/// <summary>The player's ship: steered by the stick, kept in the field, lost at the first hit that no shield stops.</summary>
public sealed partial class MPlayer_Controller : Component
{
    private const float BounceBack = 2,
        FirstHittableAfter = 0.5f;

    /// <summary>Units a second with the stick at its edge.</summary>
    public float maxspeed = 6;

    /// <summary>Where the field ends for the ship. The laser reaches to the right one.</summary>
    public SceneObject leftColl,
        rightColl;

    /// <summary>Where its rockets leave.</summary>
    public SceneObject frontSpawner;

    /// <summary>Where its exhaust comes out.</summary>
    public SceneObject backSpawner;

    /// <summary>The laser's beam: while its collider is on, it hits all that it touches.</summary>
    public SceneObject laserGun;

    /// <summary>Hears when the ship is lost.</summary>
    public Main_Controller main_Controller;

    /// <summary>Without exhaust. Only scripts set it.</summary>
    public bool end;

    /// <summary>It has caught a ring, which flies along from then on. For scripts; the game itself has no use for it.</summary>
    public bool ringConnected;

    /// <summary>What can be hit. It is off from a loss until the ship is armed again.</summary>
    public Collider playerCollider;
    public Sprite playerRenderer;

    /// <summary>What the beam of the laser hits with.</summary>
    public Collider laserGunCollider;

    /// <summary>From a hit until the ship is armed again.</summary>
    public bool isDead;

    /// <summary>Hits do nothing.</summary>
    public bool invincible;

    /// <summary>Units a second.</summary>
    private Vector2 _velocity;

    /// <summary>What is left of the way back from a border.</summary>
    private Vector2 _wayBack;
    private ShipStick _stick;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        isDead = invincible = false;
        _stick = Object.Get<ShipStick>();
        After(FirstHittableAfter, setCollider);
        PlaneUtil.setLayer(FieldLayer.Ship, Object);
        PlaneUtil.setLayer(FieldLayer.Ship, laserGun);
    }

    public void OpenInvincible() => invincible = true;

    public void CloseInvincible() => invincible = false;

    /// <inheritdoc cref="isDead"/>
    public bool getDead() => isDead;

    /// <summary>For scripts: the ship is no longer lost. The game itself has no use for it.</summary>
    public void LifeDown() => isDead = false;

    protected override void Update()
    {
        if (Field.isPause)
            return;
        Blink();
        if (isDead)
            return;
        Steer();
        setLimits();
        Smoke();
    }

    /// <summary>A border that the ship crosses throws it back, in a short glide.</summary>
    public void setLimits()
    {
        if (_wayBack.X == 0)
            _wayBack.X = WayBack(Position.X, leftColl.Position.X, rightColl.Position.X);
        if (_wayBack.Y == 0)
            _wayBack.Y = WayBack(
                Position.Y,
                Field.BotBorderCollider.Position.Y,
                Field.TopBorderCollider.Position.Y
            );
        var step = new Vector2(NextPiece(_wayBack.X), NextPiece(_wayBack.Y));
        Position += step;
        _wayBack -= step;
    }

    private static float WayBack(float at, float low, float high) =>
        at < low ? low + BounceBack - at
        : at > high ? high - BounceBack - at
        : 0;

    /// <summary>Fast at first, then slower.</summary>
    private float NextPiece(float way)
    {
        const float Slowest = 3,
            Eagerness = 12;
        float step = (Slowest + Eagerness * MathF.Abs(way)) * Clock.Delta;
        return Math.Clamp(way, -step, step);
    }

    /// <summary>The stick is asked in every frame: let go during a pause, it could not tell.</summary>
    private void Steer()
    {
        _velocity = _stick.Way * maxspeed;
        if (_wayBack.X != 0)
            _velocity.X = 0;
        if (_wayBack.Y != 0)
            _velocity.Y = 0;
        Position += _velocity * Clock.Delta;
    }

    private void Smoke()
    {
        const float PuffsAThirtyFifth = 0.5f;
        if (!end && _velocity.X > 0 && World.Chance.Next() < PuffsAThirtyFifth * Clock.ThirtyFifthsPassed)
            PlaneUtil.CreateFire(backSpawner);
    }
}
