using System.Text.Json;

namespace EmberWilds;

/// <summary>What has happened at the guild's ore vein.</summary>
public sealed class GuildMineLog
{
    /// <summary>A member has brought ore.</summary>
    public const int Dug = 0;

    /// <summary>A member has bought the guild a bonus.</summary>
    public const int Buffed = 1;

    /// <summary>Another guild has sent a burden.</summary>
    public const int Burdened = 2;

    public string userid = "";

    /// <summary>Who has dug, or sent the bonus or burden.</summary>
    public string username = "";

    /// <summary>The guild of whoever sent a burden.</summary>
    public string guildname = "";

    /// <summary>A <see cref="RunBuffKind"/>. Attack, defence and health are those of the vein's monsters.</summary>
    public int bufftype;

    /// <summary>By which share.</summary>
    public float buffvalue;

    /// <summary>The ore that was dug.</summary>
    public int mineral;

    /// <summary><see cref="Dug"/>, <see cref="Buffed"/>, or <see cref="Burdened"/> by another guild.</summary>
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
