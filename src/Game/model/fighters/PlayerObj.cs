namespace EmberWilds;

/// <summary>The player: level, health, food, water and rage, the place in the world, and everything owned that makes the player stronger.</summary>
public partial class PlayerObj : GrownStats
{
    public GDEPlayerRootData baseData;
    public string playerName = "";
    public int curLevel;

    /// <summary>For scripts; the game itself has no use for them.</summary>
    public int initEqAtk,
        initEqDef,
        initEqHp;

    /// <summary>Gathered in all.</summary>
    public long curExp;

    /// <summary>Where this level begins.</summary>
    public long curLevelExp;

    /// <summary>Where the next level begins.</summary>
    public long nextLevelExp;

    /// <summary>Scripts know these; code says <see cref="Attack"/>, <see cref="Defence"/> and <see cref="Health"/>.</summary>
    public int curANew,
        curDNew;
    public long curHNew;

    /// <summary>What fights use.</summary>
    public ref int Attack => ref curANew;

    /// <inheritdoc cref="Attack"/>
    public ref int Defence => ref curDNew;

    /// <summary>What is left of <see cref="maxHp"/>.</summary>
    public ref long Health => ref curHNew;

    /// <summary>A copy of <see cref="Health"/>, as of the last change.</summary>
    public long curHp;

    /// <summary>Health when nothing is lost.</summary>
    public long maxHp;

    public int curFood,
        maxFood;

    /// <summary>Seconds in which he loses a point of food.</summary>
    public int lostFoodSpeed;

    /// <inheritdoc cref="lostFoodSpeed"/>
    public ref int SecondsPerFood => ref lostFoodSpeed;

    public int curWater,
        maxWater;

    /// <summary>Seconds in which he loses a point of water.</summary>
    public int lostWaterSpeed;

    /// <inheritdoc cref="lostWaterSpeed"/>
    public ref int SecondsPerWater => ref lostWaterSpeed;

    /// <summary>Rage, 0 to 100.</summary>
    public float curPower;

    /// <inheritdoc cref="curPower"/>
    public ref float Rage => ref curPower;

    /// <summary>Whether the rage state is on.</summary>
    public bool isPowering;

    /// <inheritdoc cref="isPowering"/>
    public ref bool IsRaging => ref isPowering;

    /// <summary>Copies of <see cref="Attack"/> and <see cref="Defence"/>, as they were last computed.</summary>
    public int curAtk,
        curDef;

    /// <summary>Attack and defence without anything that passes: buffs, rage, modes and sets.</summary>
    public int baseAtk,
        baseDef;

    /// <summary>The most health, without anything that passes.</summary>
    public long baseHp;

    /// <summary>The power rating.</summary>
    public int basePower;

    /// <inheritdoc cref="basePower"/>
    public ref int PowerRating => ref basePower;

    /// <summary>The power rating that the player was last told. The ranking gets this one, too.</summary>
    public int lastAllPower;

    /// <inheritdoc cref="lastAllPower"/>
    public ref int AnnouncedPower => ref lastAllPower;

    // Rates that only the player has

    /// <summary>For scripts; nothing raises it.</summary>
    public float curGoldRate;

    /// <summary>Less time and less material for research and for the shelter.</summary>
    public float curDownScienceWorkTimeRate,
        curDownScienceWorkCostRate,
        curDownBaseCityTimeRate,
        curDownBaseCityCostRate;

    /// <summary>He owns a shelter.</summary>
    public bool isOpenBaseCity;

    /// <summary>He has been to the camp.</summary>
    public bool isOpenCamp;

    /// <inheritdoc cref="isOpenBaseCity"/>
    public ref bool OwnsShelter => ref isOpenBaseCity;

    /// <inheritdoc cref="isOpenCamp"/>
    public ref bool KnowsCamp => ref isOpenCamp;

    /// <summary>The figure that he has chosen.</summary>
    public int curSkinId,
        curJiJiaId; // for scripts: the game itself has no use for it

    // Place and progress
    public Player_in_area_type cur_area_type;

    /// <inheritdoc cref="getCurDifficult"/>
    public int curDifficult;

    /// <inheritdoc cref="getCurAreaId"/>
    public Player_in_area_id cur_area_id;

    /// <inheritdoc cref="getCurAreaSavePointId"/>
    public int cur_area_save_point_id;

