using System.Text.Json;

namespace EmberWilds;

/// <summary>A member of the player's guild.</summary>
public sealed class GuildMemberData
{
    public string id = "",
        name = "";
    public int level;

    /// <summary>The colour and titles of the name: see <see cref="ShownName"/>.</summary>
    public string flag = "";
    public GuildLook look = GuildLook.None;

    /// <summary>All points that the member has earned in this guild.</summary>
    public int contribution;

    /// <summary>When the member was last online, in seconds since 1970.</summary>
    public string lastlogin = "";

    /// <summary>1 once the leader has sent this member away.</summary>
    public int kickout;

    /// <summary>1 on a leader whom the members may depose.</summary>
    public int impeach;

    public static GuildMemberData Read(JsonElement row)
    {
        var member = new GuildMemberData { look = GuildLook.Read(row) };
        GuildRows.ReadUntilBadField(() =>
        {
            member.id = row.RequiredText("userid");
            member.name = row.RequiredText("name");
            member.flag = row.RequiredText("flag");
            member.level = row.RequiredInteger("level");
            member.lastlogin = row.RequiredText("updatedat");
            member.contribution = row.RequiredInteger("contribution");
            member.impeach = row.RequiredInteger("impeach");
        });
        return member;
    }
}

/// <summary>The leader of a guild. Nobody else runs it.</summary>
public sealed record GuildManagerData(string id, string name, string job);
