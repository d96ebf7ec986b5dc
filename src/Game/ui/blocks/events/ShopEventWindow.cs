namespace EmberWilds;

/// <summary>
/// The window of an event that the server sets up. It has a button at the top of the screen, tabs with dots, and a
/// countdown whose end closes the window.
/// </summary>
/// <remarks>Each event brings its own pages and rows.</remarks>
public abstract partial class ShopEventWindow : Component
{
    private const float EndToastSeconds = 3;

    /// <summary>The button at the top of the screen that opens the window.</summary>
    public SceneObject btnOpen;

    /// <summary>The red dot on <see cref="btnOpen"/>.</summary>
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

    /// <summary>The red dots of the tabs, lit where something can be taken.</summary>
    public SceneObject[] tabRedDot;

    /// <summary>The widget that shows how much of the event's own currency the player has.</summary>
    public SceneObject changeMoneyObj;

    /// <inheritdoc cref="changeMoneyObj"/>
    public ref SceneObject EventMoney => ref changeMoneyObj;

    /// <summary>The widget that shows how much gold and how many coins the player has.</summary>
    public SceneObject shopMoneyObj;

    /// <inheritdoc cref="shopMoneyObj"/>
    public ref SceneObject GoldAndCoins => ref shopMoneyObj;
    public Label shopGoldCountLbl,
        shopSilverCountLbl;

    private Countdown? _countdown;

    private TabBar Tabs => new(tabNormal, tabChoose) { Pages = tabPanel };
    private WindowDoor EventDoor =>
        new(Main, Closer, Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview);
    private int ShownTab => Array.FindIndex(tabPanel, page => page.Active);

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

    /// <summary>
    /// Draws all offers anew after the player has taken, bought or exchanged something, since he may not be able to pay
    /// the others any more.
    /// </summary>
    public void ItemCallBack()
    {
        foreach (var row in Offers)
            row.updateInfo();
        UpdateRodDot();
        updateShopMoneyCount();
    }

    /// <summary>Shows the next day's gift after one was taken.</summary>
    public void GiftListReflush()
    {
        ItemCallBack();
        ShowLoginGift();
    }

    /// <param name="page">0 when a purchase was counted, 1 when a quest is done.</param>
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

    /// <summary>Fills the page of a tab, counted from 0, and shows it.</summary>
    protected void TurnTo(int tab, Action fill)
    {
        fill();
        checkTabShow(tab);
    }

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
