namespace EmberWilds;

// Code says these for fields whose given names don't tell what they hold
public partial class PlayerObj
{
    /// <summary>His rank, and what the next one asks for.</summary>
    public ref PlayerStepListObj OwnRank => ref playerStepListObj;

    /// <summary>The buffs that he has chosen for the run.</summary>
    public ref MapBuffListObj RunBuffs => ref mapBuffListObj;

    /// <summary>Which pets, accessories and cores he has had, and what of it is lit.</summary>
    public ref HonorListObj CollectionBook => ref honorListObj;

    /// <summary>How far weapon and gear places are broken through.</summary>
    public ref EqBreakListObj GearBreaks => ref eqBreakListObj;

    /// <summary>How far his two followers' places are broken through.</summary>
    public ref FFight_Break_Service FollowerBreaks => ref curFFight_Break_Service;

    /// <summary>The event with a theme for each day, from a server's eighth day on.</summary>
    public ref TwoDayQuestListObj ThemeDays => ref twoDayQuestListObj;

    /// <summary>The event of a new server's first fourteen days.</summary>
    public ref Day7QuestListObj NewServerEvent => ref day7QuestListObj;
    public ref NewYearQuestListObj NewYearEvent => ref newYearQuestListObj;
    public ref QuestListObj DailyQuests => ref questListObj;

    /// <summary>Lasting goals; each group feeds one kind of growth.</summary>
    public ref GoldQuestListObj GrowthQuests => ref goldQuestListObj;

    /// <summary>Gifts that come with purchases for some hours.</summary>
    public ref GiftForChargeListObj PurchaseGifts => ref giftForChargeListObj;
    public ref AchieveListObj Achievements => ref achieveListObj;
    public ref TitleListObj Titles => ref titleListObj;
    public ref TalentListObj Talents => ref talentListObj;
    public ref ScienceListObj Research => ref scienceListObj;

    /// <summary>Missions on which he sends the shelter's free survivors.</summary>
    public ref SurviorQuestListObj SurvivorMissions => ref surviorQuestListObj;

    /// <summary>What can be raised, how far it is, and what the next step brings.</summary>
    public ref PowerUpListObj GrowthGuide => ref powerUpListObj;
    public ref GuildSkillListObj GuildSkills => ref guildSkillListObj;
    public ref PetListObj Pets => ref petListObj;

    /// <summary>The three wings of his mech.</summary>
    public ref WingListObj Wings => ref wingListObj;
    public ref CoreListObj Cores => ref coreListObj;

    /// <summary>The three kits that he wears; the first one gives him its skill.</summary>
    public ref KitService Kits => ref kitService;

    /// <summary>The four devices that he wears, such as a turret.</summary>
    public ref BodyToolListObj BodyTools => ref bodyToolListObj;

    /// <summary>What acts on him for a while, good or bad.</summary>
    public ref BuffListObj Buffs => ref buffListObj;

    /// <summary>The weapons that he bears everywhere but in the survival mode.</summary>
    public ref NormalWeaponListObj UsualWeapons => ref normalWeaponListObj;

    /// <summary>The gear that he wears everywhere but in survival mode.</summary>
    public ref NormalEquipListObj UsualGear => ref normalEquipListObj;
    public ref LiveWeaponListObj SurvivalWeapons => ref liveWeaponListObj;
    public ref LiveEquipListObj SurvivalGear => ref liveEquipListObj;

    /// <summary>What he carries in the survival mode.</summary>
    public ref PlayerLiveItemListObj SurvivalBag => ref playerLiveItemListObj;

    /// <summary>The highest difficulty that is open.</summary>
    public ref int HighestOpenDifficulty => ref cur_difficult_process_id;

    /// <summary>The highest difficulty's first chapter that isn't won.</summary>
    public ref int NextChapter => ref cur_chapter_process_id;

    /// <summary>All that he owns but the things of the survival mode.</summary>
    public ref PlayerItemListObj Bag => ref itemListObj;

    /// <summary>The record of his level.</summary>
    public ref GDEPlayerRootData Record => ref baseData;

    /// <inheritdoc cref="curExp"/>
    public ref long TotalExperience => ref curExp;

    /// <summary>The total experience with which this level began.</summary>
    public ref long LevelBeginsAt => ref curLevelExp;

    /// <summary>The total experience with which the next level begins.</summary>
    public ref long NextLevelAt => ref nextLevelExp;

    /// <summary>He did so himself; else the game takes what he owns.</summary>
    public ref bool HasChosenHealingItem => ref isHasHandSetQ;

    /// <summary>The number of the figure that he has chosen.</summary>
    public ref int ChosenSkin => ref curSkinId;

    /// <summary>The three small quests of the chapter's map.</summary>
    public ref MapQuestObj MapQuest => ref mapQuestObj;

    /// <inheritdoc cref="curDownBaseCityTimeRate"/>
    public ref float ShelterTimeCut => ref curDownBaseCityTimeRate;

    /// <inheritdoc cref="curDownBaseCityCostRate"/>
    public ref float ShelterCostCut => ref curDownBaseCityCostRate;

    /// <inheritdoc cref="curDownScienceWorkTimeRate"/>
    public ref float ResearchTimeCut => ref curDownScienceWorkTimeRate;

    /// <inheritdoc cref="curDownScienceWorkCostRate"/>
    public ref float ResearchCostCut => ref curDownScienceWorkCostRate;

    public ref List<GDEMakeItemRootData> WorkbenchRecipes => ref makeRuleList;

    public ref List<GDEMakeItemRootData> CraftsmanRecipes => ref npcMakerRuleList;

    /// <summary>Chooses <see cref="MyGameGolbal.AreaRecord"/>, which says what lives and lies in the area.</summary>
    public void ChooseAreaRecord(int areaKind) => updateCurAreaBaseSet(areaKind);

    /// <summary>With all bonuses but those that pass.</summary>
    public ref int LastingAttack => ref baseAtk;

    /// <summary>With all bonuses but those that pass.</summary>
    public ref int LastingDefence => ref baseDef;

    /// <summary>With all bonuses but those that pass.</summary>
    public ref long LastingHealth => ref baseHp;

    /// <inheritdoc cref="setCurDifficultProcessId"/>
    public void OpenDifficulty(int id, bool isEarned) => setCurDifficultProcessId(id, isEarned);

    /// <inheritdoc cref="playDead"/>
    public void GetBackOnFeet() => playDead();

    /// <inheritdoc cref="initFollowerFight"/>
    public void BringFirstFollower(string followerKey, bool evenIfDown = true) =>
        initFollowerFight(followerKey, evenIfDown);

    /// <inheritdoc cref="initFollowerFight2"/>
    public void BringSecondFollower(string followerKey, bool evenIfDown) =>
        initFollowerFight2(followerKey, evenIfDown);
}
