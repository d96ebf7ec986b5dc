/*
 * Runs the window of the guild's shop. Opening it, or a new day while it is open, leads to
 * ShowOffers, which reads the refreshes left, fills the rows from Shop.curGuildShopList, updates
 * money and prices, and chooses the first row. Closing drops the choice and clears the rows. The
 * offers themselves belong to the shop service; the window only shows them.
 */
namespace EmberWilds;

/// <summary>The window of the guild's shop.</summary>
public sealed partial class V_Guild_Shop_UI : Component
{
    public SceneObject uiGuildShopMain,
        guildShopItemPb,
        shop_close_btn,
        shopEmpty;
    public Grid shopGrid;
    public Label shopGoldCountLbl,
        shopPointCountLbl,
        uiRefreshTxt,
        uiResetTxt;
    public List<UI_Guild_ShopItem> uiShopItemJsList = [];

    private static Guild_ShopService Shop => Registry.Account.GuildShop;
    private WindowDoor RoomDoor =>
        new(uiGuildShopMain, shopCloseBtnClick, Door.OpensOverAnother, Sound: "ui_open_shop");
    private RowList<UI_Guild_ShopItem> Rows =>
        field ??= new(guildShopItemPb, shopGrid, uiShopItemJsList) { Empty = shopEmpty };

    protected override void Awake()
    {
        shop_close_btn.OnClick(shopCloseBtnClick);
        uiRefreshBtn.OnClick(uiRefreshBtnClick);
        // Asked through the field, so the button follows the count that ShowOffers read last.
        uiRefreshBtn.RefusesWhile(() => curRefreshCount < 1);
        uiResetTxt.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
    }

    public void openGuildShop(SceneObject? btn)
    {
        if (RoomDoor.Open())
            ShowOffers();
    }

    public void ShowDay()
    {
        if (RoomDoor.IsOpen)
            ShowOffers();
    }

    public void shopCloseBtnClick(SceneObject? btn)
    {
        // If the door doesn't close, the choice and the rows must stay, since the player still
        // sees them.
        if (!RoomDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenGuildOffer);
        Rows.Clear();
    }

    public void updateByCharge()
    {
        // Done before the test of the door, because the dots must be right even while the shop is
        // closed.
        Registry.GuildWindows.ShowDots();
        if (!RoomDoor.IsOpen)
            return;
        updateShopMoneyCount();
        uiShopItemJsList.ForEach(row => row.updateByCharge());
    }

    public void updateShopMoneyCount()
    {
        Purse.ShowNamed(shopGoldCountLbl, Currency.Gold);
        shopPointCountLbl.Text = LangUtil.getStr("{0} 贡献点", SaveUtil.loadGuildContributionValue());
        // A change in gold or points can alter what the player can afford, so the row prices are
        // updated along with the totals.
        uiShopItemJsList.ForEach(row => row.updatePrice());
    }

    private void ShowOffers()
    {
        // Takes the saved count; if none is saved, RefreshesLeft has the shop reset it.
        curRefreshCount = RefreshesLeft();
        uiRefreshTxt.Text = LangUtil.getStr("次数:") + $" {curRefreshCount}";
        addShopListView();
        updateShopMoneyCount();
        // Only after the fill are there rows to choose from; an empty shop has no first row and
        // chooses nothing.
        Rows.First?.Choose();
    }

    public void addShopListView() => Rows.Fill(Shop.curGuildShopList, (row, offer) => row.init(offer));
}
