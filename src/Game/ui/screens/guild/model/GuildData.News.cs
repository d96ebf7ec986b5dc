/*
 * Takes the server's account of the player's guild into GuildData. TakeOver reads the guild, its
 * leader, the day's data and the salary's start in turn, and a damaged field ends the reading
 * there. Only a complete reading updates GuildPlace.Known; otherwise the place known before stays.
 */
using System.Text.Json;

namespace EmberWilds;

public sealed partial class GuildData
{
    private const string LeaderJob = "0";

    /// <summary>Reads what the server tells of the player's guild.</summary>
    public void setUserGuildInfo(JsonElement reply)
    {
        if (GuildRows.ReadUntilBadField(() => TakeOver(reply)))
            GuildPlace.Known = new(selfGuild!.id, LeadsGuild, selfGuild.name);
        else
            Log.Warn("setUserGuildInfo  error");
    }

    private void TakeOver(JsonElement json)
    {
        // The new Guild is assigned before its fields are read, so after damage selfGuild is not
        // null but may be half filled, with defaults in the rest.
        ReadGuild(selfGuild = new(), json);
        // The leader is the sole entry, and LeaderId relies on finding him first.
        managers = [new(json.RequiredText("commanderid"), json.RequiredText("commandername"), LeaderJob)];
        LeadsGuild = json.RequiredText("iscommander") == Noted.Yes;
        VeinDay.ReadToday();
        ReadDay();
        // Only when no start is saved, so later news doesn't restart the cycle.
        if (SaveUtil.loadGuildSalaryRefreshTime() == "")
            BeginSalary(json.Number("jointime"));
        joined = json.Has("jointime") ? json.Number("jointime") : 0;
        // A reply without this field leaves the earlier setting alone.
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
        // Has a limit of its own, because the usual one would cut it after 64 characters.
        guild.announcement = json.RequiredText("announcement", Announcement.LongestSent);
        guild.nextLevelExp = json.RequiredInteger("next_level_exp");
        guild.alreadyApply = json.RequiredInteger("guildapply");
        guild.rank = json.IntegerOrZero("rank");
    }

    private static void BeginSalary(long joined) =>
        SaveUtil.saveGuildSalaryRefreshTime(
            ClacUtil.timeToStr(ClacUtil.MidnightBefore(ClacUtil.intToTime(joined)))
        );
}
