namespace EmberWilds;

/// <summary>A fight of a map. When the player walks in, its gate shuts and its monsters come, wave after wave, until all are dead.</summary>
public partial class SpawnArea : PlayerZone
{
    /// <summary>Its fight goes on.</summary>
    public bool isLive;

    /// <inheritdoc cref="isLive"/>
    public ref bool IsBeingFought => ref isLive;

    /// <summary>The player has walked in; its monsters come in a moment.</summary>
    public bool IsComing { get; private set; }

    private bool IsWherePlayerIs => Registry.PlayersRoom == spawnParent;

    /// <summary>It was fought to its end.</summary>
    public bool IsOver { get; private set; }

    /// <summary>It was, until its area was entered anew.</summary>
    public bool WasOver { get; private set; }

    /// <summary>The fight begins: the gate shuts, the first wave comes.</summary>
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

    /// <summary>Its gate opens, and living monsters no longer count.</summary>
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
}
