namespace EmberWilds;

/// <summary>Runs the fight against a chapter's boss: shuts the arena, plays the opening, and opens the way on when he is dead.</summary>
public partial class Map_Area_Boss_Service : Component, IAreaEvent
{
    /// <summary>A <see cref="ChapterBoss"/>. Chooses the opening and the hint at the exit.</summary>
    public int bossId;

    /// <summary>Experience for his death.</summary>
    public int boss_exp;

    /// <summary>Moves the camera during the opening.</summary>
    public Cinematic? Cinematics;

    /// <summary>What is said on the way to him is about his hall, so it is shown meanwhile.</summary>
    public bool isHallShownFirst;

    /// <summary>What is hidden once it is won goes out before his eyes, while the boss has his last words.</summary>
    public bool isHallShownLast;

    /// <summary>Each is cleared once its death has been counted.</summary>
    public V_Monster? boss,
        boss_2,
        boss_step_2;

    /// <summary>No fight goes on; and: the openings are short, since he has heard the long one.</summary>
    public bool isEnd = true,
        isSkipMovie;

    /// <summary>The boss hasn't been beaten yet.</summary>
    public bool IsFightOn => !isEnd;

    private readonly Pursuers _pursuers = new();
    private static PassingWords PassingWords => Registry.CurrentMap.PassingWords;

    /// <summary>Where he fights; null for one who leaves without a fight. Some come down from above it.</summary>
    public SceneObject? Lair => bossId == ChapterBoss.Riders ? null : bossMovePoint ?? bossStartPoint;

    private Map_2_boss_train? Train => boss_map_2_train_about?.Get<Map_2_boss_train>();

    /// <summary>The arena shuts, the boss comes, and the opening begins.</summary>
    public void startBossBattle()
    {
        if (bossId == ChapterBoss.Riders)
            SetStage();
        else
            BringBosses();
        EnterBarrier?.Active = true;
        ExitBarrier?.Active = true;
        // Whoever trails behind him would be left before the shut gate
        Registry.Hero.GatherCompany();
        _pursuers.ShutOut();
        isEnd = false;
        Show(close_arr, isShown: false);
        Registry.InControl = Guide.Scene;
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Registry.Hud.filmBars.Active = true;
        Audio_Util.stopAllMoveSound();
        isSkipMovie = HasHeardHim;
        if (!isSkipMovie)
            Embers.EndLastingAttacks(); // a short opening is over before a trap that he has laid for him
        _hasSpoken = true;
        if (isSkipMovie ? bossId == ChapterBoss.Foundry : bossId != ChapterBoss.Spider)
            Audio_Util.Play("boss1_start_bg");
        TakePlaces();
        if (PassingWords.IsIdle)
            PlayOpening();
        else
            World.Routines.Run(this, OpenWhenAllHaveSpoken());
    }

    /// <summary>The opening is over: the boss fights from now on.</summary>
    public void enableBossAI()
    {
        Rouse(boss);
        Registry.Hud.filmBars.Active = false; // some speak on while they come nearer
        if (!IsFightOn)
            return; // he has fallen in the middle of his speech
        Registry.IsChapterWonOrBossEntering = false;
        _pursuers.ShutOut(); // more may have come during the talk
    }

    /// <summary>Ends the fight if he is dead, or brings his second stage.</summary>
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
        // A player who falls with the boss wins only if he is revived on the spot: the win moves his save to the next map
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

    /// <summary>The monster fights from now on, but leaves the player a moment.</summary>
    private static void Rouse(V_Monster? monster)
    {
        if (monster is not { isDead: false })
            return;
        monster.strikesFrom = monster.Clock.Now + MonsterWait.LeastAfterTalk;
        monster.Rouse();
    }

    /// <summary>A plate of the floor comes to its place.</summary>
    private static void FlyIn(SceneObject floor) => floor.Get<M_bigPit_floor_fly_1>().startFly();

    private void ArmTrigger(bool isArmed) => Object.Find<Collider>()?.Enabled = isArmed;
}
