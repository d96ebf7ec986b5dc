namespace EmberWilds;

/// <summary>A fight of a map. When the player walks in, its gate shuts and its monsters come, wave after wave, until all are dead.</summary>
public partial class SpawnArea : PlayerZone
{
    public bool isLive;
    public ref bool IsBeingFought => ref isLive;

    /// <summary>In the archery challenge: true after the player has walked in, until the monsters come a moment later.</summary>
    public bool IsComing { get; private set; }

    private bool IsWherePlayerIs => Registry.PlayersRoom == spawnParent;

    public bool IsOver { get; private set; }

    /// <summary>Whether the fight was already over when the player last entered its area.</summary>
    public bool WasOver { get; private set; }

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

    /// <summary>Ends the fight and makes it ready to begin anew. Monsters that still live no longer count.</summary>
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
