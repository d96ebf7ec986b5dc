/*
 * Fills the single grid that the five tabs share. Each tab's click goes through Turn, which clears
 * the grid, sets the tip and the cell height, runs that tab's fill method and then highlights its
 * key. There is one RowList per tab, all over the same grid, so clearGrid has to empty all five
 * before another tab is filled. The two quest tabs use the same row template but keep separate
 * lists, which lets ShowClaims redraw both.
 */
namespace EmberWilds;

// The lists of the tabs, which all use one grid
public sealed partial class V_Two_Day_Sys
{
    private const float Width = 467,
        Height = 91,
        HeightOfLoginGift = 273;

    public SceneObject twoDayLoginItemPb,
        twoDayQuestItemPb,
        twoDayShopItemPb,
        twoDayChargeItemPb;
    public ScrollView twoDayScrollView;
    public SceneObject uiTwoDayGrid;
    public Grid twoDayGrid;
    public List<UI_Two_Day_Login_Item> uiTwoDayLoginItemJsList = [];
    public List<UI_Two_Day_Quest_Item> uiTwoDayQuestItemJsList = [],
        uiTwoDayQuestItemJsList2 = [];
    public List<UI_Two_Day_Charge_Item> uiTwoDayChargeItemJsList = [];
    public List<UI_Two_Day_Shop_Item> uiTwoDayShopItemJsList = [];

    /// <summary>
    /// Made at the first read and then kept, because an initialiser cannot read the instance fields
    /// for the template and the grid. The other four lists work the same way.
    /// </summary>
    private RowList<UI_Two_Day_Login_Item> LoginRows =>
        field ??= new(twoDayLoginItemPb, twoDayGrid, uiTwoDayLoginItemJsList);
    private RowList<UI_Two_Day_Quest_Item> QuestRows =>
        field ??= new(twoDayQuestItemPb, twoDayGrid, uiTwoDayQuestItemJsList);
    private RowList<UI_Two_Day_Quest_Item> SecondQuestRows =>
        field ??= new(twoDayQuestItemPb, twoDayGrid, uiTwoDayQuestItemJsList2);
    private RowList<UI_Two_Day_Charge_Item> GiftRows =>
        field ??= new(twoDayChargeItemPb, twoDayGrid, uiTwoDayChargeItemJsList);
    private RowList<UI_Two_Day_Shop_Item> ShopRows =>
        field ??= new(twoDayShopItemPb, twoDayGrid, uiTwoDayShopItemJsList);

    public void tab_1_Click(SceneObject? btn) =>
        Turn(LoginGiftTab, "[i]活动期间签到获取奖励！[i]", openTabBg1);

    public void tab_2_Click(SceneObject? btn = null) =>
        Turn(PaidGiftTab, "[i]活动期间限时购买，千万别错过！[i]", openTabBg2);

    public void tab_3_Click(SceneObject? btn) =>
        Turn(QuestTab, "[i]活动期间完成任务，赢取丰厚奖励！[i]", openTabBg3);

    public void tab_4_Click(SceneObject? btn) =>
        Turn(ShopTab, "[i]限量贩卖，快来选择喜欢的物品吧！[i]", openTabBg4);

    public void tab_5_Click(SceneObject? btn) =>
        Turn(SecondQuestTab, "[i]活动期间完成任务，赢取丰厚奖励！[i]", openTabBg5);

    /// <param name="tab">From 0.</param>
    public void checkTabShow(int tab)
    {
        // Callers count tabs from 0, but TabKeys counts from 1: 0 shows key 1 and 4 shows key 5.
        // Numbers outside 0 to 4 are ignored.
        if (tab is >= 0 and < Tabs)
            TabKeys.Show(tab + 1);
    }

    public void clearGrid()
    {
        LoginRows.Clear();
        QuestRows.Clear();
        SecondQuestRows.Clear();
        GiftRows.Clear();
        ShopRows.Clear();
    }

    public void openTabBg1()
    {
        // A login gift may have become ready since the red dots were last updated
        checkLoginRewardRefresh();
        // Rows keep the order of the list, which is also the order in which
        // checkLoginRewardRefresh pairs gifts with hours.
        LoginRows.Fill(Registry.Player.ThemeDays.allTwoDayLoginList, (row, gift) => row.init(gift));
    }

    /// <summary>Lists the gifts of the day.</summary>
    public void openTabBg2() =>
        GiftRows.Fill(
            FirstStays(Registry.Player.ThemeDays.allTwoDayChargeList),
            (row, gift) =>
            {
                row.init(gift);
                // The comparison is with the first gift of the stored list, which FirstStays keeps
                // on top even when it is sold out. False sorts before true and OrderBy is stable,
                // so A, B (sold out), C is listed as A, C, B. With an empty list neither lambda
                // runs, so index 0 is not read.
                if (gift == Registry.Player.ThemeDays.allTwoDayChargeList[0])
                    row.showBtnAlertPoint();
            }
        );

    public void openTabBg3() => Show(QuestRows, Registry.Player.ThemeDays.allTwoDayQuestList);

    /// <summary>Lists the offers of the day.</summary>
    public void openTabBg4() =>
        ShopRows.Fill(
            FirstStays(Registry.Player.ThemeDays.allTwoDayShopList),
            (row, offer) =>
            {
                row.init(offer);
                if (offer == Registry.Player.ThemeDays.allTwoDayShopList[0])
                    row.showBtnAlertPoint();
            }
        );

    public void openTabBg5() => Show(SecondQuestRows, Registry.Player.ThemeDays.allTwoDayQuestList2);

    /// <summary>
    /// Sorts a copy by PlaceInList at the time of filling, so the stored list keeps its own order.
    /// </summary>
    private static void Show(RowList<UI_Two_Day_Quest_Item> rows, List<TwoDayQuestObj> quests) =>
        rows.Fill(quests.OrderBy(quest => quest.PlaceInList), (row, quest) => row.init(quest));

    /// <summary>Moves sold-out offers to the end, except the first offer.</summary>
    private static IEnumerable<TwoDayShopObj> FirstStays(List<TwoDayShopObj> offers) =>
        offers.OrderBy(offer => offer != offers[0] && offer.IsSoldOut);

    /// <summary>Updates the shown quests after their unclaimed rewards were sent by mail.</summary>
    public void ShowClaims()
    {
        // Rows are redrawn where they stand. A claim that changes a quest's PlaceInList moves the
        // row only when the tab is filled again.
        uiTwoDayQuestItemJsList.ForEach(row => row.updateInfo());
        uiTwoDayQuestItemJsList2.ForEach(row => row.updateInfo());
    }

    private void Turn(int tab, string tip, Action fill)
    {
        clearGrid();
        main_tip_txt.Text = tip;
        // Login rows are three times as high as the others (273 against 91), so the cell has to be
        // set for each tab, before its rows are added.
        twoDayGrid.Cell = new(Width, tab == LoginGiftTab ? HeightOfLoginGift : Height);
        fill();
        // The tab constants count from 1 and checkTabShow from 0, so ShopTab (4) is passed as 3
        // and ends up as key 4.
        checkTabShow(tab: tab - 1);
    }
}
