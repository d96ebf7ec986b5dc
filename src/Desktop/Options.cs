using System.Globalization;
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    /// <summary>Goes straight to a scene; null = the game from its start, or nothing behind a window that is opened alone.</summary>
    public string? Scene { get; init; }

    /// <summary>A window to open over the scene, by the name of its layout file; several with commas.</summary>
    public string? Window { get; init; }

    /// <summary>The names in <see cref="Window"/>.</summary>
    public string[] Windows => Window?.Split(',') ?? [];

    /// <summary>Of all windows, only those whose names begin so.</summary>
    public IReadOnlyList<string> OnlyWindows { get; init; } = [];

    /// <summary>Maps to take pictures of: numbers or names of scenes with commas, or "all".</summary>
    public string? Map { get; init; }

    /// <summary>Where the camera stands at first, in world units; 0 0 = nothing was said.</summary>
    public Vector2 CameraAt { get; init; }

    /// <summary>Of the window or of a picture, in pixels.</summary>
    public int Width { get; init; } = 1280;

    /// <inheritdoc cref="Width"/>
    public int Height { get; init; } = 720;

    /// <summary>Somebody has asked for that size.</summary>
    private bool IsSizeFixed { get; init; }

    /// <summary>The file of the picture, or the folder of an album; null = none is taken, and the game goes on.</summary>
    public string? ShotPath { get; init; }

    /// <summary>The seconds of play before the picture is taken, or before a game without a window ends. With a diary: how long the test player writes nothing after his first entry.</summary>
    public float AfterSeconds { get; init; } = 1;

    /// <summary>Plays without a window.</summary>
    public bool Headless { get; init; }

    /// <summary>Ends as soon as this is reached.</summary>
    public Moment? Until { get; init; }

    /// <summary>The address of a game server that others use too; null = one of the game's own.</summary>
    public string? Server { get; init; }

    /// <summary>A file with settings for the game's own server; null = the one beside the saves, or the defaults.</summary>
    public string? SettingsFile { get; init; }

    /// <summary>Where the player's files are; null = in the usual place.</summary>
    public string? SaveFolder { get; init; }

    /// <summary>Where a test player keeps his diary; null = nobody plays by himself.</summary>
    public string? DiaryFile { get; init; }

    /// <summary>Keys that are held down from the start, for pictures of the game in action.</summary>
    public IReadOnlyList<Engine.Key> HeldKeys { get; init; } = [];

    /// <summary>Of the world's chance; null = another one in each game.</summary>
    public int? Seed { get; init; }

    /// <summary>Who plays in place of the machine's own player, in a folder that is thrown away.</summary>
    public Account? Account { get; init; }

    /// <summary>The level of that player; null = the usual one of his account.</summary>
    public int? Level { get; init; }

    /// <summary>The server's day, counted from 1, and its date.</summary>
    public int? Day { get; init; }

    /// <summary>The date of that day, from which the game takes its holidays.</summary>
    public DateTime? Date { get; init; }

    /// <summary>A build for testers: it has the console.</summary>
    public bool IsQa { get; init; }

    /// <summary>Pictures are alike each time; a game is not.</summary>
    public int SeedOfWorld => Seed ?? (ShotPath != null ? 1 : Environment.TickCount);

    public Engine.WindowSetup WindowSetup =>
        new("烬野 EmberWilds", Width, Height) { IsSizeFixed = IsSizeFixed };

    /// <summary>Ten years after the server has opened.</summary>
    private const int LastDay = 3650;

    public const string Help = """
        EmberWilds [--server http://127.0.0.1:5080/] [--save FOLDER] [--settings FILE]
                   [--until title|play]            ends as soon as the player could enter, or has entered and can play
                   [--diary FILE --after SECONDS]  a test player claims, buys and fights, without a window
        EmberWilds --scene NAME [--at 9.7,4.3] [--window NAME] [--size 1280x720] [--seed N]
                   [--shot FILE --after SECONDS [--hold space,d]]   saves a picture, under its name if FILE is a folder, and ends
                   [--headless --after SECONDS]    plays without a window and ends
        EmberWilds [--account first|new|camp|mid|late] [--level N] [--day N] [--date 2021-01-25] [--qa] [--settings FILE]
                   [--window NAME] [--shot FILE]   an account that is thrown away; the window by its real way
        EmberWilds --window all --shot FOLDER      every window, and contact sheets
                   [--only NAME,…]                 those whose names begin so
        EmberWilds --map N|all --shot FOLDER       each map whole, and its screens at game size; one screen with --at
        """;

    public static Options Parse(string[] args)
    {
        var options = new Options();
        for (int i = 0; i < args.Length; i++)
        {
            string Value() =>
                ++i < args.Length ? args[i] : throw new FormatException($"{args[i - 1]} needs a value");
            options = args[i] switch
            {
                "--scene" => options with { Scene = Value() },
                "--window" => options with { Window = Value() },
                "--only" => options with { OnlyWindows = Value().Split(',') },
                "--map" => options with { Map = Value() },
                "--at" => options with { CameraAt = Place(Value()) },
                "--size" => Size(options, Value()),
                "--shot" => options with { ShotPath = Value() },
                "--after" => options with { AfterSeconds = Number(Value()) },
                "--seed" => options with { Seed = (int)Number(Value()) },
                "--hold" => options with { HeldKeys = [.. Value().Split(',').Select(KeyNamed)] },
                "--until" => options with { Until = MomentNamed(Value()) },
                "--server" => options with { Server = ServerAt(Value()) },
                "--settings" => options with { SettingsFile = Path.GetFullPath(Value()) },
                "--save" => options with { SaveFolder = Path.GetFullPath(Value()) },
                "--account" => options with { Account = Account.Named(Value()) },
                "--level" => options with { Level = Count(Value(), Consts.TopLevel) },
                "--day" => options with { Day = Count(Value(), LastDay) },
                "--date" => options with { Date = DateOf(Value()) },
                "--qa" => options with { IsQa = true },
                "--diary" => options with { DiaryFile = Path.GetFullPath(Value()), Headless = true },
                "--headless" => options with { Headless = true },
                _ => throw new FormatException($"no option {args[i]}"),
            };
        }
        if (options is { Window: Rehearsing.AllWindows, ShotPath: null })
            throw new FormatException("--window all needs --shot FOLDER");
        if (options is { Map: not null, ShotPath: null })
            throw new FormatException("--map needs --shot FOLDER");
        if (
            Rehearsing.IsAskedFor(options)
            && options is not { Scene: null, SaveFolder: null, Server: null, Until: null }
        )
            throw new FormatException(
                "an account that is thrown away goes without --scene, --save, --server and --until"
            );
        return options.IsForAlbum ? options : options with { ShotPath = options.PictureFile };
    }

    private bool IsForAlbum => Map != null || Window == Rehearsing.AllWindows;

    /// <summary>In a folder the picture is named after what it shows.</summary>
    private string? PictureFile =>
        ShotPath != null && (Directory.Exists(ShotPath) || Path.EndsInDirectorySeparator(ShotPath))
            ? Path.Combine(ShotPath, $"{Window ?? Scene ?? "title"}.png")
            : ShotPath;

    /// <summary>The account's secret travels there, and every player has the keys that it is enciphered with.</summary>
    private static string ServerAt(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps || (place.Scheme == Uri.UriSchemeHttp && place.IsLoopback))
            ? text.TrimEnd('/') + "/"
            : throw new WrongServerException(text);

    private static int Count(string text, int most) =>
        int.TryParse(text, out int count) && count >= 1 && count <= most
            ? count
            : throw new FormatException($"\"{text}\" is no number from 1 to {most}");

    private const int Noon = 12;

    /// <summary>A day without a time means its noon.</summary>
    private static DateTime DateOf(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date)
            ? date.AddHours(text.Contains(':') ? 0 : Noon)
            : throw new FormatException($"\"{text}\" is no date like 2021-01-25 or 2021-01-25T23:59");

    private static Options Size(Options options, string text)
    {
        string[] parts = text.Split('x');
        if (parts.Length != 2)
            throw new FormatException($"\"{text}\" is no size like 1280x720");
        return options with
        {
            Width = (int)Number(parts[0]),
            Height = (int)Number(parts[1]),
            IsSizeFixed = true,
        };
    }

    private static Vector2 Place(string text)
    {
        string[] parts = text.Split(',');
        if (parts.Length != 2)
            throw new FormatException($"\"{text}\" is no place like 9.7,4.3");
        return new(Number(parts[0]), Number(parts[1]));
    }

    private static Engine.Key KeyNamed(string name) =>
        Enum.TryParse<Engine.Key>(name, ignoreCase: true, out var key)
            ? key
            : throw new FormatException($"no key \"{name}\"");

    private static Moment MomentNamed(string name) =>
        name switch
        {
            "first-frame" => Moment.FirstFrame,
            "title" => Moment.Title,
            "play" => Moment.Play,
            _ => throw new FormatException($"no moment \"{name}\"; there are first-frame, title and play"),
        };

    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float v)
            ? v
            : throw new FormatException($"\"{text}\" is no number");
}

/// <summary>Moments of the start at which the program can end, to test and to measure it.</summary>
public enum Moment
{
    /// <summary>Something is drawn.</summary>
    FirstFrame,

    /// <summary>The player could enter.</summary>
    Title,

    /// <summary>He presses the key that lets him in. Nothing ends here: the way to <see cref="Play"/> is measured from it.</summary>
    Entry,

    /// <summary>He stands on a map and can move.</summary>
    Play,
}
