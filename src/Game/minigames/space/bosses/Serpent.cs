namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the fourth stage, a train. Each of its cars can be hit.</summary>
public sealed partial class Serpent : AttackBoss
{
    public bool tagetPlayer = true;

    /// <summary>How fast the head turns to its target: the share of the missing angle that it covers in a second.</summary>
    public float rotationSpeed = 1;

    /// <summary>In units a second.</summary>
    public float speed = 1;

    /// <summary>In units. When its target is this near, the head looks for the ship anew.</summary>
    public float recalculatedistance = 0.25f;

    public SceneObject? headRender;

    private readonly List<SerpentBody> _bodyParts = [];
    private SceneObject? _target,
        _cars;
    private BulletSpawner? _spawner;
    private bool _isReported;

    /// <summary>Couples the cars to the head. In Awake the head doesn't have its place yet.</summary>
    protected override void Start()
    {
        base.Start();
        if (bounds == default)
            bounds = World.Camera.HalfSize * autoboundsMultiplier;
        if (startPosition != StartSide.Fixed)
            _SetStartPosition();
        _spawner = Object.Find<BulletSpawner>();
        CoupleCars();
        if (headRender != null)
            AddPart(headRender);
    }

    protected override void Update()
    {
        if (life <= 0 || Field.isPause)
            return;
        if (_target is not { Exists: true })
            _target = Field.Player;
        PlaneUtil.LookAt2D(Object, _target, share: Clock.Delta * rotationSpeed);
        var (sin, cos) = MathF.SinCos(Object.Angle * MathF.PI / 180);
        Position += new Vector2(cos, sin) * (speed * Clock.Delta);
        if (tagetPlayer && Vector2.Distance(Position, _target.Position) < recalculatedistance)
            _target = Field.Player;
    }

    /// <summary>Does nothing: the train's parts report their hits themselves.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other) { }

    /// <param name="collider">What has hit one of the train's parts; null once a part has burst.</param>
    public void onColliderHit(Collider? collider)
    {
        if (collider == null)
        {
            End();
            return;
        }
        if (life <= 0)
            return;
        const float damageOfPlainBullet = 0.4f,
            damageOfOtherShots = 2;
        life = MathF.Max(
            0,
            life - (collider.Object.Name == "Basicbullet" ? damageOfPlainBullet : damageOfOtherShots)
        );
        if (life == 0)
        {
            if (_spawner != null)
                _spawner.count = 0;
            _bodyParts.ForEach(static part => part.SetStatus(isWhole: false));
            _target = null;
        }
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
    }

    /// <summary>Removes the whole train once one of its parts has burst.</summary>
    private void End()
    {
        if (_isReported)
            return;
        _isReported = true;
        _cars?.Destroy();
        Report(Object);
    }
}
