/*
 * Opens the motorcycle's window, mends or raises it, sweeps chapters and then levels it up.
 */
using EmberWilds;

namespace Play;

/// <summary>Levels the motorcycle up, and lets it sweep the last chapter that the player has passed.</summary>
internal sealed class Motorcycle(Hands hands) : Habit(hands)
{
    private const int MostRides = 12;

    public override void SeeToIt()
    {
        if (!Hands.Visit(System_Name_All.motor))
            return;
        // The tap may lead out of the window, so it is opened again before the rides.
        if (Hands.Tap(Registry.ShelterWindows.MendOrRaiseKey) && !Hands.Visit(System_Name_All.motor))
            return;
        for (int rides = 0; rides < MostRides; rides++)
        {
            if (!Hands.TapRow(LastPassed) || !Hands.Tap(Registry.ShelterWindows.chapterRushBtn))
                break;
            Hands.Tap(Hands.Session.Find("rush_chapter_result_close_btn"));
        }
        if (Hands.Tap(Registry.ShelterWindows.motorLevelUpBtn))
            Hands.Tap(Registry.ShelterWindows.MendOrRaiseKey);
        Hands.CloseEverything();
    }

    /// <summary>
    /// Takes the last row that is switched on and has no Obstacle, looked up anew for each ride;
    /// null if there is none.
    /// </summary>
    private static UI_ChapterItem? LastPassed =>
        Registry.ShelterWindows.uiChapterItemJsList.LastOrDefault(row =>
            row.IsSwitchedOn && row.Obstacle == ""
        );
}
