/*
 * Decides when and how strongly residents act in their guilds, and leaves the changes themselves
 * to Bosses, Deeds, OreVein and Joining, called through one.Try. DoDuties, JoinFight and Dig work
 * for one resident, and the first two share StrikeBoss. SendApplicant and ApproveApplicants look
 * at a whole list, to bring residents into guilds of players and players into guilds of residents.
 * The two allowances limit trips and applications per day, however often the methods are called.
 */
using EmberWilds.Server.Guilds;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>What residents (survivors whom the server plays) do in a guild.</summary>
internal static class GuildWork
{
    private const int MostGifts = 3,
        VeinLevel = 26,
        OreOfSweep = 102,
        TripsADay = 2,
        TurnsBetweenFights = 6,
        FirstLateHour = 12,
        LateHours = 10;

    /// <summary>The level at which a member's blow takes one unit of a boss's health.</summary>
    private const int PlainBlowLevel = 25;
    private const double BlowPerLevel = 0.02286;

    private static readonly Allowance Applications = new("resident's application", MostADay: 1);
    private static readonly Allowance Trips = new("resident's trip to the vein", TripsADay);

    public static void DoDuties(ResidentInZone one)
    {
        if (Guild.IdOf(one) == 0)
            return;
        if (one.OneIn(4))
            Bosses.Find(one);
        StrikeBoss(one);
        // Bosses are fought in these guilds too, so this check has to stay below StrikeBoss;
        // signing, gifts and chapter fights are left out.
        if (Roster.GuildOf(one.Resident) is { StaysAsItIs: true })
            return;
        one.Try(() => Deeds.Sign(one, withGold: false, Gain.OfCoinSigning));
        // Draws one to MostGifts goods and drops repeats, so fewer gifts than draws are possible.
        foreach (string goods in one.Chance.GetItems(Deeds.Goods, 1 + one.Chance.Next(MostGifts)).Distinct())
            one.Try(() => Deeds.Give(one, goods, Gain.OfGift));
        if (one.OneIn(2))
            one.Try(() => Deeds.FightChapter(one, Gain.OfChapterFight));
    }

    /// <summary>Lets the resident fight now and then.</summary>
    public static void JoinFight(ResidentInZone one)
    {
        if (one.OneIn(TurnsBetweenFights))
            StrikeBoss(one);
    }

    /// <summary>The last blow is left to players as long as one of them hasn't fought the boss yet.</summary>
    private static void StrikeBoss(ResidentInZone one)
    {
        // Level 25 gives a blow of 1, and level 30 gives 1 + 5 * 0.02286 = 1.1143.
        double blow = 1 + (one.Level - PlainBlowLevel) * BlowPerLevel;
        // The health column counts in smaller parts than units, so the blow is converted before
        // the query compares them.
        long dealt = (long)Math.Round(blow * Boss.StoredPerUnit);
        // True while the guild has a person among its members who hasn't struck this boss. The
        // alias b has to be the boss in the query that Boss.Where builds.
        FormattableString isAwaited = $"""
            EXISTS (SELECT 1 FROM guild_members m JOIN players p ON p.id = m.player WHERE m.guild = b.guild AND {ResidentInZone.IsPerson}
                AND NOT EXISTS (SELECT 1 FROM boss_blows WHERE boss = b.id AND player = m.player))
            """;
        // The comparison is strict: a blow that would take exactly the remaining health is a last
        // blow too, and waits while someone is awaited.
        var bosses = Boss.Where(
            one,
            Guild.IdOf(one),
            $"health > 0 AND flees > {one.Now} AND (health > {dealt} OR NOT {isAwaited})"
        );
        if (bosses.Find(boss => !boss.IsFoughtByAsker) is { } next)
            one.Try(() => Bosses.Strike(one, next.Id, blow));
    }

    public static void Dig(ResidentInZone one)
    {
        long guild = Guild.IdOf(one);
        if (one.Level < VeinLevel || guild == 0)
            return;
        // Spreads the late trips over the hours 12 to 21, and moves each resident on by an hour a
        // day. Player 990000001 on day 20000 gets 1 as the remainder, so the hour is 13.
        bool isLate = Calendar.Hour(one.Now) >= FirstLateHour + (one.Player + one.Today) % LateHours;
        // Starts from the trips already made today, so repeated calls don't add up. One trip is
        // allowed before the late hour, and the rest after it.
        for (
            long made = TripsADay - Trips.Left(one);
            made < (isLate ? TripsADay : 1) && Trips.Take(one);
            made++
        )
        {
            // At level 30 with a draw of 20 a trip brings (51 + 30 + 20) / 2 = 50 ore, before the
            // yield of the guild.
            int ore = (OreOfSweep / 2 + one.Level + one.Chance.Next(OreOfSweep / 2)) / TripsADay;
            one.Try(() => OreVein.Bring(one, (long)(ore * OreVeinNews.YieldOf(one, guild))));
        }
    }

    public static void SendApplicant(List<ResidentInZone> all)
    {
        // At most one resident applies per call, so guilds don't get a crowd at once.
        var seeker = all.Find(one =>
            Roster.Seekers.Contains(one.Resident) && Guild.IdOf(one) == 0 && Applications.Left(one) > 0
        );
        if (seeker == null)
            return;
        long guild = seeker.Store.Number(
            $"""
            SELECT g.id FROM guilds g JOIN players p ON p.id = g.leader
            WHERE g.zone = {seeker.Zone} AND g.is_full = 0 AND {ResidentInZone.IsPerson} ORDER BY g.members, g.id LIMIT 1
            """
        );
        // The allowance is taken only once a guild is found; otherwise a search without a result
        // would use up the day's application.
        if (guild != 0 && Applications.Take(seeker))
            seeker.Try(() => Joining.Apply(seeker, guild));
    }

    public static void ApproveApplicants(Session store, List<ResidentInZone> all)
    {
        var byId = all.ToDictionary(one => one.Player);
        // The join allows only leaders from byId, so the lookup in the row function can't miss.
        // The oldest applications come first.
        var waiting = store.Rows(
            $"""
            SELECT g.leader, a.player FROM guild_members m JOIN guilds g ON g.id = m.guild AND g.leader = m.player
            JOIN guild_applications a ON a.guild = g.id WHERE m.player IN ({byId.Keys}) AND g.is_full = 0 ORDER BY a.made
            """,
            row => (Leader: byId[row.GetInt64(0)], Applicant: row.GetInt64(1))
        );
        // Whether a guild is full was read before this loop and may change during it, so each
        // approval has a Try of its own.
        foreach (var (leader, applicant) in waiting)
            leader.Try(() => Joining.Approve(leader, applicant));
    }
}
