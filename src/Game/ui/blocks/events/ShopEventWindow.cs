namespace EmberWilds;

/// <summary>The window of an event that the server sets up: its key in the hub, tabs with dots, a countdown, and the end that closes it.</summary>
/// <remarks>The pages and their rows are the event's own. The ranking is in the other half.</remarks>
public abstract partial class ShopEventWindow : Component
{
    private const float EndToastSeconds = 3;

    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btnOpen;

    /// <summary>Its dot.</summary>
    public SceneObject btnRedDot;
    public SceneObject close_btn,
        help_btn;
    public Label main_title_txt,
        main_time_txt;

    /// <summary>The plain look of each tab, from 0.</summary>
    public SceneObject[] tabNormal;

    /// <summary>The chosen look of each tab, from 0.</summary>
    public SceneObject[] tabChoose;

    /// <summary>The page of each tab, from 0.</summary>
    public SceneObject[] tabPanel;

    /// <summary>On the tabs where something can be taken.</summary>
    public SceneObject[] tabRedDot;

    /// <summary>What the player has of the event's money.</summary>
    public SceneObject changeMoneyObj;

    /// <inheritdoc cref="changeMoneyObj"/>
    public ref SceneObject EventMoney => ref changeMoneyObj;

    /// <summary>What the player has of gold and coins.</summary>
    public SceneObject shopMoneyObj;

    /// <inheritdoc cref="shopMoneyObj"/>
    public ref SceneObject GoldAndCoins => ref shopMoneyObj;
    public Label shopGoldCountLbl,
        shopSilverCountLbl;

    private Countdown? _countdown;
    protected abstract ShopEvent Event { get; }
    protected abstract SceneObject Main { get; }
    protected abstract OpenWindows.ActionFuncDele Closer { get; }

    /// <summary>What a tap on each tab does, from 0. It gets the tab, or null when code turns to the page.</summary>
    protected abstract Action<SceneObject?>[] Pages { get; }
    protected abstract LoginGiftRow GiftOfDay { get; }
    protected abstract IEnumerable<ExchangeRow> Offers { get; }

    /// <summary>The <see cref="EventDot"/> of each tab that has one.</summary>
    protected abstract int[] DotKinds { get; }
    protected abstract string TimeText { get; }

    /// <summary>A <see cref="HelpTopic"/>.</summary>
    protected abstract int Help { get; }

    /// <summary>Asks the server what runs now.</summary>
    protected abstract void AskForEvent();
    protected abstract void UploadScore();

    /// <summary>A purchase has changed what the rows of paid gifts show.</summary>
    protected abstract void RenewPaidRows();

    /// <summary>Counts the event's money.</summary>
    protected abstract void ShowMoney(int tab);

    /// <summary>Something happens in the window that has to end first.</summary>
    protected virtual bool IsBusy => false;

    private TabBar Tabs => new(tabNormal, tabChoose) { Pages = tabPanel };
    private WindowDoor EventDoor =>
        new(Main, Closer, Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview);
    private int ShownTab => Array.FindIndex(tabPanel, page => page.Active);

    /// <summary>The server has told of the event, now or once more: rows on the screen would show the old one.</summary>
    public void openEnterBtn()
    {
        UpdateRodDot();
        checkBtnShow();
        if (Main.Active)
            Pages[ShownTab](null);
    }

    /// <summary>Hides the key in the hub that leads to the window.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>The key is for the player's own hubs, once he has the shelter.</summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Lights the red dots of the key and of the tabs.</summary>
    /// <param name="recounts">Looks first what has changed.</param>
    public void UpdateRodDot(bool recounts = true)
    {
        btnRedDot.Active = Event.HasRedDot(EventDot.Anywhere, recounts);
        foreach (var (dot, kind) in tabRedDot.Zip(DotKinds))
            dot.Active = Event.HasRedDot(kind, recounts: false);
    }

    /// <param name="tab">The tab, from 0.</param>
    public void Open(int tab)
    {
        if (!Event.IsRunning)
        {
            Announce.Toast("活动已结束！", EndToastSeconds);
            EndEvent();
            return;
        }
        if (!EventDoor.Open())
            return;
        _countdown = new(main_time_txt, TimeText, LangUtil.getStr(TimeText, "00:00"));
        Pages[tab](null);
        UploadScore();
    }

    /// <summary>A row has taken, bought or exchanged something: what the others cost may be too much now.</summary>
    public void ItemCallBack()
    {
        foreach (var row in Offers)
            row.updateInfo();
        UpdateRodDot();
        updateShopMoneyCount();
    }

    /// <summary>The gift of a day is taken: the next one shows.</summary>
    public void GiftListReflush()
    {
        ItemCallBack();
        ShowLoginGift();
    }

    /// <param name="page">0: a purchase was counted; 1: a quest is done.</param>
    public void updatePanel(int page)
    {
        if (page == 0)
            RenewPaidRows();
        UpdateRodDot();
    }

    public void updateShopMoneyCount()
    {
        Purse.ShowNamed(shopGoldCountLbl, Currency.Gold);
        Purse.ShowNamed(shopSilverCountLbl, Currency.Coins);
        ShowMoney(ShownTab);
    }

    protected void ShowLoginGift()
    {
        var gift = Event.LoginGifts.FirstOrDefault(day => !day.HasReceive());
        GiftOfDay.SetCallBack(GiftListReflush);
        GiftOfDay.Object.Active = gift != null;
        if (gift != null)
            GiftOfDay.init(gift);
    }

    /// <summary>Fills the page of a tab, counted from 0, and shows it.</summary>
    protected void TurnTo(int tab, Action fill)
    {
        fill();
        checkTabShow(tab);
    }

    protected void Fill<TRow, T>(RowList<TRow> rows, IEnumerable<T> entries, Action<TRow, T> init)
        where TRow : Component, IEventRow =>
        rows.Fill(
            entries,
            (row, entry) =>
            {
                row.SetCallBack(ItemCallBack);
                init(row, entry);
            }
        );

    /// <summary>The offers that the player is high enough for.</summary>
    protected static IEnumerable<T> ForThisLevel<T>(IEnumerable<T> offers)
        where T : ExchangeOffer => offers.Where(offer => offer.data.limitLevel <= Registry.Player.curLevel);

    /// <summary>Shows the page of a tab, counted from 0.</summary>
    public virtual void checkTabShow(int tab)
    {
        Tabs.Show(tab + 1);
        main_title_txt.Text = LangUtil.getStr(Event.Title);
        updateShopMoneyCount();
    }

    public void help_btn_click(SceneObject? btn) => Registry.Hud.RewardWindows.ShowHelp(Help);

    protected void CloseMain(SceneObject? btn = null)
    {
        if (!IsBusy && EventDoor.Close(btn))
            rankNote.Forget();
    }

    protected override void Awake()
    {
        Tabs.Bind(Pages);
        close_btn.OnClick(btn => Closer(btn));
        help_btn.OnClick(help_btn_click);
        btnOpen.OnClick(_ => Open(tab: 0));
    }

    protected override void Update()
    {
        if (!Main.Active || _countdown == null)
            return;
        _countdown.Show(Event.EndTime);
        if (Event.IsRunning || IsBusy)
            return;
        CloseMain();
        EndEvent();
    }

    private void EndEvent()
    {
        closeEnterBtn();
        Registry.Hud.ArrangeTopKeys();
        AskForEvent();
    }
}
