/*
 * Runs the shop in which thanks points buy fog kits. Opening builds one row for each pair of the
 * two lists, shows the points held and chooses the first row; closing drops the choice and clears
 * the rows, so each opening starts from an empty list. Rows call back into
 * updateYingJiuShopMoneyCount after a purchase.
 */
namespace EmberWilds;

public sealed partial class V_YING_JIU_SYS_UI
{
    /// <summary>In the order of <see cref="shopPriceList"/>, which has the prices in thanks points.</summary>
    public static readonly string[] shopStrList =
    [
        "kit1_0_7",
        "kit2_0_7",
        "kit3_0_7",
        "kit1_0_4",
        "kit2_0_4",
        "kit3_0_4",
        "kit1_0_5",
        "kit2_0_5",
        "kit3_0_5",
        "kit1_0_6",
        "kit2_0_6",
        "kit3_0_6",
    ];
    /// <summary>
    /// Matched to shopStrList by position: the fourth price, 170, belongs to "kit1_0_4". Zip stops
    /// at the shorter list, so an entry added to only one of them never appears in the shop.
    /// </summary>
    public static readonly int[] shopPriceList =
    [
        4080,
        4080,
        4080,
        170,
        170,
        170,
        1020,
        1020,
        1020,
        2040,
        2040,
        2040,
    ];

    public SceneObject uiYingJiuShopMain,
        yingJiu_shop_close_btn,
        yingJiuShopItemPb;
    public ScrollView yingJiuShopScrollView;
    public SceneObject uiYingJiuShopGrid;
    public Grid yingJiuShopGrid;
    public Label yingJiuShopPointCountLbl;

    /// <summary>
    /// Handed to ShopRows once, at its first use, so assigning a new list here later would part the
    /// two.
    /// </summary>
    public List<UI_YingJiuShopItem> uiYingJiuShopItemJsList = [];

    private WindowDoor ShopDoor =>
        new(uiYingJiuShopMain, yingJiuShopCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_shop");
    private RowList<UI_YingJiuShopItem> ShopRows =>
        field ??= new(yingJiuShopItemPb, yingJiuShopGrid, uiYingJiuShopItemJsList);

    public void openYingJiuShop()
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // A second call while the shop is open closes it.
        if (ShopDoor.IsOpen)
        {
            yingJiuShopCloseBtnClick();
            return;
        }
        if (!ShopDoor.Open())
            return;
        // The rows must exist before the total is refreshed and the first one is chosen, as both
        // steps work on them.
        addYingJiuShopListView();
        updateYingJiuShopMoneyCount();
        ShopRows.First?.Choose();
        Registry.Hud.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Kits);
    }

    public void addYingJiuShopListView()
    {
        foreach (var (kit, price) in shopStrList.Zip(shopPriceList))
            addYingJiuShopItemPrefabToGrid(kit, price);
        // Laid out once after the last row, not after each.
        ShopRows.LayOut();
    }

    public void addYingJiuShopItemPrefabToGrid(string strKey, int price) => ShopRows.Add().init(strKey, price);

    public void updateYingJiuShopMoneyCount()
    {
        yingJiuShopPointCountLbl.Text = LangUtil.getStr("{0} 感恩点", $"{Purse.Held(ItemKey.ThanksPoints)}");
        // All rows are redrawn because the points held decide which prices can be paid.
        uiYingJiuShopItemJsList.ForEach(row => row.updateInfo());
    }

    public void yingJiuShopCloseBtnClick(SceneObject? btn = null)
    {
        // If the door doesn't close, the rows and the choice stay as they are.
        if (!ShopDoor.Close(btn))
            return;
        // Dropped before the rows go, so that the registry doesn't keep pointing at a removed row.
        RowList.ChooseNone(ref Registry.ChosenRescueOffer);
        ShopRows.Clear();
    }

    private void WireShop() => yingJiu_shop_close_btn.OnClick(yingJiuShopCloseBtnClick);
}
