namespace EmberWilds;

/// <summary>The player: level, health, food, water and rage, the place in the world, and everything owned that makes the player stronger.</summary>
public partial class PlayerObj : GrownStats
{
    public GDEPlayerRootData baseData;

    /// <summary>The record of his level.</summary>
    public ref GDEPlayerRootData Record => ref baseData;

    public string playerName = "";
    public int curLevel;

    /// <summary>For scripts; the game itself has no use for them.</summary>
    public int initEqAtk,
        initEqDef,
        initEqHp;

    /// <summary>Gathered in all.</summary>
    public long curExp;

    /// <inheritdoc cref="curExp"/>
    public ref long TotalExperience => ref curExp;

    /// <summary>Where this level begins.</summary>
    public long curLevelExp;

    /// <summary>The total experience with which this level began.</summary>
    public ref long LevelBeginsAt => ref curLevelExp;

    /// <summary>Where the next level begins.</summary>
    public long nextLevelExp;

    /// <summary>The total experience with which the next level begins.</summary>
    public ref long NextLevelAt => ref nextLevelExp;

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

    /// <summary>With all bonuses but those that pass.</summary>
    public ref int LastingAttack => ref baseAtk;

    /// <summary>With all bonuses but those that pass.</summary>
    public ref int LastingDefence => ref baseDef;

    /// <summary>The most health, without anything that passes.</summary>
    public long baseHp;

    /// <summary>With all bonuses but those that pass.</summary>
    public ref long LastingHealth => ref baseHp;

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

    /// <summary>Less time and material for research and the shelter.</summary>
    public float curDownScienceWorkTimeRate,
        curDownScienceWorkCostRate,
        curDownBaseCityTimeRate,
        curDownBaseCityCostRate;

    /// <inheritdoc cref="curDownBaseCityTimeRate"/>
    public ref float ShelterTimeCut => ref curDownBaseCityTimeRate;

    /// <inheritdoc cref="curDownBaseCityCostRate"/>
    public ref float ShelterCostCut => ref curDownBaseCityCostRate;

    /// <inheritdoc cref="curDownScienceWorkTimeRate"/>
    public ref float ResearchTimeCut => ref curDownScienceWorkTimeRate;

    /// <inheritdoc cref="curDownScienceWorkCostRate"/>
    public ref float ResearchCostCut => ref curDownScienceWorkCostRate;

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

    /// <summary>The pets that are out with him, by slot; Pets.InSlots has those that he has put there.</summary>
    public CollectObj? curPet,
        curPet2,
        curPet3,
        curPet4;

    /// <summary>The number of the figure that he has chosen.</summary>
    public ref int ChosenSkin => ref curSkinId;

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

    /// <summary>He did so himself; else the game takes what he owns.</summary>
    public ref bool HasChosenHealingItem => ref isHasHandSetQ;

    /// <summary>Health as it was last saved; -100 makes the first change count.</summary>
    public long last_hp_tmp = -100;

    /// <summary>Water and food as they were last saved; -100 makes the first change count.</summary>
    public int last_water_tmp = -100,
        last_food_tmp = -100;

    public PlayerObj(int level)
    {
        curLevel = level;
        Record = LevelData(level);
        powerService = new(this);
    }

    private static GDEPlayerRootData LevelData(int level) =>
        GdeRootUtil.getRootData<GDEPlayerRootData>("level" + level)
        ?? throw new InvalidOperationException($"no data for player level {level}");
}
