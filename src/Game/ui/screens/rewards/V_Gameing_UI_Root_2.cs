namespace EmberWilds;

/// <summary>The second component that holds windows of the main scene.</summary>
public partial class V_Gameing_UI_Root_2 : Component
{
    private Beat _halfSecondBeat = new(realSeconds: 0.5f, firstAfter: 0);

    /// <summary>Prepares the window of the jukebox, once the player knows the camp.</summary>
    public void initCampAbout() => Announce.To(initMp3);

    public void openBaseCityAbout()
    {
        Announce.ToEach(initSurviorQuest, initActiveQuest);
        Registry.Player.Titles.initOnce();
    }

    /// <summary>
    /// Registers the component as early as possible, since the head-up display may start before it and look for it.
    /// </summary>
    protected override void Awake() => Registry.RewardWindows = this;

    protected override void Start()
    {
        Announce.ToEach(initPet, initBodyToolLevelUp, initAchieve, OfferDiaryKey, OfferPetKey);
        Announce.ToEach(
            WireSweepEstimate,
            WireMapQuest,
            WireTitles,
            WireStoreRoom,
            WireAchievements,
            WireBodyToolList,
            WireExit,
            WireRating,
            WireArchery,
            WireLimitChallenge,
            WireHelp,
            WireRealms,
            WireAbyss,
            WireMailSign,
            WireCodex,
            WireRewardList
        );
        if (Registry.Player.Titles.allTitleList.Exists(title => title.IsNews))
            MarkTitleButton();
        if (SaveUtil.HasUnseen(Unseen.Diary))
            openNewDiaryPoint();
        if (SaveUtil.HasUnseen(Unseen.Pet))
            openPetNewIcon();
        ShowBadgesThatWait();
    }

    public void ShowBadgesThatWait()
    {
        if (Registry.Player.OwnsShelter && SaveUtil.checkHasMail())
            showMailMini();
        MarkWaitingAchievements();
    }

    protected override void Update()
    {
        TickMapQuest();
        if (Registry.IsPlayerDead || Registry.IsMapChanging)
            return;
        checkJiXianBattleTime();
        checkLiveBossBattleTime();
        if (Guide.Leads(Registry.InControl))
            return;
        if (_halfSecondBeat.Tick(Clock) && Registry.Player.OwnsShelter)
            Announce.To(static () => Registry.RewardWindows.TickDispatch());
    }
}
