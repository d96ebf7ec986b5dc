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

    /// <summary>Where the boss stands when he comes in.</summary>
    public SceneObject bossStartPoint;

    /// <summary>The boss's template, or the rider himself, who only talks.</summary>
    public SceneObject bossPb;

    /// <summary>Where the second boss stands, or the rider who flies off.</summary>
    public SceneObject? bossStartPoint_2;

    /// <summary>Where the boss walks to during the opening.</summary>
    public SceneObject? bossMovePoint;

    /// <summary>Where he jumps or flies to during the opening.</summary>
    public SceneObject? bossJumpPoint1;

    /// <summary>Where he jumps to after that.</summary>
    public SceneObject? bossJumpPoint2;

    /// <summary>The second boss's template, or the rider who flies off.</summary>
    public SceneObject? bossPb_2;

    public SceneObject? bossPb_step2;
    public string boss_key = "",
        boss_key_2 = "",
        boss_key_step_2 = "";

    /// <summary>The barriers of the arena.</summary>
    public SceneObject? enter_ob,
        exit_ob;

    /// <inheritdoc cref="exit_ob"/>
    public ref SceneObject? ExitBarrier => ref exit_ob;

    /// <inheritdoc cref="enter_ob"/>
    public ref SceneObject? EnterBarrier => ref enter_ob;
    public SceneObject? boss_map_2_train_about,
        boss_map_1_exit_floor;

    /// <summary>The thread on which the spider hangs as it comes in: the boss's own, set by its opening.</summary>
    public SceneObject? boss_4_enter_line;

    /// <summary>The plates of the first boss's arena, which fly in during the opening.</summary>
    public SceneObject[] boss_map_1_floor_arr = [];

    /// <summary>Hidden while the fight runs.</summary>
    public SceneObject[] close_arr = [];

    /// <summary>Hidden once it is won.</summary>
    public SceneObject[] over_close_arr = [];

    /// <summary>People who have slept in his hall. They look up when it has gone out, and leave one row after the other.</summary>
    public SceneObject[] wokenRows = [];

    /// <summary>Sorted by depth again once it is won.</summary>
    public SceneObject[] openSortArrOnOver = [];

    /// <summary>What is said over the fallen, where the exit is too near to be told anything on the way.</summary>
    public SceneObject? lastWords;

    /// <summary>Each is cleared once its death has been counted.</summary>
    public V_Monster? boss,
        boss_2,
        boss_step_2;
    public int boss_dead_count;

    /// <summary>No fight goes on; and: the openings are short, since he has heard the long one.</summary>
    public bool isEnd = true,
        isSkipMovie;

    /// <summary>By then the camera shows most of it.</summary>
    private const float SecondsToHall = 1.5f;
    private const float SecondsToWake = 1.8f,
        SecondsARow = 0.25f;

    /// <summary>The boss hasn't been beaten yet.</summary>
    public bool IsFightOn => !isEnd;

    private readonly Pursuers _pursuers = new();
    private bool _hasSpoken;
    private static PassingWords PassingWords => Registry.CurrentMap.PassingWords;

    /// <summary>There are two of him, or he comes back as something else.</summary>
    private bool HasToDieTwice => bossStartPoint_2 != null || bossPb_step2 != null;

    /// <summary>Where he fights; null for one who leaves without a fight. Some come down from above it.</summary>
    public SceneObject? Lair => bossId == ChapterBoss.Riders ? null : bossMovePoint ?? bossStartPoint;

    /// <summary>The last chapter ends at the lifeboat, whose exit opens only with the title.</summary>
    private static SceneObject? WayOut =>
        Registry.CurrentMap.Object.AllBelow<Ending>().FirstOrDefault()?.Object ?? V_Go_Next_Map.OfMap;

    private Map_2_boss_train? Train => boss_map_2_train_about?.Get<Map_2_boss_train>();

    /// <summary>The arena shuts, the boss comes in, and the opening begins.</summary>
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

    /// <summary>
    /// He tells his whole story where the player first meets him: the last chapters aren't on the first difficulty.
    /// Who has fallen and comes back isn't told it again.
    /// </summary>
    private bool HasHeardHim =>
        _hasSpoken
        || Registry.Player.getCurDifficult() > Util.FirstDifficultyWith(Registry.Player.getCurMapId());

    /// <summary>What is said on the way to him would seem to be meant for him.</summary>
    private IEnumerator<float> OpenWhenAllHaveSpoken()
    {
        if (isHallShownFirst)
        {
            Cinematics?.GoAhead();
            yield return SecondsToHall;
        }
        while (IsFightOn && (Registry.IsPlayerDead || PassingWords.MustFinishFirst()))
            yield return Routines.NextFrame;
        if (!IsFightOn || isSkipMovie)
            Cinematics?.TurnBack();
        while (isSkipMovie && Cinematics is { IsPlaying: true })
            yield return Routines.NextFrame;
        if (!IsFightOn)
            FreePlayer();
        else
            PlayOpening();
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

    private void SetStage()
    {
        ArmTrigger(false);
        (bossPb.Active, bossPb.Position) = (true, bossStartPoint.Position);
        bossPb_2!.Position = bossStartPoint_2!.Position;
    }

    private void BringBosses()
    {
        Registry.IsChapterWonOrBossEntering = true; // nobody fights before he has spoken, as after a win
        M_Way_Arrow_Point.Clear(); // it has led to him
        Announce.To(() => Train?.startEvent());
        Registry.DoubleBossDeathsLeft = HasToDieTwice ? 2 : 0;
        boss = Bring(bossPb, bossStartPoint.Position, boss_key, isAwake: false);
        if (bossStartPoint_2 != null)
            boss_2 = Bring(bossPb_2, bossStartPoint_2.Position, boss_key_2, isAwake: false);
    }

    private V_Monster? Bring(SceneObject? template, Vector2 at, string key, bool isAwake)
    {
        if (UltimatePool.spawn(template)?.Get<V_Monster>() is not { } monster)
            return null;
        monster.Position = at;
        monster.setMonsterObj(MonsterType.BigBoss, Util.MonsterLevelHere(), key, actsAtOnce: isAwake);
        monster.OwnExperience = boss_exp;
        return monster;
    }

    private void BringSecondStage(V_Monster fallen)
    {
        boss_step_2 = Bring(bossPb_step2, fallen.Position, boss_key_step_2, isAwake: true);
        if (boss_step_2 != null)
        {
            Bursts.Play(Registry.Splinters, fallen.getFootPos());
            Audio_Util.Play("oil_dead");
        }
        World.Tweens.Fade(fallen.Figure, toAlpha: 0, seconds: 0.1f);
    }

    private void TakePlaces()
    {
        if (bossId == ChapterBoss.Doormen)
        {
            Registry.Hero.Movement.playIdleAnim();
            Anim("eat_a");
            After(seconds: 0.2f, () => boss_2?.anim.Play("eat_b", from: 0));
        }
        else if (bossId == ChapterBoss.Spider)
            TurnPlayer(Facing.UpLeft);
        else if (bossId != ChapterBoss.TwoStages)
            TurnPlayer(bossId == ChapterBoss.Pit ? Facing.Up : TowardsBoss);
    }

    /// <summary>The <see cref="Facing"/> with which the player looks at the boss.</summary>
    private int TowardsBoss =>
        Facing.TowardsTarget(Facing.DegreesOf((Lair ?? bossStartPoint).Position - Registry.Hero.Position));

    private void CountDeath(ref V_Monster? monster)
    {
        if (monster is not { isDead: true })
            return;
        boss_dead_count++;
        monster = null;
    }

    private void Win()
    {
        (boss_dead_count, isEnd) = (0, true);
        PassingWords.AreOfFallenBoss = true;
        ExitBarrier?.Active = false;
        foreach (var thing in openSortArrOnOver)
            thing.Get<SortLiveUtil>().isDontSort = false;
        if (boss_map_1_exit_floor != null)
            FlyIn(boss_map_1_exit_floor);
        WayAhead.LeadTo(WayOut);
        SayLastWords();
        HintAtExit();
        // the blade that was lent to him is swapped, which he is told
        string? notice = bossId == ChapterBoss.Foundry ? ChapterWin.LeaveFirstChapter() : null;
        World.Routines.Run(this, WaitForLastWords(notice));
        Audio_Util.ReturnToAreaMusic();
        if (isHallShownLast)
            World.Routines.Run(this, SeeHallGoOut());
        else
            Show(over_close_arr, isShown: false);
        Announce.To(() => Train?.reset());
        ChapterWin.Record(Clock.Now);
        Registry.Hud.hideBossHpBar();
        // An elite that was left outside bars the exit, so he must be able to go back for it
        if (!Util.IsAreaCleared())
            EnterBarrier?.Active = false;
    }

    /// <summary>What is said when the boss is dead or gone.</summary>
    private void SayLastWords() => lastWords?.Find<ShowAlertMsg>()?.Speak();

    /// <summary>The last line is about what has just gone out.</summary>
    private IEnumerator<float> SeeHallGoOut()
    {
        Cutscene.Begin();
        Registry.Hud.filmBars.Active = true;
        Cinematics?.GoAhead();
        while (PassingWords.MustFinishFirst() && !PassingWords.AreAtLastLine)
            yield return Routines.NextFrame;
        Show(over_close_arr, isShown: false);
        if (wokenRows.Length > 0)
        {
            Show(wokenRows, isShown: true);
            yield return SecondsToWake;
        }
        foreach (var row in wokenRows)
        {
            row.Active = false;
            yield return SecondsARow;
        }
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        Cinematics?.TurnBack();
        while (Cinematics is { IsPlaying: true })
            yield return Routines.NextFrame;
        Registry.Hud.filmBars.Active = false;
        Cutscene.End();
    }

    /// <summary>Those who wait outside would drown them, and so would what he has won.</summary>
    private IEnumerator<float> WaitForLastWords(string? notice)
    {
        const float MostSeconds = 12; // an elite among them bars the exit
        float latest = Clock.Now + MostSeconds;
        while (!IsFightOn && Clock.Now < latest && !PassingWords.IsIdle)
            yield return Routines.NextFrame;
        PassingWords.AreOfFallenBoss = false;
        if (notice != null)
            Announce.To(() => Registry.Hud.showErrTxt(notice, seconds: 6)); // in red: the white line tells the way out
        if (!IsFightOn)
            _pursuers.LetIn();
    }

    private void HintAtExit()
    {
        (string Text, float Seconds)? hint = bossId switch
        {
            ChapterBoss.Foundry => ("前方不远便可以离开工厂！", 10),
            ChapterBoss.Pit => ("左边的洞穴出口似乎可以离开这里！", 60),
            ChapterBoss.Doormen => ("进入墓穴！", 10),
            ChapterBoss.Spider => ("离开墓穴！", 10),
            ChapterBoss.Chinatown => ("进入前方下水道！", 2),
            ChapterBoss.WaterWorks => ("离开下水道！", 10),
            _ => null,
        };
        if (hint is var (text, seconds))
            PassingWords.AddHint(text, seconds);
    }
}
