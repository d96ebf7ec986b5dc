namespace EmberWilds;

/// <summary>Decides what a spawner has left open about a monster: its level, its drops and its boss record.</summary>
public static class MonsterChoices
{
    private const int MostRecordsOfAKind = 10;
    private const string AbyssBossDrop = "d1000_1_gb_little_boss_battle";

    /// <param name="asked">
    /// The level that the spawner wants.
    /// 0 leaves the level to the map.
    /// A number below 0 is added to the player's level.
    /// </param>
    public static int Level(int asked, int map, int playerLevel, Func<int> areaLevel)
    {
        int level = asked;
        if (level == 0)
            level = MapId.IsSpecialQuest(map) ? playerLevel : areaLevel();
        return level < 1 ? Math.Max(1, playerLevel + level) : Math.Min(level, Consts.TopMonsterLevel);
    }

    public static string DropKey(GDECurAreaSetRootData? area, int map, bool isElite, bool isBigBoss)
    {
        if (isElite)
            return map == MapId.Abyss ? AbyssBossDrop : area?.little_boss_drop_key ?? Noted.Null;
        if (!isBigBoss)
            return area?.drop_monster_key ?? Noted.Null;
        return area?.big_boss_drop_key is null or Noted.Null or Noted.None
            ? $"h1m{map}_gb_boss"
            : area.big_boss_drop_key;
    }

    public static string BossRecord(string bossKey, Monster_All_Pb kind) =>
        bossKey switch
        {
            V_Monster.AnyBigBoss => $"{kind}_1",
            V_Monster.AnyLittleBoss => AnyLittleBossRecord(kind),
            _ => bossKey,
        };

    private static string AnyLittleBossRecord(Monster_All_Pb kind)
    {
        int count = 0;
        while (
            count < MostRecordsOfAKind && GdeRootUtil.getRootData<GDEBossRootData>(KeyOf(count + 1)) != null
        )
            count++;
        if (count > 0)
            return KeyOf(Util.rndInt(0, count) + 1);
        Log.Error($"无boss配置：{kind} ex:no record {KeyOf(1)}");
        return Noted.Null;

        string KeyOf(int number) => $"little_boss_{kind}_{number}";
    }
}
