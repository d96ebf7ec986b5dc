namespace EmberWilds.Rehearsal;

/// <summary>The recorded runs, one in a line, in the order of the levels.</summary>
public static class RunBook
{
    private static readonly string FileName = Path.GetFullPath(
        Path.Combine(Folders.Content, "../../tests/Game.Tests/platformer/runs.txt")
    );

    public static LevelRun[] Read() =>
        File.Exists(FileName) ? [.. File.ReadLines(FileName).Select(LevelRun.Parse)] : [];

    /// <summary>Returns the runs of a difficulty. For each level the run from its start comes first, then those from its flags.</summary>
    public static LevelRun[] Of(Game_Adventure_Type difficulty) =>
        [.. Read().Where(run => run.Difficulty == difficulty)];

    /// <summary>Replaces the runs of a level and difficulty.</summary>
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
