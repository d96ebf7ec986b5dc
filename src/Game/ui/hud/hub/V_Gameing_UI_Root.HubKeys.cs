namespace EmberWilds;

// The keys at the top of a hub: offers, events and guides
public partial class V_Gameing_UI_Root
{
    /// <summary>So long after the last enemy the keys at the top come back.</summary>
    private const float CalmSeconds = 4;

    public V_Gold_Quest_About v_Gold_Quest_About;
    public V_Func_Jump_UI v_Func_Jump_UI;
    public V_Power_Up_UI v_Power_Up_UI;
    public V_New_Day_Reward v_New_Day_Reward;

    /// <summary>The row of the keys that call for the player, while the bar is folded.</summary>
    public Grid btnTopBarGrid;

    /// <summary>The part of the folding bar for gifts, offers and events. Keys that call stand in the row instead.</summary>
    public Grid hubKeyGrid;

    /// <summary>How long the gifts for purchases last, on the charge key.</summary>
    public Label btnChargeTxt;

    /// <summary>Opens the shop for real money.</summary>
    public SceneObject btnCharge;

    /// <summary>The dot on the key of the shop for real money.</summary>
    public SceneObject chargeBtnNewIcon;

    /// <summary>Opens the ranking of the times in chapters.</summary>
    public SceneObject btnChapterRankBtn;

    /// <summary>Opens the idle reward.</summary>
    public SceneObject btnGuaJi;

    /// <summary>The dot on the key of the idle reward.</summary>
    public SceneObject btnGuaJiAlertPoint;

    public SceneObject btnFuncJump,
        btnPowerUp;

    /// <summary>The dot on the key of the guide to growing.</summary>
    public SceneObject btnPowerUpAlertPoint;

    public SceneObject btnPowerRank;

    /// <summary>The dot on the key of the power ranking.</summary>
    public SceneObject btnPowerRankAlertPoint;

    /// <summary>Opens the season pass.</summary>
    public SceneObject passBtn;

    /// <summary>Since when the idle reward has grown for which the dot was lit.</summary>
    private DateTime _idleRewardMarked;

    private bool _hasAskedForRanks;

    private float _foeLastNearAt = -CalmSeconds;
    private CallingKeys CallingKeys => field ??= new(hubKeyGrid, btnTopBarGrid, RewardWindows.NewsKeys);

    public void showBtnCharge() => btnCharge.Active = true;

    public void hideBtnCharge() => btnCharge.Active = false;

    /// <summary>What waits for the player goes on waiting in a fight. The bar that folds out shows all keys in their places.</summary>
    public void ShowTopRows()
    {
        int map = Registry.Player.getCurMapId();
        bool isFighting =
                BossHealthBar.Active || MapId.IsModeFight(map) || Clock.Now < _foeLastNearAt + CalmSeconds,
            hidesSomebody = map == MapId.GameRoom; // there one walks right up into that corner
        RewardWindows.NewsKeys.Object.Active = !isFighting;
        btnTopBarGrid.Object.Active = !isFighting && !hidesSomebody && !KeyBar.Active;
        if (!btnTopBarGrid.Object.Active)
            CallingKeys.BeginAnew();
        ArrangeTopKeys();
    }

    /// <summary>One row for all that calls: first the news beside the bag's key, then gifts and events.</summary>
    public void ArrangeTopKeys() => btnTopBarResetPos();

    public void btnTopBarResetPos() =>
        CallingKeys.Arrange(isBarOpen: KeyBar.Active, isSeen: !IsAsideForWindow, Clock.RealNow);

    public void btnTopBarResetPos2() => btnTopBarResetPos();

    public void btnGuaJiClick(SceneObject? btn) => IdleAndPowerWindows.OpenIdleReward();

    public void btnFuncJumpClick(SceneObject? btn) => FeatureDirectory.open_jump_List();

    public void btnPowerUpClick(SceneObject? btn) => GrowthGuideWindow.open_pwoer_up_List();

    public void openPowerRank(SceneObject? btn) => IdleAndPowerWindows.openPowerRank();

    public void btnChapterRankBtnClick(SceneObject? btn) => OpenRanking(ModeBoard.OfChapterTime);

