/*
 * Records the player's arrival in an area: SaveArrival may announce the save and start the clock
 * of a timed run, then stores the area with its start as the point of return. RestoreSavePoint
 * later writes a resumed save point over that.
 */
namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    /// <summary>
    /// The survivor's trace doesn't count, because PlaceSurvivor notes it as the map opens, not
    /// through anything the player did.
    /// </summary>
    private static bool HasBegunBefore =>
        Registry.ResumesWhereHeLeft && ChapterTraces.HasAnyBut(V_MapService_Main.WaitingSurvivor);

    private void SaveArrival()
    {
        // Must be read before setCurAreaId below, or it would equal myAreaId each time.
        var before = Registry.Player.getCurAreaId();
        if (before != Player_in_area_id.area0 && before != myAreaId)
            SavePoint.SaySaved();
        if (BeginsTimedRun())
            Registry.TimedRunSince = Clock.Now;
        Registry.Player.setCurAreaId(myAreaId, isSaveNow: true);
        SavePoint.SaveProgress(SavePoint.StartOfArea);
    }

    private bool BeginsTimedRun()
    {
        if (!Registry.IsInChapter)
            return Registry.IsInMechBattle && Registry.MechBattleDifficulty != Difficulty.Normal;
        bool isFirstFight =
            Number == 0 || (Number == 1 && Registry.Player.getCurMapId() == MapId.FirstChapter);
        return isFirstFight
            && Registry.Player.getCurAreaSavePointId() == SavePoint.StartOfArea
            && !HasBegunBefore;
    }
}
