/*
 * Brings the monsters of each wave and picks the points where they appear. startSpawnMonster asks
 * SpawnBatch for the count and kinds, then spawns the wave in one go or only sets the timer for
 * monsters that come one by one. spawnMonster takes one point per call and adds what comes to
 * spawnMonsterTmpArr, from which checkAllDead removes the dead. findSpawns must run before reset,
 * because resetSpawnTmp copies the points it finds.
 */
namespace EmberWilds;

public partial class SpawnArea
{
    /// <summary>Lets each point bring its own kind of monster.</summary>
    private const List<SceneObject>? KindsOfEachPoint = null;

    public SpawnPoint[] spawnsArr = [];
    public int curShootMonsterCount;

    /// <summary>How many forts and flowers this wave has.</summary>
    public int curPaoTaiLittleBossCount;

    /// <summary>The points of the first wave.</summary>
    private List<SpawnPoint> _points = [];
    private List<SpawnPoint> _pointsLeft = [];
    private int _nextPoint;

    public void findSpawns()
    {
        spawnsArr = [.. Object.AllBelow<SpawnPoint>()];
        _points = PointsOfWave(wave: 0);
    }

    public void resetSpawnTmp() => _pointsLeft = [.. _points];

    public void startSpawnMonster()
    {
        curShootMonsterCount = curPaoTaiLittleBossCount = hasSpawnCount = 0;
        bool isAtOnce = delayTime == 0 || spawnParent != null;
        var batch = NextBatch(isAtOnce);
        curWaveMaxTrue = batch.Count;
        if (!isAtOnce && !batch.IsAtOnce)
        {
            _secondsToNextMonster = CheckSeconds;
            return;
        }
        // The kinds are drawn once here, so the whole wave shares one selection.
        var kinds = KindsOf(batch);
        for (int i = 0; i < batch.Count; i++)
            spawnMonster(kinds, batch.IsElite, numberInWave: i);
        if (waveCount > 1 && isShowWaveTxt)
            Registry.Hud.showAlertTxt(LangUtil.getStr("第{0}波敌人出现", $"{curWaveIdx + 1}"), seconds: 3);
    }

    /// <summary>
    /// waveMaxArr is read only if it has two entries or more: with [5], waveCount is 1 and the
    /// number comes from firstWaveMax.
    /// </summary>
    private SpawnBatch NextBatch(bool isAtOnce) =>
        waveCount > 1
            ? SpawnBatch.OfWave(waveMaxArr[curWaveIdx], isAtOnce)
            : SpawnBatch.OfArea(PlannedMonsters, Object.Name, isInRoom: spawnParent != null);

    /// <summary>
    /// With an empty list, spawnOneMonster lets the point bring its own monster.
    /// </summary>
    public List<SceneObject> genMonsterArr(bool isElite) =>
        isElite
            ? SpawnKinds.LittleBosses(Registry.CurrentMap.monsterLittleBossPbArr)
            : SpawnKinds.Ordinary(Registry.CurrentMap.monsterPbArr);

    /// <param name="kinds">The kinds to draw from, or <see cref="KindsOfEachPoint"/>.</param>
    public void spawnMonster(List<SceneObject>? kinds, bool isElite, int numberInWave)
    {
        hasSpawnCount++; // also for a monster that fails to come. Otherwise the gate would never open
        var point = NextPoint();
        // Monsters killed before the player quit use up their turn and point but don't appear.
        // With waves of 3 and 4 and 5 already fallen, the first wave brings none, and the second
        // skips 2 and brings 2.
        if (_fellBefore > 0)
        {
            _fellBefore--;
            _secondsToNextMonster = 0;
            return;
        }
        bool refusesShooters = SpawnKinds.RefusesShooters(
            isElite,
            curShootMonsterCount,
            curPaoTaiLittleBossCount
        );
        if (
            point.spawnOneMonster(
                isInRoom: spawnParent != null,
                isOffspring: isSpawnMonster,
                refusesShooters,
                kinds,
                isElite,
                numberInWave
            )
            is not { } monster
        )
            return;
        if (SpawnKinds.Shoots(monster.Object))
            curShootMonsterCount++;
        if (monster.Kind is Monster_All_Pb.fort or Monster_All_Pb.flower)
            curPaoTaiLittleBossCount++;
        if (spawnParent != null)
            monster.Object.SetParent(spawnParent);
        if (isInitHide)
            monster.Figure.Layer = GameWorld.UnseenLayer;
        if (Registry.IsInLimitChallenge)
        {
            float[] rates = monster.IsElite
                ? Consts.const_JiXian_floor_hp_rate_for_boss
                : Consts.const_JiXian_floor_hp_rate;
            monster.Stats.updateMaxHp(times: rates[Registry.LimitChallengeStreet - 1]);
        }
        else if (Registry.IsInArchery)
            monster.Stats.updateMaxHp(times: Registry.ArcheryFloor);
        // Only monsters that came are listed, so checkAllDead doesn't wait for a skipped or failed
        // one.
        spawnMonsterTmpArr.Add(monster);
    }

    /// <summary>
    /// With 3 points and 5 monsters, the first three take points 0, 1 and 2, and the last two a
    /// random one.
    /// </summary>
    public SpawnPoint getCurSpawnPointBySequence() =>
        _nextPoint < curWaveMaxTrue && _nextPoint < _points.Count ? _points[_nextPoint++] : AnyOf(_points);

    /// <summary>Draws a point by chance.</summary>
    public SpawnPoint getCurSpawnPointByRnd()
    {
        // Drawn points leave the copy, and the full list serves only when the copy is empty, so no
        // point repeats before all have had a turn.
        var point = AnyOf(_pointsLeft.Count > 0 ? _pointsLeft : _points);
        _pointsLeft.Remove(point);
        return point;
    }

    private SpawnPoint NextPoint()
    {
        // A later wave cycles through its own points, so 5 monsters at 2 points take 0, 1, 0, 1,
        // 0; if it has none, it uses the first wave's points.
        if (curWaveIdx > 0 && PointsOfWave(curWaveIdx) is { Count: > 0 } own)
            return own[_nextPoint++ % own.Count];
        return isSequence ? getCurSpawnPointBySequence() : getCurSpawnPointByRnd();
    }

    private List<SpawnPoint> PointsOfWave(int wave) =>
        [.. spawnsArr.Where(point => point.inWaveIdx == wave + 1)];

    private static SpawnPoint AnyOf(List<SpawnPoint> points) => points[Util.rndInt(0, points.Count)];

    private List<SceneObject>? KindsOf(SpawnBatch batch)
    {
        var bosses = Registry.CurrentMap.monsterLittleBossPbArr;
        return batch.Kinds switch
        {
            SpawnBatch.Source.Drawn => genMonsterArr(batch.IsElite),
            SpawnBatch.Source.OneElite => [bosses[Util.rndInt(0, bosses.Length)]],
            SpawnBatch.Source.AllElites => [.. bosses],
            _ => null,
        };
    }
}
