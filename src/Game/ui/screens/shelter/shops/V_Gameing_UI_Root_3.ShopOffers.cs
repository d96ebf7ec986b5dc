/*
 * Lists the shop's offers and replaces them at a restock. refreshShopNow makes a new list and sets
 * the next due time in one save step, and redraws the rows only if the window is open.
 * addShopListView clears the rows first, so it serves both opening and restocking.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public List<UI_ShopItem> uiShopItemJsList = [];

    private RowList<UI_ShopItem> ShopRows =>
        field ??= new(shopItemPb, shopGrid, uiShopItemJsList) { Empty = shopEmpty };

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

    public void refreshShopNow(DateTime serverTime, bool isFirstEver)
    {
        // Lateness shortens the next wait and so keeps the rhythm: if the cycle were 3600 seconds,
        // goods 500 seconds late would be followed after 3100, before the skin's saving. It has to
        // be read before the due time is overwritten.
        double secondsLate = isFirstEver ? 0 : (serverTime - nextShopRefreshTime).TotalSeconds;
        float saving = Registry.Account.Skins.BonusOf(SkinGroup.Shop, ShopLook.FasterRestock);
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.ShelterShop.genNewShopList(isOwn: true);
            refreshShopCdTime(serverTime, ShopClock.NextWait(secondsLate, saving));
        });
        if (!ShopDoor.IsOpen)
            return;
        addShopListView();
        ShopRows.First?.Choose(PreviewKind.Offer);
    }

    /// <summary>
    /// The same value goes to the field and to the save.
    /// </summary>
    public void refreshShopCdTime(DateTime serverTime, int nextAdd) =>
        Registry.Account.ShelterShop.saveRefreshTime(nextShopRefreshTime = serverTime.AddSeconds(nextAdd));
}
