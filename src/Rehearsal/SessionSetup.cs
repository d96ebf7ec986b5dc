using EmberWilds.Server;

namespace EmberWilds.Rehearsal;

/// <summary>The settings of a <see cref="Session"/>: the account, the date and the screen.</summary>
public sealed record SessionSetup
{
    /// <summary>Noon of a Monday, in the game's calendar.</summary>
    public static readonly DateTime UsualOpening = new(2026, 3, 2, 12, 0, 0);

    /// <summary>The lowest frame rate at which fights turn out as usual. Long runs use it to save time.</summary>
    public const float FewestFramesASecond = Clock.UsualFramesASecond;

    private static readonly ServerSettings UsualSettings = new();

    public Account Account { get; init; } = Account.New;

    /// <summary>The player's level, if it differs from the account's. He gets what a usual player owns at that level.</summary>
    public int? Level { get; init; }

    /// <summary>
    /// Changes the data of the finished account before any scene is there. The change must be saved, as in the game.
    /// </summary>
    public Action<PlayerObj>? Prepare { get; init; }

    /// <summary>
    /// On which day since the server's opening the session begins; 1 = the day of the opening. The account is as old as the server.
    /// </summary>
    public int Day { get; init; } = 1;

    /// <summary>The date of <see cref="Day"/> in the game's calendar; null = counted from <see cref="UsualOpening"/>.</summary>
    public DateTime? Date { get; init; }
    public ServerSettings Settings { get; init; } = UsualSettings;

    /// <summary>The folder in which the account stays when the session is over, as the program itself would keep it; null = it is deleted.</summary>
    public string? SaveFolder { get; init; }

    /// <summary>A folder that <see cref="Session.Keep"/> has filled. The session goes on with a copy of it; <see cref="Date"/> must be later.</summary>
    public string? ContinuesFrom { get; init; }

    /// <summary>A running server to play on, together with others; null = the session starts a server.</summary>
    public RunningServer? Server { get; init; }

    /// <summary>Whether this is a build for testers, which has the console and asks for the account's name.</summary>
    public bool IsQa { get; init; }

    /// <summary>Whether the session stays at the title. <see cref="Session.Enter"/> goes on.</summary>
    public bool StaysAtTitle { get; init; }

    /// <summary>The seed of the game's random numbers.</summary>
    public int Seed { get; init; } = 1;
    public float FramesASecond { get; init; } = 1 / Clock.StepSeconds;

    /// <summary>The size of the screen in pixels.</summary>
    public Vector2 Screen { get; init; } = new(1280, 720);

    /// <summary>The studio that draws the pictures; null = no pictures can be taken. One studio can serve several sessions, one after the other.</summary>
    public Studio? Studio { get; init; }

    /// <summary>When the server opened, in the game's calendar.</summary>
    internal DateTime Opening => Date?.AddDays(1 - Day) ?? UsualOpening;

    /// <summary>
    /// The settings that decide what a usual account contains. Sessions with equal recipes can start from a copy of the same account. Null
    /// when this session changes the account or keeps it elsewhere, and for a player who has never played.
    /// </summary>
    internal object? Recipe =>
        this
            is {
                Account.HasPlayed: true,
                Level: null,
                Prepare: null,
                SaveFolder: null,
                ContinuesFrom: null,
                Server: null
            }
        && Settings == UsualSettings
            ? (Account, Opening, IsQa, Seed, FramesASecond)
            : null;
}

/// <param name="KeysFile">The file with the server's keys, which the game must share.</param>
public sealed record RunningServer(string Address, string KeysFile);
