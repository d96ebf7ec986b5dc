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

    /// <summary>Which stat it was about.</summary>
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
        GuildRows.UntilDamage(() =>
        {
            line.userid = row.WordOrNone("userid");
            line.username = row.WordOrNone("username");
            line.guildname = row.WordOrNone("guildname");
            line.time = row.WordOrNone("time");
            if (row.Has("type"))
                line.type = row.Whole("type");
            if (row.Has("buff"))
                line.bufftype = row.Whole("buff");
            if (row.Has("level"))
                line.buffvalue = row.Fraction("level");
            if (row.Has("mineral"))
                line.mineral = row.Whole("mineral");
        });
        return line;
    }
}
