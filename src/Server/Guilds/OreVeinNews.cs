/*
 * Reports on the ore contest from the rows that OreVein writes: a guild's rank, ore and buffs, the
 * zone's ranking and the guild's log. It also turns the buffs into the factor for digging.
 * Standing, Ranking and Log look at the latest contest day, so between contests they still show
 * the last one, whereas Buffs reads today only, so the effects end with the day. Place and Ranking
 * must order guilds alike, or a guild's rank would contradict the list.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Guilds;

/// <summary>Reports the state of the contest for ore.</summary>
internal static class OreVeinNews
{
    private const int LinesShown = 50;

    /// <summary>
    /// For how many days a member is told the guild's rank in a contest. With fewer days, somebody who plays once a week
    /// could miss a reward.
    /// </summary>
    public const int DaysTold = 9;

    /// <summary>The limit for all buffs of one kind together.</summary>
    private const double StrongestSum = 0.6;

    public static Reply Standing(Call call)
    {
        var guild = Guild.Own(call);
        // Today counts as soon as it is a contest day, even before the opening hour. On a
        // Wednesday this is the day before.
        long day = OreVein.LatestContest(call.Today);
        // There is at most one row for a guild and a day. No row means that nobody has entered,
        // which gives rank 0 and no ore; a row with 0 ore does get a rank.
        var dug = call.Store.Rows(
            $"SELECT ore FROM vein_ore WHERE guild = {guild.Id} AND day = {day}",
            row => row.GetInt64(0)
        );
        return new()
        {
            ["mine"] = new
            {
                rank = dug is [var ore] ? Place(call, guild, day, ore) : 0,
                mineral = dug.Sum(),
                buff = Buffs(call, guild.Id).Select(buff => new { name = buff.Kind, level = buff.Level }),
            },
            ["earlier"] = EarlierPlaces(call, guild, day),
        };
    }

    /// <summary>The oldest first, without those from before the player joined.</summary>
    private static IEnumerable<object> EarlierPlaces(Call call, Guild guild, long before)
    {
        // The later of two days: with today 100 and a joining on day 95 it is 95, with a joining
        // on day 40 it is 91. AddOre keeps rows back to the same bound, so a longer span here
        // needs longer keeping there, which DaysTold gives to both. The contest on the day
        // "before" is left out because Standing reports it under "mine".
        long joined = call.Store.Number($"SELECT joined FROM guild_members WHERE player = {call.Player}"),
            first = Math.Max(Calendar.Day(joined), call.Today - DaysTold);
        return call
            .Store.Rows(
                $"SELECT day, ore FROM vein_ore WHERE guild = {guild.Id} AND day >= {first} AND day < {before} ORDER BY day",
                row => (Day: row.GetInt64(0), Ore: row.GetInt64(1))
            )
            .Select(contest => new
            {
                time = contest.Day * Calendar.OneDay,
                rank = Place(call, guild, contest.Day, contest.Ore),
            })
            .ToList();
    }

    /// <summary>
    /// Counts the guilds with more ore, and those with equal ore whose id is not higher, the guild
    /// itself included. If guild 9 has 700 and guilds 3 and 5 have 500 each, guild 5 gets 1 + 2 = 3
    /// and guild 3 gets 1 + 1 = 2.
    /// </summary>
    private static long Place(Actor actor, Guild guild, long day, long ore)
    {
        FormattableString rivals = $"SELECT count(*) FROM vein_ore WHERE zone = {guild.Zone} AND day = {day}";
        return actor.Store.Number(
            $"SELECT ({rivals} AND ore > {ore}) + ({rivals} AND ore = {ore} AND guild <= {guild.Id})"
        );
    }

    /// <summary>
    /// Adds up buffs and debuffs of each kind in thousandths, then limits the sum: three buffs of
    /// 250 make 0.75, which becomes 0.6. YieldOf limits the total over all kinds once more, so its
    /// factor stays between 0.4 and 1.6.
    /// </summary>
    private static List<(long Kind, double Level)> Buffs(Actor actor, long guild) =>
        actor.Store.Rows(
            $"""
            SELECT buff, CAST(sum(amount) AS BIGINT) FROM vein_deeds
            WHERE guild = {guild} AND day = {actor.Today} AND kind <> {OreVein.DiggingEntry} GROUP BY buff ORDER BY buff
            """,
            row =>
                (
                    row.GetInt64(0),
                    Math.Clamp(row.GetInt64(1) / OreVein.ThousandthsInOne, -StrongestSum, StrongestSum)
                )
        );

    /// <summary>
    /// Returns the factor by which today's buffs and debuffs change the ore that a guild's residents dig; 1 when there
    /// are none.
    /// </summary>
    public static double YieldOf(Actor actor, long guild) =>
        1
        + Math.Clamp(
            Buffs(actor, guild).Sum(buff => buff.Level * OreVein.FavourableSign[buff.Kind]),
            -StrongestSum,
            StrongestSum
        );

    /// <summary>
    /// The place in the list is the rank. The ore is selected right after the guild's columns, so
    /// its index is their count.
    /// </summary>
    public static Reply Ranking(Call call) =>
        new()
        {
            ["rank"] = call.Store.Rows(
                $"""
                SELECT {Guild.Columns}, v.ore FROM vein_ore v JOIN guilds g ON g.id = v.guild
                WHERE v.zone = {call.Zone} AND v.day = {OreVein.LatestContest(call.Today)}
                ORDER BY v.ore DESC, v.guild LIMIT {GuildLists.RowsShown}
                """,
                row => new Reply(Guild.Read(row).Row()) { ["mineral"] = row.GetInt64(Guild.ColumnCount) }
            ),
        };

    public static Reply Log(Call call)
    {
        // Note deletes a guild's older lines with the first line of a new day, so the last
        // contest's log can be read until then.
        long guild = Guild.Own(call).Id,
            day = OreVein.LatestContest(call.Today);
        return new()
        {
            ["logs"] = call.Store.Rows<object>(
                $"""
                SELECT p.id, p.name, d.guild_name, d.kind, d.buff, d.amount, d.made FROM vein_deeds d JOIN players p ON p.id = d.player
                WHERE d.guild = {guild} AND d.day = {day} ORDER BY d.line DESC LIMIT {LinesShown}
                """,
                row =>
                {
                    // The amount is ore in a digging line and thousandths in the others: a debuff
                    // of -250 is shown as level -0.25 with 0 ore.
                    long kind = row.GetInt64(3),
                        amount = row.GetInt64(5);
                    return new
                    {
                        userid = $"{row.GetInt64(0)}",
                        username = row.GetString(1),
                        guildname = row.GetString(2),
                        type = kind,
                        buff = row.GetInt64(4),
                        level = kind == OreVein.DiggingEntry ? 0 : amount / OreVein.ThousandthsInOne,
                        mineral = kind == OreVein.DiggingEntry ? amount : 0,
                        time = $"{row.GetInt64(6)}",
                    };
                }
            ),
        };
    }
}
