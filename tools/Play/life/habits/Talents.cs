using EmberWilds;

namespace Play;

/// <summary>No talent point stays unused.</summary>
internal sealed class Talents(Hands hands) : Habit(hands)
{
    private static V_Gameing_UI_Root_3 ShelterWindows => Registry.ShelterWindows!;

    public override void SeeToIt()
    {
        if (Player.Talents.FreePoints == 0 || !Hands.OpenFromBar(ShelterWindows.UI_TALENT_BTN_N))
            return;
        while (
            ShelterWindows.uiTalentItemList.Find(badge => badge.IsSwitchedOn && badge.talent_ready.ActiveInHierarchy)
                is { } ready
            && Hands.TapRow(ready)
            && Hands.Tap(ShelterWindows.talent_up_btn)
        ) { }
        Hands.CloseEverything();
    }
}
