/*
 * Fills the page of offers and decides how many rebate quests the rebate page reveals.
 */
namespace EmberWilds;

public sealed partial class V_New_Year_Quest_UI
{
    /// <summary>
    /// Places count from 0 and the highest comes first, because the first match wins: once the
    /// ninth quest is reached, 14 are shown.
    /// </summary>
    private static readonly (int Place, int Shown)[] RebateSteps = [(8, 14), (6, 10), (4, 8)];
    private const int FirstRebates = 6;

    public List<UI_New_Year_Charge_Item> uiChargeList = [];

    private RowList<UI_New_Year_Charge_Item> OfferRows =>
        field ??= new(npcChargeItemPb, new_year_grid_quest, uiChargeList);

    private void ShowOffers()
    {
        Event.checkRefreshChargeAbout();
        OfferRows.Fill(
            DoneLast(Event.newYearChargeList, offer => offer.IsSoldOut),
            (row, offer) => row.init(offer)
        );
    }

    private static int RebatesShown(List<NewYearQuestObj> rebates)
    {
        // A place beyond the end of the list gives null and counts as not reached.
        foreach (var (place, shown) in RebateSteps)
            if (rebates.ElementAtOrDefault(place)?.IsReached == true)
                return shown;
        return FirstRebates;
    }
}
