using System.Text.Json;

namespace EmberWilds;

/// <summary>What has happened at the guild's ore vein.</summary>
public sealed class GuildMineLog
{
    public const int Dug = 0,
        Buffed = 1,
        Burdened = 2;

    public string userid = "",
        username = "",
        guildname = "";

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
