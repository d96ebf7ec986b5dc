namespace EmberWilds;

/// <summary>A platform that rises out of the pit with monsters on it.</summary>
public class M_bigPit_floor_fly_2_monster : FlyingTiles
{
    private const float WakeSeconds = 1.5f,
        HiddenAfterSeconds = 2.1f;

    /// <summary>The points at which monsters stand.</summary>
    public SceneObject[] spawnPointArr = [];
    public Monster_All_Pb_For_BigPit[] monsterRndArr = [];

    /// <summary>A <see cref="MonsterType"/>.</summary>
    public int monster_type = MonsterType.Ordinary;

    /// <summary>0 = the area's level.</summary>
    public int monster_level;

    /// <summary>The floor that comes when the boss of the last wave dies.</summary>
    public SceneObject? nextStepFloor;

    /// <summary>The floor that leaves when the player steps onto this one.</summary>
    public SceneObject? lastStepFloor;
    public float flySpeed = 0.2f;

    public ref float SecondsBetweenTiles => ref flySpeed;

    public List<V_Monster> monsterArr = [];
    public bool isLastWave;

    /// <summary>A boss who stands on every point instead of the monsters; null for none.</summary>
    public SceneObject? bossPb;

    /// <summary>Null once the boss's death was noticed.</summary>
    public V_Monster? boss;
    public string boss_key = V_Monster.AnyLittleBoss,
        boss_drop = Noted.Null;

    public int bossExp;
    public SceneObject? ob;
    public SceneObject? monster_ob;

    private fireStone? Fire => Object.FindBelow<fireStone>();

    public override void startFly()
    {
        monster_ob?.Active = false;
        Fire?.startFire();
        FlyIn(SecondsBetweenTiles);
        monsterArr.AddRange(spawnPointArr.Select(Board).OfType<V_Monster>());
        Later(SecondsBetweenTiles * floorArr.Length + WakeSeconds, Wake);
    }

    public override void startFlyBack() => Leave(Enumerable.Range(0, floorArr.Length));

    public void startFlyDistroy() => Leave(Enumerable.Range(0, floorArr.Length).Reverse());

    public override void reset()
    {
        base.reset();
        Fire?.endFire();
        ob?.Active = false;
        monster_ob?.Active = false;
        boss = null; // otherwise a boss that is cleared away would count as beaten
    }

    public void clearMonster()
    {
        foreach (var monster in monsterArr.Where(monster => monster is { Exists: true, isDead: false }))
            monster.RemoveFromMap(leavesPool: true);
        monsterArr.Clear();
    }

    protected override void PlayerEnters()
    {
        startFly();
        Audio_Util.Play("event_start");
        lastStepFloor?.Get<FlyingTiles>().startFlyBack();
    }

    protected override void Update()
    {
        if (!isLastWave || boss is not { Exists: true, isDead: true })
            return;
        boss = null;
        ob?.Active = false;
        nextStepFloor?.Get<FlyingTiles>().startFly();
    }

    private V_Monster? Board(SceneObject point)
    {
        var template =
            bossPb ?? Util.getMonsterPbForBigPit(monsterRndArr[Util.rndInt(0, monsterRndArr.Length)]);
        if (template?.Clone(point).Get<V_Monster>() is not { } monster)
            return null;
        var (type, key, drop) =
            bossPb == null
                ? (monster_type, Noted.Null, Noted.Null)
                : (MonsterType.LittleBoss, boss_key, boss_drop);
        monster.setMonsterObj(type, monster_level, key, drop, actsAtOnce: false);
        monster.anim.Play(MonsterState.Idle);
        monster.Position = Util.getLivePosByFoot(monster.Object, point.Position);
        if (bossPb != null)
            (monster.OwnExperience, boss) = (bossExp, monster);
        return monster;
    }

    private void Wake()
    {
        Barrier?.Active = false;
        foreach (var monster in monsterArr.Where(monster => monster is { IsSwitchedOn: true, isDead: false }))
        {
            monster.Object.SetParent(Object); // the monster is taken off its tile, which may fly away without it
            monster.Rouse();
            monster_ob?.Active = true;
        }
    }

    private void Leave(IEnumerable<int> tiles)
    {
        foreach (var (turn, tile) in tiles.Index())
            FlyOut(tile, SecondsBetweenTiles * turn + SecondsBeforeFirstTile, HiddenAfterSeconds);
        HideSafeZones(FlightSeconds);
        Fire?.endFire();
    }
}
