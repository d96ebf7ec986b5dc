using System.Globalization;

namespace EmberWilds;

/// <summary>The week cards: for each theme seven days of rewards, for coins and for gold, and a gift every day for everybody.</summary>
public sealed partial class V_Week_Bonus_UI : Component
{
    /// <summary>The two cards of each theme: the ordinary one costs coins, the advanced one gold.</summary>
    public const int Ordinary = 1,
        Advanced = 2;

    public SceneObject week_bonus_main,
        close_btn,
        has_coin_pass,
        has_gold_pass,
        gift_item_btn,
        tab_grid,
        tab_dlc_grid,
        weekRewardPb;

    /// <summary>Lit while today's free gift waits.</summary>
    public SceneObject gift_alert_point;

    public Button buy_coin_pass_btn,
        buy_gold_pass_btn;
    public Image gift_item_icon,
        gift_item_rarity;
    public Label main_title_txt,
        coin_pass_txt,
        gold_pass_txt,
        gift_item_count;
    public Grid rewardGrid;

    /// <summary>The entries of the tab bars; each holds a tab's two looks and its mark.</summary>
    [Count(6)]
    public SceneObject[] tab_arr;

    [Count(2)]
    public SceneObject[] tab_dlc_arr;
    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_6,
        tab_dlc_1,
        tab_dlc_2;
    public SceneObject tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose,
        tab_6_choose,
        tab_dlc_1_choose,
        tab_dlc_2_choose;

    /// <summary>One for each theme, in the order of <see cref="WeekTheme.All"/>.</summary>
    [Count(8)]
    public SceneObject[] week_scene_arr;

    /// <summary>The week on show, as <see cref="OneWeekBonus.group"/> numbers them.</summary>
    public int curGroup;

    /// <summary>The card that the question is about.</summary>
    public int buyPassType = Ordinary;
    public GDEWeekBonusRootData baseRoot;
    public List<UI_WeekBonusReward> uiWeekBonusRewardItemJsList = [];
    private static WeekBonusService Service => Registry.Account.WeekCards;
    private static OneWeekBonus Week => Service.curOneWeekBonus!;

