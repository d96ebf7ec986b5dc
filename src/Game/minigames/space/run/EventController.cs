/*
 * Lets a wave into the field in a fixed order: stars, shells, small enemies, then the boss once no
 * enemy is left. After Activate, Update takes one enemy off its count and Call plans its entry,
 * with calling holding back the next until LetIn or LetBossIn has run. The created object is
 * handed to the main controller. ReStart puts back the counts that Start saved.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A point on the bar that shows the way through a stage. When the ship's icon reaches it, enemies enter one by one.</summary>
public sealed class EventController : Component
{
    private const float ShellDelays = 2,
        SmallDelays = 0.5f;

    public int star_enemies = 6,
        shell_enemies = 5,
        small_enemies = 20;

    /// <summary>Counted from 0.</summary>
    public int mapIndex;
    public bool boss;
    public float delay = 1;

    public bool activated;

    public Vector2 aux;

    public SceneObject? a,
        b;

    public bool calling;
    public int originStar,
        originShell,
        originSmall;
    public bool originBoss;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    /// <summary>
    /// Belongs before Start, which saves these counts for ReStart; a later call would be undone by
    /// the next restart.
    /// </summary>
    public void Fill(int index, Wave wave, bool hasBoss)
    {
        mapIndex = index;
        (star_enemies, shell_enemies, small_enemies) = (wave.Stars, wave.Shells, wave.SmallOnes);
        boss = hasBoss;
    }

    protected override void Start()
    {
        (a, b) = (Field.RightA, Field.RightB);
        aux.X = a.Position.X;
        (originStar, originShell, originSmall, originBoss) = (
            star_enemies,
            shell_enemies,
            small_enemies,
            boss
        );
    }

    /// <summary>
    /// Also sends a pickup: a gift for odd indexes, such as 1, and a weapon for even ones, such as
    /// 0.
    /// </summary>
    public void Activate()
    {
        activated = true;
        calling = false;
        Field.mainController.CreateBuff(mapIndex % 2 == 1 ? PickupKind.Gift : PickupKind.Weapon);
    }

    /// <summary>
    /// Leaves the point inactive, so nothing enters until Activate is called again.
    /// </summary>
    public void ReStart()
    {
        activated = calling = false;
        (star_enemies, shell_enemies, small_enemies, boss) = (
            originStar,
            originShell,
            originSmall,
            originBoss
        );
    }

    protected override void Update()
    {
        if (!activated || calling || Field.isPause)
            return;
        if (TakeOne(ref star_enemies))
            Call(delay, CreateEnemYStar);
        else if (TakeOne(ref shell_enemies))
            Call(delay * ShellDelays, CreateEnemYShell);
        else if (TakeOne(ref small_enemies))
            Call(delay * SmallDelays, CreateSmallEnemy);
        else if (boss && Field.mainController.GetEnemyCount() == 0)
        {
            // Cleared when the entry is planned, so the boss is called only once.
            boss = false;
            Call(delay * SmallDelays, CreateBossEnemy);
        }
    }

    /// <summary>
    /// The upper limit is one past the last kind, here and in the two methods below: 5 for star
    /// kinds 1 to 4.
    /// </summary>
    public void CreateEnemYStar() => LetIn(EnemyTemplate.Star(Util.rndInt(1, 5)));

    public void CreateEnemYShell() => LetIn(EnemyTemplate.Shell(Util.rndInt(1, 8)));

    public void CreateSmallEnemy() => LetIn(EnemyTemplate.Small(Util.rndInt(1, 6)));

    public void CreateBossEnemy()
    {
        Field.PlayAudio(ShooterSound.BossEnters);
        // The stage index counts from 0 and the boss templates from 1, so index 0 gives
        // AttackBoss_1.
        LetBossIn(EnemyTemplate.Boss(Field.mainController.GetStageIndex() + 1));
    }

    private void LetBossIn(string template)
    {
        // Cleared before the template is made, so the wave goes on even if nothing could be
        // created. A boss enters at the camera's height instead of the random one in aux.
        calling = false;
        if (
            PlaneUtil.Make(template, Field.FoesAndPickups, aux with { Y = World.Camera.Position.Y }) is
            { } made
        )
            Field.mainController.AddBoss(made);
    }

    private void LetIn(string template)
    {
        calling = false;
        if (PlaneUtil.Make(template, Field.FoesAndPickups, aux) is { } made)
            Field.mainController.AddEnemy(made);
    }

    private static bool TakeOne(ref int left)
    {
        if (left <= 0)
            return false;
        left--;
        return true;
    }

    private void Call(float seconds, Action release)
    {
        calling = true;
        // One shared position is enough, as calling lets only one entry wait at a time. The height
        // lies between b, the lower limit, and a, the upper one.
        aux = new(a!.Position.X, Util.rndFloat(b!.Position.Y, a.Position.Y));
        After(seconds, release);
    }
}
