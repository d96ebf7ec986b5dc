/*
 * Builds the hall's view from an unlocked read of the guild, and lets the leader change the review
 * setting and the announcement. Both changes go through Guild.LockAsLeader, which refuses anybody
 * else and reads the guild again under the lock.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;

namespace EmberWilds.Server.Guilds;

/// <summary>Shows the player's guild in its hall, and changes what the leader sets there.</summary>
internal static class Hall
{
    private const int LongestAnnouncement = 400;

    /// <summary>The text that the game sends and expects in place of the character "%".</summary>
    private const string Percent = "&*$";

    /// <summary>The reply has no "guild" when the player has none.</summary>
    public static Reply Own(Call call)
    {
        if (Guild.FindOwn(call) is not { } guild)
            return [];
        // Experience is shown within the level: a total of 1500 is level 2 with 500 of 4000, since
        // the first level took 1000.
        var (_, exp, needed) = GuildGrowth.LevelOf(guild.Exp);
        bool isLeader = guild.Leader == call.Player;
        return new()
        {
            ["guild"] = new Reply(guild.Row())
            {
                ["exp"] = exp,
                ["next_level_exp"] = needed,
                ["announcement"] =
                    call.Store.Text($"SELECT announcement FROM guilds WHERE id = {guild.Id}") ?? "",
                ["guildapply"] = Guild.Flag(isLeader && Joining.HasApplicants(call, guild)),
                ["rank"] = GuildLists.PlaceInZone(call, guild),
                ["commanderid"] = $"{guild.Leader}",
                ["iscommander"] = $"{Guild.Flag(isLeader)}",
                ["jointime"] = call.Store.Number(
                    $"SELECT joined FROM guild_members WHERE player = {call.Player}"
                ),
                ["review"] = $"{Guild.Flag(guild.ReviewsApplicants)}",
                ["chapterschedule"] = GuildGrowth.ChapterOf(guild.ChapterFights).Percent,
            },
        };
    }

    /// <summary>Without a review, the guild accepts everybody.</summary>
    public static Reply SetReview(Call call)
    {
        SetReview(call, reviews: call.Number("review", least: 0, most: 1) == 1);
        return Reply.Ok();
    }

    /// <summary>
    /// Save writes the whole record, so the copy has to come from the locked read. Applications
    /// that are already waiting stay.
    /// </summary>
    public static void SetReview(Actor leader, bool reviews) =>
        (Guild.LockAsLeader(leader) with { ReviewsApplicants = reviews }).Save(leader);

    public static Reply Announce(Call call)
    {
        // Each "%" arrives as three characters, so up to 1200 are let through here; the exact
        // length is checked after the lock.
        Announce(call, call.Text("announcement", LongestAnnouncement * Percent.Length));
        return Reply.Ok();
    }

    public static void Announce(Actor leader, string text)
    {
        var guild = Guild.LockAsLeader(leader);
        // Only the length is measured with "%" put back. The stored text keeps the replacement,
        // which the game expects when it reads the announcement.
        if (text.Replace(Percent, "%").Length > LongestAnnouncement)
            throw Refusal.OutOfRange("announcement");
        // The Guild record doesn't hold the announcement, so Save can't write it.
        leader.Store.Run($"UPDATE guilds SET announcement = {Markup.Disarmed(text)} WHERE id = {guild.Id}");
    }
}
