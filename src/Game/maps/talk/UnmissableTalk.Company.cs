/*
 * Swaps the player's company and the cast of a talk for each other: ComeUp hides the company
 * before the talk, and Listen brings it back afterwards, through SendAboutTheirDay if there is a
 * cast.
 */
namespace EmberWilds;

public sealed partial class UnmissableTalk
{
    private void ShowCompany(bool isShown)
    {
        _isAlone = !isShown;
        if (isShown)
        {
            Registry.Hero.showPet();
            Registry.Hero.ShowFollowers();
        }
        else
        {
            Registry.Hero.hidePet();
            Registry.Hero.HideFollowers();
        }
    }

    private void ShowCast(bool isShown)
    {
        foreach (var group in cast)
            group.Active = isShown;
    }

    private void SendAboutTheirDay()
    {
        Cutscene.Begin();
        Registry.Hero.TravelCover.Darken();
        // The swap waits one second after Darken, as in ComeUp, so that nobody is seen to vanish.
        Timeline.Plan(
            FadeSeconds,
            () =>
            {
                if (!Exists)
                    return;
                ShowCast(false);
                ShowCompany(true);
                Registry.Hero.TravelCover.Lighten();
                Cutscene.End();
            }
        );
    }
}
