using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

/// <summary>The contest of a zone's guilds for ore.</summary>
internal static class OreVein
{
    public const int DiggingEntry = 0,
        BuffEntry = 1,
        DebuffEntry = 2;

    public const double ThousandthsInOne = 1000;

    private const int OpeningHour = 8;
    private const double StrongestBuff = 0.25;

    private static readonly Allowance Entries = new("vein entry", MostADay: 2),
        Ore = new("ore", MostADay: 2000),
        Buffs = new("vein buff", MostADay: 3),
        Debuffs = new("vein debuff", MostADay: 3);

    /// <summary>1 when a higher value helps the guild, and -1 when a lower value does.</summary>
    public static readonly Dictionary<long, int> FavourableSign = new()
    {
        [1] = -1, // the damage of the guild's enemies
        [2] = -1, // the enemies' defence
        [3] = -1, // the enemies' health
        [10] = 1, // the members' speed of walking
        [21] = 1, // the members' speed of digging
    };

    public static bool IsContestDay(long day) =>
        Calendar.Weekday(day) is DayOfWeek.Tuesday or DayOfWeek.Thursday or DayOfWeek.Saturday;

    public static bool IsOpen(long now) =>
        IsContestDay(Calendar.Day(now)) && Calendar.Hour(now) >= OpeningHour;

    public static long LatestContest(long day) => IsContestDay(day) ? day : LatestContest(day - 1);

    /// <summary>From a member's first entry on, the guild has a place in the ranking, even without ore.</summary>
    public static Reply Enter(Call call)
    {
        var guild = HoldForDigging(call);
        Refusal.Unless(Entries.Take(call), GuildRefusal.UsedUp);
        AddOre(call, guild, ore: 0);
        return Reply.Ok();
    }

    /// <summary>Adds ore that a member brings.</summary>
    /// <remarks>
    /// Newer games send all ore that the member has dug today ("dug"). Only the part that is still missing is added,
    /// however often the game sends it. Older games send only new ore.
    /// </remarks>
    public static Reply Bring(Call call)
    {
        long ore = call.Number("mineral", least: 0, Ore.MostADay);
        Bring(
            call,
            call.Has("dug") ? Math.Max(0, call.Number("dug", least: 0, int.MaxValue) - Ore.Used(call)) : ore
        );
        return Reply.Ok();
    }

    public static void Bring(Actor member, long ore)
    {
        var guild = HoldForDigging(member);
        if (ore == 0)
            return;
        Refusal.Unless(Ore.Take(member, ore), GuildRefusal.UsedUp);
        AddOre(member, guild, ore);
        // Ore arrives every few seconds, so all ore that a member digs in a day is one line of the log.
        int added = member.Store.Run(
            $"""
            UPDATE vein_deeds SET amount = amount + {ore}
            WHERE guild = {guild.Id} AND day = {member.Today} AND kind = {DiggingEntry} AND player = {member.Player}
            """
        );
        if (added == 0)
            Note(member, guild, guild, DiggingEntry, buff: 0, ore);
    }

    public static Reply Buff(Call call)
    {
        var (buff, amount) = BuffOf(call, isFavour: true);
        var guild = Guild.LockOwn(call);
        Refusal.Unless(IsContestDay(call.Today), GuildRefusal.VeinClosed);
        Refusal.Unless(Buffs.Take(call), GuildRefusal.UsedUp);
        Note(call, guild, guild, BuffEntry, buff, amount);
        return Reply.Ok();
    }

    /// <summary>Only the rival is locked, so that two guilds can weaken each other at the same time.</summary>
    public static Reply Debuff(Call call)
    {
        var (buff, amount) = BuffOf(call, isFavour: false);
        var own = Guild.Own(call);
        Refusal.Unless(IsContestDay(call.Today), GuildRefusal.VeinClosed);
        var rival =
            Guild.LockById(call, call.Id("guildid")) ?? throw new Refusal(GuildRefusal.OutdatedGuildData);
        Refusal.Unless(rival.Id != own.Id, GuildRefusal.DebuffOnOwnGuild);
        Refusal.Unless(Debuffs.Take(call), GuildRefusal.UsedUp);
        Note(call, own, rival, DebuffEntry, buff, amount);
        return Reply.Ok();
    }

    private static (long Buff, long Amount) BuffOf(Call call, bool isFavour)
    {
        long buff = call.Id("buff"),
            amount =
                (long)Math.Round(call.Fraction("level", -StrongestBuff, StrongestBuff) * ThousandthsInOne);
        if (!FavourableSign.TryGetValue(buff, out int favour))
            throw Refusal.OutOfRange("buff");
        return Math.Sign(amount) == (isFavour ? favour : -favour)
            ? (buff, amount)
            : throw Refusal.OutOfRange("level");
    }

    private static Guild HoldForDigging(Actor member)
    {
        var guild = Guild.LockOwn(member);
        Refusal.Unless(IsOpen(member.Now), GuildRefusal.VeinClosed);
        return guild;
    }

    private static void AddOre(Actor member, Guild guild, long ore)
    {
        member.Store.Run(
            $"""
            INSERT INTO vein_ore(guild, zone, day, ore) VALUES({guild.Id}, {guild.Zone}, {member.Today}, {ore})
            ON CONFLICT(guild, day) DO UPDATE SET ore = vein_ore.ore + excluded.ore
            """
        );
        member.Store.Run(
            $"DELETE FROM vein_ore WHERE guild = {guild.Id} AND day < {member.Today - OreVeinNews.DaysTold}"
        );
    }

    /// <summary>The first line of a day deletes the lines of the last contest.</summary>
    private static void Note(Actor member, Guild own, Guild concerned, int kind, long buff, long amount)
    {
        long line =
            member.Store.Number(
                $"SELECT max(line) FROM vein_deeds WHERE guild = {concerned.Id} AND day = {member.Today}"
            ) + 1;
        if (line == 1)
            member.Store.Run($"DELETE FROM vein_deeds WHERE guild = {concerned.Id} AND day < {member.Today}");
        member.Store.Run(
            $"""
            INSERT INTO vein_deeds(guild, day, line, kind, player, guild_name, buff, amount, made)
            VALUES({concerned.Id}, {member.Today}, {line}, {kind}, {member.Player}, {own.Name}, {buff}, {amount}, {member.Now})
            """
        );
    }
}
