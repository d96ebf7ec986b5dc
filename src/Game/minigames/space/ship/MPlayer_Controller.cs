/*
 * Steers the ship by the stick and keeps it within the playing field. Start schedules the moment
 * from which the ship can be hit; Update then blinks, steers, bounces and smokes, in this order.
 * Steering and bouncing share _wayBack: an axis on which the ship is being sent back doesn't obey
 * the stick. isDead stops all but the blinking, and a pause stops that too.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The player's ship.</summary>
public sealed partial class MPlayer_Controller : Component
{
    private const float BounceBack = 2,
        FirstHittableAfter = 0.5f;

    /// <summary>In units a second.</summary>
    public float maxspeed = 6;

    /// <summary>The left and the right border of the playing field.</summary>
    public SceneObject leftColl,
        rightColl;

    public SceneObject frontSpawner;

    public SceneObject backSpawner;
    public SceneObject laserGun;

    public Main_Controller main_Controller;

    /// <summary>Stops the exhaust.</summary>
    public bool end;
    public bool ringConnected;

    /// <summary>Switched off when a ship is lost, until the new ship can be hit.</summary>
    public Collider playerCollider;
    public Sprite playerRenderer;

    public Collider laserGunCollider;

    /// <summary>True from a hit until the new ship can be hit.</summary>
    public bool isDead;

    public bool invincible;

    /// <summary>In units a second.</summary>
    private Vector2 _velocity;

    /// <summary>
    /// What is left of the way back into the field; 0 on an axis leaves it to the stick.
    /// </summary>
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

    public bool getDead() => isDead;

    /// <summary>
    /// The collider stays as it is, so a ship that still blinks can steer again but can't be hit
    /// yet.
    /// </summary>
    public void LifeDown() => isDead = false;

    protected override void Update()
    {
        if (Field.isPause)
            return;
        // Comes before the test of isDead, since a lost ship has to blink.
        Blink();
        if (isDead)
            return;
        Steer();
        setLimits();
        Smoke();
    }

    public void setLimits()
    {
        // Measured only when no way is left: the ship goes on inwards after it has crossed the
        // border again, until it is 2 units inside.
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

    /// <summary>
    /// With the left border at -10 and the ship at -10.5 the way is 2.5, which ends at -8.
    /// </summary>
    private static float WayBack(float at, float low, float high) =>
        at < low ? low + BounceBack - at
        : at > high ? high - BounceBack - at
        : 0;

    /// <summary>
    /// Fast at first and slower near the end: a way of 2.5 begins at 33 units a second. Slowest and
    /// the clamp let the way end at exactly 0, which the tests for 0 need.
    /// </summary>
    private float NextPiece(float way)
    {
        const float Slowest = 3,
            Eagerness = 12;
        float step = (Slowest + Eagerness * MathF.Abs(way)) * Clock.Delta;
        return Math.Clamp(way, -step, step);
    }

    /// <summary>Moves the ship by the stick.</summary>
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
        // The chance grows with the frame's length, 0.5 for 1/35 of a second and 0.25 for 1/70, so
        // the frame rate hardly changes how thick the smoke is.
        if (!end && _velocity.X > 0 && World.Chance.Next() < PuffsAThirtyFifth * Clock.ThirtyFifthsPassed)
            PlaneUtil.CreateFire(backSpawner);
    }
}
