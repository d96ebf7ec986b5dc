/*
 * Starts a boss's fight when the player walks into the trigger, and follows it to the end if it is
 * the forest's boss. startBossBattle spawns the monster, then lets the branch for bossType set its
 * health and, outside the forest, a clock. Update serves the forest alone: it looks for the boss's
 * death and otherwise keeps his wounds saved.
 */
namespace EmberWilds;

/// <summary>Runs the fight against a mode's boss.</summary>
public partial class Normal_Boss_Service : Component, IAreaEvent
{
    /// <summary>The values of <see cref="bossType"/>.</summary>
    public const int Forest = 1,
        WorldBoss = 2,
        Timed = 3;
    /// <summary>
    /// The second value is 95% of the first, the same share as the limit in WorldBossHealth; change
    /// them together, or the health will jump between hours 2 and 3.
    /// </summary>
    private const long EndlessHealth = 100_000_000,
        HealthOfFreshWorldBoss = 95_000_000;
    private static readonly Colour ClockOfAFight = Colour.FromBytes(255, 91, 43);

    private const float SpeaksAfterSeconds = 4;

    public int bossType = Forest;
    public SceneObject bossStartPoint,
        bossPb;
    public string boss_key = "";
    public SceneObject? over_open;
    /// <summary>
    /// Null before the fight and again after the forest boss's death has been dealt with.
    /// </summary>
    public V_Monster? vMonster;

    /// <summary><see cref="isSaveDate"/> says whether the boss's wounds were saved at the player's death.</summary>
    public bool isEnd,
        isSpawnBoss,
        isSaveDate;

    /// <summary>
    /// Start calls this too, so a new scene and a reset one both begin with the trigger armed.
    /// </summary>
    public void reset()
    {
        start_open?.Active = false;
        isEnd = false;
        Object.Find<Collider>()?.Enabled = true;
    }

    public void startBossBattle()
    {
        const int levelsPerDay = 5;
        // A second call would spawn another boss and set up the fight again.
        if (isSpawnBoss)
            return;
        isSpawnBoss = true;
        vMonster = UltimatePool.spawn(bossPb)!.Get<V_Monster>();
        vMonster.Position = bossStartPoint.Position;
        if (Found?.data is { } found)
            vMonster.Figure.Kind = found.Figure;
        // In the forest each day adds five levels: a player of level 20 on day 3 meets a boss of
        // level 35. Elsewhere the boss has the player's level.
        int level =
            Registry.Player.curLevel + (bossType == Forest ? levelsPerDay * Registry.ForestDayInFight : 0);
        // Comes before the branches below, because they replace the health in the monster's stats.
        vMonster.setMonsterObj(MonsterType.BigBoss, level, boss_key);
        isEnd = false;
        if (bossType == Forest)
            StartForest(vMonster.Stats);
        else if (bossType == WorldBoss)
            StartWorldBoss(vMonster.Stats);
        else
            StartTimed(vMonster.Stats);
        // Speaker is read when the timer fires, not now, so a guild boss's words follow the
        // window's choice at that moment.
        After(SpeaksAfterSeconds, () => ShowAlertMsg.OpenFightOf(Speaker));
    }

    /// <summary>The guild's boss that is fought here; null for other bosses.</summary>
    private GuildOperateBoss? Found =>
        bossType == Timed ? Registry.GuildWindows?.GuildBossWindow.curShowBoss : null;

    /// <summary>The key of the boss's words.</summary>
    private string Speaker => Found is { } found ? $"guild_boss_{found.bossId}" : boss_key;

    public void checkBossEnd()
    {
        if (vMonster is not { isDead: true })
            return;
        // Emptying the field makes the win happen once, since the test above also turns away null.
        vMonster = null;
        over_open?.Active = true;
        isEnd = Registry.IsChapterWonOrBossEntering = true;
        saveBossHp(isDead: true);
        bool isLast = Registry.Hud.WorldMap.checkForstHasOver();
        ChapterWin.Celebrate(hud => hud.ShowGuardianBeaten(isLast));
        Registry.Hud.hideBossHpBar();
        Registry.Hud.StopMapClock();
        Registry.Account.ForestBossesBeaten++;
        SaveUtil.SaveLumberCamp();
        Registry.Player.NewYearEvent.CountDeed(NewYearQuestKind.BeatForestGuardian);
    }

    protected override void Start() => reset();

    protected override void Update()
    {
        // The other kinds of boss get no check for a win and no saved wounds here.
        if (bossType != Forest || isEnd || !Registry.IsInForest)
            return;
        // A player who has died can't open the boss's reward box any more, so his fight isn't won
        if (!Registry.IsPlayerDead)
            checkBossEnd();
        // Asked again because checkBossEnd may have just ended the fight, and then there are no
        // wounds left to keep.
        if (!isEnd)
            KeepHealthSaved();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || Registry.IsPlayerDead)
            return;
        // Switched off before the start, so walking in again does nothing until reset arms it.
        mine.Enabled = false;
        startBossBattle();
    }

    private static void StartTimed(MonsterObj stats)
    {
        stats.maxHp = stats.curHp = EndlessHealth;
        StartClock(seconds: 20);
        Registry.Hud.ShowStatusLine("剩余战斗时长: 20秒！", hidesAfterSeconds: 5);
    }

    /// <summary>
    /// Serves the timed fight with 20 s and the world boss's with 120 s. The messages shown to the
    /// player name these lengths in their text, so change both together.
    /// </summary>
    private static void StartClock(float seconds)
    {
        Registry.Hud.ModeSecondsLeft = seconds;
        Registry.Hud.map_time_label_tween?.Rewind();
        Registry.Hud.MapClock?.Object.Active = true;
        Registry.Hud.MapClock?.Tint = ClockOfAFight;
    }
}