    /// <summary>The player has arrived.</summary>
    public void LayOutKeys()
    {
        CallingKeys.BeginAnew();
        ArrangeTopKeys();
        ArrangeMenuBar();
    }

    public void ShowHubKeys(int map)
    {
        HideStamina();
        ShowStaminaInHub();
        bool sells = Build_Set.is_open_charge && IsOwnHub(map) && !Registry.IsInSurvival;
        btnCharge.Active = btnPowerRank.Active = sells;
        btnGuaJi.Active =
            FeatureDirectoryKey.Active =
            btnPowerUp.Active =
                sells && Registry.Player.OwnsShelter;
        btnGuaJiAlertPoint.Active = false;
        _idleRewardMarked = default;
        MarkIdleReward();
        btnPowerUpAlertPoint.Active =
            btnPowerUp.Active && Registry.Player.GrowthGuide.checkAlerPoint(PowerUpListObj.AnyTab);
        IdleAndPowerWindows.ShowPowerDots();
        if (sells && !_hasAskedForRanks)
            MyHttpUtil.AskForOwnRanks();
        _hasAskedForRanks |= sells;
        if (sells)
            Announce.To(PurchaseWindow.RenewOffersAndDots);
        if (FeatureDirectoryKey.Active)
            Registry.Account.FeatureTasks.checkAlertPoint();
        ShowKeysOfCores();
        MarkHonours(Registry.Player.CollectionBook);
        ShowKeysOfDay(map);
        Announce.To(() => Registry.GuildWindows?.getGuildInfo());
    }

    /// <summary>Once, as soon as it is ready: whoever has looked at it and lets it grow isn't called again.</summary>
    private void MarkIdleReward()
    {
        var since = Registry.Account.IdleSince;
        bool isReady = (Registry.ServerNow - since).TotalSeconds >= IdlePay.PeriodSeconds;
        if (!btnGuaJi.Active || !isReady || since == _idleRewardMarked)
            return;
        btnGuaJiAlertPoint.Active = true;
        _idleRewardMarked = since;
    }

    /// <summary>Gifts and offers that go by the day, which may begin wherever the player is.</summary>
    public void ShowKeysOfDay(int map)
    {
        NewcomerGifts.ShowKey();
        PackAndSaleWindows.OfferDueSetAndShowKeys();
        if (IsOwnHub(map) || WeekendSupplies.btnOpen.Active) // that key goes along into the chapters
            WeekendSupplies.checkBtnShow(Registry.LastServerTime);
    }

    public void ShowEventKeys(int map)
    {
        bool isHome = IsOwnHub(map),
            hasEvents = isHome && Registry.Player.OwnsShelter;
        passBtn.Active = isHome && Registry.Player.KnowsCamp;
        if (passBtn.Active)
            MyHttpUtil.TakeUpSeason();
        NewServerWindow.btnDay7Btn.Active = hasEvents && Registry.ServerDay <= ServerWeek.Second.LastDay;
        NewServerWindow.btnDay7BtnTxt.Text = LangUtil.getStr(
            Registry.ServerDay <= ServerWeek.First.LastDay ? "新服活动" : "半月活动"
        );
        ThemeDaysWindow.btnTwoDayBtn.Active = hasEvents && Registry.ServerDay > ServerWeek.First.LastDay;
        CloseEventKeys();
        MarkEventKeys();
        Registry.Account.OneDayContest.SettleOrOpen();
        OneDayContestWindow.HideKey();
        if (isHome)
            Announce.To(() => Registry.ZoneSuppliesWindow?.checkShowBtn());
        if (hasEvents)
        {
            Announce.To(() => Registry.HuntingContestWindow?.checkShowBtn());
            Announce.To(() => Registry.StageChallengeWindow?.openEnterBtn());
            OneDayContestWindow.checkShowBtn();
        }
        ArrangeTopKeys();
        if (Registry.ServerDay < Map_99X_Load.FirstDayOfEvents)
            return;
        MyHttpUtil.getFestival();
        MyHttpUtil.AskForVendingMachine();
        MyHttpUtil.getBlessingData();
    }

