namespace EmberWilds;

/// <summary>What the game knows of the player's guild, and of what he has done for it today. There is one for each run.</summary>
public sealed partial class GuildData
{
    /// <summary>The page of the list that is on show.</summary>
    public List<Guild> canApplyGuildList = [];

    /// <summary>Null until the server has told of it.</summary>
    public Guild? selfGuild;
    public List<GuildMemberData> members = [];

    /// <summary>The leader alone.</summary>
    public List<GuildManagerData> managers = [];

    /// <summary>Empty when the server's word on the guild was damaged.</summary>
    public string LeaderId => managers is [var leader, ..] ? leader.id : "";

    /// <summary>The player leads the guild.</summary>
    public bool isAdmin;

    /// <inheritdoc cref="isAdmin"/>
    public ref bool LeadsGuild => ref isAdmin;

    /// <summary>When the player has become a member, in whole seconds since 1970.</summary>
    public long joined;

    /// <summary>The leader decides who joins.</summary>
    public bool isReview;

    /// <summary>The chapter that the guild has reached.</summary>
    public int chapter;

    /// <summary>How much of it is done, in percent.</summary>
    public int chapterProgress;

    /// <summary>Stays the same while he is in the guild, since he may be digging when the guild's news arrive.</summary>
    public GuildMineData guildMineData = new();

    /// <summary>His day at the guild's ore vein.</summary>
    public ref GuildMineData VeinDay => ref guildMineData;

    /// <summary>He has left it, or was sent away.</summary>
    public void ForgetGuild()
    {
        (selfGuild, LeadsGuild) = (null, false);
        GuildPlace.Known = GuildPlace.None;
        VeinDay = new();
        members = [];
        managers = [];
    }
}
