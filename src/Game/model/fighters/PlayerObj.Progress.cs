namespace EmberWilds;

public partial class PlayerObj
{
    public Player_in_area_type cur_area_type;

    public int curDifficult;

    public Player_in_area_id cur_area_id;

    public int cur_area_save_point_id;

    /// <inheritdoc cref="getCurMapId"/>
    public int cur_map_id;

    public int cur_difficult_process_id,
        cur_chapter_process_id;

    public ref int HighestOpenDifficulty => ref cur_difficult_process_id;

    /// <summary>
    /// On the highest open difficulty, the first chapter that the player hasn't won; once all are won, the last one.
    /// </summary>
    public ref int NextChapter => ref cur_chapter_process_id;

    public int cur_deep_hole_1000_process_id,
        cur_deep_hole_1000_process_id_2;

    public ref int NextAbyssFloor => ref cur_deep_hole_1000_process_id;

    public ref int NextNightmareAbyssFloor => ref cur_deep_hole_1000_process_id_2;

    public int AbyssFloorsPassed => NextAbyssFloor - 1;

    public int NightmareAbyssFloorsPassed => NextNightmareAbyssFloor - 1;
}
