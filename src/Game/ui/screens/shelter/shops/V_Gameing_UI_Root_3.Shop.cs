namespace EmberWilds;

// The shop of the shelter, the player's own or his host's. His own gets new goods only while he looks at it
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The shop of the shelter.</summary>
    public SceneObject uiShopMain;
    public SceneObject shopItemPb,
        shop_close_btn,
        shopEmpty;
    public Grid shopGrid;
    public Image shopStall;
    public Label shopGoldTxt,
        shopCoinTxt,
        shopRefreshTimeTxt;

    /// <summary>When the shelter's shop gets new goods, on the server's clock.</summary>
    public DateTime nextShopRefreshTime;

    /// <summary>The server is being asked for the time.</summary>
    public bool isReadyShopRefreshNeting;
    public List<UI_ShopItem> uiShopItemJsList = [];

    private WindowDoor ShopDoor =>
        new(uiShopMain, shopCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_shop");
    private RowList<UI_ShopItem> ShopRows =>
        field ??= new(shopItemPb, shopGrid, uiShopItemJsList) { Empty = shopEmpty };
    private Countdown ShopCountdown => field ??= new(shopRefreshTimeTxt, "{0} 后刷新", over: "00:00:00");

    /// <summary>Reads from the save when the shelter's shop gets new goods.</summary>
    public void initShop()
    {
        shop_close_btn.OnClick(shopCloseBtnClick);
        string saved = Registry.Account.ShelterShop.getRefreshTime();
        if (saved == "")
            AskShopTime(shopRefreshFirstSucc);
        else
            nextShopRefreshTime = ClacUtil.strToTime(saved);
    }

    /// <summary>Opens the shop of the shelter; closes it when it is open.</summary>
    public void openShop()
    {
        if (Registry.Hud.IsPastWindowChange && ShopDoor.IsOpen)
            shopCloseBtnClick();
        else if (ShopDoor.Open())
        {
            skinBtn_shop.Active = shopRefreshTimeTxt.Object.Parent!.Active = !Registry.IsVisiting;
            ShelterLooks.ShowWornLook(shopStall, SkinGroup.Shop);
            addShopListView();
            updateShopMoneyCount(ShopNames.Shelter);
            ShopRows.First?.Choose();
            checkShopRefreshTime();
        }
    }

    public void shopCloseBtnClick(SceneObject? btn = null)
    {
        if (!ShopDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenShopOffer);
        ShopRows.Clear();
    }

    public void addShopListView()
    {
        var shop = Registry.Account.ShelterShop;
        ShopRows.Clear();
        (Registry.IsVisiting ? shop.curOtherPlayerShopList : shop.curShopList).ForEach(
            addShopItemPrefabToGrid
        );
        ShopRows.LayOut();
    }

    public void addShopItemPrefabToGrid(ShopItemObj offer) => ShopRows.Add().init(offer);

    /// <summary>The prices are drawn anew with the purse, since they turn red when it is too light.</summary>
    /// <param name="shop">One of <see cref="ShopNames"/>.</param>
    public void updateShopMoneyCount(int shop)
    {
        if (shop == ShopNames.Travelling)
            updateTripShopMoneyCount();
        if (shop != ShopNames.Shelter)
            return;
        Purse.ShowNamed(shopGoldTxt, Currency.Gold);
        Purse.ShowNamed(shopCoinTxt, Currency.Coins);
        uiShopItemJsList.ForEach(row => row.updateInfo());
    }

    /// <summary>Counts down to the shop's new goods, and asks for them when they are due.</summary>
    public void checkShopRefreshTime()
    {
        if (!ShopDoor.IsOpen || Registry.IsVisiting)
            return;
        if (!ShopCountdown.Show(nextShopRefreshTime) && !isReadyShopRefreshNeting)
            AskShopTime(shopRefreshReadySucc);
    }

    public void shopRefreshFirstSucc(GetTimeResultData reply)
    {
        isReadyShopRefreshNeting = false;
        ErrorLine.Clear();
        refreshShopNow(reply.Time, isFirstEver: true);
    }

    public void shopRefreshReadySucc(GetTimeResultData reply)
    {
        isReadyShopRefreshNeting = false;
        if (reply.Time >= nextShopRefreshTime)
        {
            ErrorLine.Clear();
            refreshShopNow(reply.Time, isFirstEver: false);
            return;
        }
        if (ShopDoor.IsOpen)
            ErrorLine.ClockIsWrong();
        nextShopRefreshTime += ServerJob.Postponement;
    }

    public void shopRefreshReadyError(GetResultError error)
    {
        isReadyShopRefreshNeting = false;
        if (ShopDoor.IsOpen)
            ErrorLine.NoConnection();
    }

    public void refreshShopNow(DateTime serverTime, bool isFirstEver)
    {
        double secondsLate = isFirstEver ? 0 : (serverTime - nextShopRefreshTime).TotalSeconds;
        float saving = Registry.Account.Skins.BonusOf(SkinGroup.Shop, ShopLook.FasterRestock);
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.ShelterShop.genNewShopList(isOwn: true);
            refreshShopCdTime(serverTime, ShopClock.NextWait(secondsLate, saving));
        });
        if (!ShopDoor.IsOpen)
            return;
        Registry.Hud.WithdrawQuestion(ConfirmKind.BuyInShop);
        addShopListView();
        ShopRows.First?.Choose(PreviewKind.Offer); // without the worn pieces of its set
    }

    public void refreshShopCdTime(DateTime serverTime, int nextAdd) =>
        Registry.Account.ShelterShop.saveRefreshTime(nextShopRefreshTime = serverTime.AddSeconds(nextAdd));

    private void AskShopTime(Action<GetTimeResultData> answered)
    {
        isReadyShopRefreshNeting = true;
        MyHttpUtil.getServerTime(answered, shopRefreshReadyError);
    }
}
