using System.Text.Json;

namespace EmberWilds;

/// <summary>What the game knows of the player's guild, and of what he has done for it today. There is one for each run.</summary>
public sealed partial class GuildData
{
    private const string LeaderJob = "0";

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

    /// <summary>The player's points, to spend.</summary>
    public static int getUserContribution() => SaveUtil.loadGuildContributionValue().ToWhole();

    /// <inheritdoc cref="getUserContribution"/>
    public static int PointsToSpend() => getUserContribution();

    /// <summary>What was earned in this cycle of the salary.</summary>
    public static int getUserContributionSeason() => SaveUtil.loadGuildContributionSeason().ToWhole();

    /// <summary>What was earned in this cycle of the salary.</summary>
    public static int ContributedThisCycle() => getUserContributionSeason();

    /// <summary>The player has earned points for the guild: they count for the season, and he can spend them.</summary>
    public static void addContribution(int point)
    {
        SaveUtil.saveGuildContributionValue($"{PointsToSpend() + point}");
        SaveUtil.saveGuildContributionSeason($"{ContributedThisCycle() + point}");
    }

    /// <summary>Takes over the server's word on the player's guild, and begins a new day or a first salary cycle when it is time.</summary>
    /// <remarks>Damage ends it where it stands: what was read before stays.</remarks>
    public void setUserGuildInfo(JsonElement reply)
    {
        if (!GuildRows.ReadUntilBadField(() => TakeOver(reply)))
            Log.Warn("setUserGuildInfo  error");
    }

    /// <summary>He has left it, or was sent away.</summary>
    public void ForgetGuild()
    {
        (selfGuild, LeadsGuild) = (null, false);
        VeinDay = new();
        members = [];
        managers = [];
    }

    private void TakeOver(JsonElement json)
    {
        ReadGuild(selfGuild = new(), json);
        managers = [new(json.RequiredText("commanderid"), json.RequiredText("commandername"), LeaderJob)];
        LeadsGuild = json.RequiredText("iscommander") == Noted.Yes;
        VeinDay.ReadToday();
        ReadDay();
        if (SaveUtil.loadGuildSalaryRefreshTime() == "")
            BeginSalary(json.Number("jointime"));
        if (json.Has("review"))
            isReview = json.RequiredText("review") == Noted.Yes;
        chapter = json.IntegerOrZero("chapter");
        chapterProgress = json.IntegerOrZero("chapterschedule");
    }

    private static void ReadGuild(Guild guild, JsonElement json)
    {
        guild.id = json.RequiredText("guildid");
        guild.name = json.RequiredText("guildname");
        guild.LeaderName = json.RequiredText("commandername");
        guild.level = json.RequiredInteger("level");
        guild.Seats = json.RequiredInteger("total");
        guild.memberCount = json.RequiredInteger("membercount");
        guild.exp = json.RequiredInteger("exp");
        guild.announcement = json.RequiredText("announcement", Announcement.LongestSent);
        guild.nextLevelExp = json.RequiredInteger("next_level_exp");
        // 1 = somebody waits for the leader's answer
        guild.alreadyApply = json.RequiredInteger("guildapply");
        guild.rank = json.IntegerOrZero("rank");
    }

    private static void BeginSalary(long joined) =>
        SaveUtil.saveGuildSalaryRefreshTime(
            ClacUtil.timeToStr(ClacUtil.MidnightBefore(ClacUtil.intToTime(joined)))
        );
}
