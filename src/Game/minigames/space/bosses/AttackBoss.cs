namespace EmberWilds.SpaceShooter;

/// <summary>What all bosses share: hit points on the boss bar, hits, and the long death.</summary>
public abstract class AttackBoss : Component
{
    private const float EntrySeconds = 1,
        BlinkSeconds = 0.15f,
        LeaveSeconds = 0.1f;
    private const int Blinks = 10,
        Score = 50;

    /// <summary>Hit points from the second stage on; the first boss has its own.</summary>
    private static readonly float[] LifeOfStage = [0, 40, 55, 80, 125];

    /// <summary>The hits that it still takes.</summary>
    public float life = 25;

    /// <summary>The hits that it takes in all.</summary>
    public float maxLife;

    /// <summary>Its own movement runs.</summary>
    public bool canMove = true;

    /// <summary>It is dying, and nothing touches it any more.</summary>
    public bool isDead;

    /// <summary>Its patterns of shots.</summary>
    public ShotController? bulletSpawner;

    protected static PlaneGameManager Field => PlaneGameManager.Instance!;

    /// <summary>A boss waits one unit before the right border.</summary>
    protected static float PostX => Field.RightCollider.Position.X - 1;

    protected override void Start()
    {
        int stage = Math.Clamp(Field.mainController.GetStageIndex(), 0, LifeOfStage.Length - 1);
        if (stage > 0)
            life = LifeOfStage[stage];
        maxLife = life;
        canMove = isDead = false;
        bulletSpawner ??= Object.Find<ShotController>();
        Registry.SpaceGameWindow?.SetBossState(isActive: true);
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
    }

    /// <summary>It flies there, and may move by itself from then on.</summary>
    protected void GlideTo(Vector2 place, Action arrive) =>
        World
            .Tweens.MoveLocal(Object, place, EntrySeconds)
            .Then(() =>
            {
                if (isDead)
                    return;
                canMove = true;
                arrive();
            });

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (isDead)
            return;
        life -= other.Object.Name switch
        {
            "Basicbullet" => 1,
            "Rocket" or "AutoBullet" or "Laser" or "Ball" => 2,
            _ => 0,
        };
        if (life <= 0)
            Die();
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
        Field.mainController.After(LeaveSeconds, () => Report(Object));
    }

    /// <summary>Once for each boss, when nothing is seen of it any more.</summary>
    protected static void Report(SceneObject boss)
    {
        Field.mainController.OnBossDead(boss);
        boss.Destroy();
    }

    /// <summary>Between the colour of a hit and its own.</summary>
    public static void Blink(SceneObject target, int turn)
    {
        var tint = turn % 2 == 0 ? Colour.White with { G = 0.5f, B = 0.2f } : Colour.White;
        foreach (var picture in target.AllBelow<Drawable>())
            picture.Tint = tint;
    }
}
