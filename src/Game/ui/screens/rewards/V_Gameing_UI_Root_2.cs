namespace EmberWilds;

/// <summary>
/// The second owner of the main scene's windows: pets, store room, body tools, rewards, quests and the challenge modes.
/// Each window has its file in its folder. One that fails to get ready doesn't keep the others from it.
/// </summary>
public partial class V_Gameing_UI_Root_2 : Component
{
    private Beat _halfSecondBeat = new(realSeconds: 0.5f, firstAfter: 0);

    /// <summary>Gets the windows ready that the camp needs.</summary>
    public void initCampAbout() => Announce.To(initMp3);

    /// <summary>Gets the windows ready that the shelter needs.</summary>
    public void openBaseCityAbout()
    {
        // Wires the windows of the survivors' missions and of the special quests
        Announce.ToEach(initSurviorQuest, initActiveQuest);
        Registry.Player.Titles.initOnce();
    }

    /// <summary>Known from the first moment on, since the head-up display may start first.</summary>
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

    /// <summary>Those beside the bag's key, after a start and when he comes back from the survival islands.</summary>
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
        if (_halfSecondBeat.IsDue(Clock) && Registry.Player.OwnsShelter)
            Announce.To(static () => Registry.RewardWindows.TickDispatch());
    }
}
