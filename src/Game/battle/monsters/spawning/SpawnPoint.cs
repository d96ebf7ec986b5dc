namespace EmberWilds;

/// <summary>A place where monsters of a wave appear.</summary>
public partial class SpawnPoint : Component
{
    /// <summary>The sales channel on which no policemen may come as enemies.</summary>
    private const string ChannelWithoutPolice = ShopChannel.Site4399;
    private const int BossesOfSurvival = 3,
        LevelsAbovePlayerInMaze = 5;
    private const float UsualAvoidRadius = 0.25f,
        RealmAvoidRadius = 0.2f;

    public Monster_All_Pb monsterName;

    /// <summary>The template of a monster that comes instead of <see cref="monsterName"/>; null for none.</summary>
    public SceneObject? specialMonsterPb;

    /// <summary>The <see cref="MonsterType"/> of the monster.</summary>
    public int monsterType = MonsterType.Ordinary;

    public int monsterLevel = V_Monster.LevelOfArea;

    public string boss_key = Noted.Null, // the monster's V_Monster.BossKey
        specialDropKey = Noted.Null; // the drop key of the monster's additional loot

    /// <summary>The number of the wave to which this point belongs, counted from 1.</summary>
    public int inWaveIdx = 1;

    /// <summary>The experience that the monster gives; 0 = the usual amount.</summary>
    public int giveExp;

    /// <summary>How many other monsters come out of this one when it dies; 0 = the usual number of its kind.</summary>
    public int deadSpawnCount;

    /// <param name="kinds">The monsters from which one is drawn at random; null = the point's own monster.</param>
    /// <param name="numberInWave">The monster's number in its wave, counted from 0.</param>
    /// <param name="isOffspring">Whether the monster counts as another one's offspring, which gives no experience.</param>
    public V_Monster? spawnOneMonster(
        bool isInRoom,
        bool isOffspring,
        bool refusesShooters,
        List<SceneObject>? kinds,
        bool isElite,
        int numberInWave
    )
    {
        bool isDrawn = kinds is { Count: > 0 };
        var template = isDrawn
            ? Drawn(kinds!, refusesShooters, isLeader: isElite && numberInWave == 0)
            : Own();
        if (UltimatePool.spawn(template)?.Get<V_Monster>() is not { } monster)
            return null;
        var (type, key) = isDrawn ? RankOf(monster) : (monsterType, boss_key);
        if (isDrawn)
            monsterLevel = SpawnLevels.OfMode() ?? monsterLevel;
        else if (specialMonsterPb != null && Registry.IsInSecondMaze)
            monsterLevel = Registry.Player.curLevel + LevelsAbovePlayerInMaze;
        monsterLevel = Math.Min(monsterLevel, Consts.TopMonsterLevel);
        monster.Position = Position;
        monster.setMonsterObj(
            type,
            monsterLevel,
            key,
            specialDropKey,
            isInRoom: isInRoom,
            isOffspring: isOffspring
        );
        if (isDrawn)
            monster.openHpBar(hasJustCome: true);
        if (giveExp != 0)
            monster.OwnExperience = giveExp;
        if (deadSpawnCount != 0)
            monster.deadSpawnCount = Math.Max(0, deadSpawnCount);
        KeepDistance(monster.pathAgent);
        if (Registry.ShowsEffects)
            Bursts.Play(Registry.SpawnShine, Position);
        return monster;
    }

    /// <summary>The monster's rank.</summary>
    private (int Type, string BossKey) RankOf(V_Monster monster)
    {
        if (monster.Object.Name.Contains("little_boss"))
            return (MonsterType.LittleBoss, V_Monster.AnyLittleBoss);
        if (!monster.Object.Name.Contains("boss"))
            return (monsterType, boss_key);
        Registry.Hud.showBossHpBar();
        return (MonsterType.BigBoss, V_Monster.AnyBigBoss);
    }

    private static bool IsBanned(Monster_All_Pb kind) =>
        Registry.ChannelNumber == ChannelWithoutPolice
        && kind is Monster_All_Pb.police or Monster_All_Pb.police2;

    /// <summary>Sets how far the monster keeps from others.</summary>
    private static void KeepDistance(PathAgent agent)
    {
        bool isInTunnel =
            Registry.Player.getCurMapId() is MapId.HighWater or MapId.WaterWorks
            && Registry.Player.getCurAreaId() == Player_in_area_id.area1;
        agent.AvoidRadius =
            isInTunnel ? 0
            : Registry.IsInSecretRealm ? RealmAvoidRadius
            : Math.Max(agent.AvoidRadius, UsualAvoidRadius);
    }
}
