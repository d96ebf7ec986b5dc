using System.Text.Json;

namespace EmberWilds;

/// <summary>A guild: either a row of a list, or the player's own guild with all its details.</summary>
public sealed class Guild
{
    public string id = "",
        name = "",
        owner = "";

    public ref string LeaderName => ref owner;
    public int level,
        totalCount,
        memberCount;

    /// <summary>The experience that the guild has gathered since it reached its present level.</summary>
    public int exp;

    public ref int Seats => ref totalCount;

    /// <summary>The announcement as the server keeps it, with other characters in the place of "%".</summary>
    public string announcement = "";

    /// <summary>1 when the guild has no free seat.</summary>
    public int fbProgress;

    /// <summary>For a guild in a list: 1 when the player has applied there. For the player's own guild: 1 when somebody waits for the leader's answer.</summary>
    public int alreadyApply;

    /// <summary>Known only of the player's own guild.</summary>
    public bool HasApplicants
    {
        get => alreadyApply == 1;
        set => alreadyApply = value ? 1 : 0;
    }

    /// <summary>The guild's place in the ranking; below 1 for none.</summary>
    public int rank = -1;

    /// <summary>How much experience the guild has to gather from its present level to the next.</summary>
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
