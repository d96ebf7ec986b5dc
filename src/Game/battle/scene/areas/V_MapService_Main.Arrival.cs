/*
 * Opens a map to the player's eyes. Reveal puts up the black cover, lets LiftBlackCover fade it
 * once the scene has opened, and plans the rest by time: Arrive after one second, the cover's
 * removal and the news after two.
 */
namespace EmberWilds;

public partial class V_MapService_Main
{
    private const float ArrivalSeconds = 1,
        CoverSeconds = 2;

    private void Reveal()
    {
        // A guided map that starts in area0 keeps control from the player here.
        if (!beginsGuided || Registry.Player.getCurAreaId() != Player_in_area_id.area0)
            Registry.InControl = Guide.Player;
        Registry.Hud.RefreshControls();
        Registry.BlackCover!.Object.Active = true;
        Registry.BlackCoverFade!.Rewind();
        World.Routines.Run(this, LiftBlackCover());
        Registry.Hero.SeeAfter(ArrivalSeconds);
        After(ArrivalSeconds, Arrive);
        After(CoverSeconds, () => Registry.BlackCover.Object.Active = false);
        if (Registry.Player.getCurMapId() <= MapId.Shelter && IsAtTheStart)
            After(CoverSeconds, () => Registry.Hud.showMapNameTxt(V_Gameing_UI_Root.NameOfPlace));
        After(CoverSeconds, Registry.Hud.TellNewsOfJourney);
        // Called at once rather than after a delay, because it reads ResumesWhereHeLeft, which
        // enableCurArea clears.
        PlaceSurvivor();
    }

    private IEnumerator<float> LiftBlackCover()
    {
        // Waits at least one frame, even if the scene is already open.
        do yield return Routines.NextFrame;
        while (World.IsSceneOpening);
        Registry.BlackCoverFade!.PlayForward();
    }

    private static void Arrive()
    {
        // The player may have left for another map within the second's delay.
        if (Registry.IsMapChanging)
            return;
        Registry.Hud.ShowStick();
        Registry.IsTravelling = false;
    }
}
