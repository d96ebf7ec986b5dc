/*
 * Fills the vending machine's window and supplies its base class with the event, pages, texts and
 * ids it works with. A click on a tab calls TurnTo with the tab's number and the method that shows
 * its page, and the list pages pass a RowList, their data and a row initializer to Fill. The data
 * comes from Registry.VendingMachineEvent, which has to be set before a list is shown. Awake
 * registers the window and wires the two draw buttons.
 */
namespace EmberWilds;

/// <summary>The vending machine's window.</summary>
public sealed partial class V_Activity_AutoSell_UI : ShopEventWindow
{
    /// <summary>The tabs, from 0. A rebate is a reward for a certain number of draws.</summary>
    public const int GiftTab = 0,
        MachineTab = 1,
        RebateTab = 2,
        QuestTab = 3,
        ExchangeTab = 4,
        ShopTab = 5,
        RankTab = 6;

    public SceneObject autoSell_main;
    public SceneObject ticketMoneyObj;
    public Label moneyTicketCountLbl,
        moneyChange1CountLbl,
        moneyChange2CountLbl;

    public SceneObject autoSellGiftItemPb,
        autoSellFeedBackItemPb,
        autoSellQuestItemPb,
        autoSellChangeItemPb,
        autoSellShopItemPb;
    public Grid giftGrid,
        feedbackGrid,
        questGrid,
        exchangeGrid,
        shopGrid;

    /// <summary>Shows one gift at a time: the first that isn't taken.</summary>
    public UI_AutoSellGiftLoginItem uiGiftLoginItemJsList;
    public List<UI_AutoSellGiftChargerItem> uiGiftChangeItemJsList = [];
    public List<UI_AutoSellFeedbackItem> uiSellFeedbackJsList = [];
    public List<UI_AutoSellQuestItem> uiQuestItemJsList = [];
    public List<UI_AutoSellExchangeItem> uiExchangeItemJsList = [];
    public List<UI_AutoSellShopItem> uiShopItemJsList = [];

    protected override ShopEvent Event => Registry.VendingMachineEvent!;
    protected override SceneObject Main => autoSell_main;
    protected override LoginGiftRow GiftOfDay => uiGiftLoginItemJsList;
    /// <summary>
    /// Both kinds of offers in one new collection, built from the row lists at each read, so it
    /// holds the rows that exist at that moment.
    /// </summary>
    protected override IEnumerable<ExchangeRow> Offers => [.. uiExchangeItemJsList, .. uiShopItemJsList];
    protected override OpenWindows.ActionFuncDele Closer => autoSellMainCloseBtnClick;
    /// <summary>
    /// The order must follow the tab constants: giftAward_Click turns to tab 0 and stands at index
    /// 0, and so on up to open_Rank_Click at index 6. A new tab needs its constant and its place
    /// here to agree.
    /// </summary>
    protected override Action<SceneObject?>[] Pages =>
        [
            giftAward_Click,
            drawMachine_Click,
            drawFeedback_Click,
            ticketCollection_Click,
            ticketExchange_Click,
            shop_Click,
            open_Rank_Click,
        ];
    /// <summary>
    /// Four kinds in the order of the first four tabs, from gifts to quests; the exchange, shop and
    /// ranking tabs have no kind here.
    /// </summary>
    protected override int[] DotKinds =>
        [EventDot.Gifts, EventDot.VendingMachineDraw, EventDot.DrawRewards, EventDot.Quests];
    protected override string TimeText => "剩余时间:{0}";
    protected override int Help => HelpTopic.VendingMachine;
    protected override int RankKind => EventRankType.VendingMachine;
    protected override string ScoreText => "本期普通兑换券: {0}";

    /// <summary>
    /// Built at the first read and then kept, because a field initializer couldn't read the prefab,
    /// grid and list of this instance. The row properties below work the same way.
    /// </summary>
    private RowList<UI_AutoSellGiftChargerItem> PackRows =>
        field ??= new(autoSellGiftItemPb, giftGrid, uiGiftChangeItemJsList);
    private RowList<UI_AutoSellFeedbackItem> RebateRows =>
        field ??= new(autoSellFeedBackItemPb, feedbackGrid, uiSellFeedbackJsList);
    private RowList<UI_AutoSellQuestItem> QuestRows =>
        field ??= new(autoSellQuestItemPb, questGrid, uiQuestItemJsList);
    private RowList<UI_AutoSellExchangeItem> ExchangeRows =>
        field ??= new(autoSellChangeItemPb, exchangeGrid, uiExchangeItemJsList);
    private RowList<UI_AutoSellShopItem> ShopRows =>
        field ??= new(autoSellShopItemPb, shopGrid, uiShopItemJsList);

