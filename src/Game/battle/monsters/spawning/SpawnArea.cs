namespace EmberWilds;

/// <summary>A fight of a map. When the player walks in, its gate shuts and its monsters come, wave after wave, until all are dead.</summary>
public partial class SpawnArea : PlayerZone
{
    /// <summary>What <see cref="over_msg"/> says until somebody has written one.</summary>
    private const string Unset = "input";

    /// <summary>How often the fight looks whether all are dead or the next one is due.</summary>
    private const float CheckSeconds = 0.1f;

    private const float NotWaiting = -1;

    /// <summary>Seconds between two monsters; 0 = all at once.</summary>
    public float delayTime = 1;

    /// <summary>The monsters of an area with one wave.</summary>
    public int firstWaveMax = 1;

    /// <inheritdoc cref="firstWaveMax"/>
    public ref int PlannedMonsters => ref firstWaveMax;

    /// <summary>The monsters of each wave, when there are several. Below 0 stand elites, in the modes that <see cref="SpawnBatch"/> lists; some set their number themselves.</summary>
    public int[] waveMaxArr = [];

    /// <summary>The points are used in their order, not by chance.</summary>
    public bool isSequence = true;

    /// <summary>The next wave comes when the last is dead; else the fight ends there.</summary>
    public bool isWaitDead = true;

    /// <summary>A room, to which the monsters belong. They come at once.</summary>
    public SceneObject? spawnParent;

    /// <summary>Its monsters count as made by others: their kills give nothing.</summary>
    public bool isSpawnMonster;

    /// <summary>Its monsters come unseen, on another layer.</summary>
    public bool isInitHide;

    /// <summary>Each wave is announced by its number.</summary>
    public bool isShowWaveTxt;

    /// <summary>Shown while the fight lasts.</summary>
    public SceneObject? over_close;

    /// <summary>Shown after it.</summary>
    public SceneObject? over_open;

    /// <summary>Won when this fight is over.</summary>
    public GuardedBox? guards;

    /// <summary>Said at the end.</summary>
    public string over_msg = "";

    /// <summary>Its fight goes on.</summary>
    public bool isLive;

    /// <inheritdoc cref="isLive"/>
    public ref bool IsBeingFought => ref isLive;

    /// <summary>The player has walked in, and its monsters come in a moment.</summary>
    public bool IsComing { get; private set; }

    /// <summary>Not all have come yet, be it in this wave or in the next.</summary>
    public bool BringsMore =>
        IsBeingFought
        && IsWherePlayerIs
        && (hasSpawnCount < curWaveMaxTrue || (isWaitDead && curWaveIdx + 1 < waveCount));

    private bool IsWherePlayerIs => Registry.PlayersRoom == spawnParent;

    /// <summary>It was fought to its end.</summary>
    public bool IsOver { get; private set; }

    /// <summary>It was, until its area was entered anew.</summary>
    public bool WasOver { get; private set; }

    /// <summary>The wave that is being fought, from 0.</summary>
    public int curWaveIdx;

    /// <summary>How many waves it has; 1 when it has no list of them.</summary>
    public int waveCount;

    /// <summary>How many monsters this wave brings.</summary>
    public int curWaveMaxTrue;

    /// <summary>How many of them have come.</summary>
    public int hasSpawnCount;

    /// <summary>Those of the wave who have come and whose end has not been counted yet.</summary>
    public List<V_Monster> spawnMonsterTmpArr = [];

    /// <summary>How many have fallen in all its waves.</summary>
    private int _fallen;

    /// <summary>How many of them fell before he quit, and needn't come again.</summary>
    private int _fellBefore;

    /// <summary>Seconds until the next monster of a wave that comes one by one.</summary>
    private float _secondsToNextMonster = NotWaiting;

    /// <summary>
    /// Whenever its area is entered. After a death all fights begin anew, but for those before the save point.
    /// Who has quit and goes on finds none that he had won, and of the others those monsters that he hadn't felled.
    /// </summary>
    public void openBox()
    {
        reset();
        (WasOver, IsOver) = (IsOver, false);
        if (!WasOver && ChapterTraces.Has(Object))
        {
            Skip();
            return;
        }
        // by a login he goes on with it where he was; after a death it begins anew
        if (!Registry.ResumesWhereHeLeft)
            ChapterTraces.Remove(Object);
        SwitchZone(isOn: true);
    }

    /// <inheritdoc cref="openBox"/>
    public void MakeReady() => openBox();

