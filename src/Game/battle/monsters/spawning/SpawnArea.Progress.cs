namespace EmberWilds;

public partial class SpawnArea
{
    public bool BringsMore =>
        IsBeingFought
        && IsWherePlayerIs
        && (hasSpawnCount < curWaveMaxTrue || (isWaitDead && curWaveIdx + 1 < waveCount));

    /// <summary>The wave that is being fought, counted from 0.</summary>
    public int curWaveIdx;
    public int waveCount;
    public int curWaveMaxTrue;
    public int hasSpawnCount;

    /// <summary>The monsters of this wave that have come and whose end hasn't been counted yet.</summary>
    public List<V_Monster> spawnMonsterTmpArr = [];

    private int _fallen;

    /// <summary>How many monsters fell before the player quit.</summary>
    private int _fellBefore;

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
}
