namespace EmberWilds;

/// <summary>Gives access to the master data: one record by its key, or all records of a table.</summary>
/// <remarks>Everyone gets the same record. Code that wants to change one must work on its <c>DeepClone</c>.</remarks>
[KeepStatics]
public static class GdeRootUtil
{
    /// <summary>Keys with these parts needn't exist, so a missing one isn't logged.</summary>
    private static readonly string[] QuietFragments =
    [
        "ak",
        "usp",
        "near",
        "hat",
        "clothes",
        "shose",
        "pants",
        "armor",
        "pet",
        "talent",
        "wing",
        "jijia",
        "stone",
        "p_s", // skills of pets
        "little_boss",
        "core",
    ];

    private static readonly List<IRecordTable> LoadOrder = [];

    /// <summary>Add-ons, enhancements and group bonuses of mechs.</summary>
    public static readonly RecordTable<GDEJiJiaRootData> JiJiaRoot = Declare<GDEJiJiaRootData>();

    /// <summary>Cores at each level, and the bonuses of their sets.</summary>
    public static readonly RecordTable<GDECoreRootData> CoreRoot = Declare<GDECoreRootData>();

    public static readonly RecordTable<GDEHolidayQuestRootData> HolidayQuestRoot =
        Declare<GDEHolidayQuestRootData>();

    /// <summary>Titles, and the tiers of the player's rank.</summary>
    public static readonly RecordTable<GDETitleRootData> TitleRoot = Declare<GDETitleRootData>(listed: true);

    public static readonly RecordTable<GDEPetSkillRootData> PetSkillRoot = Declare<GDEPetSkillRootData>();
    public static readonly RecordTable<GDENormalRewardRootData> NormalRewardRoot =
        Declare<GDENormalRewardRootData>();
    public static readonly RecordTable<GDERockEpicRootData> RockEpicRoot = Declare<GDERockEpicRootData>();
    public static readonly RecordTable<GDEBoxDropRootData> BoxDropRoot = Declare<GDEBoxDropRootData>();
    public static readonly RecordTable<GDEShopRootData> ShopRoot = Declare<GDEShopRootData>();
    public static readonly RecordTable<GDEWeekBonusRootData> WeekBonusRoot = Declare<GDEWeekBonusRootData>();
    public static readonly RecordTable<GDEItemRootData> ItemRoot = Declare<GDEItemRootData>();
    public static readonly RecordTable<GDEPackSellRootData> PackSellRoot = Declare<GDEPackSellRootData>();
    public static readonly RecordTable<GDEGoldQuestRootData> GoldQuestRoot = Declare<GDEGoldQuestRootData>();
    public static readonly RecordTable<GDEJiXianRootData> JiXianRoot = Declare<GDEJiXianRootData>();
    public static readonly RecordTable<GDEJiXianBuffRootData> JiXianBuffRoot = Declare<GDEJiXianBuffRootData>(
        listed: true
    );
    public static readonly RecordTable<GDEDayRewardRootData> DayRewardRoot = Declare<GDEDayRewardRootData>();
    public static readonly RecordTable<GDESkinRootData> SkinRoot = Declare<GDESkinRootData>(listed: true);
    public static readonly RecordTable<GDEPassQuestRootData> PassQuestRoot = Declare<GDEPassQuestRootData>();
    public static readonly RecordTable<GDEPassRewardRootData> PassRewardRoot =
        Declare<GDEPassRewardRootData>();
    public static readonly RecordTable<GDEPassChangeRootData> PassChangeRoot =
        Declare<GDEPassChangeRootData>();

    public static readonly RecordTable<GDEChargeRootData> ChargeRoot = Declare<GDEChargeRootData>(
        listed: true
    );

    /// <summary>Research, and the skills of guilds.</summary>
    public static readonly RecordTable<GDEScienceRootData> ScienceRoot = Declare<GDEScienceRootData>();

    public static readonly RecordTable<GDETalentRootData> TalentRoot = Declare<GDETalentRootData>();
    public static readonly RecordTable<GDEMiJingRootData> MiJingRoot = Declare<GDEMiJingRootData>();

    /// <summary>Super affixes of gear: bonuses that act only on some hits.</summary>
    public static readonly RecordTable<GDEEquipEpicRootData> EquipEpicRoot = Declare<GDEEquipEpicRootData>();

    public static readonly RecordTable<GDEEquipRootData> EquipRoot = Declare<GDEEquipRootData>();
    public static readonly RecordTable<GDEMonsterRootData> MonsterRoot = Declare<GDEMonsterRootData>();
    public static readonly RecordTable<GDEBuffRootData> BuffRoot = Declare<GDEBuffRootData>();
    public static readonly RecordTable<GDEBodyToolRootData> BodyToolRoot = Declare<GDEBodyToolRootData>();