    private WindowDoor WeekDoor => new(week_bonus_main, closeWeekBonusBtnClick, Door.OpensOverAnother);
    private RowList<UI_WeekBonusReward> Days =>
        field ??= new(weekRewardPb, rewardGrid, uiWeekBonusRewardItemJsList);
    private TabBar Tabs =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5, tab_6],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose, tab_6_choose]
        )
        {
            List = rewardGrid,
        };
    private TabBar MechTabs => new([tab_dlc_1, tab_dlc_2], [tab_dlc_1_choose, tab_dlc_2_choose]);

    private int GoldPrice => PriceOf(place: 0);
    private int CoinPrice => PriceOf(place: 1);

    /// <summary>Asks the server's time first: the days of a week count from the player's first look at it.</summary>
    public void openWeekBonusMain(int group)
    {
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getServerTime(
            result =>
            {
                curGroup = group; // until then the other one stays on show
                getTimeSucc(result);
            },
            _ => ErrorLine.NoConnection()
        );
    }

    public void getTimeSucc(GetTimeResultData result)
    {
        Registry.Hud.hideUiLoadingAnim();
        if (!Registry.Hud.IsAsideForWindow)
            return; // the window that has its key was closed meanwhile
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

    /// <param name="isUpdate">Changes nothing: the days are drawn anew in any case.</param>
    public void updateView(bool isUpdate = true)
    {
        ShowCards();
        Days.Clear();
        Week.rewardList.ForEach(addRewardToGrid);
        Days.LayOut();
    }

    /// <summary>Does nothing while the window is closed.</summary>
    public void ShowCards()
    {
        if (!WeekDoor.IsOpen)
            return;
        ShowCard(
            Week.OrdinaryCard,
            buy_coin_pass_btn,
            has_coin_pass,
            coin_pass_txt,
            new(CoinPrice, Currency.Coins)
        );
        ShowCard(
            Week.AdvancedCard,
            buy_gold_pass_btn,
            has_gold_pass,
            gold_pass_txt,
            new(GoldPrice, Currency.Gold)
        );
    }

    public void addRewardToGrid(WeekBonusRewardObj day) => Days.Add().init(day);

    /// <summary>When all that its cards bring is taken, the week begins anew.</summary>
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
                openWeekBonusMain(group);
            },
            ignoreTimeScale: true
        );
    }

    /// <summary>The gifts are there again, and one more day of the cards is reached.</summary>
    public void BeginDay()
    {
        ShowKeysToIt();
        if (!WeekDoor.IsOpen)
            return;
        Week.clacCurDay(Registry.LastServerTime);
        ShowGift();
        updateView();
    }

    /// <summary>Takes today's free gift, which needs no card.</summary>
    public void gift_item_btn_click(SceneObject? btn = null)
    {
        var theme = WeekTheme.Of(curGroup);
        bool isPaid = Claim.MarkAndGrant(
            theme.IsGiftTaken ? ClaimState.Claimed : ClaimState.Ready,
            () =>
            {
                theme.IsGiftTaken = true;
                SaveUtil.saveWeekDayGift();
            },
            RewardSlots.Read(baseRoot.gift_str),
            PlayerItemListObj.NotInServerLog
        );
        if (!isPaid)
        {
            Announce.Toast("今日已领取，请明日再领取");
            return;
        }
        ShowGift();
        Cheer.Flash(gift_item_icon);
        ShowKeysToIt();
    }

    public void buy_coin_pass_btn_Click(SceneObject? btn)
    {
        if (!new Price(CoinPrice, Currency.Coins).IsAffordable)
        {
            Announce.Toast("硬币不足");
            return;
        }
        buyPassType = Ordinary;
        Registry.Hud.Confirm(ConfirmKind.WeekCard, Ordinary, CoinPrice);
    }

    public void buy_gold_pass_btn_Click(SceneObject? btn)
    {
        if (!new Price(GoldPrice, Currency.Gold).IsAffordable)
        {
            Registry.Hud.OfferCharge(GoldPrice);
            return;
        }
        buyPassType = Advanced;
        Registry.Hud.Confirm(ConfirmKind.WeekCard, Advanced, GoldPrice);
    }

    /// <summary>Buys the card that the player was asked about.</summary>
    public void buyPassNow()
    {
        bool isOrdinary = buyPassType == Ordinary;
        bool isOver = !Service.allWeekBonusList.Contains(Week); // and the next is about to be shown
        if (isOver || (isOrdinary ? Week.OrdinaryCard : Week.AdvancedCard) == Noted.Yes)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            bool isPaid = isOrdinary
                ? new Price(CoinPrice, Currency.Coins).Pay(purpose: "购买周卡")
                : new Price(GoldPrice, Currency.Gold).Pay(purpose: "购买周卡" + baseRoot.name);
            if (!isPaid)
                return;
            if (isOrdinary)
                Week.OrdinaryCard = Noted.Yes;
            else
                Week.AdvancedCard = Noted.Yes;
            Service.saveWeekBonusAbout();
            Announce.Toast(isOrdinary ? "普通周卡购买成功" : "高级周卡购买成功", seconds: 4);
        });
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

    public void tab_1_Click(SceneObject? btn) => tab_click(tabIndex: 0);

    public void tab_2_Click(SceneObject? btn) => tab_click(tabIndex: 1);

    public void tab_3_Click(SceneObject? btn) => tab_click(tabIndex: 2);

    public void tab_4_Click(SceneObject? btn) => tab_click(tabIndex: 3);

    public void tab_5_Click(SceneObject? btn) => tab_click(tabIndex: 4);

    public void tab_6_Click(SceneObject? btn) => tab_click(tabIndex: 5);

    public void tab_dlc_1_Click(SceneObject? btn) => tab_dlc_click(tabIndex: 0);

    public void tab_dlc_2_Click(SceneObject? btn) => tab_dlc_click(tabIndex: 1);

    public void tab_click(int tabIndex) =>
        OpenTheme(Array.Find(WeekTheme.All, theme => !theme.IsOfMech && theme.Tab == tabIndex + 1)!.Group);

    public void tab_dlc_click(int tabIndex) =>
        OpenTheme(Array.Find(WeekTheme.All, theme => theme.IsOfMech && theme.Tab == tabIndex + 1)!.Group);

    public void checkTabShow(int tabFromZero) => Tabs.Show(tabFromZero + 1);

    public void checkTabDlcShow(int tabFromZero) => MechTabs.Show(tabFromZero + 1);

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

    /// <param name="group"><see cref="PetWeek"/> or another.</param>
    private void OpenTheme(int group) => openWeekBonusMain(group);

    private void ShowTabs()
    {
        var shown = WeekTheme.Of(curGroup);
        tab_grid.Active = !shown.IsOfMech;
        tab_dlc_grid.Active = shown.IsOfMech;
        foreach (var (i, theme) in WeekTheme.All.Index())
        {
            (theme.IsOfMech ? tab_dlc_arr : tab_arr)[theme.Tab - 1].Active = theme.IsOpen();
            week_scene_arr[i].Active = theme == shown;
        }
        if (shown.IsOfMech)
            checkTabDlcShow(tabFromZero: shown.Tab - 1);
        else
            checkTabShow(tabFromZero: shown.Tab - 1);
    }

    private void ShowGift()
    {
        const float TakenAlpha = 0.45f;
        var gift = RewardSlots.Read(baseRoot.gift_str)[0];
        ItemSlot.Show(gift_item_rarity, gift_item_icon, gift_item_count, gift);
        gift_alert_point.Active = !WeekTheme.Of(curGroup).IsGiftTaken;
        gift_item_rarity.Alpha = gift_alert_point.Active ? 1 : TakenAlpha;
    }

    private int PriceOf(int place) =>
        int.Parse(baseRoot.price_str.Split('#')[place], CultureInfo.InvariantCulture);

    private static void ShowCard(string cardBought, Button key, SceneObject owned, Label label, Price price)
    {
        bool isOwned = cardBought == Noted.Yes;
        key.Object.Active = !isOwned;
        owned.Active = isOwned;
        label.Text = price.Text;
    }
}
