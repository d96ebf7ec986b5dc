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
    public int bufftype;
    public float buffvalue;
    public int mineral;

    /// <summary><see cref="Dug"/>, <see cref="Buffed"/>, or <see cref="Burdened"/> by another guild.</summary>
    public int type;
    public string time = "";
}
