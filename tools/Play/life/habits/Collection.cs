using EmberWilds;

namespace Play;

/// <summary>He lights in his collection book what he has had in his hands, page by page.</summary>
internal sealed class Collection(Hands hands) : Habit(hands)
{
    private static V_Gameing_UI_Root_2 RewardWindows => Registry.RewardWindows!;

    public override void SeeToIt()
    {
        if (!Hands.OpenFromBar(RewardWindows.ui_honor_btn))
            return;
        foreach (var (tab, mark) in RewardWindows.honor_tab_arr.Zip(RewardWindows.honor_tab_alert_pint_arr))
            if (mark.ActiveInHierarchy)
            {
                Hands.Tap(tab);
                foreach (var cell in RewardWindows.uiHonorItemList.Where(cell => cell.status == HonorBook.Got).ToList())
                    if (Hands.TapRow(cell))
                        Hands.Tap(RewardWindows.honor_info_fire_btn);
            }
        Hands.CloseEverything();
    }
}
