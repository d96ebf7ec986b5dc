/*
 * Shows at most one of the map's survivors. A resumed run brings back the one noted in
 * ChapterTraces; otherwise a draw near the start of the map may choose one and note him.
 */
namespace EmberWilds;

public partial class V_MapService_Main
{
    /// <summary>The name under which <see cref="ChapterTraces"/> notes the survivor's number, counted from 1.</summary>
    public const string WaitingSurvivor = "survivor";

    public SceneObject[] survivor_arr = [];

    /// <summary>Lets a survivor wait on the map.</summary>
    private void PlaceSurvivor()
    {
        Array.ForEach(survivor_arr, survivor => survivor.Active = false);
        // 0 means that none was noted, so a new one may be drawn below.
        int waits = Registry.ResumesWhereHeLeft ? ChapterTraces.CountOf(WaitingSurvivor) : 0;
        if (waits > 0)
        {
            // A survivor with a trace of his own stays hidden.
            if (survivor_arr.ElementAtOrDefault(waits - 1) is { } survivor)
                survivor.Active = !ChapterTraces.Has(survivor);
            return;
        }
        // In the first chapter runs begin in area1, so area0 has to be named as well.
        bool isEarly = IsAtTheStart || Registry.Player.getCurAreaId() == Player_in_area_id.area0;
        // The draw comes last, so it is made only when a survivor could really be placed.
        if (
            survivor_arr.Length > 0
            && Registry.Player.OwnsShelter
            && isEarly
            && Registry.Account.DrawSurvivor(SurvivorFrom.Chapter)
        )
        {
            int place = Util.rndInt(0, survivor_arr.Length);
            survivor_arr[place].Active = true;
            // Place 0 is noted as 1, which keeps 0 free for none.
            ChapterTraces.NoteCount(WaitingSurvivor, place + 1);
        }
    }
}