    /// <summary>
    /// Also serves as the Closer, so a click on the button and a call without an argument both end
    /// in CloseMain.
    /// </summary>
    public void autoSellMainCloseBtnClick(SceneObject? btn = null) => CloseMain(btn);

    public void giftAward_Click(SceneObject? btn) => TurnTo(GiftTab, showCurGiftList);

    public void drawMachine_Click(SceneObject? btn) => TurnTo(MachineTab, showCurDrawMachine);

    public void drawFeedback_Click(SceneObject? btn) => TurnTo(RebateTab, showCurDrawFeedback);

    public void ticketCollection_Click(SceneObject? btn) => TurnTo(QuestTab, showCurTicketCollection);

    public void ticketExchange_Click(SceneObject? btn) => TurnTo(ExchangeTab, showCurExchangeList);

    public void shop_Click(SceneObject? btn) => TurnTo(ShopTab, showCurShopList);

    public void open_Rank_Click(SceneObject? btn) => TurnTo(RankTab, ShowRanking);

    /// <summary>
    /// The login gift has its own single row outside the grid, so it is shown separately before the
    /// packs fill theirs. Each pack's row gets the whole list besides its own pack.
    /// </summary>
    public void showCurGiftList()
    {
        ShowLoginGift();
        Fill(
            PackRows,
            Registry.VendingMachineEvent!.AutoSellRechargeGiftListObj,
            (row, pack) => row.init(pack, Registry.VendingMachineEvent!.AutoSellRechargeGiftListObj)
        );
    }

    /// <summary>
    /// Rebates not yet taken come first. OrderBy is stable, so rebates with the same state keep the
    /// order of the event's list.
    /// </summary>
    public void showCurDrawFeedback() =>
        Fill(
            RebateRows,
            Registry.VendingMachineEvent!.AutoSellFeedbackListObj.OrderBy(r => r.RewardTaken),
            (row, rebate) => row.init(rebate)
        );

    public void showCurTicketCollection() =>
        Fill(
            QuestRows,
            Registry.VendingMachineEvent!.AutoSellQuestListObj.OrderBy(q => q.PlaceInList),
            (row, quest) => row.init(quest)
        );

    /// <summary>
    /// Like the shop below, this passes the event's list through ForThisLevel before any row is
    /// made. The two pages have separate prefabs, grids and lists, and meet again only in Offers.
    /// </summary>
    public void showCurExchangeList() =>
        Fill(
            ExchangeRows,
            ForThisLevel(Registry.VendingMachineEvent!.AutoSellExChangeListObj),
            (row, offer) => row.init(offer)
        );

    public void showCurShopList() =>
        Fill(
            ShopRows,
            ForThisLevel(Registry.VendingMachineEvent!.AutoSellShopListObj),
            (row, offer) => row.init(offer)
        );

    /// <summary>
    /// The base class is set up first; then the window becomes reachable through Registry for code
    /// outside it.
    /// </summary>
    protected override void Awake()
    {
        base.Awake();
        Registry.VendingMachineWindow = this;
        btnOneTicket.OnClick(OnTicketOne_Click);
        btnFiveTicket.OnClick(OnTicketFive_Click);
    }

    /// <summary>
    /// Only the charged packs are redrawn, each in its place; the list isn't filled or sorted
    /// again.
    /// </summary>
    protected override void RenewPaidRows() => uiGiftChangeItemJsList.ForEach(row => row.UpdateUI());

    protected override void AskForEvent() => MyHttpUtil.AskForVendingMachine();

    /// <summary>
    /// Sends the event's current score for the ranking. The callback is null, so nothing in this
    /// window reacts to the reply.
    /// </summary>
    protected override void UploadScore() =>
        MyHttpUtil.updateAutoSellScoreForRank(Event.Score, resultCallback: null);

    /// <summary>
    /// Picks the purse that fits the tab: tickets on tabs 0 to 2, event money on 3 and 4, gold and
    /// coins on 5, and none of the three on the ranking, tab 6. The comparison with RebateTab
    /// relies on the gift, machine and rebate tabs having the lowest numbers.
    /// </summary>
    protected override void ShowMoney(int tab)
    {
        ticketMoneyObj.Active = tab <= RebateTab;
        EventMoney.Active = tab is QuestTab or ExchangeTab;
        GoldAndCoins.Active = tab == ShopTab;
        // The counts are written on every call, whichever purse is visible, so a purse that
        // appears later doesn't carry an older number from before this call.
        moneyTicketCountLbl.Text = $"{Purse.Held(ItemKey.LotteryTicket)} {LangUtil.getStr("摇奖券")}";
        Purse.Show(moneyChange1CountLbl, ItemKey.AdvancedExchangeTicket);
        Purse.Show(moneyChange2CountLbl, ItemKey.ExchangeTicket);
    }
}
