namespace EmberWilds;

// The buttons for offers, guides and rankings, which are shown in the camp, the shelter and other safe places
public partial class V_Gameing_UI_Root
{
    private const float CalmSeconds = 4;

    public V_Gold_Quest_About v_Gold_Quest_About;

    public ref V_Gold_Quest_About GrowthQuestsWindow => ref v_Gold_Quest_About;

    public V_Func_Jump_UI v_Func_Jump_UI;

    /// <summary>The window with the tasks of the day, and the ways to every feature.</summary>
    public ref V_Func_Jump_UI FeatureDirectory => ref v_Func_Jump_UI;

    public V_Power_Up_UI v_Power_Up_UI;

    public ref V_Power_Up_UI GrowthGuideWindow => ref v_Power_Up_UI;

    public V_New_Day_Reward v_New_Day_Reward;

    /// <summary>The window with gifts for a player's first seven days.</summary>
    public ref V_New_Day_Reward NewcomerGifts => ref v_New_Day_Reward;

    public Grid btnTopBarGrid;

    /// <summary>The first group leads to the windows that every player has.</summary>
    [Count(5)]
    public SceneObject[] keyGroups;

    [Count(5)]
    public Grid[] keyGrids;
    public Label btnChargeTxt;

    public SceneObject btnCharge;

    public SceneObject chargeBtnNewIcon;

    public SceneObject btnChapterRankBtn;
    public SceneObject btnGuaJi;

    public SceneObject btnGuaJiAlertPoint;

    public SceneObject btnFuncJump,
        btnPowerUp;

    public ref SceneObject FeatureDirectoryKey => ref btnFuncJump;

    /// <summary>The red dot on the button of the feature list: a reward can be claimed there.</summary>
    public SceneObject btnFuncJumpAlertPoint;

    /// <summary>The blue dot on the button of the feature list: something there is left to do today.</summary>
    public SceneObject btnFuncJumpBlueAlertPoint;

    public SceneObject btnPowerUpAlertPoint;

    public SceneObject btnPowerRank;

    public SceneObject btnPowerRankAlertPoint;

    public SceneObject passBtn;

    /// <summary>The value of <see cref="SysObj.IdleSince"/> when the dot of the idle reward was last lit.</summary>
    private DateTime _idleRewardMarked;

    private bool _hasAskedForRanks;

    private CallingKeys CallingKeys => field ??= new(keyGrids[1..], btnTopBarGrid, RewardWindows.NewsKeys);

    public void showBtnCharge() => btnCharge.Active = true;

    public void hideBtnCharge() => btnCharge.Active = false;

    public void btnGuaJiClick(SceneObject? btn) => IdleAndPowerWindows.OpenIdleReward();

    public void btnFuncJumpClick(SceneObject? btn) => FeatureDirectory.open_jump_List();

    public void btnPowerUpClick(SceneObject? btn) => GrowthGuideWindow.open_pwoer_up_List();

    public void openPowerRank(SceneObject? btn) => IdleAndPowerWindows.openPowerRank();

    public void btnChapterRankBtnClick(SceneObject? btn) => OpenRanking(ModeBoard.OfChapterTime);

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

    /// <summary>Lights the dot of the idle reward when the reward is ready.</summary>
    private void MarkIdleReward()
    {
        var since = Registry.Account.IdleSince;
        bool isReady = (Registry.ServerNow - since).TotalSeconds >= IdlePay.PeriodSeconds;
        if (!btnGuaJi.Active || !isReady || since == _idleRewardMarked)
            return;
        btnGuaJiAlertPoint.Active = true;
        _idleRewardMarked = since;
    }

    /// <summary>Updates the buttons that depend on the day.</summary>
    public void ShowKeysOfDay(int map)
    {
        NewcomerGifts.ShowKey();
        PackAndSaleWindows.OfferDueSetAndShowKeys();
        if (IsOwnHub(map) || WeekendSupplies.btnOpen.Active)
            WeekendSupplies.checkBtnShow(Registry.LastServerTime);
    }

    /// <summary>Null leaves the blue dot as it is.</summary>
    public void MarkFeatureList(bool red, bool? blue)
    {
        btnFuncJumpAlertPoint.Active = red;
        if (blue is { } isShown)
            btnFuncJumpBlueAlertPoint.Active = isShown;
    }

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

    private static bool IsOwnHub(int map) => MapId.IsHub(map) && !Registry.IsVisiting;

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
        if (book.PetsToLight + book.StonesToLight + book.CoresToLight > 0)
            RewardWindows.MarkHonorButton();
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
