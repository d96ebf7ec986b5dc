namespace EmberWilds.Server.Residents;

/// <summary>A survivor whom the server plays.</summary>
/// <param name="Level">At the opening of a zone.</param>
public sealed record Resident(string Name, int Level)
{
    /// <summary>Residents who begin below this level never get a higher level.</summary>
    private const int LeastToClimb = 50;

    private const int DaysAhead = 12,
        DaysALevel = 2;

    private static readonly (int Day, int Level)[] Climb =
    [
        (50, 100),
        (77, 120),
        (107, 140),
        (140, 160),
        (177, 180),
        (218, 200),
        (263, 220),
        (311, 240),
    ];

    /// <summary>Compared with an average player; below 0 when the resident is ahead.</summary>
    private int DaysBehind => (Roster.HighestAtFirst - Level) * DaysALevel - DaysAhead;

    private bool Climbs => Level >= LeastToClimb;

    public IEnumerable<int> Levels => Climbs ? Climb.Select(step => step.Level).Prepend(Level) : [Level];

    public string ProfileAt(int level) => $"{Name} {level}";

    /// <summary>The zone's days count from 1.</summary>
    public int LevelOn(long zoneDay) =>
        Climbs ? Levels.ElementAt(Climb.Count(step => step.Day + DaysBehind <= zoneDay)) : Level;
}

/// <summary>A guild of residents; the first member leads it.</summary>
public sealed record ResidentGuild(string Name, string Announcement, Resident[] Members)
{
    /// <summary>Whether the leader decides on applications.</summary>
    public bool Reviews { get; init; }

    /// <summary>Whether the guild gets no experience, and so no more seats: it stays full.</summary>
    public bool StaysAsItIs { get; init; }
}

/// <summary>
/// All residents, who live in every zone. After you change names or levels, run <c>tools/Residents</c> to write their
/// profiles again.
/// </summary>
public static class Roster
{
    internal const int HighestAtFirst = 80;

    public static readonly ResidentGuild[] Guilds =
    [
        new(
            "夜班互助会",
            "签到不发鸡蛋，也请签一下。交班时把火留着。",
            [
                new("三班老赵", 80),
                new("不点灯的人", 66),
                new("冲床阿梅", 53),
                new("欠我二十块", 41),
                new("叉车小满", 33),
                new("还没下班", 24),
            ]
        ),
        new(
            "二号站台",
            "申请请写清手艺。车还是不停，我们照样排队。",
            [
                new("检票员苏珊", 75),
                new("末排靠窗", 61),
                new("失物招领", 47),
                new("扳道工老葛", 37),
                new("坐过站了", 28),
            ]
        )
        {
            Reviews = true,
        },
        new(
            "豆子合作社",
            "停车场东边已经撬开。来的人自带铲子，豆子平分。",
            [new("沥青底下", 57), new("四棵豆苗", 44), new("看水塔的", 31), new("补胎的露西", 21)]
        ),
        new(
            "十只碗",
            "十个人，十只碗，不添了。",
            [
                new("掌勺的乔", 70),
                new("盐剩半罐", 50),
                new("过期四天", 39),
                new("开罐器", 35),
                new("周四炖肉", 29),
                new("洗碗的汉克", 26),
                new("先吃再说", 23),
                new("多加一勺", 20),
                new("锅盖当盾", 19),
                new("排第十个", 18),
            ]
        )
        {
            StaysAsItIs = true,
        },
    ];

    /// <summary>Residents without a guild, who apply to the guilds that players lead.</summary>
    public static readonly Resident[] Seekers =
    [
        new("自带扳手", 42),
        new("数井盖的", 34),
        new("邮差温妮", 27),
        new("修伞老宋", 25),
        new("电台没电", 22),
        new("会搭棚子", 18),
    ];

    private static readonly Resident[] Newcomers =
    [
        new("晾衬衣的", 17),
        new("蜡烛批发", 15),
        new("左脚雨靴", 13),
        new("找猫的艾达", 12),
        new("卖票小彭", 10),
        new("司机大刘", 8),
        new("门房许伯", 7),
        new("送水老六", 5),
        new("夜班小周", 3),
    ];

    public static readonly Resident[] All =
    [
        .. Guilds.SelectMany(guild => guild.Members),
        .. Seekers,
        .. Newcomers,
    ];

    internal static ResidentGuild? GuildOf(Resident resident) =>
        Array.Find(Guilds, guild => guild.Members.Contains(resident));
}
