/*
 * Runs the travelling merchant's window from opening to closing. openTripShop opens the door,
 * builds a row for each current offer, writes the balances and chooses the first row;
 * tripShopCloseBtnClick drops the choice and clears the rows again. initTripShop has to run once
 * beforehand, as it ties the close button to that method.
 */
namespace EmberWilds;

// What the travelling merchant has brought to the camp
public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiTripShopMain;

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

    public void initTripShop() => trip_shop_close_btn.OnClick(tripShopCloseBtnClick);

    public void openTripShop()
    {
        // Makes the call a toggle: it closes a window that is open, provided that
        // IsPastWindowChange holds. Otherwise Open decides, and when it returns false nothing is
        // filled.
        if (Registry.Hud.IsPastWindowChange && TripShopDoor.IsOpen)
            tripShopCloseBtnClick();
        else if (TripShopDoor.Open())
        {
            addTripShopListView();
            updateTripShopMoneyCount();
            TripShopRows.First?.Choose();
        }
    }

    public void tripShopCloseBtnClick(SceneObject? btn = null)
    {
        if (!TripShopDoor.Close(btn))
            return;
        // Goes before Clear, so that ChosenMerchantOffer doesn't keep pointing at a row that is
        // gone.
        RowList.ChooseNone(ref Registry.ChosenMerchantOffer);
        TripShopRows.Clear();
    }

    public void addTripShopListView()
    {
        Registry.Account.MerchantShop.curTripShopList.ForEach(addTripShopItemPrefabToGrid);
        TripShopRows.LayOut();
    }

    public void addTripShopItemPrefabToGrid(ShopItemObj offer) => TripShopRows.Add().init(offer);

    public void updateTripShopMoneyCount()
    {
        Purse.ShowNamed(tripShopGoldTxt, Currency.Gold);
        Purse.ShowNamed(tripShopCoinTxt, Currency.Coins);
        // The rows are redrawn together with the balances, so one call after a change of the purse
        // brings both up to date.
        uiTripShopItemJsList.ForEach(row => row.updateInfo());
    }
}
