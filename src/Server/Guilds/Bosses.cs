/*
 * Lets the members of a guild find bosses, fight them and hear of victories. A boss begins in
 * Find, loses health in Strike, and is read back through Boss.Where, which also says whether the
 * asker has fought it. Find and Strike lock the guild before they write, so two members' blows
 * can't start from the same old health. The limits for a day count for the player, not for the
 * guild. Each victory takes the guild's next number, and NewVictories compares these numbers with
 * the last one that the member was told.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

/// <summary>The bosses that members find for their guild.</summary>
internal static class Bosses
{
    /// <summary>
    /// SecondsKept counts from the flight. It has to stay well above SecondsShownBeaten, or Find
    /// would delete beaten bosses that the list still shows.
    /// </summary>
    private const long SecondsToFlight = Calendar.OneDay,
        SecondsShownBeaten = Calendar.OneDay,
        SecondsKept = 7 * Calendar.OneDay;

    /// <summary>How long a fight may last, in seconds. A fight that began before the boss fled or was beaten still counts.</summary>
    private const long SecondsOfFight = 60;

    /// <summary>The most victories for which the game rewards a player in a day.</summary>
    private const int MostVictoriesTold = 10;

    /// <summary>The most damage that is accepted from one fight: the health of the strongest boss.</summary>
    private const double HardestBlow = 6;

    private const int Found = 1,
        Beaten = 2,
        Struck = 3;

    private const string FindsOne = "1";
    private static readonly Allowance Finds = new("boss found", MostADay: 1),
        Fights = new("boss fight", MostADay: 3);

    public static Reply Search(Call call)
    {
        Refusal.Unless(Find(call), GuildRefusal.SearchUsedUp);
        return new(Listed(call)) { ["ok"] = true };
    }

    /// <summary>False when the player has already found today's boss.</summary>
    public static bool Find(Actor member)
    {
        // Locking comes before taking, so a player without a guild is refused before the day's
        // find is used.
        var guild = Guild.LockOwn(member);
        if (!Finds.Take(member))
            return false;
        member.Store.Run(
            $"DELETE FROM bosses WHERE guild = {guild.Id} AND flees < {member.Now - SecondsKept}"
        );
        // The guild's level limits the kind: at level 3, Next(3) gives 0 to 2 and so a kind from 1
        // to 3. From level 5 on, all five kinds can come.
        long id = member.Store.NextNumber("boss"),
            kind = 1 + new Random((int)(id ^ member.Today)).Next(Math.Min(guild.Level, Boss.KindCount));
        member.Store.Run(
            $"""
            INSERT INTO bosses(id, guild, kind, health, finder, flees)
            VALUES({id}, {guild.Id}, {kind}, {Boss.HealthOf(kind)}, {member.Player}, {member.Now
                + SecondsToFlight})
            """
        );
        return true;
    }

    /// <summary>The list is returned even when no boss is left to find.</summary>
    public static Reply List(Call call)
    {
        if (call["status"] == FindsOne)
            Find(call);
        return Listed(call);
    }

    private static Reply Listed(Call call)
    {
        // A boss that fled unbeaten drops out at once; a beaten one stays for a day after its
        // death.
        var shown = Boss.Where(
            call,
            Guild.Own(call).Id,
            $"({IsAtLarge(call)} OR killed > {call.Now - SecondsShownBeaten})"
        );
        return new() { ["boss"] = shown.Select(boss => boss.Row()) };
    }

    public static Reply Look(Call call)
    {
        var boss = One(call, Guild.Own(call), call.Id(Boss.IdField));
        return new() { ["boss"] = new Reply(boss.Row()) { ["total_times"] = Fights.Left(call) } };
    }

    public static Reply Log(Call call)
    {
        var boss = One(call, Guild.Own(call), call.Id(Boss.IdField));
        // The percentage is of the boss's full health: 500,000 stored damage to a boss of kind 1,
        // which has 2,000,000, gives 25.
        object Line(string username, int type, long damage = 0) =>
            new
            {
                username,
                type,
                percent = Math.Round(100.0 * damage / boss.FullHealth, 1),
            };

        // Health only falls, so the least health left means the latest blow. Late blows to a
        // beaten boss deal 0 and leave 0, and the order by damage puts them above the blow that
        // killed it. With the victory inserted first and the finding added last, the log runs from
        // newest to oldest.
        var lines = call.Store.Rows(
            $"SELECT p.name, b.damage FROM boss_blows b JOIN players p ON p.id = b.player WHERE b.boss = {boss.Id} ORDER BY b.health_left, b.damage",
            row => Line(row.GetString(0), Struck, row.GetInt64(1))
        );
        if (boss.IsBeaten)
            lines.Insert(0, Line(boss.KillerName, Beaten));
        lines.Add(Line(boss.FinderName, Found));
        return new() { ["logs"] = lines };
    }

    /// <summary>
    /// Takes nothing from the day's fights. Strike checks everything again, since the boss may
    /// change during the fight.
    /// </summary>
    public static Reply MayFight(Call call)
    {
        RefuseFight(call, One(call, Guild.Own(call), call.Id(Boss.IdField)), began: call.Now);
        return Reply.Ok();
    }

    public static Reply Strike(Call call)
    {
        Strike(call, call.Id(Boss.IdField), call.Fraction("damage", least: 0, HardestBlow));
        return new(Look(call)) { ["ok"] = true };
    }

    public static void Strike(Actor member, long bossId, double damage)
    {
        var guild = Guild.LockOwn(member);
        var boss = One(member, guild, bossId);
        // The blow is reported after the fight, so the check assumes the earliest possible start.
        // For a boss killed at 1000, a report at 1059 counts (999 < 1000), but one at 1060
        // doesn't.
        RefuseFight(member, boss, began: member.Now - SecondsOfFight);
        Fights.Take(member);
        // The blow is cut to the health that is left, so health never goes below 0: a damage of
        // 2.5 to a boss with 2,000,000 left deals 2,000,000.
        long dealt = Math.Min(boss.Health, (long)Math.Round(damage * Boss.StoredPerUnit)),
            left = boss.Health - dealt;
        member.Store.Run(
            $"INSERT INTO boss_blows(boss, player, damage, health_left) VALUES({boss.Id}, {member.Player}, {dealt}, {left})"
        );
        member.Store.Run($"UPDATE bosses SET health = {left} WHERE id = {boss.Id}");
        // The record still holds the state before this blow. A late blow to a boss that was
        // already beaten therefore stops here and can't count a second victory or replace the
        // killer.
        if (left > 0 || boss.IsBeaten)
            return;
        long victory = member.Store.Number(
            $"UPDATE guilds SET bosses_beaten = bosses_beaten + 1 WHERE id = {guild.Id} RETURNING bosses_beaten"
        );
        member.Store.Run(
            $"UPDATE bosses SET killer = {member.Player}, killed = {member.Now}, beaten_as = {victory} WHERE id = {boss.Id}"
        );
    }

    public static void Tell(Call call, Reply notices)
    {
        long guild = Guild.IdOf(call);
        // A boss is announced only if this player can still fight it, which takes both an
        // untouched boss and a fight left today.
        bool isOneWaiting =
            Boss.Where(call, guild, IsAtLarge(call)).Any(boss => !boss.IsFoughtByAsker)
            && Fights.Left(call) > 0;
        notices["boss"] = $"{Guild.Flag(isOneWaiting)}";
        // The day's find belongs to the player, so the guild has to be checked separately.
        notices["boss_search"] = $"{Guild.Flag(guild != 0 && Finds.Left(call) > 0)}";
    }

    /// <summary>Bosses that the player has killed himself are left out.</summary>
    public static List<object> NewVictories(Actor member)
    {
        long guild = Guild.IdOf(member);
        FormattableString own = $"player = {member.Player} AND guild = {guild}";
        var counts = member.Store.Rows(
            $"SELECT bosses_told, bosses_beaten FROM guild_members JOIN guilds ON id = guild WHERE {own} AND bosses_told < bosses_beaten",
            row => (Told: row.GetInt64(0), Beaten: row.GetInt64(1))
        );
        // There is no row when the player has no guild or has heard of every victory.
        if (counts is not [var (told, beaten)])
            return [];
        // Everything up to the current number counts as told, including the player's own kills and
        // whatever exceeds MostVictoriesTold. With 3 told and 5 beaten, victories 4 and 5 are
        // looked up, and the next call finds nothing new.
        member.Store.Run($"UPDATE guild_members SET bosses_told = {beaten} WHERE {own}");
        return
        [
            .. Boss.Where(
                    member,
                    guild,
                    $"beaten_as > {told} AND beaten_as <= {beaten} AND killer <> {member.Player}"
                )
                .Take(MostVictoriesTold)
                .Select(boss => boss.Row()),
        ];
    }

    private static FormattableString IsAtLarge(Actor actor) => $"health > 0 AND flees >= {actor.Now}";

    private static Boss One(Actor actor, Guild guild, long id) =>
        Boss.Where(actor, guild.Id, $"b.id = {id}").FirstOrDefault()
        ?? throw new Refusal(GuildRefusal.NoSuchBoss);

    /// <summary>
    /// Takes the time when the fight began, which is now for a fight about to start and up to
    /// SecondsOfFight ago for one being reported.
    /// </summary>
    private static void RefuseFight(Actor member, Boss boss, long began)
    {
        // This check comes first. A game that missed the answer to its report learns from this code that the fight has
        // counted
        Refusal.Unless(!boss.IsFoughtByAsker, GuildRefusal.BossFoughtAlready);
        Refusal.Unless(!boss.IsBeaten || began < boss.KilledAt, GuildRefusal.BossBeaten);
        Refusal.Unless(began <= boss.FleesAt, GuildRefusal.BossFled);
        Refusal.Unless(Fights.Left(member) > 0, GuildRefusal.FightsUsedUp);
    }
}
