/*
 * Opens Bodo's shop once the server has told the time, lists the offers and keeps their countdowns
 * going. readyOpenBodoShop sends the question and openBodoShopSucc takes the answer; refreshNow
 * ends in the same method, and isRefreshNow tells the two cases apart. BeginDay or RollAgain
 * changes the stored offers first, and ShowOffers then draws whatever the stored list holds.
 * Between answers, Update moves serverTime forward by itself.
 */
namespace EmberWilds;

/// <summary>Bodo's shop: seven offers a day, each with its own time limit.</summary>
public sealed partial class V_Bodo_Shop_UI : Component
{
    public SceneObject uiBodoShopMain,
        bodoShopItemPb,
        shop_close_btn,
        shopEmpty,
        uiRefreshBtnAlertPoint;
    public Grid shopGrid;
    public ScrollView shopScrollView;
    public Label shopGoldCountLbl,
        shopSilverCountLbl,
        uiRefreshTxt;

    public List<UI_Bodo_ShopItem> uiBodoShopItemJsList = [];

    /// <summary>The server's time as the shop last heard it, plus the seconds since then.</summary>
    public DateTime serverTime;

    /// <summary>Seconds until the offers' remaining times are written anew.</summary>
    public float timeTip;

    private static Bodo_ShopService Shop => Registry.Account.BodoShop;
    private WindowDoor ShopDoor =>
        new(
            uiBodoShopMain,
            bodo_shopCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_shop"
        );
    /// <summary>
    /// Built on first use and then kept. It works on uiBodoShopItemJsList, the same list that
    /// Update and the price updates walk through.
    /// </summary>
    private RowList<UI_Bodo_ShopItem> Rows =>
        field ??= new(bodoShopItemPb, shopGrid, uiBodoShopItemJsList) { Empty = shopEmpty };

    protected override void Awake()
    {
        shop_close_btn.OnClick(bodo_shopCloseBtnClick);
        uiRefreshBtn.OnClick(uiRefreshBtnClick);
        uiRefreshBtn.RefusesWhile(() => curRefreshCount < 1);
    }

    public void readyOpenBodoShop()
    {
        if (ShopDoor.IsOpen || Registry.Hud.IsAsideForWindow)
            return;
        // A flag left over from a refresh would make openBodoShopSucc roll new offers instead of
        // opening the shop.
        isRefreshNow = false;
        MyHttpUtil.checkSkipOneDay(SaveUtil.loadBodoShopRefreshTime(), openBodoShopSucc);
    }

    public void openBodoShopSucc(bool isSkipDay, string serverTime)
    {
        this.serverTime = ClacUtil.strToTime(serverTime);
        if (isRefreshNow)
        {
            isRefreshNow = false;
            RollAgain();
            Audio_Util.Play("ui_open_shop");
        }
        else
        {
            // Two opening requests can be under way at once, because the door is checked before
            // sending. The later answer stops here, so the day isn't begun a second time.
            if (ShopDoor.IsOpen)
                return;
            // The offers are settled before the door opens. If the door then refuses, the changes
            // to the offers stay and only the drawing is left out.
            BeginDay(isSkipDay);
            if (!ShopDoor.Open())
                return;
        }
        ShowOffers();
    }

    /// <summary>Shows the new day in the open shop.</summary>
    public void ShowNewDay()
    {
        if (!ShopDoor.IsOpen)
            return;
        serverTime = Registry.LastServerTime;
        ShowOffers();
    }

    public void updateByCharge()
    {
        if (!ShopDoor.IsOpen)
            return;
        updateShopMoneyCount();
        uiBodoShopItemJsList.ForEach(row => row.updateByCharge());
    }

    public void updateShopMoneyCount()
    {
        Purse.ShowNamed(shopGoldCountLbl, Currency.Gold);
        Purse.ShowNamed(shopSilverCountLbl, Currency.Coins);
        uiBodoShopItemJsList.ForEach(row => row.updatePrice());
    }

    public void addShopListView()
    {
        Rows.Fill(Shop.curBodoShopList, (row, offer) => row.init(offer));
        // Zero lets the next Update write the remaining times at once, so new rows don't wait a
        // second for theirs.
        timeTip = 0;
    }

    public void bodo_shopCloseBtnClick(SceneObject? btn)
    {
        if (!ShopDoor.Close(btn))
            return;
        // An answer to a refresh that is still on its way finds the flag cleared and is dropped by
        // refreshNow.
        isRefreshNow = false;
        RowList.ChooseNone(ref Registry.ChosenBodoOffer);
        Rows.Clear();
    }

    protected override void Update()
    {
        if (uiBodoShopItemJsList.Count == 0)
            return;
        timeTip -= Clock.RealDelta;
        if (timeTip > 0)
            return;
        timeTip = 1;
        // The rows get the time before the second is added, because the first tick comes right
        // after filling. From 12:00:00, the first tick shows 12:00:00 and the next one 12:00:01.
        foreach (var row in uiBodoShopItemJsList)
            row.updateTime(serverTime);
        serverTime = serverTime.AddSeconds(1);
    }

    /// <summary>
    /// Needs an open door, since ShowRefreshCount does nothing otherwise. The rows are filled
    /// before the prices are updated and the first row is chosen, as both work on the new rows; an
    /// empty list chooses none.
    /// </summary>
    private void ShowOffers()
    {
        ShowRefreshCount(Bodo_ShopService.RefreshesLeft);
        addShopListView();
        updateShopMoneyCount();
        Rows.First?.Choose();
    }

    /// <summary>
    /// On the same day the offers stay, apart from what KeepEndedALittleLonger does for ended ones.
    /// Only a new day brings new offers and a new number of refreshes, and the three steps for it
    /// succeed or fail together.
    /// </summary>
    private void BeginDay(bool isNewDay) =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!isNewDay)
            {
                Shop.KeepEndedALittleLonger(serverTime);
                return;
            }
            Shop.checkTimeOver(serverTime);
            Shop.genNewShopList(serverTime);
            Shop.UpdateRefreshesLeft(Bodo_ShopService.NewDay);
        });
}
