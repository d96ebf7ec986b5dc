/*
 * Opens the collection book and lights the entries that have been got but not lit. Only tabs
 * showing an alert mark are visited.
 */
using EmberWilds;

namespace Play;

/// <summary>Lights the new entries of the collection book, page by page.</summary>
internal sealed class Collection(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        if (!Hands.OpenFromBar(Registry.RewardWindows.ui_honor_btn))
            return;
        foreach (
            var (tab, mark) in Registry.RewardWindows.honor_tab_arr.Zip(
                Registry.RewardWindows.honor_tab_alert_pint_arr
            )
        )
            if (mark.ActiveInHierarchy)
            {
                Hands.Tap(tab);
                // The list is read after its tab is tapped, and copied so that lighting entries
                // can't upset the loop.
                foreach (
                    var cell in Registry
                        .RewardWindows.uiHonorItemList.Where(cell => cell.status == HonorBook.Got)
                        .ToList()
                )
                    if (Hands.TapRow(cell))
                        Hands.Tap(Registry.RewardWindows.honor_info_fire_btn);
            }
        Hands.CloseEverything();
    }
}
