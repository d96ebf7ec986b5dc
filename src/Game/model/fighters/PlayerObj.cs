namespace EmberWilds;

/// <summary>The player: level, health, food, water and rage, his place in the world, and everything that makes him stronger.</summary>
public partial class PlayerObj : GrownStats
{
    public GDEPlayerRootData baseData;

    public ref GDEPlayerRootData Record => ref baseData;

    public string playerName = "";
    public int curLevel;

    public int initEqAtk,
        initEqDef,
        initEqHp;

    public long curExp;

    public ref long TotalExperience => ref curExp;

    public long curLevelExp;

    public ref long LevelBeginsAt => ref curLevelExp;

    public long nextLevelExp;

    public ref long NextLevelAt => ref nextLevelExp;

    /// <summary>The names that scripts use for <see cref="Attack"/>, <see cref="Defence"/> and <see cref="Health"/>.</summary>
    public int curANew,
        curDNew;
    public long curHNew;

    public ref int Attack => ref curANew;

    public ref int Defence => ref curDNew;

    public ref long Health => ref curHNew;

    /// <summary>A copy of <see cref="Health"/>, as <see cref="changeHp"/> left it last.</summary>
    public long curHp;

    public long maxHp;

    public int curFood,
        maxFood;

    public int lostFoodSpeed;

    public ref int SecondsPerFood => ref lostFoodSpeed;

    public int curWater,
        maxWater;

    public int lostWaterSpeed;

    public ref int SecondsPerWater => ref lostWaterSpeed;

    /// <summary>The player's rage, from 0 to 100.</summary>
    public float curPower;

    /// <inheritdoc cref="curPower"/>
    public ref float Rage => ref curPower;

    public bool isPowering;

    public ref bool IsRaging => ref isPowering;

    /// <summary>Copies of <see cref="Attack"/> and <see cref="Defence"/>, as they were last computed.</summary>
    public int curAtk,
        curDef;

    /// <summary>Attack and defence with all lasting bonuses, but without the bonuses of buffs, rage, modes and sets.</summary>
    public int baseAtk,
        baseDef;

    public ref int LastingAttack => ref baseAtk;

    public ref int LastingDefence => ref baseDef;

    public long baseHp;

    public ref long LastingHealth => ref baseHp;

    public int basePower;

    public ref int PowerRating => ref basePower;

    public int lastAllPower;

    public ref int AnnouncedPower => ref lastAllPower;

    public float curGoldRate;

    public float curDownScienceWorkTimeRate,
        curDownScienceWorkCostRate,
        curDownBaseCityTimeRate,
        curDownBaseCityCostRate;

    public ref float ShelterTimeCut => ref curDownBaseCityTimeRate;

    public ref float ShelterCostCut => ref curDownBaseCityCostRate;

    public ref float ResearchTimeCut => ref curDownScienceWorkTimeRate;

    public ref float ResearchCostCut => ref curDownScienceWorkCostRate;

    public bool isOpenBaseCity;

    public bool isOpenCamp;

    public ref bool OwnsShelter => ref isOpenBaseCity;

    public ref bool KnowsCamp => ref isOpenCamp;

    /// <summary>The player's <see cref="HeroSkin"/>. Nothing uses <c>curJiJiaId</c>.</summary>
    public int curSkinId,
        curJiJiaId;

    /// <summary>The pets that are on the map with the player, by slot.</summary>
    public CollectObj? curPet,
        curPet2,
        curPet3,
        curPet4;

    /// <summary>A <see cref="HeroSkin"/>.</summary>
    public ref int ChosenSkin => ref curSkinId;

    public CollectObj? Q_item,
        FOOD_KEY_item,
        WATER_KEY_item;

    public ref CollectObj? HealingItem => ref Q_item;

    public ref CollectObj? ChosenFood => ref FOOD_KEY_item;

    public ref CollectObj? ChosenDrink => ref WATER_KEY_item;

    public bool isHasHandSetQ;

    public ref bool HasChosenHealingItem => ref isHasHandSetQ;

    /// <summary>The health as it was last saved; -100 = not saved yet.</summary>
    public long last_hp_tmp = -100;

    /// <summary>Water and food as they were last saved.</summary>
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
