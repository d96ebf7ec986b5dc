using System.Globalization;

namespace EmberWilds;

/// <summary>Runs the fight against a mode's boss: the forest's, who keeps his wounds, or one who is fought against the clock.</summary>
public class Normal_Boss_Service : Component, IAreaEvent
{
    /// <summary>The kinds of <see cref="bossType"/>.</summary>
    public const int Forest = 1,
        WorldBoss = 2,
        Timed = 3;
    private const long EndlessHealth = 100_000_000,
        HealthOfFreshWorldBoss = 95_000_000;
    private const float SaveEverySeconds = 3;
    private static readonly Colour ClockOfAFight = Colour.FromBytes(255, 91, 43);

    /// <summary>The save rounds anything less to nothing, and he would count as beaten.</summary>
    private const float LeastSavedHealth = 0.0001f;

    /// <summary>By then the hero has said what he thinks of the place.</summary>
    private const float SpeaksAfterSeconds = 4;

    public int bossType = Forest;
    public SceneObject bossStartPoint,
        bossPb;
    public string boss_key = "";

    /// <summary>Shown when the world boss's fight starts.</summary>
    public SceneObject? start_open;

    /// <summary>Shown when the forest's boss dies.</summary>
    public SceneObject? over_open;
    public V_Monster? vMonster;

    /// <summary>He is beaten; he has come; his wounds were saved as the player fell.</summary>
    public bool isEnd,
        isSpawnBoss,
        isSaveDate;

    /// <summary>Real seconds until his wounds are saved again.</summary>
    public float timeTip = SaveEverySeconds;

    /// <summary>The world boss looks more worn with each hour of the day.</summary>
    public static long WorldBossHealth(int hour)
    {
        const float leftAtMidnight = 0.05f,
            fresh = 0.95f;
        float share = hour / -24f + 1 + leftAtMidnight;
        return share > fresh ? HealthOfFreshWorldBoss : (long)MathF.Ceiling(share * EndlessHealth);
    }

    public void reset()
    {
        start_open?.Active = false;
        isEnd = false;
        Object.Find<Collider>()?.Enabled = true;
    }

    /// <summary>Brings the boss, once.</summary>
    public void startBossBattle()
    {
        const int levelsPerDay = 5;
        if (isSpawnBoss)
            return;
        isSpawnBoss = true;
        vMonster = UltimatePool.spawn(bossPb)!.Get<V_Monster>();
        vMonster.Position = bossStartPoint.Position;
        if (Found?.data is { } found)
            vMonster.Figure.Kind = found.Figure;
        int level =
            Registry.Player.curLevel + (bossType == Forest ? levelsPerDay * Registry.ForestDayInFight : 0);
        vMonster.setMonsterObj(MonsterType.BigBoss, level, boss_key);
        isEnd = false;
        if (bossType == Forest)
            StartForest(vMonster.Stats);
        else if (bossType == WorldBoss)
            StartWorldBoss(vMonster.Stats);
        else
            StartTimed(vMonster.Stats);
        After(SpeaksAfterSeconds, () => ShowAlertMsg.OpenFightOf(Speaker));
    }

    /// <summary>The one of the guild that is fought here; null for the others.</summary>
    private GuildOperateBoss? Found =>
        bossType == Timed ? Registry.GuildWindows?.GuildBossWindow.curShowBoss : null;

    /// <summary>The bosses of the guild share a record, but each kind has its own words.</summary>
    private string Speaker => Found is { } found ? $"guild_boss_{found.bossId}" : boss_key;

    public void checkBossEnd()
    {
        if (vMonster is not { isDead: true })
            return;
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

    public void saveBossHp(bool isDead)
    {
        if (isDead)
            Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] = 0;
        else if (vMonster?.Stats is { } stats)
            Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] = Math.Max(
                LeastSavedHealth,
                (float)stats.curHp / stats.maxHp
            );
        SaveUtil.SaveForest();
    }

    protected override void Start() => reset();

    protected override void Update()
    {
        if (bossType != Forest || isEnd || !Registry.IsInForest)
            return;
        // Who has fallen before him can't open his box any more
        if (!Registry.IsPlayerDead)
            checkBossEnd();
        if (!isEnd)
            KeepHealthSaved();
    }

    private void KeepHealthSaved()
    {
        timeTip -= Clock.RealDelta;
        if (timeTip <= 0)
        {
            timeTip = SaveEverySeconds;
            saveBossHp(isDead: false);
        }
        if (Registry.IsPlayerDead && !isSaveDate)
        {
            isSaveDate = true;
            saveBossHp(isDead: false);
        }
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || Registry.IsPlayerDead)
            return;
        mine.Enabled = false;
        startBossBattle();
    }

    private static void StartForest(MonsterObj stats)
    {
        const int toughness = 5;
        // His level runs far ahead of the player's, but his health must fit the three minutes that a day gives
        var ofPlayer = GdeRootUtil.getRootData<GDEMonsterRootData>("lv_" + Registry.Player.curLevel)!;
        stats.maxHp = toughness * long.Parse(ofPlayer.hp_forest, CultureInfo.InvariantCulture);
        stats.RenewShield();
        stats.curHp = (long)
            MathF.Ceiling(Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] * stats.maxHp);
        stats.SkipPastShields();
        Registry.Hud.showBossHpBar();
        Registry.Hud.setBossHpProVal((float)stats.curHp / stats.maxHp);
    }

    private static void StartTimed(MonsterObj stats)
    {
        stats.maxHp = stats.curHp = EndlessHealth;
        StartClock(seconds: 20);
        Registry.Hud.ShowStatusLine("剩余战斗时长: 20秒！", hidesAfterSeconds: 5);
    }

    private static void StartClock(float seconds)
    {
        Registry.Hud.ModeSecondsLeft = seconds;
        Registry.Hud.map_time_label_tween?.Rewind();
        Registry.Hud.MapClock?.Object.Active = true;
        Registry.Hud.MapClock?.Tint = ClockOfAFight;
    }

    private void StartWorldBoss(MonsterObj stats)
    {
        start_open?.Active = true;
        WayAhead.StopLeadingTo(bossStartPoint);
        Registry.Hero.GatherCompany(); // what opens is a barrier behind him
        Registry.Hud.showAlertTxt("开始挑战世界首领，生存2分钟可获得紫色配件箱", seconds: 6);
        (stats.maxHp, stats.curHp) = (EndlessHealth, WorldBossHealth(Registry.LastServerTime.Hour));
        Registry.Account.WorldBossFightsLeft = 0;
        SaveUtil.saveWorldBossInfo();
        StartClock(seconds: 120);
        CountWorldBossFight();
        Registry.Hud.ShowStatusLine("剩余战斗时长: 2分钟！", hidesAfterSeconds: 8);
        Registry.Hud.showBossHpBar();
        Registry.Hud.setBossHpProVal((float)stats.curHp / stats.maxHp); // or half of him would seem to go with the first shot
        Object.Parent?.Child("boss_rank_sys")?.Active = false;
        Object.Parent?.Child("npc")?.Active = false;
    }

    private static void CountWorldBossFight()
    {
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.WorldBossFight);
        Registry.Player.OwnRank.CountDeed(RankRule.WorldBoss);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.WorldBoss);
        MyHttpUtil.updateLog(LogKind.WorldBoss, "挑战世界首领1次");
    }
}
