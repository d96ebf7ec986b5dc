using System.Text.Json;

namespace EmberWilds;

/// <summary>A line of the log of the guild's ore vein.</summary>
public sealed class GuildMineLog
{
    public const int Dug = 0;
    public const int Buffed = 1;
    public const int Burdened = 2;

    public string userid = "";

    /// <summary>The name of the player who has dug, or sent the bonus or burden.</summary>
    public string username = "";

    public string guildname = "";

    /// <summary>What the bonus or burden changes: a <see cref="RunBuffKind"/>. Attack, defence and health are those of the vein's monsters.</summary>
    public int bufftype;

    /// <summary>As a share: 0.1 is 10 percent.</summary>
    public float buffvalue;

    public int mineral;

    public int type;
    public string time = "";

    public static GuildMineLog Read(JsonElement row)
    {
        var line = new GuildMineLog();
        GuildRows.ReadUntilBadField(() =>
        {
            line.userid = row.TextOrEmpty("userid");
            line.username = row.TextOrEmpty("username");
            line.guildname = row.TextOrEmpty("guildname");
            line.time = row.TextOrEmpty("time");
            if (row.Has("type"))
                line.type = row.RequiredInteger("type");
            if (row.Has("buff"))
                line.bufftype = row.RequiredInteger("buff");
            if (row.Has("level"))
                line.buffvalue = row.RequiredNumber("level");
            if (row.Has("mineral"))
                line.mineral = row.RequiredInteger("mineral");
        });
        return line;
    }
}
