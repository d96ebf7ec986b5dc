/*
 * Opens the scrapyard window and fills it with the day's trades. openWindows goes on to ShowDay
 * only if the door opens; ShowDay fills the rows, writes the coin total and chooses the first row.
 * After a trade, the row redraws itself and calls back only for the total.
 */
namespace EmberWilds;

/// <summary>The window of the guild's scrapyard.</summary>
public sealed class V_Guild_Recycling_UI : Component
{
    public SceneObject uiGuildShopMain,
        guildRecyclingItemPb,
        recycling_close_btn;
    public Grid recyclingGrid;
    public Label recyclingGoldCountLbl,
        uiResetTxt;

    public List<UI_GuildRecyclingItem> uiShopItemJsList = [];

    public List<GuildRecyclingData> curRecyclingList = [];

    private WindowDoor RoomDoor =>
        new(uiGuildShopMain, recyclingCloseBtnClick, Door.OpensOverAnother, Sound: "ui_open_shop");
    /// <summary>
    /// Made at the first use and then kept, with uiShopItemJsList as its list of rows.
    /// </summary>
    private RowList<UI_GuildRecyclingItem> Rows =>
        field ??= new(guildRecyclingItemPb, recyclingGrid, uiShopItemJsList);

    protected override void Awake()
    {
        recycling_close_btn.OnClick(recyclingCloseBtnClick);
        uiResetTxt.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
    }

    public void openWindows(SceneObject? btn)
    {
        if (RoomDoor.Open())
            ShowDay();
    }

    public void ShowDay()
    {
        if (!RoomDoor.IsOpen)
            return;
        addShopListView();
        updateShopMoneyCount();
        Rows.First?.Choose();
    }

    public void recyclingCloseBtnClick(SceneObject? btn)
    {
        // The choice is dropped only if the door really closes.
        if (RoomDoor.Close(btn))
            RowList.ChooseNone(ref Registry.ChosenPress);
    }

    public void addShopListView()
    {
        curRecyclingList = Registry.GuildWindows.Membership.TradesOfToday();
        // Trades still open (0) come before those made (1), and OrderBy keeps the given order
        // among equals. A trade made while the window is open keeps its place until the next fill.
        Rows.Fill(
            curRecyclingList.OrderBy(trade => trade.hasGet),
            (row, trade) =>
            {
                row.SetCallBack(updateShopMoneyCount);
                row.init(trade);
            }
        );
    }

    public void updateShopMoneyCount() => Purse.ShowNamed(recyclingGoldCountLbl, Currency.Coins);
}
