using System.Globalization;
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Desktop;

/// <summary>The options of the command line.</summary>
public sealed record Options
{
    public string? Scene { get; init; }

    /// <summary>The name of the layout file of a window that opens over the scene; several names with commas between them.</summary>
    public string? Window { get; init; }

    public string[] Windows => Window?.Split(',') ?? [];

    /// <summary>
    /// If <see cref="Window"/> is "all", pictures are taken only of windows whose names begin with one of these texts. An
    /// empty list means all windows.
    /// </summary>
    public IReadOnlyList<string> OnlyWindows { get; init; } = [];

    /// <summary>The maps to take pictures of: numbers or names of scenes with commas between them, or "all".</summary>
    public string? Map { get; init; }

    /// <summary>In world units.</summary>
    public Vector2 CameraAt { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    private bool IsSizeFixed { get; init; }

    /// <summary>The file of the picture, or the folder of an album. Null: no picture is taken.</summary>
    public string? ShotPath { get; init; }

    /// <summary>
    /// The seconds of play before the picture is taken, or before a game without a window ends. With a
    /// <see cref="DiaryFile"/>, the test player pauses for these seconds after the first entry.
    /// </summary>
    public float AfterSeconds { get; init; } = 1;

    public bool Headless { get; init; }

    public Moment? Until { get; init; }

    /// <summary>The address of a game server that others use too; null when the game starts a server of its own.</summary>
    public string? Server { get; init; }

    /// <summary>A file with settings for the game's own server; null for the file beside the saves, or the defaults.</summary>
    public string? SettingsFile { get; init; }

    public string? SaveFolder { get; init; }

    /// <summary>The file in which a test player keeps its diary; null when no test player plays.</summary>
    public string? DiaryFile { get; init; }

    public IReadOnlyList<Engine.Key> HeldKeys { get; init; } = [];

    /// <summary>The seed of the world's random numbers; null for another one in each game.</summary>
    public int? Seed { get; init; }

    /// <summary>An account that plays in place of this machine's own player, in a folder that is deleted afterwards.</summary>
    public Account? Account { get; init; }

    public int? Level { get; init; }

    /// <summary>The day of the server, counted from 1; null for the usual one.</summary>
    public int? Day { get; init; }

    public DateTime? Date { get; init; }

    public bool IsQa { get; init; }

    /// <summary>Pictures get a fixed seed, so that they look the same each time.</summary>
    public int SeedOfWorld => Seed ?? (ShotPath != null ? 1 : Environment.TickCount);

    public Engine.WindowSetup WindowSetup =>
        new("烬野 EmberWilds", Width, Height) { IsSizeFixed = IsSizeFixed };

    private const int LastDay = 3650;

    public const string Help = """
        EmberWilds [--server http://127.0.0.1:5080/] [--save FOLDER] [--settings FILE]
                   [--until title|play]            ends as soon as the player could enter, or has entered and can play
                   [--diary FILE --after SECONDS]  a test player claims, buys and fights, without a window
        EmberWilds --scene NAME [--at 9.7,4.3] [--window NAME] [--size 1280x720] [--seed N]
                   [--shot FILE --after SECONDS [--hold space,d]]   saves a picture as FILE, or in the folder FILE, and ends
                   [--headless --after SECONDS]    plays without a window and ends
        EmberWilds [--account first|new|camp|mid|late] [--level N] [--day N] [--date 2021-01-25] [--qa] [--settings FILE]
                   [--window NAME] [--shot FILE]   opens the window as a player does, with an account that isn't kept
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
                "a temporary account can't go with --scene, --save, --server or --until"
            );
        return options.IsForAlbum ? options : options with { ShotPath = options.PictureFile };
    }

    private bool IsForAlbum => Map != null || Window == Rehearsing.AllWindows;

    private string? PictureFile =>
        ShotPath != null && (Directory.Exists(ShotPath) || Path.EndsInDirectorySeparator(ShotPath))
            ? Path.Combine(ShotPath, $"{Window ?? Scene ?? "title"}.png")
            : ShotPath;

    /// <summary>
    /// Refuses http to another machine, since only https protects the account's secret. The game's own cipher doesn't:
    /// every player has the keys.
    /// </summary>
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

public enum Moment
{
    FirstFrame,

    /// <summary>The title is shown, and the player could enter the game.</summary>
    Title,

    /// <summary>
    /// The button that enters the game is pressed. This moment is only printed: <c>--until</c> doesn't take it.
    /// </summary>
    Entry,

    Play,
}
