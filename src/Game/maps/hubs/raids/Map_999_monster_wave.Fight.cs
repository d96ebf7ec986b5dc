/*
 * Runs the fight of a raid. BeginFight resets the lists and sets is_battle_ing, after which Update
 * calls Fight until the raid is won or called off. Fight first removes raiders that are dead or
 * switched off, then spawns at most one, and last checks whether MonstersLeft has come to zero. A
 * raider holds one place of free_tar_pos_arr from Spawn until StrikeOff gives it back, so a raider
 * that left the list in another way during a fight would keep its place blocked.
 */
namespace EmberWilds;

public partial class Map_999_monster_wave
{
    private const int LevelsBelowPlayer = 5,
        MostFlyers = 2,
        FewestLeftWithFlyers = 20;
    private const float AlarmStopsWithin = 3;

    public SceneObject[] spawn_pos_arr = [];

    /// <summary>The places at the wall that the raiders attack, one each.</summary>
    public SceneObject[] atk_tar_pos_arr = [];
    public List<SceneObject> free_tar_pos_arr = [];
    public SceneObject? alert_obj;
    public List<V_Monster> spawnMonsterTmpArr = [];

    /// <summary>The raiders on the map.</summary>
    public ref List<V_Monster> Raiders => ref spawnMonsterTmpArr;

    public int maxCurMonsterCount = 9;

    public int flyMonsterCount;

    private Beat _spawnBeat = new(realSeconds: 0.1f),
        _alarmBeat = new(realSeconds: 5);

    public int curMonsterCount => Raiders.Count;

    private void BeginFight()
    {
        Raiders.Clear();
        // A copy, because Spawn takes places out of this list while atk_tar_pos_arr must stay
        // whole for the next raid.
        free_tar_pos_arr = [.. atk_tar_pos_arr];
        flyMonsterCount = 0;
        is_battle_ing = true;
    }

    /// <summary>Ends the raid without a win.</summary>
    private void CallFightOff()
    {
        foreach (var monster in Raiders)
            monster.RemoveFromMap(leavesPool: true);
        Raiders.Clear();
        is_battle_ing = false;
        PointArrowAt(spot: null);
    }

    /// <summary>
    /// The raiders are walked from the end because StrikeOff removes entries during the loop. A
    /// dead one lowers MonstersLeft; one that was switched off without dying doesn't, so another
    /// can come for it.
    /// </summary>
    private void Fight()
    {
        // Dead raiders leave the list before new ones come, because the pool may hand out the same objects again
        for (int i = Raiders.Count - 1; i >= 0; i--)
            if (Raiders[i].isDead)
                CountKill(Raiders[i]);
            else if (!Raiders[i].IsSwitchedOn)
                StrikeOff(Raiders[i]);
        // Raiders on the map don't outnumber those still to be killed: with 4 left and 3 on the
        // map one more may come, with 4 on the map none.
        if (_spawnBeat.Tick(Clock) && curMonsterCount < Math.Min(maxCurMonsterCount, MonstersLeft))
            Spawn();
        PointArrowAtRemaining();
        if (MonstersLeft == 0)
        {
            is_battle_ing = false;
            PointArrowAt(spot: null);
            CountWin();
            Announce.Toast("入侵已被击退，战利品在警钟处领取", seconds: 4);
            // CountWin has cleared isInitSucc, so CheckSchedule rests until this request has
            // brought a new schedule.
            AskForSchedule();
        }
        else if (_alarmBeat.Tick(Clock) && Util.DistanceToPlayer(alert_obj!.Position) > AlarmStopsWithin)
            Announce.Toast("怪物入侵中，立刻前往抵御（避难所西侧）！", seconds: 3);
    }

    private void Spawn()
    {
        if (free_tar_pos_arr.Count == 0)
            return;
        var template = World.Chance.Pick(Registry.CurrentMap.monsterPbArr);
        // A flyer drawn at the wrong time isn't replaced by a second draw; the place stays free
        // until a later beat.
        if (
            template.Name.Contains("fly")
            && (flyMonsterCount >= MostFlyers || MonstersLeft < FewestLeftWithFlyers)
        )
            return;
        if (UltimatePool.spawn(template, asker: Object.Name)?.Get<V_Monster>() is not { } monster)
            return;
        monster.setMonsterObj(MonsterType.Ordinary, level: -LevelsBelowPlayer, isOfRaid: true);
        monster.Position = World.Chance.Pick(spawn_pos_arr).Position;
        monster.StormTarget = World.Chance.Pick(free_tar_pos_arr);
        free_tar_pos_arr.Remove(monster.StormTarget);
        Raiders.Add(monster);
        if (monster.attackType == V_Monster.Ranged)
            flyMonsterCount++;
    }

    private void CountKill(V_Monster monster)
    {
        StrikeOff(monster);
        MonstersLeft--;
        saveCurCountInfo();
    }

    /// <summary>Takes a raider out of the list.</summary>
    private void StrikeOff(V_Monster monster)
    {
        if (monster.StormTarget is { } spot)
            free_tar_pos_arr.Add(spot);
        if (monster.attackType == V_Monster.Ranged)
            flyMonsterCount--;
        Raiders.Remove(monster);
    }
}
