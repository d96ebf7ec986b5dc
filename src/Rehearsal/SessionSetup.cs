using EmberWilds.Server;

namespace EmberWilds.Rehearsal;

/// <summary>Who plays in a <see cref="Session"/>, when, and on what kind of screen.</summary>
public sealed record SessionSetup
{
    /// <summary>Noon of a Monday, in the game's calendar.</summary>
    public static readonly DateTime UsualOpening = new(2026, 3, 2, 12, 0, 0);

    /// <summary>As few as a fight needs to go as usual: long runs save time with it.</summary>
    public const float FewestFramesASecond = Clock.UsualFramesASecond;

    private static readonly ServerSettings UsualSettings = new();

    public Account Account { get; init; } = Account.New;

    /// <summary>Another level than the account's own, with what a usual player owns by then.</summary>
    public int? Level { get; init; }

    /// <summary>Changes the finished account through its models, before any scene is there. What it changes must be saved, as in the game.</summary>
    public Action<PlayerObj>? Prepare { get; init; }

    /// <summary>The server's day, counted from 1. The account is as old as the server.</summary>
    public int Day { get; init; } = 1;

    /// <summary>When that day is, in the game's calendar; null = counted from <see cref="UsualOpening"/>.</summary>
    public DateTime? Date { get; init; }
    public ServerSettings Settings { get; init; } = UsualSettings;

    /// <summary>Where the account is kept when the session is over, as the program itself would keep it; null = nowhere.</summary>
    public string? SaveFolder { get; init; }

    /// <summary>Go on with a copy of what <see cref="Session.Keep"/> has put there; <see cref="Date"/> must be later.</summary>
    public string? ContinuesFrom { get; init; }

    /// <summary>Play on this server, with whoever else is there; null = on a server of one's own.</summary>
    public RunningServer? Server { get; init; }

    /// <summary>A build for testers: it has the console, and asks for the account's name.</summary>
    public bool IsQa { get; init; }

    /// <summary>The session begins at the title; <see cref="Session.Enter"/> goes on.</summary>
    public bool StaysAtTitle { get; init; }

    /// <summary>Of the world's chance.</summary>
    public int Seed { get; init; } = 1;
    public float FramesASecond { get; init; } = 1 / Clock.StepSeconds;

    /// <summary>In pixels.</summary>
    public Vector2 Screen { get; init; } = new(1280, 720);

    /// <summary>Where pictures are drawn; null = none can be taken. It serves one session after the other.</summary>
    public Studio? Studio { get; init; }

    /// <summary>When the server has opened, in the game's calendar.</summary>
    internal DateTime Opening => Date?.AddDays(1 - Day) ?? UsualOpening;

    /// <summary>
    /// All that a usual account follows from; null for one that this session has changed, or keeps elsewhere.
    /// A newcomer has none on the first day, and must not get that of a later one.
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

/// <param name="KeysFile">The server's keys, which the game must share.</param>
public sealed record RunningServer(string Address, string KeysFile);
