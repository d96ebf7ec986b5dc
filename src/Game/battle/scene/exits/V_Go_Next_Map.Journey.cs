/*
 * Carries the player off to go_map_id. Leave first stores the new map and its starting area in the
 * player's record. Without a celebration Travel follows at once; otherwise the player is held, a
 * lift-off plays or the camera may zoom in, and GoAfter celebrates and travels two seconds later.
 * Callers must set go_map_id beforehand, and it must stay unchanged until Travel reads it.
 */
namespace EmberWilds;

public partial class V_Go_Next_Map
{
    private const float WonSeconds = 2,
        CloseHalfHeight = 1.75f,
        LookBackSeconds = 0.6f;

    /// <summary>The rocket with which the player tries to leave the launch site; null on all other maps.</summary>
    public LiftOff? liftOff;

    /// <summary>
    /// The argument's name picks the Action overload; a bare null would fit both.
    /// </summary>
    public void goMapNow() => Leave(celebrate: null);

    private void Leave(int? won) => Leave(won is { } chapter ? () => ChapterWin.Celebrate(chapter) : null);

    private void Leave(Action? celebrate)
    {
        V_Collect.TakeAllDrops(leavesMap: true);
        Registry.Hero.Movement.playIdleAnim(fromAnyPose: false);
        // WonHere depends on the current map, so callers must read it before this line changes
        // that.
        Registry.Player.setCurMapId(go_map_id);
        Registry.Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        if (celebrate == null)
        {
            Travel();
            return;
        }
        Registry.MainScene!.HoldPlayer();
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Registry.IsTravelling = true;
        if (liftOff != null)
            liftOff.Play(then: () => GoAfter(celebrate));
        else
        {
            if (!Registry.IsDriving)
                CameraRig.Zoom(CloseHalfHeight, WonSeconds);
            GoAfter(celebrate);
        }
    }

    private void GoAfter(Action celebrate)
    {
        celebrate();
        After(
            WonSeconds,
            () =>
            {
                Travel();
                if (liftOff == null)
                    CameraRig.EndCloseLook(LookBackSeconds);
            }
        );
    }

    private void Travel()
    {
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(go_map_id);
    }
}
