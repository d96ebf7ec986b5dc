/*
 * Runs the window of an event that can end while the player is looking at it. Awake ties the
 * buttons and tabs to their handlers; Open passes EventDoor, starts the countdown and calls the
 * handler of the wanted page. TurnTo fills a page first and then switches the tabs and the money
 * display to it. Update watches the event's end and closes the window through CloseMain. Which tab
 * is shown isn't stored: ShownTab reads it from the active page.
 */
namespace EmberWilds;

/// <summary>The window of an event that the server sets up.</summary>
public abstract partial class ShopEventWindow : Component
{
    private const float EndToastSeconds = 3;

    public SceneObject btnOpen;

    public SceneObject btnRedDot;
    public SceneObject close_btn,
        help_btn;
    public Label main_title_txt,
        main_time_txt;

    public SceneObject[] tabNormal;

    public SceneObject[] tabChoose;

    public SceneObject[] tabPanel;

    public SceneObject[] tabRedDot;

    public SceneObject changeMoneyObj;

    public ref SceneObject EventMoney => ref changeMoneyObj;

    public SceneObject shopMoneyObj;

    public ref SceneObject GoldAndCoins => ref shopMoneyObj;
    public Label shopGoldCountLbl,
        shopSilverCountLbl;

    private Countdown? _countdown;

    private TabBar Tabs => new(tabNormal, tabChoose) { Pages = tabPanel };
    /// <summary>
    /// Built anew at each use, so Closer must stand for the same method each time, or Close
    /// couldn't take the window off the list of open ones. Without Door.NotRightAfterWindowChange,
    /// it may open right after another window closes.
    /// </summary>
    private WindowDoor EventDoor =>
        new(Main, Closer, Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview);
    /// <summary>
    /// Gives -1 while no page is active.
    /// </summary>
    private int ShownTab => Array.FindIndex(tabPanel, page => page.Active);

    /// <param name="tab">Counted from 0.</param>
    public void Open(int tab)
    {
        if (!Event.IsRunning)
        {
            Announce.Toast("活动已结束！", EndToastSeconds);
            EndEvent();
            return;
        }
        // The door refuses if this window or another is open; then no page is drawn and no score
        // is uploaded.
        if (!EventDoor.Open())
            return;
        _countdown = new(main_time_txt, TimeText, LangUtil.getStr(TimeText, "00:00"));
        Pages[tab](null);
        UploadScore();
    }

    public void ItemCallBack()
    {
        foreach (var row in Offers)
            row.updateInfo();
        UpdateRodDot();
        updateShopMoneyCount();
    }

    public void GiftListReflush()
    {
        ItemCallBack();
        ShowLoginGift();
    }

    /// <param name="page">The page that has changed: 0 for paid gifts, 1 for quests.</param>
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

    protected void TurnTo(int tab, Action fill)
    {
        fill();
        checkTabShow(tab);
    }

    public virtual void checkTabShow(int tab)
    {
        // TabBar counts from 1, so tab 0 becomes 1 and shows tabPanel[0]. This must come before
        // updateShopMoneyCount, which picks the money by the active page.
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
        // While IsBusy is true, CloseMain would do nothing and EndEvent would run in every frame.
        // Once closed, Main is inactive, so EndEvent runs here just once.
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
