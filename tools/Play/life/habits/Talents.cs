/*
 * Spends free talent points on badges that are switched on and ready, searching the list anew
 * after each upgrade, until none is found or a tap fails.
 */
namespace Play;

internal sealed class Talents(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        if (Player.Talents.FreePoints == 0 || !Hands.OpenFromBar(Registry.ShelterWindows.UI_TALENT_BTN_N))
            return;
        while (
            Registry.ShelterWindows.uiTalentItemList.Find(badge =>
                badge.IsSwitchedOn && badge.talent_ready.ActiveInHierarchy
            )
                is { } ready
            && Hands.TapRow(ready)
            && Hands.Tap(Registry.ShelterWindows.talent_up_btn)
        ) { }
        Hands.CloseEverything();
    }
}
