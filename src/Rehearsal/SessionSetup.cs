using EmberWilds.Server;

namespace EmberWilds.Rehearsal;

public sealed record SessionSetup
{
    /// <summary>Noon of a Monday, in the game's calendar.</summary>
    public static readonly DateTime UsualOpening = new(2026, 3, 2, 12, 0, 0);

    /// <summary>The lowest frame rate at which fights turn out as usual.</summary>
    public const float FewestFramesASecond = Clock.UsualFramesASecond;

    private static readonly ServerSettings UsualSettings = new();

    public Account Account { get; init; } = Account.New;

    /// <summary>Null = the account's level. The player gets what a usual player owns at that level.</summary>
    public int? Level { get; init; }

    /// <summary>Changes the player before the session begins. What it changes must be saved, as in the game.</summary>
    public Action<PlayerObj>? Prepare { get; init; }

    /// <summary>1 = the day of the server's opening.</summary>
    public int Day { get; init; } = 1;

    /// <summary>In the game's calendar; null = counted from <see cref="UsualOpening"/>.</summary>
    public DateTime? Date { get; init; }
    public ServerSettings Settings { get; init; } = UsualSettings;

    /// <summary>The account stays in this folder; null = it is deleted.</summary>
    public string? SaveFolder { get; init; }

    /// <summary>A folder that <see cref="Session.Keep"/> has filled.</summary>
    public string? ContinuesFrom { get; init; }

    /// <summary>Null = the session starts a server.</summary>
    public RunningServer? Server { get; init; }

    public bool IsQa { get; init; }

    /// <summary>Whether the session waits at the title until <see cref="Session.Enter"/> is called.</summary>
    public bool StaysAtTitle { get; init; }

    public int Seed { get; init; } = 1;
    public float FramesASecond { get; init; } = 1 / Clock.StepSeconds;

    public Vector2 Screen { get; init; } = new(1280, 720);

    /// <summary>Null = no pictures can be taken.</summary>
    public Studio? Studio { get; init; }

    internal DateTime Opening => Date?.AddDays(1 - Day) ?? UsualOpening;

    /// <summary>Null when no other session can start from a copy of the account.</summary>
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

public sealed record RunningServer(string Address, string KeysFile);