    /// <summary>The first boss is beaten.</summary>
    public void ShowFirstOffers()
    {
        PackAndSaleWindows.first_charge_main_btn.Active = PackAndSaleWindows
            .first_charge_main_btn_alert_point
            .Active = true;
        chargeBtnNewIcon.Active = true;
        NewcomerGifts.new_day_reward_btn.Active = NewcomerGifts.new_day_reward_alert_point.Active = true;
        ArrangeTopKeys();
    }

    public void ShowChapterRankKey()
    {
        btnChapterRankBtn.Active = true;
        Announce.To(() => GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Chapters));
        ArrangeTopKeys();
    }

    /// <summary>The player is where the keys of events stand at the top.</summary>
    public static bool HasEventKeys =>
        Registry.Player is { OwnsShelter: true } player && IsOwnHub(player.getCurMapId());

    private static bool IsOwnHub(int map) => MapId.IsHub(map) && !Registry.IsVisiting;

    /// <summary>The server's answers and the calendar bring back those that are still open.</summary>
    private static void CloseEventKeys()
    {
        Registry.ZoneSuppliesWindow?.btn_whole_supplies_open.Active = false;
        Registry.HuntingContestWindow?.btn_ranking_open.Active = false;
        Announce.To(() => Registry.HolidayWindow?.closeEnterBtn());
        Announce.To(() => Registry.VendingMachineWindow?.closeEnterBtn());
        Announce.To(() => Registry.BlessingWindow?.closeEnterBtn());
        Announce.To(() => Registry.StageChallengeWindow?.closeEnterBtn());
    }

    private void MarkEventKeys()
    {
        if (passBtn.Active)
            Announce.To(() => SeasonPassWindow?.checkPassAlert());
        if (NewServerWindow.btnDay7Btn.Active)
            Registry.Player.NewServerEvent.RefreshMarks();
        if (!ThemeDaysWindow.btnTwoDayBtn.Active)
            return;
        Registry.Player.ThemeDays.BeginTodaysTheme();
        Announce.To(ThemeDaysWindow.updateMainBtnShow);
        Registry.Player.ThemeDays.RefreshMarks();
    }

    private void ShowKeysOfCores()
    {
        const int LevelsOfNotice = 2;
        bool areShown =
                Registry.IsCoreUpdateOut && Registry.Player.curLevel >= Consts.CoresOpenAt - LevelsOfNotice,
            isFree = Registry.LastServerTime >= ClacUtil.strToTime(SaveUtil.NextFreeCoreDraw()),
            hasDraw = isFree || Registry.Player.Bag.getItem(ItemKey.CoreTicket) != null;
        Announce.To(() =>
            CoreWindows?.ShowKeys(
                areShown,
                hasDraw: areShown && Registry.Player.curLevel >= Consts.CoresOpenAt && hasDraw
            )
        );
    }

    private void MarkHonours(HonorListObj book)
    {
        if (book.PetsToLight + book.StonesToLight + book.CoresToLight == 0)
            return;
        RewardWindows.MarkHonorButton();
        MarkMenuBarWhileFolded();
    }

    private static bool IsFoeInReach => Registry.MonstersInReach?.Exists(static enemy => enemy.Exists) == true;

    /// <summary>Enemies are near, or were just now: what isn't about the fight waits.</summary>
    private bool IsInFight =>
        !Registry.IsChapterWonOrBossEntering
        && (BossHealthBar.Active || IsFoeInReach || Clock.Now < _foeLastNearAt + SecondsBetweenWaves);

    /// <summary>Enemies come from the upper right, too. What calls there returns when all has been quiet for a while.</summary>
    private void ClearViewOfFight()
    {
        if (IsFoeInReach)
            _foeLastNearAt = Clock.Now;
        ShowTopRows();
    }

    private void WireHubKeys()
    {
        btnCharge.OnClick(PurchaseWindow.openCharge);
        passBtn.OnClick(passBtnClick);
        btnGuaJi.OnClick(btnGuaJiClick);
        FeatureDirectoryKey.OnClick(btnFuncJumpClick);
        btnPowerUp.OnClick(btnPowerUpClick);
        btnPowerRank.OnClick(openPowerRank);
        btnChapterRankBtn.OnClick(btnChapterRankBtnClick);
    }
}
