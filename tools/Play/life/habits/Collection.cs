using EmberWilds;

namespace Play;

/// <summary>He lights in his collection book what he has had in his hands, page by page.</summary>
internal sealed class Collection(Hands hands) : Habit(hands)
{
    private static V_Gameing_UI_Root_2 Book => Registry.RewardWindows!;

    public override void SeeToIt()
    {
        if (!Hands.OpenFromBar(Book.ui_honor_btn))
            return;
        foreach (var (tab, mark) in Book.honor_tab_arr.Zip(Book.honor_tab_alert_pint_arr))
            if (mark.ActiveInHierarchy)
            {
                Hands.Tap(tab);
                foreach (var cell in Book.uiHonorItemList.Where(cell => cell.status == HonorBook.Got).ToList())
                    if (Hands.TapRow(cell))
                        Hands.Tap(Book.honor_info_fire_btn);
            }
        Hands.ComeToRest();
    }
}
