using System.Text.Json;

namespace EmberWilds;

/// <summary>A line in the log of a guild's boss: what a member has done.</summary>
public sealed class GuildOperateLog
{
    private const int Found = 1,
        Beat = 2,
        Struck = 3;

    public string username = "";

    /// <summary>What the member has done: one of the constants above; 0 when the server told none.</summary>
    public int type;

    /// <summary>The share of the boss's health that the member took, in percent.</summary>
    public float value;

    public static GuildOperateLog Read(JsonElement row)
    {
        var line = new GuildOperateLog();
        GuildRows.ReadUntilBadField(() =>
        {
            if (row.Has("username"))
                line.username = row.RequiredText("username");
            if (row.Has("type"))
                line.type = row.RequiredInteger("type");
            if (row.Has("percent"))
                line.value = row.RequiredNumber("percent");
        });
        return line;
    }

    public override string ToString()
    {
        string who = $"[44FF45]{ShownName.Of(username, otherwise: "神秘组织")}[-]";
        return type switch
        {
            Found => LangUtil.getStr("{0}发现了{1}", who, LangUtil.getStr("联盟首领")),
            Beat => LangUtil.getStr("{0}击败了{1}", who, LangUtil.getStr("联盟首领")),
            Struck => LangUtil.getStr("{0}消耗掉敌人{1}血量", who, $"[FCFF3C]{value}%[-]"),
            _ => "",
        };
    }
}