    /// <summary>It counts as fought, and nobody comes.</summary>
    public void Skip()
    {
        IsOver = true;
        ChapterTraces.Add(Object);
        SwitchZone(isOn: false);
    }

    /// <summary>The fight begins: its gate shuts, and the first wave comes.</summary>
    public void eventStart()
    {
        IsComing = IsOver = false;
        if (Registry.IsPlayerDead)
            return;
        over_close?.Active = true;
        over_open?.Active = false;
        IsBeingFought = true;
        _fallen = _fellBefore = ChapterTraces.CountOf(Object);
        Registry.CurrentMap?.Fight.Begin(this);
        startSpawnMonster();
        startCheck();
    }

    public void startCheck()
    {
        stopCheck();
        World.Routines.Run(this, Checks());
    }

    public void stopCheck() => World.Routines.StopAll(this);

    /// <summary>Brings the next monster or wave when it is due; ends the fight when all are dead.</summary>
    public void checkUpdate()
    {
        // While the player is dead the fight only waits: he may relive on the spot, behind its gate. So it does while he is in a house, or has left its room
        if (!IsBeingFought || Registry.IsPlayerDead || !IsWherePlayerIs)
            return;
        if (!checkAllDead())
            SpawnWhenDue();
        else if (waveCount > 1 && isWaitDead)
            startNextWave();
        else
            eventEnd();
    }

    /// <summary>All of the wave have come, however many its mode has made them, and none is left.</summary>
    public bool checkAllDead()
    {
        if (Registry.IsMapChanging)
            return false;
        int fell = spawnMonsterTmpArr.RemoveAll(static monster => monster.isDead || !monster.IsSwitchedOn);
        if (fell > 0)
            ChapterTraces.NoteCount(Object, _fallen += fell);
        return spawnMonsterTmpArr.Count == 0 && hasSpawnCount >= curWaveMaxTrue;
    }

    public void startNextWave()
    {
        _nextPoint = 0;
        if (++curWaveIdx >= waveCount)
        {
            eventEnd();
            return;
        }
        resetSpawnTmp();
        startSpawnMonster();
    }

    /// <summary>The fight is won: its gate opens.</summary>
    public void eventEnd()
    {
        IsOver = true;
        ChapterTraces.Add(Object);
        over_open?.Active = true;
        if (Registry.IsInMine)
        {
            Registry.Account.WinMineFloor(isNightmare: Registry.MineDifficulty != Difficulty.Normal);
            Registry.Hud.StopMapClock();
        }
        if (over_msg is not (Unset or ""))
            Registry.Hud.ShowSpeech(LangUtil.getStr(over_msg), seconds: 5);
        reset();
    }

    /// <summary>Its gate opens, and monsters that still live no longer count.</summary>
    public void reset()
    {
        if (IsBeingFought)
            over_close?.Active = false;
        IsBeingFought = false;
        _nextPoint = curWaveIdx = hasSpawnCount = 0;
        _secondsToNextMonster = NotWaiting;
        waveCount = Math.Max(1, waveMaxArr.Length);
        spawnMonsterTmpArr.Clear();
        stopCheck();
        resetSpawnTmp();
    }

    protected override void Start()
    {
        if (Registry.IsInMine)
            Registry
                .CurrentMap.Object.Find<Map_Kuang_Dong_Monster>()
                ?.Choose(Registry.StrengthenedMineColours);
        findSpawns();
        reset();
    }

    protected override void PlayerEnters()
    {
        if (Registry.Player.getCurMapId() == MapId.Shelter && !Registry.IsVisiting)
            return;
        SwitchZone(isOn: false);
        if (Registry.IsInArchery)
        {
            IsComing = true;
            After(seconds: 2, eventStart);
        }
        else if (Registry.Hud.IsSceneOn)
            World.Routines.Run(this, StartAfterScene());
        else
            eventStart();
    }

    /// <summary>A talk has brought him here: nobody stands round him while he listens.</summary>
    private IEnumerator<float> StartAfterScene()
    {
        while (Registry.Hud.IsSceneOn)
            yield return Routines.NextFrame;
        eventStart();
    }

    private IEnumerator<float> Checks()
    {
        while (true)
        {
            yield return CheckSeconds;
            checkUpdate();
        }
    }

    private void SpawnWhenDue()
    {
        if (hasSpawnCount >= curWaveMaxTrue || (_secondsToNextMonster -= CheckSeconds) > 0.001f)
            return;
        _secondsToNextMonster = delayTime;
        spawnMonster(KindsOfEachPoint, isElite: false, numberInWave: hasSpawnCount);
    }
}
