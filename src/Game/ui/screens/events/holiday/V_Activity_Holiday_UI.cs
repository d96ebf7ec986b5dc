/*
 * Gives the shared ShopEventWindow what is particular to the holiday: its event, pages, texts,
 * rows and requests. The base class reads these through the overrides, and the click handlers in
 * Pages fill the grids through the RowList properties. Awake puts the window into
 * Registry.HolidayWindow, which is how a quest row finds it to close it. Candy and horns are the
 * money of the event, and the labels for both are renewed in ShowMoney.
 */
namespace EmberWilds;

/// <summary>The holiday window: a fairground with a stall for each page.</summary>
public sealed partial class V_Activity_Holiday_UI : ShopEventWindow
{
    /// <summary>
    /// The numbers follow the order of the array in Pages: 0 is giftRecharge_Click and 5 is
    /// openPowerRank. A new tab needs its place in both.
    /// </summary>
    public const int GiftTab = 0,
        QuestTab = 1,
        ShopTab = 2,
        SearchTab = 3,
        ExchangeTab = 4,
        RankTab = 5;

    public SceneObject holiday_main;
    public Label shopChange1CountLbl,
        shopChange2CountLbl;

    /// <summary>
    /// The last of these is the model for the rows of both the shop and the barter page, so a
    /// change to it shows on both.
    /// </summary>
    public SceneObject holidayGiftItemPb,
        holidayTotalItemPb,
        holidayQuestItemPb,
        holidayChangeItemPb;

    /// <summary>
    /// The list of gifts that are bought with real money, and of rewards for the total that the player has paid.
    /// </summary>
    public Grid giftGrid;
    public Grid questGrid,
        shopGrid,
        exchangeGrid;

    /// <summary>Shows one gift at a time: the first that isn't taken.</summary>
    public UI_HolidayGiftLoginItem uiGiftLoginItemJsList;
    public List<UI_HolidayGiftChargerItem> uiGiftChangeItemJsList = [];

    /// <summary>The rewards for the total of real money that the player has paid during the holiday.</summary>
    public List<UI_HolidayAccumulateItem> uiHolidayAccumulateList = [];

    public List<UI_HolidayQuestItem> uiQuestItemJsList = [];
    public List<UI_HolidayExchangeItem> uiShopItemJsList = [],
        uiExchangeItemJsList = [];

    /// <summary>The picture of the candy.</summary>
    public Image gift_item1_rarity,
        gift_item1_icon;

    /// <summary>The picture of the horn.</summary>
    public Image gift_item2_rarity,
        gift_item2_icon;

    public Label gift_item1_name,
        gift_item1_info,
        gift_item2_name,
        gift_item2_info;

    protected override ShopEvent Event => Registry.HolidayEvent!;
    protected override SceneObject Main => holiday_main;
    protected override LoginGiftRow GiftOfDay => uiGiftLoginItemJsList;
    /// <summary>
    /// Joins the rows of both stalls, whichever page is open, since both kinds are
    /// UI_HolidayExchangeItem.
    /// </summary>
    protected override IEnumerable<ExchangeRow> Offers => uiShopItemJsList.Concat(uiExchangeItemJsList);
    protected override OpenWindows.ActionFuncDele Closer => holidayMainCloseBtnClick;
    protected override Action<SceneObject?>[] Pages =>
        [giftRecharge_Click, tasks_Click, shop_Click, search_Click, change_Click, openPowerRank];
    protected override int[] DotKinds => [EventDot.Gifts, EventDot.Quests];
    protected override string TimeText => "节日活动剩余时间: {0}";
    protected override int Help => HelpTopic.Holiday;
    protected override int RankKind => EventRankType.Holiday;
    protected override string ScoreText => "本期获得糖果: {0}";

    /// <summary>
    /// The RowList is made at the first read and kept. A different list put into
    /// uiGiftChangeItemJsList after that would not reach it, so change the contents of the list and
    /// not the field. The same holds for the four properties below.
    /// </summary>
    private RowList<UI_HolidayGiftChargerItem> PackRows =>
        field ??= new(holidayGiftItemPb, giftGrid, uiGiftChangeItemJsList);
    private RowList<UI_HolidayAccumulateItem> TotalRows =>
        field ??= new(holidayTotalItemPb, giftGrid, uiHolidayAccumulateList);
    private RowList<UI_HolidayQuestItem> QuestRows =>
        field ??= new(holidayQuestItemPb, questGrid, uiQuestItemJsList);
    private RowList<UI_HolidayExchangeItem> ShopRows =>
        field ??= new(holidayChangeItemPb, shopGrid, uiShopItemJsList);
    private RowList<UI_HolidayExchangeItem> ExchangeRows =>
        field ??= new(holidayChangeItemPb, exchangeGrid, uiExchangeItemJsList);

    public void holidayMainCloseBtnClick(SceneObject? btn = null) => CloseMain(btn);

    public override void checkTabShow(int tab)
    {
        // The base runs first, so that the title set here for the ranking is the one that stays.
        base.checkTabShow(tab);
        if (tab == RankTab)
            main_title_txt.Text = LangUtil.getStr("本期糖果排行");
    }

    protected override void Awake()
    {
        base.Awake();
        Registry.HolidayWindow = this;
    }

    protected override void RenewPaidRows()
    {
        // Redraws the rows that exist already and does not fill the grid again, so packs that are
        // new in the event's list don't appear through this call.
        uiGiftChangeItemJsList.ForEach(row => row.UpdateUI());
        uiHolidayAccumulateList.ForEach(row => row.UpdateUI());
    }

    protected override void AskForEvent() => MyHttpUtil.getFestival();

    /// <summary>
    /// Sends the score as it is at the moment of the call and asks for no callback, so nothing here
    /// reacts to the answer.
    /// </summary>
    protected override void UploadScore() =>
        MyHttpUtil.updateHolidayCandyForRank(Event.Score, resultCallback: null);

    protected override void ShowMoney(int tab)
    {
        // The shop shows gold and coins, the ranking shows no money, and the other four pages show
        // the event's own. For example, tab 4 hides the first object and shows the second. The two
        // labels are written on every tab, so they are current when they come into view.
        GoldAndCoins.Active = tab == ShopTab;
        EventMoney.Active = tab is not (ShopTab or RankTab);
        shopChange1CountLbl.Text = LangUtil.getStr("{0} 糖果", $"{Purse.Held(ItemKey.Candy)}");
        shopChange2CountLbl.Text = LangUtil.getStr("{0} 兽角", $"{Purse.Held(ItemKey.AnimalHorn)}");
    }

    private static void Explain([ItemKey] string key, Image frame, Image icon, Label name, Label info)
    {
        var thing = GdeRootUtil.Needed<GDEItemRootData>(key);
        ItemSlot.Show(frame, icon, thing);
        ItemSlot.Name(name, thing);
        info.Text = ItemSlot.Description(thing);
    }
}
