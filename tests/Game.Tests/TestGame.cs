/*
 * Starts the game for a test: it makes a world, loads the tables, sets the clock in Registry and
 * creates a player. Much of this state is static, so tests run one at a time, and Dispose resets
 * it for the next one. Restart does the same teardown and then starts anew, which lets a test
 * check what a save brings back.
 */
using EmberWilds.Rehearsal;
using Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace EmberWilds.Tests;

/// <summary>A running game without window or files: the real master data, an empty save, a new player.</summary>
public sealed class TestGame : IDisposable
{
    public static readonly string Content = FindContent();

    public const string NobodyListens = "http://127.0.0.1:9/";

    /// <summary>
    /// Null unless the save is to be kept. The folder then lasts through each Restart and is
    /// deleted in Dispose.
    /// </summary>
    private readonly string? _saveFolder;
    private readonly string _content;

    public World World { get; private set; }
    public PlayerObj Player { get; private set; }
    public List<string> Errors { get; } = [];

    /// <summary>With <paramref name="keepsSave"/> the save outlives a <see cref="Restart"/>.</summary>
    public TestGame(int seed = 1, bool keepsSave = false, string? content = null)
    {
        _content = content ?? Content;
        if (keepsSave)
            _saveFolder = PassingFolder.Make();
        Log.Written += Note;
        Start(seed);
    }

    private void Start(int seed)
    {
        World = GameWorld.Make(
            new WorldSetup(_content, seed)
            {
                SaveFolder = _saveFolder,
                WaitsForReplies = true,
                FilesRead = Session.FilesRead,
            }
        );
        LoadTables();
        // A fixed time, so that results don't depend on the day of the test run. Restart sets it
        // back to this value too.
        Registry.LastServerTime = Registry.ServerNow = new DateTime(2026, 3, 2, 12, 0, 0);
        Registry.Player = Player = new PlayerObj(SaveUtil.getPlayerLevel());
    }

    public static void LoadTables()
    {
        // The tables are static and slow to read, so they are skipped once they are filled. They
        // come from Content, whatever folder the constructor was given.
        if (GdeRootUtil.ItemRoot.Count >= 1000)
            return;
        MasterData.Files = new(Content);
        GdeRootUtil.init();
    }

    public void Restart()
    {
        // The old world is closed before the static state under it is reset. Its Setup is still
        // read afterwards for the seed, and World and Player are new objects from here on, so
        // references to the old ones are stale.
        World.Dispose();
        Statics.Reset();
        Start(World.Setup.Seed);
    }

    public void Run(float seconds)
    {
        for (int steps = (int)MathF.Round(seconds / Clock.StepSeconds); steps > 0; steps--)
            World.Frame(Clock.StepSeconds);
    }

    public void ExpectError(string part)
    {
        int at = Errors.FindIndex(e => e.Contains(part));
        Assert.True(at >= 0, $"no error with \"{part}\" among: {string.Join("\n", Errors)}");
        Errors.RemoveAt(at);
    }

    public void Dispose()
    {
        // Errors logged from here on aren't noted. The folder is deleted only after the world that
        // saves into it is closed.
        Log.Written -= Note;
        World.Dispose();
        Statics.Reset();
        if (_saveFolder != null)
            Directory.Delete(_saveFolder, recursive: true);
        Assert.Empty(Errors);
    }

    private void Note(Log.Level level, string text)
    {
        if (level == Log.Level.Error)
            Errors.Add(text);
    }

    private static readonly Statics Statics = Session.Statics;

    private static string FindContent()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        // Climbs from the folder of the test program until it finds the solution file. Past the
        // root of the drive the folder is null, which ends the loop and throws below.
        while (folder != null && !File.Exists(Path.Combine(folder.FullName, "EmberWilds.slnx")))
            folder = folder.Parent;
        return Path.Combine(
            folder?.FullName ?? throw new DirectoryNotFoundException("tests run below the repository"),
            "artifacts",
            "content"
        );
    }
}
