/*
 * Opens and closes the shelter's shop and learns at start when its next goods are due. Without a
 * saved time, initShop asks the server, and the answer stocks the shop for the first time. Opening
 * lays out the offers, shows the money and chooses the first row; the check of the restock time
 * comes last, as it can lead to a new list.
 */
namespace EmberWilds;

// The shelter's shop
public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiShopMain;
    public SceneObject shopItemPb,
        shop_close_btn,
        shopEmpty;
    public Grid shopGrid;
    public Image shopStall;
    public Label shopGoldTxt,
        shopCoinTxt,
        shopRefreshTimeTxt;

    private WindowDoor ShopDoor =>
        new(uiShopMain, shopCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_shop");

    public void initShop()
    {
        shop_close_btn.OnClick(shopCloseBtnClick);
        string saved = Registry.Account.ShelterShop.getRefreshTime();
        if (saved == "")
            AskShopTime(shopRefreshFirstSucc);
        else
            nextShopRefreshTime = ClacUtil.strToTime(saved);
    }

    public void openShop()
    {
        if (Registry.Hud.IsPastWindowChange && ShopDoor.IsOpen)
            shopCloseBtnClick();
        else if (ShopDoor.Open())
        {
            // A visitor sees another player's shop, so its skin and its restock time are hidden.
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
}
