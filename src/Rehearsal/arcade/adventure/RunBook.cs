/*
 * Keeps all recorded runs in one text file, a line for each, and reads it anew at every call.
 */
namespace EmberWilds.Rehearsal;

/// <summary>The recorded runs through the adventure's levels, which a test replays.</summary>
public static class RunBook
{
    private static readonly string FileName = Path.GetFullPath(
        Path.Combine(Folders.Content, "../../tests/Game.Tests/platformer/runs.txt")
    );

    /// <summary>
    /// Without the file there are no runs, and Keep can create it.
    /// </summary>
    public static LevelRun[] Read() =>
        File.Exists(FileName) ? [.. File.ReadLines(FileName).Select(LevelRun.Parse)] : [];

    public static LevelRun[] Of(Game_Adventure_Type difficulty) =>
        [.. Read().Where(run => run.Difficulty == difficulty)];

    /// <summary>
    /// Replaces all runs of this level and difficulty. Read returns a finished array, so the file
    /// is closed again before it is overwritten. Runs from the start sort first, since false comes
    /// before true.
    /// </summary>
    public static void Keep(int level, Game_Adventure_Type difficulty, IEnumerable<LevelRun> runs) =>
        File.WriteAllLines(
            FileName,
            Read()
                .Where(run => (run.Level, run.Difficulty) != (level, difficulty))
                .Concat(runs)
                .OrderBy(static run => (run.Level, run.Difficulty, !run.IsFromStart))
                .Select(static run => run.ToString())
        );
}
