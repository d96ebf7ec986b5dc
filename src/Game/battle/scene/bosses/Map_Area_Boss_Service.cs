namespace EmberWilds;

/// <summary>Runs the fight against a chapter's boss.</summary>
public partial class Map_Area_Boss_Service : Component, IAreaEvent
{
    /// <summary>The <see cref="ChapterBoss"/>, which chooses the opening and the hint at the exit.</summary>
    public int bossId;
    public int boss_exp;
    public Cinematic? Cinematics;

    /// <summary>Whether the hall is shown before the opening, while people still talk.</summary>
    public bool isHallShownFirst;

    /// <summary>Whether the player sees the hall go dark before the boss's last line.</summary>
    public bool isHallShownLast;

    /// <summary>The bosses of the fight.</summary>
    public V_Monster? boss,
        boss_2,
        boss_step_2;

    /// <summary>
    /// <see cref="isEnd"/> is true while no fight goes on. <see cref="isSkipMovie"/> chooses the short opening.
    /// </summary>
    public bool isEnd = true,
        isSkipMovie;

    public bool IsFightOn => !isEnd;

    private readonly Pursuers _pursuers = new();
    private static PassingWords PassingWords => Registry.CurrentMap.PassingWords;

    /// <summary>Where the boss fights; null for a boss who leaves without a fight.</summary>
    public SceneObject? Lair => bossId == ChapterBoss.Riders ? null : bossMovePoint ?? bossStartPoint;

    private Map_2_boss_train? Train => boss_map_2_train_about?.Get<Map_2_boss_train>();

    public void startBossBattle()
    {
        if (bossId == ChapterBoss.Riders)
            SetStage();
        else
            BringBosses();
        EnterBarrier?.Active = true;
        ExitBarrier?.Active = true;
        // Companions who are far behind would be left outside the shut gate
        Registry.Hero.GatherCompany();
        _pursuers.ShutOut();
        isEnd = false;
        Registry.CurrentMap.Fight.Hall = this;
        Show(close_arr, isShown: false);
        Registry.InControl = Guide.Scene;
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Registry.Hud.filmBars.Active = true;
        Audio_Util.stopAllMoveSound();
        isSkipMovie = HasHeardHim;
        if (!isSkipMovie)
            Embers.EndLastingAttacks();
        _hasSpoken = true;
        if (isSkipMovie ? bossId == ChapterBoss.Foundry : bossId != ChapterBoss.Spider)
            Audio_Util.Play("boss1_start_bg");
        TakePlaces();
        if (PassingWords.IsIdle)
            PlayOpening();
        else
            World.Routines.Run(this, OpenWhenAllHaveSpoken());
    }

    public void enableBossAI()
    {
        Rouse(boss);
        Registry.Hud.filmBars.Active = false;
        if (!IsFightOn)
            return; // the boss has been killed in the middle of his speech
        Registry.IsChapterWonOrBossEntering = false;
        _pursuers.ShutOut(); // more monsters may have come during the talk
    }

    public void checkBossEnd()
    {
        if (boss is { isDead: true } fallen && bossPb_step2 != null)
            BringSecondStage(fallen);
        CountDeath(ref boss);
        CountDeath(ref boss_2);
        CountDeath(ref boss_step_2);
        if (boss_dead_count == (HasToDieTwice ? 2 : 1))
            Win();
    }

    public void reset()
    {
        (boss_dead_count, isEnd) = (0, true);
        Registry.CurrentMap?.Fight.Hall = null;
        _pursuers.LetIn();
        EnterBarrier?.Active = false;
        foreach (var floor in boss_map_1_floor_arr.Append(boss_map_1_exit_floor).OfType<SceneObject>())
            floor.Get<M_bigPit_floor_fly_1>().reset();
        Announce.To(() => Train?.reset());
        ArmTrigger(true);
        Show(close_arr, isShown: true);
        Show(over_close_arr, isShown: true);
    }

    protected override void Start() => EnterBarrier?.Active = false;

    protected override void Update()
    {
        if (!IsFightOn)
            return;
        // A player who dies together with the boss wins only if he is revived on the spot. If he wakes elsewhere, a win
        // would move his save to the next map
        if (Registry.Hero.WakesElsewhere)
            boss = boss_2 = boss_step_2 = null;
        else if (!Registry.IsPlayerDead)
            checkBossEnd();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || Registry.IsPlayerDead || IsFightOn)
            return;
        ArmTrigger(false);
        startBossBattle();
    }

    private static void Show(SceneObject[] things, bool isShown)
    {
        foreach (var thing in things)
            thing.Active = isShown;
    }

    private static void Rouse(V_Monster? monster)
    {
        if (monster is not { isDead: false })
            return;
        monster.strikesFrom = monster.Clock.Now + MonsterWait.LeastAfterTalk;
        monster.Rouse();
    }

    private static void FlyIn(SceneObject floor) => floor.Get<M_bigPit_floor_fly_1>().startFly();

    private void ArmTrigger(bool isArmed) => Object.Find<Collider>()?.Enabled = isArmed;
}
