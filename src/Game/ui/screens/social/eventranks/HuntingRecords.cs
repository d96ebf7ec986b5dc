namespace EmberWilds;

/// <summary>A guild in the ranking of the hunt.</summary>
public sealed class HuntingGuildData
{
    public int guildid { get; set; }
    public string guildname { get; set; } = "";
    public int membercount { get; set; }

    public string commandername { get; set; } = "";

    public int rankNum { get; set; }

    /// <summary>The points that the guild's members have scored together.</summary>
    public int rankValue { get; set; }
}

/// <summary>A member of a guild in the ranking of the hunt. Most fields are those of <see cref="RankDataForOnePlayer"/>.</summary>
public sealed class HuntingGuildMemberData
{
    public int rankNum { get; set; }

    public int rankValue { get; set; }
    public int rankValue2 { get; set; }
    public string userid { get; set; } = "";
    public string displayName { get; set; } = "";
    public string like { get; set; } = "";

    /// <inheritdoc cref="RankDataForOnePlayer.nameFlag"/>
    public string nameFlag { get; set; } = "";
    public string playerStep { get; set; } = "";
    public string level { get; set; } = "";
}
