using EmberWilds;

namespace Play;

/// <summary>He mends the motorcycle, raises it, and lets it fetch the loot of the last chapter that he has passed.</summary>
internal sealed class Motorcycle(Hands hands) : Habit(hands)
{
    private const int MostRides = 12;

    private static V_Gameing_UI_Root_3 ShelterWindows => Registry.ShelterWindows!;

    public override void SeeToIt()
    {
        if (!Hands.Visit(System_Name_All.motor))
            return;
        if (Hands.Tap(ShelterWindows.MendOrRaiseKey) && !Hands.Visit(System_Name_All.motor))
            return;
        for (int rides = 0; rides < MostRides; rides++)
        {
            if (!Hands.TapRow(LastPassed) || !Hands.Tap(ShelterWindows.chapterRushBtn))
                break;
            Hands.Tap(Hands.Session.Find("rush_chapter_result_close_btn"));
        }
        if (Hands.Tap(ShelterWindows.motorLevelUpBtn))
            Hands.Tap(ShelterWindows.MendOrRaiseKey);
        Hands.CloseEverything();
    }

    private static UI_ChapterItem? LastPassed =>
        ShelterWindows.uiChapterItemJsList.LastOrDefault(row => row.IsSwitchedOn && row.Obstacle == "");
}
