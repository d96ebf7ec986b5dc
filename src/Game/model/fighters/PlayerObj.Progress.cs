namespace EmberWilds;

// The fields for the player's place and progress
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

    /// <summary>The highest difficulty that is open, and the first chapter there that the player hasn't won.</summary>
    public int cur_difficult_process_id,
        cur_chapter_process_id;

    /// <summary>The highest difficulty that is open.</summary>
    public ref int HighestOpenDifficulty => ref cur_difficult_process_id;

    /// <summary>The first chapter of the highest difficulty that the player hasn't won.</summary>
    public ref int NextChapter => ref cur_chapter_process_id;

    /// <summary>The next floor to fight in the abyss, and in its nightmare.</summary>
    public int cur_deep_hole_1000_process_id,
        cur_deep_hole_1000_process_id_2;

    /// <summary>The next floor of the abyss to fight.</summary>
    public ref int NextAbyssFloor => ref cur_deep_hole_1000_process_id;

    /// <summary>The next floor of the abyss's nightmare to fight.</summary>
    public ref int NextNightmareAbyssFloor => ref cur_deep_hole_1000_process_id_2;

    /// <summary>How many floors of the abyss the player has passed.</summary>
    public int AbyssFloorsPassed => NextAbyssFloor - 1;

    /// <summary>How many floors of the abyss's nightmare the player has passed.</summary>
    public int NightmareAbyssFloorsPassed => NextNightmareAbyssFloor - 1;
}
