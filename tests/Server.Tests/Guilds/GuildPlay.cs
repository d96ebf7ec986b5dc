/*
 * Gives the tests short calls for a player's guild, boss, ore vein and hunting requests, as
 * extension methods on Player. Calls that go through Code return the server's answer code, which
 * tests compare with Done or with a refusal, while those that go through Ask can read parts of the
 * answer itself. FoundGuild builds on Hall and Apply, and the id it returns is what the calls with
 * a guild parameter need.
 */
using System.Text.Json;

namespace EmberWilds.Server.Tests;

/// <summary>Sends a player's requests about his guild.</summary>
internal static class GuildPlay
{
    /// <summary>
    /// The code of an accepted request; the tests take other codes as refusals.
    /// </summary>
    public const string Done = "0";

    /// <summary>
    /// Buffs at the ore vein. Attack and Defence change the monsters, so a value below 0 helps the guild.
    /// </summary>
    public const string Attack = "1",
        Defence = "2",
        Pace = "10",
        Digging = "21";

    /// <summary>
    /// Throws if the answer has no "guild", so it suits only players who are in one; HasGuild asks
    /// the same without throwing.
    /// </summary>
    public static async Task<JsonElement> Hall(this Player player) =>
        (await player.Ask("guild.getUserGuildInfo")).GetProperty("guild");

    public static async Task<bool> HasGuild(this Player player) =>
        (await player.Ask("guild.getUserGuildInfo")).TryGetProperty("guild", out _);

    /// <summary>
    /// The answer to the founding is only true or false here, so the new id is read from the
    /// leader's Hall. Applying makes the others members at once because a new guild takes
    /// applicants without review.
    /// </summary>
    public static async Task<string> FoundGuild(this Player leader, string name, params Player[] members)
    {
        Assert.True(await leader.Agrees("guild.createGuild", ("guild_name", name)));
        string guild = (await leader.Hall()).Show("guildid");
        foreach (var member in members)
            Assert.Equal(Done, await member.Apply(guild));
        return guild;
    }

    public static Task<string> Apply(this Player player, string guild) =>
        player.Code("guild.applyGuild", ("guildid", guild));

    public static Task<string> DoTo(this Player player, string request, Player other) =>
        player.Code(request, ("userid", other.Id));

    public static Task<string> Sign(this Player player) =>
        player.Code("guild.sign", ("type", "1"), ("exp", "100"), ("contribution", "50"));

    public static Task<string> SignWithGold(this Player player) =>
        player.Code("guild.sign", ("type", "2"), ("exp", "300"), ("contribution", "150"));

    public static Task<string> Give(this Player player, string goods) =>
        player.Code("guild.donate", ("goodkey", goods), ("exp", "50"), ("contribution", "25"));

    public static Task<string> FightChapter(this Player player) =>
        player.Code("guild.commitGuildChapter", ("exp", "100"), ("contribution", "50"));

    /// <summary>
    /// Takes the first boss of the list, and fails with an index error if the list is empty.
    /// </summary>
    public static async Task<string> FindBoss(this Player player) =>
        // 1: finds a boss first, if the player hasn't found one today
        (await player.Ask("guild.getGuildBossList", ("status", "1"))).Show("boss", "cache_id")[0];

    public static Task<string> MayFight(this Player player, string boss) =>
        player.Code("guild.checkGuildBossChallengeStatus", ("cache_id", boss));

    /// <param name="damage">In the unit of a boss's health; the weakest boss has 2.</param>
    public static Task<string> Strike(this Player player, string boss, string damage) =>
        player.Code("guild.commitGuildBossDamage", ("cache_id", boss), ("damage", damage));

    /// <summary>
    /// Sends no total for the day, so a repeated report counts as new ore, unlike with the overload
    /// below.
    /// </summary>
    public static Task<string> Dig(this Player player, int ore) =>
        player.Code("mine.commitMineral", ("mineral", $"{ore}"));

    /// <param name="dug">All ore that the player has dug today, <paramref name="ore"/> included.</param>
    public static Task<string> Dig(this Player player, int ore, int dug) =>
        player.Code("mine.commitMineral", ("mineral", $"{ore}"), ("dug", $"{dug}"));

    /// <summary>
    /// The share is a fraction written as text, and shares of one buff add up: three times "-0.05"
    /// gives -0.15.
    /// </summary>
    public static Task<string> Buff(this Player player, string buff, string share) =>
        player.Code("mine.commitBuff", ("buff", buff), ("level", share));

    /// <summary>
    /// The guild is the one to be weakened, not the player's own.
    /// </summary>
    public static Task<string> Debuff(this Player player, string guild, string buff, string share) =>
        player.Code("mine.commitDebuff", ("guildid", guild), ("buff", buff), ("level", share));

    public static async Task<JsonElement> Vein(this Player player) =>
        (await player.Ask("mine.getGuildMineInfo")).GetProperty("mine");

    /// <summary>
    /// With "3_1" the score goes to hunting_rank_3_1, which is day 1 of hunt 3.
    /// </summary>
    public static Task Hunt(this Player player, string contestAndDay, int score) =>
        player.Ask(
            "user.updateRank",
            ("rankName", $"hunting_rank_{contestAndDay}"),
            ("rankValue", $"{score}")
        );
}
