namespace EmberWilds;

// Place and progress
public partial class PlayerObj
{
    public Player_in_area_type cur_area_type;

    /// <inheritdoc cref="getCurDifficult"/>
    public int curDifficult;

    /// <inheritdoc cref="getCurAreaId"/>
    public Player_in_area_id cur_area_id;

    /// <inheritdoc cref="getCurAreaSavePointId"/>
    public int cur_area_save_point_id;

    /// <inheritdoc cref="getCurMapId"/>
    public int cur_map_id;

    /// <summary>The highest difficulty that is open, and the first chapter there that isn't won.</summary>
    public int cur_difficult_process_id,
        cur_chapter_process_id;

    /// <summary>The highest difficulty that is open.</summary>
    public ref int HighestOpenDifficulty => ref cur_difficult_process_id;

    /// <summary>The highest difficulty's first chapter that isn't won.</summary>
    public ref int NextChapter => ref cur_chapter_process_id;

    /// <summary>The floor of the abyss that he has come to, and that of its nightmare.</summary>
    public int cur_deep_hole_1000_process_id,
        cur_deep_hole_1000_process_id_2;

    /// <inheritdoc cref="cur_deep_hole_1000_process_id"/>
    public ref int NextAbyssFloor => ref cur_deep_hole_1000_process_id;

    /// <inheritdoc cref="cur_deep_hole_1000_process_id_2"/>
    public ref int NextNightmareAbyssFloor => ref cur_deep_hole_1000_process_id_2;

    /// <summary>One less than the floor that he has come to.</summary>
    public int AbyssFloorsPassed => NextAbyssFloor - 1;

    /// <inheritdoc cref="AbyssFloorsPassed"/>
    public int NightmareAbyssFloorsPassed => NextNightmareAbyssFloor - 1;
}
