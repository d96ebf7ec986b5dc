/*
 * Fills the pages of the holiday window. Each click handler gives TurnTo a tab number and the
 * method that fills that page. The show methods read Registry.HolidayEvent anew at each call, so
 * it must be set before any of them runs. List pages go through Fill, which joins a set of rows
 * with data and an init call, while the search page only describes two fixed items.
 */
namespace EmberWilds;

public sealed partial class V_Activity_Holiday_UI
{
    public void giftRecharge_Click(SceneObject? btn) => TurnTo(GiftTab, showCurGiftList);

    public void tasks_Click(SceneObject? btn) => TurnTo(QuestTab, showCurQusetList);

    public void shop_Click(SceneObject? btn) => TurnTo(ShopTab, showCurShopList);

    public void search_Click(SceneObject? btn) => TurnTo(SearchTab, showCurSearchPanel);

    public void change_Click(SceneObject? btn) => TurnTo(ExchangeTab, showCurExchangeList);

    /// <summary>Turns to the ranking of the holiday's scores.</summary>
    public void openPowerRank(SceneObject? btn) => TurnTo(RankTab, ShowRanking);

    public void showCurGiftList()
    {
        ShowLoginGift();
        Fill(
            PackRows,
            Registry.HolidayEvent!.holidayRechargeGiftListObj,
            (row, pack) => row.init(pack, praisedAmong: Registry.HolidayEvent!.holidayRechargeGiftListObj)
        );
        // These rows share giftGrid with the packs above, so the order of the two Fill calls
        // matters for the grid. The list is sorted here by PlaceInList, while the packs keep the
        // order of their own list.
        Fill(
            TotalRows,
            Registry.HolidayEvent!.holidayTotalChargeObj.OrderBy(total => total.PlaceInList),
            (row, total) => row.init(total)
        );
    }

    public void showCurQusetList() =>
        Fill(
            QuestRows,
            Registry.HolidayEvent!.holidayQuestListObj.OrderBy(quest => quest.PlaceInList),
            (row, quest) => row.init(quest)
        );

    /// <summary>
    /// Uses the same row class as the barter page. The second argument of init makes the row take
    /// gold or coins.
    /// </summary>
    public void showCurShopList() =>
        Fill(
            ShopRows,
            ForThisLevel(Registry.HolidayEvent!.holidayShopChangeListObj),
            (row, offer) => row.init(offer, UI_HolidayExchangeItem.Shop)
        );

    public void showCurExchangeList() =>
        Fill(
            ExchangeRows,
            ForThisLevel(Registry.HolidayEvent!.holidayExChangeListObj),
            (row, offer) => row.init(offer, UI_HolidayExchangeItem.Barter)
        );

    public void showCurSearchPanel()
    {
        Explain(ItemKey.Candy, gift_item1_rarity, gift_item1_icon, gift_item1_name, gift_item1_info);
        Explain(ItemKey.AnimalHorn, gift_item2_rarity, gift_item2_icon, gift_item2_name, gift_item2_info);
    }
}
