namespace EmberWilds;

// What the travelling merchant has brought to the camp
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The window of the travelling merchant.</summary>
    public SceneObject uiTripShopMain;

    /// <inheritdoc cref="uiTripShopMain"/>
    public ref SceneObject MerchantWindow => ref uiTripShopMain;

    public SceneObject tripShopItemPb,
        trip_shop_close_btn,
        tripShopEmpty;
    public Grid tripShopGrid;
    public Label tripShopGoldTxt,
        tripShopCoinTxt;
    public List<UI_TripShopItem> uiTripShopItemJsList = [];

    private WindowDoor TripShopDoor =>
        new(MerchantWindow, tripShopCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_shop");
    private RowList<UI_TripShopItem> TripShopRows =>
        field ??= new(tripShopItemPb, tripShopGrid, uiTripShopItemJsList) { Empty = tripShopEmpty };

    /// <summary>Wires the button that closes the travelling merchant's window.</summary>
    public void initTripShop() => trip_shop_close_btn.OnClick(tripShopCloseBtnClick);

    /// <summary>Opens the travelling merchant's window, or closes it when it is open.</summary>
    public void openTripShop()
    {
        if (Registry.Hud.IsPastWindowChange && TripShopDoor.IsOpen)
            tripShopCloseBtnClick();
        else if (TripShopDoor.Open())
        {
            addTripShopListView();
            updateTripShopMoneyCount();
            TripShopRows.First?.Choose();
        }
    }

    /// <summary>Closes the travelling merchant's window.</summary>
    public void tripShopCloseBtnClick(SceneObject? btn = null)
    {
        if (!TripShopDoor.Close(btn))
            return;
        Registry.Hud.WithdrawQuestion(ConfirmKind.BuyFromMerchant);
        RowList.ChooseNone(ref Registry.ChosenMerchantOffer);
        TripShopRows.Clear();
    }

    public void addTripShopListView()
    {
        Registry.Account.MerchantShop.curTripShopList.ForEach(addTripShopItemPrefabToGrid);
        TripShopRows.LayOut();
    }

    public void addTripShopItemPrefabToGrid(ShopItemObj offer) => TripShopRows.Add().init(offer);

    /// <summary>
    /// Shows the player's money in the travelling merchant's window, and which offers he can pay.
    /// </summary>
    public void updateTripShopMoneyCount()
    {
        Purse.ShowNamed(tripShopGoldTxt, Currency.Gold);
        Purse.ShowNamed(tripShopCoinTxt, Currency.Coins);
        uiTripShopItemJsList.ForEach(row => row.updateInfo());
    }
}
