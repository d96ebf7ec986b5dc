namespace EmberWilds;

/// <summary>The third component that holds windows of the main scene.</summary>
public partial class V_Gameing_UI_Root_3 : Component
{
    private Beat _halfSecondBeat = new(realSeconds: 0.5f, firstAfter: 0);
    private Action _craftingTick;
    private Action[] _shelterTicks;

    public void initCampAbout() =>
        Announce.ToEach(
            initTripShop, // the travelling merchant
            OfferFriendsKey
        );

    public void openBaseCityAbout() =>
        Announce.ToEach(
            initScience,
            initNpcMaker, // the craftsman's smithy
            initShop,
            initMyBaseCityInfo,
            // the drill and the lumber machine
            initMakeSys,
            initSupply, // the canteen and the clinic
            initQuest, // the daily quests
            initStoneLevelUp // merging accessories
        );

    protected override void Awake()
    {
        _craftingTick = checkMakeCd;
        _shelterTicks =
        [
            checkWorkScience,
            checkShopRefreshTime,
            // the motorcycle's charges, which come back with time
            checkRushCanUseCD,
            checkBaseCityLevelUpOver,
            // the drill and the lumber machine
            checkSysLevelUpOver,
        ];
    }

    protected override void Start()
    {
        Announce.ToEach(initTalent, OfferCraftingKey, OfferFriendsKey);
        Announce.ToEach(
            WireShelterCard,
            WireChapters,
            WireScience,
            WireCrafting,
            WireCraftsmen,
            WireMachines,
            WireSkins,
            WireBoxShop,
            WireTalents,
            WireFollower,
            WireStoneList,
            WireDailyQuests,
            WireOtherPlayer,
            WireMail
        );
        Registry.ShelterWindows = this;
        Announce.To(MarkUnspentTalentPoints);
        if (SaveUtil.HasUnseen(Unseen.Recipe))
            openMakeNewIcon();
    }

    protected override void Update()
    {
        if (Registry.IsPlayerDead || Guide.Leads(Registry.InControl) || Registry.IsMapChanging)
            return;
        Announce.To(_craftingTick);
        // hides the numbers of healed health beside the followers' faces after a moment
        checkAddNumHide();
        if (_halfSecondBeat.Tick(Clock) && Registry.Player.OwnsShelter)
            Announce.ToEach(_shelterTicks);
    }
}
