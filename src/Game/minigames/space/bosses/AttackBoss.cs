/*
 * Carries what the stage bosses share: hit points, the glide into place, hits and the death scene.
 * Start sets the hit points and holds the boss still; a subclass then calls GlideTo, whose end
 * sets canMove. Shots lower life in OnTriggerEnter until Die starts onDead, which blinks, hides
 * the boss and tells the main controller through Report. A subclass with its own Start must call
 * the base first, since that clears canMove and looks up bulletSpawner.
 */
namespace EmberWilds.SpaceShooter;

public abstract class AttackBoss : Component
{
    private const float EntrySeconds = 1,
        BlinkSeconds = 0.15f,
        LeaveSeconds = 0.1f;
    private const int Blinks = 10,
        Score = 50;

    /// <summary>The bosses' hit points by stage. The first boss keeps its own <see cref="life"/>.</summary>
    private static readonly float[] LifeOfStage = [0, 40, 55, 80, 125];

    public float life = 25;

    public float maxLife;

    public bool canMove = true;

    public bool isDead;

    public ShotController? bulletSpawner;

    protected static PlaneGameManager Field => PlaneGameManager.Instance!;

    /// <summary>The x of the place at which a boss waits, one unit before the right border.</summary>
    protected static float PostX => Field.RightCollider.Position.X - 1;

    protected override void Start()
    {
        // Stages beyond the table use its last entry: index 6 becomes 4 and gives 125 hit points.
        int stage = Math.Clamp(Field.mainController.GetStageIndex(), 0, LifeOfStage.Length - 1);
        if (stage > 0)
            life = LifeOfStage[stage];
        maxLife = life;
        canMove = isDead = false;
        bulletSpawner ??= Object.Find<ShotController>();
        Registry.SpaceGameWindow?.SetBossState(isActive: true);
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
    }

    protected void GlideTo(Vector2 place, Action arrive) =>
        World
            .Tweens.MoveLocal(Object, place, EntrySeconds)
            .Then(() =>
            {
                // A boss that was shot down during the glide must not start to move or fire when
                // it arrives.
                if (isDead)
                    return;
                canMove = true;
                arrive();
            });

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (isDead)
            return;
        // Shots are told apart by the names of their objects; anything else that touches the boss
        // costs it nothing.
        life -= other.Object.Name switch
        {
            "Basicbullet" => 1,
            "Rocket" or "AutoBullet" or "Laser" or "Ball" => 2,
            _ => 0,
        };
        if (life <= 0)
            Die();
        // Comes after Die, which sets life to 0, so the bar doesn't get a negative value from the
        // last hit.
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
    }

    private void Die()
    {
        life = 0;
        bulletSpawner?.StopShotRoutine();
        canMove = false;
        isDead = true;
        PlaneUtil.addScore(Score);
        Field.PlayAudio(ShooterSound.EnemyDies);
        World.Routines.Run(this, onDead());
    }

    private IEnumerator<float> onDead()
    {
        for (int i = 0; i < Blinks; i++)
        {
            Blink(Object, i);
            PlaneUtil.InvocateExplotions(Object, spread: 1);
            yield return BlinkSeconds;
        }
        bulletSpawner?.StopShotRoutine();
        PlaneUtil.LastExplotion(Object);
        Object.Active = false;
        // Runs on the main controller, because the boss's own object is inactive by now.
        Field.mainController.After(LeaveSeconds, () => Report(Object));
    }

    protected static void Report(SceneObject boss)
    {
        // The controller gets the object before it is destroyed.
        Field.mainController.OnBossDead(boss);
        boss.Destroy();
    }

    public static void Blink(SceneObject target, int turn)
    {
        // Even turns tint and odd turns restore white, so an even number of blinks ends in white.
        var tint = turn % 2 == 0 ? Colour.White with { G = 0.5f, B = 0.2f } : Colour.White;
        foreach (var picture in target.AllBelow<Drawable>())
            picture.Tint = tint;
    }
}
