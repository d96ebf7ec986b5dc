/*
 * Loads each requested map into a world of its own, lets it run briefly and draws it. Normally
 * Shoot saves every screen with enough walkable ground, gathers these on sheets and ends with a
 * picture of the whole map. If the options name a camera position, it saves just that screen.
 * Screens, Spread and WalkableShare work out where the camera goes.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Takes pictures of maps without a player, whole or as single screens.</summary>
internal sealed class MapAlbum(Options options) : IDisposable
{
    public const string All = "all";

    private const float PixelsInUnit = 56,
        LongestSidePixels = 3200;

    /// <summary>How long a map runs before its picture is taken.</summary>
    private const float SettleSeconds = 0.3f;

    /// <summary>
    /// Of the 256 points sampled on a screen, at least 26 must be walkable.
    /// </summary>
    private const float LeastWalkableShare = 0.1f;

    private const int Columns = 3,
        ScreensOnASheet = 9;

    /// <summary>The beginning of the names of test maps, which serve to try out art and fights.</summary>
    private const string ProvingGround = "proving_";

    private readonly Studio _studio = new();

    /// <summary>
    /// Stops at the first map without a ground file and returns 1. Pictures of the maps before it
    /// have been saved by then.
    /// </summary>
    public int Run()
    {
        foreach (string scene in Scenes())
        {
            if (!File.Exists(GroundFile(scene)))
            {
                Console.Error.WriteLine($"no map \"{scene}\" with a way in");
                return 1;
            }
            Shoot(scene);
        }
        return 0;
    }

    /// <summary>
    /// "3,proving_x" gives chapter_3 and proving_x, so a test map can be asked for by name although
    /// "all" leaves it out. The order is ordinal: chapter_10 comes before chapter_2.
    /// </summary>
    private IEnumerable<string> Scenes() =>
        options.Map == All
            ? Directory
                .EnumerateFiles(Path.Combine(Folders.Content, "scenes"), "*.walk")
                .Select(file => Path.GetFileNameWithoutExtension(file))
                .Where(scene => !scene.StartsWith(ProvingGround, StringComparison.Ordinal))
                .Order(StringComparer.Ordinal)
            : options.Map!.Split(',').Select(name => int.TryParse(name, out int id) ? $"chapter_{id}" : name);

    private static string GroundFile(string scene) => Path.Combine(Folders.Content, "scenes", $"{scene}.walk");

    private void Shoot(string scene)
    {
        using var world = GameWorld.Make(new WorldSetup(Folders.Content, options.SeedOfWorld));
        Settle(world, scene);
        var ground = WalkableGround.Load(GroundFile(scene));
        var size = new Vector2(ground.Width, ground.Height) / WalkableGround.CellsInUnit;
        var camera = world.Camera;
        camera.Screen = new(options.Width, options.Height);

        List<string> files = [];
        // A position of (0, 0) counts as not given.
        bool isOneScreen = options.CameraAt != default;
        foreach (var at in isOneScreen ? [options.CameraAt] : Screens(ground, size, camera.HalfSize))
        {
            camera.Position = at;
            files.Add(Save(world, $"{scene}/{at.X:0.0},{at.Y:0.0}"));
        }
        if (isOneScreen)
            return;
        var font = new Fonts(Folders.Content)[Face.Bold];
        // 20 screens make three sheets, with 9, 9 and 2 pictures.
        foreach (var (i, some) in files.Chunk(ScreensOnASheet).Index())
            _studio.SaveSheet(some, Columns, font, PathOf($"{scene}-sheet{i + 1}"));

        // Comes after the screens because it changes the camera for good. The picture keeps the
        // map's proportions: 50 by 20 units give 2800 by 1120 pixels at 56 a unit, while 100 by 40
        // units are held to 32 a unit, or 3200 by 1280.
        camera.Screen = Vector2.Round(
            size * Math.Min(PixelsInUnit, LongestSidePixels / Math.Max(size.X, size.Y))
        );
        (camera.Position, camera.HalfHeight) = (size / 2, size.Y / 2);
        Console.WriteLine($"{Save(world, scene)} and {files.Count} screens");
    }

    /// <summary>The console is silent while the map runs.</summary>
    private static void Settle(World world, string scene)
    {
        var (results, errors) = (Console.Out, Console.Error);
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
        try
        {
            world.Scenes.Load(scene);
            for (float passed = 0; passed < SettleSeconds; passed += Clock.StepSeconds)
                world.Frame(Clock.StepSeconds);
        }
        finally
        {
            Console.SetOut(results);
            Console.SetError(errors);
        }
    }

    private static IEnumerable<Vector2> Screens(WalkableGround ground, Vector2 size, Vector2 half)
    {
        // Rows run from the greatest y to the least, so that the sheets list the screens row by
        // row from the top of the map.
        foreach (float y in Spread(size.Y, half.Y).Reverse())
        foreach (float x in Spread(size.X, half.X))
            if (WalkableShare(ground, new(x, y), half) > LeastWalkableShare)
                yield return new(x, y);
    }

    private static IEnumerable<float> Spread(float length, float half)
    {
        // A length of 50 with a half of 10 needs 3 screens, centred on 10, 25 and 40. They overlap
        // by 5 and end exactly at the map's edges. A single screen is centred instead, which also
        // avoids dividing by zero below.
        int count = (int)MathF.Ceiling(length / (2 * half));
        return count == 1
            ? [length / 2]
            : Enumerable.Range(0, count).Select(i => float.Lerp(half, length - half, i / (count - 1f)));
    }

    private static float WalkableShare(WalkableGround ground, Vector2 middle, Vector2 half)
    {
        const int SamplesAcross = 16;
        int walkable = 0;
        for (int y = 0; y < SamplesAcross; y++)
        for (int x = 0; x < SamplesAcross; x++)
            if (ground.IsWalkable(middle - half + 2 * half * new Vector2(x + 0.5f, y + 0.5f) / SamplesAcross))
                walkable++;
        return (float)walkable / (SamplesAcross * SamplesAcross);
    }

    /// <summary>
    /// Needs a ShotPath, as Path.Combine throws on null.
    /// </summary>
    private string PathOf(string name) => Path.Combine(options.ShotPath!, $"{name}.png");

    private string Save(World world, string name)
    {
        _studio.Draw(world).Save(PathOf(name));
        return PathOf(name);
    }

    public void Dispose() => _studio.Dispose();
}
