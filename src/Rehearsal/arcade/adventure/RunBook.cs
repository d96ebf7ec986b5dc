namespace EmberWilds.Rehearsal;

/// <summary>The found runs, one a line, in the order of the levels.</summary>
public static class RunBook
{
    private static readonly string FileName = Path.GetFullPath(
        Path.Combine(Folders.Content, "../../tests/Game.Tests/platformer/runs.txt")
    );

    public static LevelRun[] Read() =>
        File.Exists(FileName) ? [.. File.ReadLines(FileName).Select(LevelRun.Parse)] : [];

    /// <summary>The runs of a difficulty, those from a level's flags after that from its start.</summary>
    public static LevelRun[] Of(Game_Adventure_Type difficulty) =>
        [.. Read().Where(run => run.Difficulty == difficulty)];

    /// <summary>Puts a level's new runs in the place of those of the same difficulty.</summary>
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
