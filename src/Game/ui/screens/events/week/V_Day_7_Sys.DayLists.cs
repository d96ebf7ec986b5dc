/*
 * Fills the single grid of the first tab with a day's gifts, offers or quests. The three row lists
 * share tab1Grid, so tab1_title_btn_click calls clearTab1Grid before it shows one of them. Each
 * method reads last_click_day, which day_ckick sets beforehand, and a day without gifts or offers
 * yields an empty list.
 */
namespace EmberWilds;

// The kinds of lists that a day has in the event for new servers: gifts (in the first week), a shop and quests
public partial class V_Day_7_Sys
{
    public SceneObject day7QuestItemPb,
        day7ShopItemPb,
        day7ChargeItemPb;
    public Grid tab1Grid;
    public List<UI_Day7_Quest_Item> uiDay7QuestItemJsList = [];
    public List<UI_Day7_Shop_Item> uiDay7ShopItemJsList = [];
    public List<UI_Day7_Charge_Item> uiDay7ChargeItemJsList = [];

    private RowList<UI_Day7_Quest_Item> QuestRows =>
        field ??= new(day7QuestItemPb, tab1Grid, uiDay7QuestItemJsList);
    private RowList<UI_Day7_Shop_Item> ShopRows =>
        field ??= new(day7ShopItemPb, tab1Grid, uiDay7ShopItemJsList);
    private RowList<UI_Day7_Charge_Item> GiftRows =>
        field ??= new(day7ChargeItemPb, tab1Grid, uiDay7ChargeItemJsList);

    /// <summary>
    /// Clears all three kinds, since any of them may have filled the shared grid last.
    /// </summary>
    public void clearTab1Grid()
    {
        QuestRows.Clear();
        ShopRows.Clear();
        GiftRows.Clear();
    }

    /// <summary>Lists the gifts of a day.</summary>
    public void showChargeList()
    {
        var gifts = Registry.Player.NewServerEvent.allDay7ChargeList.GetValueOrDefault(last_click_day, []);
        // False sorts before true, so sold-out gifts sink, except the first, which keeps the top.
        // If A and B are sold out and C isn't, the order is A, C, B. With no gifts the lambda
        // never runs, so gifts[0] isn't read.
        GiftRows.Fill(
            gifts.OrderBy(gift => gift != gifts[0] && gift.IsSoldOut),
            (row, gift) =>
            {
                row.init(gift);
                if (gift == gifts[0])
                    row.showBtnAlertPoint();
            }
        );
    }

    /// <summary>Lists the offers of a day.</summary>
    public void showShopList()
    {
        var offers = Registry.Player.NewServerEvent.allDay7ShopList.GetValueOrDefault(last_click_day, []);
        ShopRows.Fill(
            offers.OrderBy(offer => offer.IsSoldOut),
            (row, offer) =>
            {
                row.init(offer);
                // offers[0] is the first in the event's own order, not the first row shown: if A
                // is sold out and B isn't, B stands on top but the call still goes to A's row.
                if (offer == offers[0])
                    row.showBtnAlertPoint();
            }
        );
    }

    /// <param name="group">Counted from 1.</param>
    public void showQuestList(int group) =>
        QuestRows.Fill(
            Registry.Player.NewServerEvent.QuestsOf(last_click_day, group).OrderBy(quest => quest.PlaceInList),
            (row, quest) => row.init(quest)
        );
}
