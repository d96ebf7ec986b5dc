namespace EmberWilds.SpaceShooter;

/// <summary>A drawer of the ledger, <see cref="AttackBoss_5"/>: flies on alone, turns to the ship and keeps letting chasers out.</summary>
public sealed class Enemy_Carrier_Controller : Component
{
    private const float CruiseSeconds = 2,
        FlashSeconds = 0.1f,
        BlinkSeconds = 0.15f,
        PopupSeconds = 2,
        MostSpread = 0.9f,
        PuffFrames = 14;
    private const int Blinks = 4,
        Score = 30;

    /// <summary>The hits that it still takes.</summary>
    public float life = 50;
    public SceneObject? player,
        backSpawner;

    /// <summary>Seconds between two launches.</summary>
    public float ratio = 5;

    /// <inheritdoc cref="ratio"/>
    public ref float LaunchSeconds => ref ratio;

    /// <summary>A launch is on its way.</summary>
    public bool go;

    /// <summary>It has left its boss behind.</summary>
    public bool step1;
    public bool activated;

    /// <summary>The screen's middle, to which it drifts.</summary>
    public Vector2 middle;

    /// <summary>Frames, of 35 a second, since its last puff of smoke.</summary>
    public float count;
    public Action<float>? onDamage;

    private bool _isDead;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start() => Init();

    public void Init()
    {
        middle = World.Camera.Position;
        player = Field.Player;
        Object.SetParent(Field.Environment);
        backSpawner = PlaneUtil.getChildFrom("BackSpawner", Object);
        After(CruiseSeconds, setStep1);
    }

    /// <summary>The ledger hears of each hit on it, for the bar that they share.</summary>
    public void SetCallBack(Action<float> callback) => onDamage = callback;

    public void setStep1() => step1 = true;

    public void setActive() => activated = true;

    protected override void Update()
    {
        if (Field.isPause)
            return;
        if (player is not { Exists: true } ship)
        {
            player = Field.Player;
            return;
        }
        if (step1)
        {
            PlaneUtil.LookAt2D(Object, ship, share: Clock.Delta);
            Position = PlaneUtil.StepTowards(Position, Position with { X = middle.X }, Clock.Delta);
            setActive();
        }
        else
            Position +=
                Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitX, Object.ToWorld)) * Clock.Delta;
        count += Clock.ThirtyFifthsPassed;
        if (count >= PuffFrames && backSpawner != null)
        {
            count = 0;
            PlaneUtil.CreateFire(backSpawner);
        }
        if (!activated || go)
            return;
        go = true;
        After(LaunchSeconds, InstantiateSmallEnemy);
    }

    /// <summary>One chaser of half size from each of its openings.</summary>
    public void InstantiateSmallEnemy()
    {
        go = false;
        if (player == null)
            return;
        foreach (var opening in Object.Children)
            if (
                PlaneUtil.Make(
                    EnemyTemplate.Small(Util.rndInt(1, 3)),
                    Field.FoesAndPickups,
                    opening.Position
                ) is
                { } made
            )
            {
                made.Name = "SmallEnemy";
                made.LocalScale = new(0.5f);
            }
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (_isDead || !Enabled)
            return;
        float damage = other.Object.Name switch
        {
            "Basicbullet" or "AutoBullet" => 1,
            "Rocket" => 2,
            "Laser" or "Ball" => 5,
            _ => 0,
        };
        if (other.Object.Name == "LeftCollider")
            Object.Destroy();
        if (damage == 0)
            return;
        PlaneUtil.HitColor(Object);
        After(FlashSeconds, NormalColor);
        onDamage?.Invoke(MathF.Min(damage, life));
        life -= damage;
        if (life <= 0)
            onDestroy();
    }

    /// <summary>The flash of a hit is over.</summary>
    public void NormalColor() => PlaneUtil.NormalColor(Object);

    public void onDestroy()
    {
        _isDead = true;
        PlaneUtil.InvocateSmallExplotions(Object, spread: Util.rndFloat(0, MostSpread));
        PlaneUtil.addScore(Score);
        Points.Show(Score, Position, PopupSeconds);
        World.Routines.Run(this, onDead());
    }

    private IEnumerator<float> onDead()
    {
        for (int i = 0; i < Blinks; i++)
        {
            AttackBoss.Blink(Object, i);
            yield return BlinkSeconds;
        }
        Object.Active = false;
        Object.Destroy();
    }
}
