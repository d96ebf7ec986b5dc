using System.Text.Json;

namespace EmberWilds;

/// <summary>A line in the log of the gifts to the guild: who gave what.</summary>
public sealed class GuildDonateLog
{
    public string id = "",
        name = "";

    public string key = "";

    /// <summary>What the guild gained by the gift.</summary>
    public int exp;

    /// <summary>The points that the giver earned by the gift.</summary>
    public int contribution;

    public static GuildDonateLog Read(JsonElement row)
    {
        var line = new GuildDonateLog();
        GuildRows.ReadUntilBadField(() =>
        {
            line.id = row.RequiredText("userid");
            line.name = row.RequiredText("name");
            line.key = row.RequiredText("goodkey");
            line.exp = row.RequiredInteger("exp");
            line.contribution = row.RequiredInteger("contribution");
        });
        return line;
    }

    /// <summary>An item that this version of the game doesn't know is shown by its key.</summary>
    public string Text
    {
        get
        {
            var record = GdeRootUtil.getRootData<GDEItemRootData>(key);
            string thing = record == null ? Markup.Quoted(key) : LangUtil.getStr(record.name);
            string colour = Util.getColorByRarity(record?.rarity ?? Rarity.White);
            return LangUtil.getStr(
                "{0}捐献一组{1}，经验+{2}",
                ShownName.Of(name, otherwise: "神秘组织"),
                $"{colour}[{thing}][-]",
                $"{exp}"
            );
        }
    }
}
