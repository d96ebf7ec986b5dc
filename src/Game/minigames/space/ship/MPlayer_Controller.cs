namespace EmberWilds.SpaceShooter;

/// <summary>The player's ship: steered by the stick, kept in the field, lost at the first hit that no shield stops.</summary>
public sealed partial class MPlayer_Controller : Component
{
    private const float BounceBack = 2,
        FirstArmedAfter = 0.5f;

    /// <summary>Units a second with the stick at its edge.</summary>
    public float maxspeed = 6;

    /// <summary>Where the field ends for the ship. The laser reaches to the right one.</summary>
    public SceneObject leftColl,
        rightColl;
    public SceneObject frontSpawner,
        backSpawner;

    /// <summary>What the laser hits, while its collider is on.</summary>
    public SceneObject laserGun;
    public Main_Controller main_Controller;

    /// <summary>Without exhaust.</summary>
    public bool end;
    public bool ringConnected;
    public Collider playerCollider;
    public Sprite playerRenderer;
    public Collider laserGunCollider;

    /// <summary>From a hit until the ship is armed again.</summary>
    public bool isDead;

    /// <summary>Hits do nothing.</summary>
    public bool invincible;

    private Vector2 _velocity;
    private ShipStick _stick;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        isDead = invincible = false;
        _stick = Object.Get<ShipStick>();
        After(FirstArmedAfter, setCollider);
        PlaneUtil.setLayer("AAA", Object);
        PlaneUtil.setLayer("AAA", laserGun);
    }

    public void OpenInvincible() => invincible = true;

    public void CloseInvincible() => invincible = false;

    public bool getDead() => isDead;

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

    /// <summary>Throws the ship back from a border that it crosses.</summary>
    public void setLimits()
    {
        var at = Position;
        if (at.X < leftColl.Position.X)
            at.X = leftColl.Position.X + BounceBack;
        if (at.X > rightColl.Position.X)
            at.X = rightColl.Position.X - BounceBack;
        if (at.Y > Field.TopBorderCollider.Position.Y)
            at.Y = Field.TopBorderCollider.Position.Y - BounceBack;
        if (at.Y < Field.BotBorderCollider.Position.Y)
            at.Y = Field.BotBorderCollider.Position.Y + BounceBack;
        Position = at;
    }

    /// <summary>The stick is asked in every frame: let go during a pause, it could not tell.</summary>
    private void Steer()
    {
        _velocity = _stick.Way * maxspeed;
        Position += _velocity * Clock.Delta;
    }

    private void Smoke()
    {
        const float PuffsAFrame = 0.5f;
        if (!end && _velocity.X > 0 && World.Chance.Next() < PuffsAFrame * Clock.Frames)
            PlaneUtil.CreateFire(backSpawner);
    }
}
