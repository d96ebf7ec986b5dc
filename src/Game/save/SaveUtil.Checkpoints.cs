/*
 * Remembers where a player left a chapter, together with the traces of that chapter. The
 * checkpoint is four parts joined by underscores, and it is checked part by part when loaded, so a
 * caller gets either four usable strings or null. Traces are stored just as they are given.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string CheckpointKey = "save_last_chapter_progress",
        TracesKey = "chapter_traces";
    /// <summary>
    /// Map 100 still gets a checkpoint. On map 101 the save does nothing, and an earlier checkpoint
    /// stays as it was.
    /// </summary>
    private const int HighestMapWithCheckpoints = 100;

    /// <summary>
    /// The area is written by its enum name, as in "1_5_area0_2". Renaming an area makes older
    /// checkpoints load as null, and so would a name with an underscore, since the text would then
    /// split into five parts.
    /// </summary>
    public static void saveLastChapterProgress(
        int difficult,
        int mapId,
        Player_in_area_id areaId,
        int savePoint
    )
    {
        if (mapId <= HighestMapWithCheckpoints)
            Save(CheckpointKey, $"{difficult}_{mapId}_{areaId}_{savePoint}");
    }

    /// <summary>The point at which the player left a chapter halfway; null when there is none, or when the record is damaged.</summary>
    public static string[]? loadLastChapterProgress() =>
        Load(CheckpointKey).Split('_') is [var difficulty, var map, var area, var savePoint] checkpoint
        && int.TryParse(difficulty, CultureInfo.InvariantCulture, out _)
        && int.TryParse(map, CultureInfo.InvariantCulture, out _)
        && int.TryParse(savePoint, CultureInfo.InvariantCulture, out _)
        && Enum.TryParse(area, out Player_in_area_id known)
        && Enum.IsDefined(known)
            ? checkpoint
            : null;

    /// <summary>
    /// Clears both records together, so that no traces outlive the checkpoint they belong to.
    /// </summary>
    public static void clearLastChapterProgress() => Clear(CheckpointKey, TracesKey);

    public static string LoadChapterTraces() => Load(TracesKey);

    public static void SaveChapterTraces(string traces) => Save(TracesKey, traces);
}
