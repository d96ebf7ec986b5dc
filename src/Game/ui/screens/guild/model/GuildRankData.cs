using System.Text.Json;

namespace EmberWilds;

/// <summary>A guild in a ranking of guilds.</summary>
public sealed class GuildRankData
{
    /// <summary>The guild's place, from 1.</summary>
    public int rank;
    public string id = "",
        name = "",
        owner = "";

    public ref string LeaderName => ref owner;
    public int level,
        memberCount;

    public int total;

    public ref int Seats => ref total;

    /// <summary>The guild's zone; empty where all guilds are of one zone.</summary>
    public string zoneid = "";

    public string chapter = "";

    /// <summary>How much ore the guild's members have dug at the vein.</summary>
    public int mineral;

    public string ShownName =>
        Markup.Quoted(name) + (zoneid == "" ? "" : LangUtil.getStr("（{0}区）", Markup.Quoted(zoneid)));

    /// <param name="list">The name of the list in the reply: "guilds", or "rank" at the ore vein.</param>
    public static List<GuildRankData> All(JsonElement reply, string list)
    {
        int place = 0;
        return GuildRows.Of(reply, list, row => Read(++place, row));
    }

    private static GuildRankData Read(int place, JsonElement row)
    {
        var guild = new GuildRankData { rank = place };
        GuildRows.ReadUntilBadField(() =>
        {
            guild.id = row.RequiredText("guildid");
            guild.name = row.RequiredText("guildname");
            guild.LeaderName = row.RequiredText("commandername");
            guild.level = row.RequiredInteger("level");
            guild.memberCount = row.RequiredInteger("membercount");
            guild.chapter = row.RequiredText("chapter");
            guild.Seats = row.RequiredInteger("total");
            if (row.Has("zoneid"))
                guild.zoneid = row.RequiredText("zoneid");
            if (row.Has("mineral"))
                guild.mineral = row.RequiredInteger("mineral");
        });
        return guild;
    }
}
