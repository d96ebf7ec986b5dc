namespace EmberWilds;

/// <summary>
/// The window of week cards. A week card is bought for coins or for gold, and brings a reward on each of seven days.
/// </summary>
public sealed partial class V_Week_Bonus_UI : Component
{
    public SceneObject week_bonus_main,
        close_btn,
        has_coin_pass,
        has_gold_pass,
        gift_item_btn,
        tab_grid,
        tab_dlc_grid,
        weekRewardPb;

    public Label main_title_txt,
        coin_pass_txt,
        gold_pass_txt,
        gift_item_count;
    public Grid rewardGrid;

    /// <summary>The group of week cards that is shown: <see cref="PetWeek"/> or another.</summary>
    public int curGroup;

    public GDEWeekBonusRootData baseRoot;
    public List<UI_WeekBonusReward> uiWeekBonusRewardItemJsList = [];
    private static WeekBonusService Service => Registry.Account.WeekCards;
    private static OneWeekBonus Week => Service.curOneWeekBonus!;

    private WindowDoor WeekDoor => new(week_bonus_main, closeWeekBonusBtnClick, Door.OpensOverAnother);
    private RowList<UI_WeekBonusReward> Days =>
        field ??= new(weekRewardPb, rewardGrid, uiWeekBonusRewardItemJsList);

    /// <summary>
    /// Opens the week cards of a group. Their seven days begin with the first opening, so the server is asked for the
    /// time.
    /// </summary>
    public void openWeekBonusMain(int group)
    {
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getServerTime(
            result =>
            {
                curGroup = group; // until the answer comes, the window may still show another group
                getTimeSucc(result);
            },
            _ => ErrorLine.NoConnection()
        );
    }

    public void getTimeSucc(GetTimeResultData result)
    {
        Registry.Hud.hideUiLoadingAnim();
        if (!Registry.Hud.IsAsideForWindow)
            return; // the window from which the player came was closed meanwhile
        Registry.Hud.closeItemInfo();
        WeekDoor.Open();
        ShowTabs();
        Service.setOneWeekBonusByGroup(curGroup, result.Time);
        baseRoot = Week.rewardList[0].Record;
        main_title_txt.Text = LangUtil.getStr(baseRoot.name);
        ShowGift();
        updateView();
        checkOver(curGroup);
    }

    /// <param name="isUpdate">Has no effect.</param>
    public void updateView(bool isUpdate = true)
    {
        ShowCards();
        Days.Clear();
        Week.rewardList.ForEach(addRewardToGrid);
        Days.LayOut();
    }

    public void addRewardToGrid(WeekBonusRewardObj day) => Days.Add().init(day);

    /// <summary>Begins the seven days anew once all rewards of the bought cards are taken.</summary>
    public void checkOver(int group)
    {
        const float SecondsToRead = 1;
        bool hasCoin = Week.OrdinaryCard == Noted.Yes,
            hasGold = Week.AdvancedCard == Noted.Yes;
        if (
            (!hasCoin && !hasGold)
            || Week.rewardList.Exists(day =>
                (hasCoin && day.OrdinaryTaken == 0) || (hasGold && day.AdvancedTaken == 0)
            )
        )
            return;
        Announce.Toast("全部奖励领取完成！周奖励重新开启！", seconds: 10);
        SaveUtil.clearWeekBonusByGroup(group);
        Service.allWeekBonusList.RemoveAll(week => week.group == group);
        Timeline.Plan(
            SecondsToRead,
            () =>
            {
                if (!WeekDoor.IsOpen || curGroup != group)
                    return;
                closeWeekBonusBtnClick();
                OpenTheme(group);
            },
            ignoreTimeScale: true
        );
    }

    public void BeginDay()
    {
        ShowKeysToIt();
        if (!WeekDoor.IsOpen)
            return;
        Week.clacCurDay(Registry.LastServerTime);
        ShowGift();
        updateView();
    }

    public void closeWeekBonusBtnClick(SceneObject? btn = null)
    {
        if (!WeekDoor.Close(btn))
            return;
        Days.Clear();
        Registry.RewardWindows.ShowPetCardAgain();
        if (Registry.Hud.PetCentre.Pet_break_main.Active)
            Registry.Hud.PetCentre.updateBreakOver();
    }

    protected override void Awake()
    {
        WireKeys();
        Tabs.Bind(tab_1_Click, tab_2_Click, tab_3_Click, tab_4_Click, tab_5_Click, tab_6_Click);
        MechTabs.Bind(tab_dlc_1_Click, tab_dlc_2_Click);
        close_btn.OnClick(closeWeekBonusBtnClick);
        gift_item_btn.OnClick(gift_item_btn_click);
        buy_coin_pass_btn.OnClick(buy_coin_pass_btn_Click);
        buy_coin_pass_btn.RefusesWhile(
            () => WeekDoor.IsOpen && !new Price(CoinPrice, Currency.Coins).IsAffordable,
            redraw: ShowCards
        );
        buy_gold_pass_btn.OnClick(buy_gold_pass_btn_Click);
        buy_gold_pass_btn.RefusesWhile(
            () => WeekDoor.IsOpen && !new Price(GoldPrice, Currency.Gold).IsAffordable,
            redraw: ShowCards
        );
    }

    protected override void Start()
    {
        if (Registry.Player != null)
            ShowKeysToIt();
    }
}
