namespace EmberWilds.Rehearsal;

/// <summary>The found runs, one a line, in the order of the levels.</summary>
public static class RunBook
{
    private static readonly string FileName = Path.GetFullPath(
        Path.Combine(Folders.Content, "../../tests/Game.Tests/platformer/runs.txt")
    );

    public static LevelRun[] Read() =>
        File.Exists(FileName) ? [.. File.ReadLines(FileName).Select(LevelRun.Parse)] : [];

    /// <summary>The runs of a track, those from a level's flags after that from its start.</summary>
    public static LevelRun[] Of(Game_Adventure_Type track) => [.. Read().Where(run => run.Track == track)];

    /// <summary>Puts a level's new runs in the place of those of the same track.</summary>
    public static void Keep(int level, Game_Adventure_Type track, IEnumerable<LevelRun> runs) =>
        File.WriteAllLines(
            FileName,
            Read()
                .Where(run => (run.Level, run.Track) != (level, track))
                .Concat(runs)
                .OrderBy(static run => (run.Level, run.Track, !run.IsFromStart))
                .Select(static run => run.ToString())
        );
}
