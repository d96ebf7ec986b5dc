/*
 * Wires the HUD in Start and then drives it every frame from Update. Display work comes first in
 * Update and goes on whatever the player's state; quick keys, cooldowns and guide checks follow,
 * and are skipped while he is dead, a guide leads or the map changes. Slower work hangs on three
 * beats that share Clock. Start also hands GoBack to World.Interface as the answer to the back
 * key.
 */
namespace EmberWilds;

/// <summary>The head-up display, and what surrounds it: toasts, questions, journeys.</summary>
public partial class V_Gameing_UI_Root : Component
{
    public V_Gameing_UI_Root_2 v_Gameing_UI_Root_2;

    /// <inheritdoc cref="MyGameGolbal.RewardWindows"/>
    public ref V_Gameing_UI_Root_2 RewardWindows => ref v_Gameing_UI_Root_2;

    public V_Gameing_UI_Root_3 v_Gameing_UI_Root_3;

    /// <inheritdoc cref="MyGameGolbal.ShelterWindows"/>
    public ref V_Gameing_UI_Root_3 ShelterWindows => ref v_Gameing_UI_Root_3;

    public Image gameStartBlack;

    /// <summary>
    /// The first is ticked before Update's early return, the other two after it, so those two get
    /// no ticks while play is held up.
    /// </summary>
    private Beat _halfSecondBeat = new(realSeconds: 0.5f, firstAfter: 0),
        _halfSecondOfPlay = new(realSeconds: 0.5f),
        _secondBeat = new(realSeconds: 1);

    private static bool IsUnableToAct => Registry.IsPlayerDead || Registry.InControl == Guide.Scene;

    public void initCampAbout()
    {
        Announce.To(RewardWindows.initCampAbout);
        Announce.To(ShelterWindows.initCampAbout);
    }

    public void openBaseCityAbout()
    {
        RewardedInvitersLeft = SaveUtil.loadDailyInviteByRewardNum();
        Announce.To(RewardWindows.openBaseCityAbout);
        Announce.To(ShelterWindows.openBaseCityAbout);
    }

    protected override void Start()
    {
        ShowRank();
        initBuffView();
        initPause();
        initSkillBtn();
        // This step and the next are public too, so they can be run later for a player who lacks
        // the camp or the shelter now.
        if (Registry.Player.KnowsCamp)
            initCampAbout();
        if (Registry.Player.OwnsShelter)
            openBaseCityAbout();
        WireControls();
        WireSkills();
        WireContextKeys();
        WireButtonBar();
        WireHubKeys();
        WireGuides();
        WireQuestions();
        WireStory();
        WireNotes();
        WireSweep();
        WireNaming();
        WireUseSeveral();
        WireSpeedUps();
        WireInvasion();
        WireBag();
        WireItemInfo();
        WirePreview();
        WireMilestones();
        WireRanks();
        WireBuffChoice();
        MakeBannersWait();
        checkDeviceShowUI();
        ShowThumbKeysAsLastTime();
        PlaceFoodAndWater(isAboveWindow: false);
        World.Interface.BackPressed = GoBack;
        Registry.Hud = this;
    }

    protected override void Update()
    {
        FollowHands();
        TickLoading();
        TickToasts();
        PlaceFoodAndWater();
        // Written anew every frame, so a value set elsewhere lasts only until the next Update.
        banners.Alpha = IsInFilm ? 0 : 1;
        HealingKeyHint.Get<Widget>().Alpha = IsSceneOn ? 0 : 1;
        largeBanners.ShowNext();
        TellAchievements();
        TellPickUps();
        KeepLevelUpBannerAside();
        SeeThroughWhatHidesFighters();
        PlaceMapName();
        if (_halfSecondBeat.Tick(Clock))
        {
            refreshMonsterWaveTimeAbout();
            ShowSparesOnQuickKeys();
            // gives the player the stamina that has come back
            checkHeal();
            MarkRankReward();
        }
        // Work that must go on for a dead player or during a map change belongs above this line.
        if (Registry.IsPlayerDead || Guide.Leads(Registry.InControl) || Registry.IsMapChanging)
            return;
        OpenBagOrBarIfHeStands();
        BringBackBar();
        TellAtHomeOfClearedDifficulty();
        TickCombo();
        HideOldGaugeChanges();
        TickQuickKeys();
        checkSkillCd();
        // the time that is left in a mode
        checkSMapBattleCoolDown();
        updateWayArrowDir();
        if (_halfSecondOfPlay.Tick(Clock))
        {
            checkHpBarShine();
            checkGuide();
            MarkAffordableGrowth();
            ClearViewOfFight();
        }
        TickSweep();
        SendProfileAndSaveWhenDue();
        if (_secondBeat.Tick(Clock))
        {
            MarkIdleReward();
            if (V_Gold_Quest_About.HasReward(GoldQuestGroup.Pets))
                openBtnBarPoint();
        }
        TickGuildMining();
    }

    /// <summary>
    /// The back key closes the window in front. Without one it closes the bar of buttons or, on a computer, opens the
    /// pause menu.
    /// </summary>
    private void GoBack()
    {
        // Checked before everything else, so here the key quits the app even with a window open.
        if (IsStoppedForGood)
        {
            Util.QuitApp();
            return;
        }
        // The first to answer true ends the chain: the advert screen, then the window in front. If
        // neither takes the key, a map change still swallows it.
        if (AdvertScreen.TakeBackKey() || OpenWindows.CloseTop() || Registry.IsMapChanging)
            return;
        // An open bar is closed first. With it closed, Android opens the exit window even when the
        // player cannot act, while other systems pause only if he can.
        if (KeyBar.Active)
            closeBtnBarClick();
        else if (OperatingSystem.IsAndroid())
            openExitWin();
        else if (!IsUnableToAct)
            openPause();
    }
}
