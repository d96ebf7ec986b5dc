namespace EmberWilds.SpaceShooter;

/// <summary>The last train: its head hunts the ship, its cars follow, and each of them can be hit.</summary>
public sealed class Serpent : AttackBoss
{
    public enum StartSide
    {
        Left,
        Right,
        Top,
        Bottom,
        Fixed,
    }

    public sealed class BodySettings
    {
        public SceneObject? template;
        public int count;

        /// <summary>Units between two cars.</summary>
        public float space = 0.4f;
    }

    public StartSide startPosition = StartSide.Right;
    public bool tagetPlayer = true;

    /// <summary>Share of the way to its target that the head turns in a second.</summary>
    public float rotationSpeed = 1;

    /// <summary>Units a second.</summary>
    public float speed = 1;
    public BodySettings bodySettings = new();
    public SceneObject? tail;

    /// <summary>Units between the tail and the last car.</summary>
    public float tailSpace = 0.36f;

    /// <summary>It looks for the ship anew when its target is this near.</summary>
    public float recalculatedistance = 0.25f;

    /// <summary>How far out it enters when <see cref="bounds"/> aren't given: 1 = at the edge of the screen.</summary>
    public float autoboundsMultiplier = 1;

    /// <summary>Half the size of the place outside of which it enters; 0 0 = what the camera shows.</summary>
    public Vector2 bounds;
    public SceneObject? headRender;

    private readonly List<SerpentBody> _bodyParts = [];
    private SceneObject? _target,
        _cars;
    private BulletSpawner? _spawner;
    private bool _isReported;

    /// <summary>Only now: the head is put into its place after it was made, and its cars begin where it is.</summary>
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

    private void CoupleCars()
    {
        _cars = new SceneObject(World, "cars", Field.FoesAndPickups);
        var ahead = Object;
        for (int i = 0; i < bodySettings.count && bodySettings.template is { } car; i++)
            ahead = Couple(car.Clone(_cars), ahead, bodySettings.space);
        if (tail != null)
        {
            tail.SetParent(_cars);
            Couple(tail, ahead, tailSpace);
        }
    }

    private SceneObject Couple(SceneObject car, SceneObject ahead, float space)
    {
        car.Position = Position;
        car.Active = true;
        var part = AddPart(car);
        (part.head, part.distanceToHead) = (ahead, space);
        return car;
    }

    private SerpentBody AddPart(SceneObject part)
    {
        var body = part.Add(new SerpentBody());
        body.SetColliderEvent(onColliderHit);
        _bodyParts.Add(body);
        return body;
    }

    public void _SetStartPosition()
    {
        const float BeyondEdge = 0.5f; // units outside of the screen
        var place = _RandomPosition();
        Position = startPosition switch
        {
            StartSide.Left => new(-BeyondEdge - bounds.X, place.Y),
            StartSide.Right => new(BeyondEdge + bounds.X, place.Y),
            StartSide.Top => new(place.X, BeyondEdge + bounds.Y),
            _ => new(place.X, -BeyondEdge - bounds.Y),
        };
    }

    public Vector2 _RandomPosition() =>
        new(Util.rndFloat(-bounds.X, bounds.X), Util.rndFloat(-bounds.Y, bounds.Y));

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

    /// <summary>Its parts tell it of their hits.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other) { }

    /// <param name="collider">What has hit one of its parts; null once a part has burst.</param>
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

    /// <summary>The first part that is gone takes all others with it.</summary>
    private void End()
    {
        if (_isReported)
            return;
        _isReported = true;
        _cars?.Destroy();
        Report(Object);
    }
}
