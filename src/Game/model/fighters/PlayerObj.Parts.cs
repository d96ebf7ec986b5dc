namespace EmberWilds;

public partial class PlayerObj
{
    public PowerService powerService;
    public MapQuestObj mapQuestObj;

    public ref MapQuestObj MapQuest => ref mapQuestObj;

    public PlayerItemListObj itemListObj;

    /// <summary>All items that the player owns, except those of the survival mode.</summary>
    public ref PlayerItemListObj Bag => ref itemListObj;

    public PlayerLiveItemListObj playerLiveItemListObj;

    public ref PlayerLiveItemListObj SurvivalBag => ref playerLiveItemListObj;

    public BodyToolListObj bodyToolListObj;

    public ref BodyToolListObj BodyTools => ref bodyToolListObj;

    public KitService kitService;

    public ref KitService Kits => ref kitService;

    public NormalWeaponListObj normalWeaponListObj;

    /// <summary>The weapons that the player carries everywhere but in the survival mode.</summary>
    public ref NormalWeaponListObj UsualWeapons => ref normalWeaponListObj;

    public NormalEquipListObj normalEquipListObj;

    /// <summary>The gear that the player wears everywhere but in the survival mode.</summary>
    public ref NormalEquipListObj UsualGear => ref normalEquipListObj;

    public LiveEquipListObj liveEquipListObj;

    public ref LiveEquipListObj SurvivalGear => ref liveEquipListObj;

    public LiveWeaponListObj liveWeaponListObj;

    public ref LiveWeaponListObj SurvivalWeapons => ref liveWeaponListObj;

    public PetListObj petListObj;

    public ref PetListObj Pets => ref petListObj;

    public JiJiaListObj jiJiaListObj;

    public ref JiJiaListObj Mech => ref jiJiaListObj;

    public WingListObj wingListObj;

    public ref WingListObj Wings => ref wingListObj;

    public BuffListObj buffListObj;

    public ref BuffListObj Buffs => ref buffListObj;

    public TalentListObj talentListObj;

    public ref TalentListObj Talents => ref talentListObj;

    public AchieveListObj achieveListObj;

    public ref AchieveListObj Achievements => ref achieveListObj;

    public HonorListObj honorListObj;

    /// <summary>The collection book: which pets, accessories and cores the player has had, and which entries are lit.</summary>
    public ref HonorListObj CollectionBook => ref honorListObj;

    public QuestListObj questListObj;

    public ref QuestListObj DailyQuests => ref questListObj;

    public GiftForChargeListObj giftForChargeListObj;

    /// <summary>Gifts that the player gets with certain purchases.</summary>
    public ref GiftForChargeListObj PurchaseGifts => ref giftForChargeListObj;

    public Day7QuestListObj day7QuestListObj;

    public ref Day7QuestListObj NewServerEvent => ref day7QuestListObj;

    public NewYearQuestListObj newYearQuestListObj;

    public ref NewYearQuestListObj NewYearEvent => ref newYearQuestListObj;

    public TwoDayQuestListObj twoDayQuestListObj;

    /// <summary>The event with a theme for each day, from a server's eighth day on.</summary>
    public ref TwoDayQuestListObj ThemeDays => ref twoDayQuestListObj;

    public TitleListObj titleListObj;

    public ref TitleListObj Titles => ref titleListObj;

    public PlayerStepListObj playerStepListObj;

    public ref PlayerStepListObj OwnRank => ref playerStepListObj;

    public GoldQuestListObj goldQuestListObj;

    /// <summary>Quests that never expire.</summary>
    public ref GoldQuestListObj GrowthQuests => ref goldQuestListObj;

    public SurviorQuestListObj surviorQuestListObj;

    public ref SurviorQuestListObj SurvivorMissions => ref surviorQuestListObj;

    public ScienceListObj scienceListObj;

    public ref ScienceListObj Research => ref scienceListObj;

    public GuildSkillListObj guildSkillListObj;

    public ref GuildSkillListObj GuildSkills => ref guildSkillListObj;

    public CoreListObj coreListObj;

    public ref CoreListObj Cores => ref coreListObj;

    public EqBreakListObj eqBreakListObj;

    public ref EqBreakListObj GearBreaks => ref eqBreakListObj;

    public MapBuffListObj mapBuffListObj;

    public ref MapBuffListObj RunBuffs => ref mapBuffListObj;

    public PowerUpListObj powerUpListObj;

    public ref PowerUpListObj GrowthGuide => ref powerUpListObj;

    public FFight_Break_Service curFFight_Break_Service;

    public ref FFight_Break_Service FollowerBreaks => ref curFFight_Break_Service;
}
