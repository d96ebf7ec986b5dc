namespace EmberWilds.Rehearsal;

/// <summary>How far the player of a session has come.</summary>
public sealed record Account(string Name, int Level)
{
    /// <summary>Has never played, and wakes up in the tutorial.</summary>
    public static readonly Account First = new("first", Level: 1) { HasPlayed = false };

    /// <summary>Has just seen the film, and owns a stick.</summary>
    public static readonly Account New = new("new", Level: 1);

    /// <summary>What is open before he comes to the camp.</summary>
    public static readonly System_Name_All[] OnTheRoad = [System_Name_All.make, System_Name_All.pet];

    /// <summary>Is on his way to the camp.</summary>
    public static readonly Account Road = new("road", 7)
    {
        Map = MapId.BrokenBridge,
        Chapter = 2,
        Systems = OnTheRoad,
    };

    /// <summary>Stands in the camp, before chapter 3.</summary>
    public static readonly Account Camp = new("camp", Level: 10)
    {
        Map = MapId.Camp,
        Chapter = 3,
        Coins = 5_000,
        Gold = 100,
        Systems = [System_Name_All.camp, .. OnTheRoad],
    };

    /// <summary>Has just come to his shelter, where hardly anything is repaired.</summary>
    public static readonly Account Settler = Camp with
    {
        Name = "settler",
        Map = MapId.Shelter,
        Chapter = 4,
        Systems = [.. Camp.Systems, System_Name_All.baseCity],
    };

    /// <summary>Stands in his shelter, where everything is repaired, and is a member of a guild.</summary>
    public static readonly Account Mid = new("mid", Level: 35)
    {
        Map = MapId.Shelter,
        Difficulty = EmberWilds.Difficulty.Hard,
        Chapter = 3,
        PlayerName = "守夜人",
        Coins = 200_000,
        Gold = 3_000,
        Guild = GuildRole.Member,
        Systems =
        [
            .. Camp.Systems,
            System_Name_All.baseCity,
            System_Name_All.science,
            System_Name_All.lab, // only a name in older saves: nothing belongs to it
            System_Name_All.motor,
            System_Name_All.quest,
            System_Name_All.survior_quest,
            System_Name_All.diary,
        ],
    };

    /// <summary>Tries every window hard: all systems, a full bag of every kind, the widest name, numbers of nine digits.</summary>
    public static readonly Account Late = new("late", Level: 80)
    {
        Map = MapId.Shelter,
        Difficulty = EmberWilds.Difficulty.Cruel,
        Chapter = 5,
        PlayerName = "WWWWWWWWWWWWWWWW",
        Coins = 987_654_321,
        Gold = 876_543_210,
        Guild = GuildRole.Leader,
        HasFullBag = true,
        Systems = Enum.GetValues<System_Name_All>(),
    };

    public static IReadOnlyList<Account> All => [First, New, Road, Camp, Settler, Mid, Late];

    /// <summary>He has left the tutorial behind; off: he begins the game with it.</summary>
    public bool HasPlayed { get; init; } = true;

    /// <summary>The <see cref="MapId"/> on which he stands.</summary>
    public int Map { get; init; } = MapId.FirstChapter;

    /// <summary>The highest difficulty that is open, and the chapter that he has come to on it.</summary>
    public int Difficulty { get; init; } = EmberWilds.Difficulty.Normal;

    /// <summary>The chapter that he has come to on that difficulty.</summary>
    public int Chapter { get; init; } = 1;

    /// <summary>Empty: he hasn't chosen one yet.</summary>
    public string PlayerName { get; init; } = "";
    public int Coins { get; init; }
    public int Gold { get; init; }
    public GuildRole Guild { get; init; }
    public bool HasFullBag { get; init; }

    /// <summary>The facilities and features that are open to him.</summary>
    public IReadOnlyList<System_Name_All> Systems { get; init; } = [];

    public static Account Named(string name) =>
        All.FirstOrDefault(account => account.Name == name)
        ?? throw new FormatException($"no account \"{name}\"; there are {string.Join(", ", All)}");

    public override string ToString() => Name;
}

public enum GuildRole
{
    None,
    Member,
    Leader,
}
