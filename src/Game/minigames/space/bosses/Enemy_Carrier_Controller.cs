/*
 * Drives one carrier from its release to its end. Init takes it off the wheel; it flies straight
 * ahead for two seconds, then setStep1 makes it turn to the ship, drift to the camera's x and
 * launch small enemies again and again. Hits lower its own life and pass through onDamage to the
 * last boss's bar. When life runs out, onDestroy starts the blinking, after which the object is
 * destroyed; AttackBoss_5 waits for that before it goes on.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A carrier on the wheel of the last boss, <see cref="AttackBoss_5"/>.</summary>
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

    public float life = 50;
    public SceneObject? player,
        backSpawner;
    public float ratio = 5;

    /// <summary>
    /// A second name for ratio, by reference: writing to one changes the other.
    /// </summary>
    public ref float LaunchSeconds => ref ratio;

    /// <summary>
    /// True while a launch is pending, so that Update doesn't schedule another in each frame.
    /// </summary>
    public bool go;

    public bool step1;
    public bool activated;

    public Vector2 middle;

    /// <summary>The time since the last puff of fire, in units of 1/35 of a second.</summary>
    public float count;
    public Action<float>? onDamage;

    private bool _isDead;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start() => Init();

    public void Init()
    {
        middle = World.Camera.Position;
        player = Field.Player;
        // From here on the carrier neither turns with the wheel nor is destroyed with it.
        Object.SetParent(Field.Environment);
        backSpawner = PlaneUtil.getChildFrom("BackSpawner", Object);
        After(CruiseSeconds, setStep1);
    }

    public void SetCallBack(Action<float> callback) => onDamage = callback;

    public void setStep1() => step1 = true;

    public void setActive() => activated = true;

    protected override void Update()
    {
        if (Field.isPause)
            return;
        // Without a ship the carrier stands still, launches nothing new and looks for the ship
        // again in the next frame.
        if (player is not { Exists: true } ship)
        {
            player = Field.Player;
            return;
        }
        if (step1)
        {
            PlaneUtil.LookAt2D(Object, ship, share: Clock.Delta);
            // Moves only x, by one unit a second, and keeps the height.
            Position = PlaneUtil.StepTowards(Position, Position with { X = middle.X }, Clock.Delta);
            setActive();
        }
        else
            Position +=
                Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitX, Object.ToWorld)) * Clock.Delta;
        count += Clock.ThirtyFifthsPassed;
        // 14 units of 1/35 of a second leave 0.4 seconds between puffs.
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

    public void InstantiateSmallEnemy()
    {
        // Cleared before the check for the ship, so that a launch that is skipped doesn't block
        // the later ones.
        go = false;
        if (player == null)
            return;
        // Each child of the carrier marks a place where one small enemy appears, if Make returns
        // one.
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
        // Reaching the left border ends the carrier without score, blinking or a damage report.
        if (other.Object.Name == "LeftCollider")
            Object.Destroy();
        if (damage == 0)
            return;
        PlaneUtil.HitColor(Object);
        After(FlashSeconds, NormalColor);
        // Capped so that the boss's bar loses no more than this carrier had: a Laser hit of 5 at
        // life 3 reports 3. It must run before life is lowered.
        onDamage?.Invoke(MathF.Min(damage, life));
        life -= damage;
        if (life <= 0)
            onDestroy();
    }

    public void NormalColor() => PlaneUtil.NormalColor(Object);

    public void onDestroy()
    {
        // Keeps further hits from scoring again during the 0.6 seconds of blinking.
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
