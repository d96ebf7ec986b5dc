namespace EmberWilds.Rehearsal;

/// <summary>An account of a certain progress, with which a session begins.</summary>
public sealed record Account(string Name, int Level)
{
    /// <summary>A player who has never played, and wakes up in the tutorial.</summary>
    public static readonly Account First = new("first", Level: 1) { HasPlayed = false };

    /// <summary>A player who has just seen the opening film, and owns a stick.</summary>
    public static readonly Account New = new("new", Level: 1);

    public static readonly System_Name_All[] OnTheRoad = [System_Name_All.make, System_Name_All.pet];

    /// <summary>A player on his way to the camp.</summary>
    public static readonly Account Road = new("road", 7)
    {
        Map = MapId.BrokenBridge,
        Chapter = 2,
        Systems = OnTheRoad,
    };

    /// <summary>A player in the camp, before chapter 3.</summary>
    public static readonly Account Camp = new("camp", Level: 10)
    {
        Map = MapId.Camp,
        Chapter = 3,
        Coins = 5_000,
        Gold = 100,
        Systems = [System_Name_All.camp, .. OnTheRoad],
    };

    /// <summary>A player who has just come to his shelter, where hardly anything is repaired.</summary>
    public static readonly Account Settler = Camp with
    {
        Name = "settler",
        Map = MapId.Shelter,
        Chapter = 4,
        Systems = [.. Camp.Systems, System_Name_All.baseCity],
    };

    /// <summary>A guild member whose shelter is all repaired.</summary>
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
            System_Name_All.lab, // no facility: the lab is only a name in older saves
            System_Name_All.motor,
            System_Name_All.quest,
            System_Name_All.survior_quest,
            System_Name_All.diary,
        ],
    };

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

    public bool HasPlayed { get; init; } = true;

    public int Map { get; init; } = MapId.FirstChapter;

    public int Difficulty { get; init; } = EmberWilds.Difficulty.Normal;

    public int Chapter { get; init; } = 1;

    /// <summary>Empty if the player hasn't chosen a name yet.</summary>
    public string PlayerName { get; init; } = "";
    public int Coins { get; init; }
    public int Gold { get; init; }
    public GuildRole Guild { get; init; }
    public bool HasFullBag { get; init; }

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
