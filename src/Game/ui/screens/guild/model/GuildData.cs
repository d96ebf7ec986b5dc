namespace EmberWilds;

/// <summary>All data about the player's guild, and about what he has done for it today.</summary>
public sealed partial class GuildData
{
    public List<Guild> canApplyGuildList = [];

    /// <summary>The player's guild; null when he has none, and until the server has told of it.</summary>
    public Guild? selfGuild;
    public List<GuildMemberData> members = [];

    /// <summary>The people who run the guild.</summary>
    public List<GuildManagerData> managers = [];

    /// <summary>
    /// The id of the guild's leader; empty when the server's data about the guild was damaged.
    /// </summary>
    public string LeaderId => managers is [var leader, ..] ? leader.id : "";

    public bool isAdmin;

    public ref bool LeadsGuild => ref isAdmin;

    /// <summary>When the player has become a member, in whole seconds since 1970.</summary>
    public long joined;

    /// <summary>True while the leader decides who joins.</summary>
    public bool isReview;

    public int chapter;

    /// <summary>How much of the chapter is done, in percent.</summary>
    public int chapterProgress;

    /// <summary>
    /// The player's day at the ore vein. News of the guild must change this object, not replace it: an open window
    /// holds it, too.
    /// </summary>
    public GuildMineData guildMineData = new();

    /// <inheritdoc cref="guildMineData"/>
    public ref GuildMineData VeinDay => ref guildMineData;

    public void ForgetGuild()
    {
        (selfGuild, LeadsGuild) = (null, false);
        GuildPlace.Known = GuildPlace.None;
        VeinDay = new();
        members = [];
        managers = [];
    }
}
