using System.Text.Json;

namespace EmberWilds;

/// <summary>A guild, as a list shows it or as its own members know it.</summary>
public sealed class Guild
{
    public string id = "",
        name = "",
        owner = "";

    public ref string LeaderName => ref owner;
    public int level,
        totalCount,
        memberCount;

    /// <summary>What it has gathered since its last level.</summary>
    public int exp;

    /// <summary>How many members it can have.</summary>
    public ref int Seats => ref totalCount;

    /// <summary>As the server keeps it, with other signs for "%".</summary>
    public string announcement = "";

    /// <summary>1 = it has no free seat. No window shows it.</summary>
    public int fbProgress;

    /// <summary>In a list: 1 = the player has applied. The own guild: 1 = somebody waits for the leader.</summary>
    public int alreadyApply;

    /// <summary>Of the own guild alone.</summary>
    public bool HasApplicants
    {
        get => alreadyApply == 1;
        set => alreadyApply = value ? 1 : 0;
    }

    /// <summary>Below 1 = none.</summary>
    public int rank = -1;

    /// <summary>What it has to gather from its last level to the next.</summary>
    public int nextLevelExp;

    public static Guild FromList(JsonElement row)
    {
        var guild = new Guild();
        GuildRows.ReadUntilBadField(() =>
        {
            guild.id = row.RequiredText("guildid");
            guild.name = row.RequiredText("guildname");
            guild.LeaderName = row.RequiredText("commandername");
            guild.level = row.RequiredInteger("level");
            guild.Seats = row.RequiredInteger("total");
            guild.memberCount = row.RequiredInteger("membercount");
            guild.alreadyApply = row.RequiredInteger("applystatus");
            guild.fbProgress = row.RequiredInteger("full");
        });
        return guild;
    }
}