    /// <inheritdoc cref="getCurMapId"/>
    public int cur_map_id;

    /// <summary>The highest difficulty that is open, and the first chapter there that isn't won.</summary>
    public int cur_difficult_process_id,
        cur_chapter_process_id;

    /// <summary>The floor of the abyss that he has come to, and that of its nightmare.</summary>
    public int cur_deep_hole_1000_process_id,
        cur_deep_hole_1000_process_id_2;

    /// <inheritdoc cref="cur_deep_hole_1000_process_id"/>
    public ref int NextAbyssFloor => ref cur_deep_hole_1000_process_id;

    /// <inheritdoc cref="cur_deep_hole_1000_process_id_2"/>
    public ref int NextNightmareAbyssFloor => ref cur_deep_hole_1000_process_id_2;

    /// <summary>One less than the floor that he has come to.</summary>
    public int AbyssFloorsPassed => NextAbyssFloor - 1;

    /// <inheritdoc cref="AbyssFloorsPassed"/>
    public int NightmareAbyssFloorsPassed => NextNightmareAbyssFloor - 1;

    /// <summary>The pets that are out with him, by slot; Pets.InSlots has those that he has put there.</summary>
    public CollectObj? curPet,
        curPet2,
        curPet3,
        curPet4;

    // Chosen items
    public CollectObj? Q_item,
        FOOD_KEY_item,
        WATER_KEY_item;

    /// <summary>What the healing key uses: the player's own choice, or the game's; null for nothing.</summary>
    public ref CollectObj? HealingItem => ref Q_item;

    /// <summary>What the food key uses; null for nothing.</summary>
    public ref CollectObj? ChosenFood => ref FOOD_KEY_item;

    /// <summary>What the drink key uses; null for nothing.</summary>
    public ref CollectObj? ChosenDrink => ref WATER_KEY_item;

    /// <summary>He has chosen the healing item himself.</summary>
    public bool isHasHandSetQ;

    // What the player owns and does. PlayerObj.PlainNames.cs says what each is for
    public PowerService powerService;
    public MapQuestObj mapQuestObj;
    public PlayerItemListObj itemListObj;
    public PlayerLiveItemListObj playerLiveItemListObj;
    public BodyToolListObj bodyToolListObj;
    public KitService kitService;
    public NormalWeaponListObj normalWeaponListObj;
    public NormalEquipListObj normalEquipListObj;
    public LiveEquipListObj liveEquipListObj;
    public LiveWeaponListObj liveWeaponListObj;
    public PetListObj petListObj;
    public JiJiaListObj jiJiaListObj;

    /// <summary>The six parts of his mech, and what they give together.</summary>
    public ref JiJiaListObj Mech => ref jiJiaListObj;

    public WingListObj wingListObj;
    public BuffListObj buffListObj;
    public TalentListObj talentListObj;
    public AchieveListObj achieveListObj;
    public HonorListObj honorListObj;
    public QuestListObj questListObj;
    public GiftForChargeListObj giftForChargeListObj;
    public Day7QuestListObj day7QuestListObj;
    public NewYearQuestListObj newYearQuestListObj;
    public TwoDayQuestListObj twoDayQuestListObj;
    public TitleListObj titleListObj;
    public PlayerStepListObj playerStepListObj;
    public GoldQuestListObj goldQuestListObj;
    public SurviorQuestListObj surviorQuestListObj;
    public ScienceListObj scienceListObj;
    public GuildSkillListObj guildSkillListObj;
    public CoreListObj coreListObj;
    public EqBreakListObj eqBreakListObj;
    public MapBuffListObj mapBuffListObj;
    public PowerUpListObj powerUpListObj;
    public FFight_Break_Service curFFight_Break_Service;

    /// <summary>Health as it was last saved; -100 makes the first change count.</summary>
    public long last_hp_tmp = -100;

    /// <summary>Water and food as they were last saved; -100 makes the first change count.</summary>
    public int last_water_tmp = -100,
        last_food_tmp = -100;

    public PlayerObj(int level)
    {
        curLevel = level;
        baseData = LevelData(level);
        powerService = new(this);
    }

    private static GDEPlayerRootData LevelData(int level) =>
        GdeRootUtil.getRootData<GDEPlayerRootData>("level" + level)
        ?? throw new InvalidOperationException($"no data for player level {level}");
}
