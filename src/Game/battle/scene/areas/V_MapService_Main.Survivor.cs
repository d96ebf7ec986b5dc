namespace EmberWilds;

// Somebody may wait to be rescued
public partial class V_MapService_Main
{
    /// <summary>In the <see cref="ChapterTraces"/>: his number, from 1.</summary>
    public const string WaitingSurvivor = "survivor";

    /// <summary>Now and then one of them waits to be rescued.</summary>
    public SceneObject[] survivor_arr = [];

    /// <summary>Who has quit and goes on finds the one who waited there, unless he has come along.</summary>
    private void PlaceSurvivor()
    {
        Array.ForEach(survivor_arr, survivor => survivor.Active = false);
        int waits = Registry.ResumesWhereHeLeft ? ChapterTraces.CountOf(WaitingSurvivor) : 0;
        if (waits > 0)
        {
            if (survivor_arr.ElementAtOrDefault(waits - 1) is { } survivor)
                survivor.Active = !ChapterTraces.Has(survivor);
            return;
        }
        bool isEarly = IsAtTheStart || Registry.Player.getCurAreaId() == Player_in_area_id.area0;
        if (
            survivor_arr.Length > 0
            && Registry.Player.OwnsShelter
            && isEarly
            && Registry.Account.DoesSurvivorTurnUp(SurvivorFrom.Chapter)
        )
        {
            int place = Util.rndInt(0, survivor_arr.Length);
            survivor_arr[place].Active = true;
            ChapterTraces.NoteCount(WaitingSurvivor, place + 1);
        }
    }
}
