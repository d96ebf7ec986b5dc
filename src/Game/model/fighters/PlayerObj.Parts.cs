namespace EmberWilds;

// What the player owns and does. PlayerObj.PlainNames.cs says what each is for
public partial class PlayerObj
{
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
}