    /// <summary>Accessories at each level.</summary>
    public static readonly RecordTable<GDEStoneRootData> StoneRoot = Declare<GDEStoneRootData>();

    public static readonly RecordTable<GDEMonsterSpRootData> MonsterSpRoot = Declare<GDEMonsterSpRootData>();
    public static readonly RecordTable<GDEQuestRootData> QuestRoot = Declare<GDEQuestRootData>();
    public static readonly RecordTable<GDEDropRootData> DropRoot = Declare<GDEDropRootData>();

    /// <summary>Shields and attack cycles of bosses.</summary>
    public static readonly RecordTable<GDEBossRootData> BossRoot = Declare<GDEBossRootData>();
    public static readonly RecordTable<GDEDestroyRootData> DestroyRoot = Declare<GDEDestroyRootData>();

    public static readonly RecordTable<GDEBaseCityRootData> BaseCityRoot = Declare<GDEBaseCityRootData>();
    public static readonly RecordTable<GDEScienceCostRootData> ScienceCostRoot =
        Declare<GDEScienceCostRootData>();
    public static readonly RecordTable<GDEMakeItemRootData> MakeItemRoot = Declare<GDEMakeItemRootData>();
    public static readonly RecordTable<GDEChapterRootData> ChapterRoot = Declare<GDEChapterRootData>();
    public static readonly RecordTable<GDECurAreaSetRootData> CurAreaSetRoot =
        Declare<GDECurAreaSetRootData>();
    public static readonly RecordTable<GDEAchieveRootData> AchieveRoot = Declare<GDEAchieveRootData>(
        listed: true
    );
    public static readonly RecordTable<GDEStoryRootData> StoryRoot = Declare<GDEStoryRootData>();
    public static readonly RecordTable<GDEStoryMsgRootData> StoryMsgRoot = Declare<GDEStoryMsgRootData>();
    public static readonly RecordTable<GDEPlayerRootData> PlayerRoot = Declare<GDEPlayerRootData>(
        listed: true
    );
    public static readonly RecordTable<GDEFollowerFightRootData> FollowerFightRoot =
        Declare<GDEFollowerFightRootData>();

    /// <summary>Offers and rank rewards of events.</summary>
    public static readonly RecordTable<GDESellRootData> SellRoot = Declare<GDESellRootData>();

    /// <summary>Entries of the guide that shows how to grow stronger.</summary>
    public static readonly RecordTable<GDEPowerUpRootData> PowerUpRoot = Declare<GDEPowerUpRootData>();

    public static readonly RecordTable<GDEEqGroupRootData> EqGroupRoot = Declare<GDEEqGroupRootData>();

    private static string _source = "";

    public static void init()
    {
        foreach (var table in LoadOrder)
            table.Load();
        _source = MasterData.Files.Source;
    }

    /// <summary>
    /// Reads the tables, unless an earlier game in the same process has read them from the same place.
    /// </summary>
    internal static void InitUnlessRead()
    {
        if (_source != MasterData.Files.Source)
            init();
    }

    /// <summary>Finds a record by its key; null when there is none.</summary>
    public static T? getRootData<T>([RecordKey] string key)
        where T : IGDEData
    {
        if (RecordTable<T>.Only is { } table && table.TryGetValue(key, out var record))
            return record;
        if (Build_Set.is_qa_test_version)
            ReportMiss(key);
        return null;
    }

    /// <summary>Returns a record that must exist; the build checks that it does.</summary>
    public static T Needed<T>(string key)
        where T : IGDEData =>
        getRootData<T>(key) ?? throw new KeyNotFoundException($"no {typeof(T).Name} {key}");

    /// <summary>Returns the records whose keys count up from 1, until the first number without a record.</summary>
    public static IEnumerable<T> Series<T>(string family, int most)
        where T : IGDEData
    {
        for (int number = 1; number <= most && getRootData<T>(family + number) is { } record; number++)
            yield return record;
    }

    /// <summary>
    /// Returns all records of a table; none for a table that is declared without <c>listed: true</c>.
    /// </summary>
    public static List<T> getRootDataAll<T>()
        where T : IGDEData => RecordTable<T>.Only is { IsListed: true } table ? [.. table.Values] : [];

    /// <summary>Returns all records of a table to the script host; null when the type is no record class.</summary>
    public static List<IGDEData>? GetAllGDEData(Type type) =>
        LoadOrder.Find(t => t.RecordClass.Name == type.Name)?.All();

    private static void ReportMiss(string key)
    {
        if (!QuietFragments.Any(key.Contains))
            Log.Error("error key = " + key);
    }

    private static RecordTable<T> Declare<T>(bool listed = false)
        where T : IGDEData, IRecordClass<T>
    {
        var table = new RecordTable<T>(listed, MasterData.Load);
        LoadOrder.Add(table);
        return table;
    }
}
