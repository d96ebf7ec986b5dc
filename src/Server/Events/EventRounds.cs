/*
 * Works out from the calendar which rounds are running and describes them to the game. Describe
 * answers for the present round, Rewards for one that the game names by its id, and TellAtLogin
 * adds the times to the login's reply. OpenBoards lists the rankings that still accept results,
 * which Contests uses to close the others. All of them count from the opening of the first zone,
 * so every zone has the same rounds.
 */
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>Tells the game which rounds of the calendar are running.</summary>
internal static class EventRounds
{
    public const string HolidayBoard = "holiday_rank_",
        VendingBoard = "lottery_rank_",
        BlessingBoard = "prayer_rank_";

    /// <summary>The beginnings of the rankings' names.</summary>
    public static readonly string[] Boards = [HolidayBoard, VendingBoard, BlessingBoard];

    /// <summary>
    /// The day of December from which on, up to the 31st, the camp is decorated.
    /// </summary>
    private const int ChristmasFrom = 18;

    /// <summary>
    /// The game expects the same bands under another name for the blessing.
    /// </summary>
    private const string RankList = "rank",
        BlessingRankList = "rank_rewards";

    public static Reply Holiday(Call call) => Describe(call, call.Settings.Events.Holiday, RankList);

    public static Reply VendingMachine(Call call) =>
        Describe(call, call.Settings.Events.VendingMachine, RankList);

    public static Reply Blessing(Call call) => Describe(call, call.Settings.Events.Blessing, BlessingRankList);

    public static Reply HolidayRewards(Call call) => Rewards(call, call.Settings.Events.Holiday, RankList);

    public static Reply VendingRewards(Call call) =>
        Rewards(call, call.Settings.Events.VendingMachine, RankList);

    public static Reply BlessingRewards(Call call) =>
        Rewards(call, call.Settings.Events.Blessing, BlessingRankList);

    /// <summary>
    /// An event that is off or between two rounds gives an empty reply. The end sent here is the
    /// first moment after the round, unlike the one in TellAtLogin.
    /// </summary>
    private static Reply Describe<T>(Call call, RankedTerm<T> term, string rankList)
        where T : Edition
    {
        if (Running(call, term) is not { } round)
            return [];
        // The editions take turns by the number of earlier rounds: with two editions and three
        // earlier rounds, 3 % 2 picks the second. An empty array would divide by zero, which
        // RankedTerm.Faults reports for an event that is on.
        var edition = term.EditionOf(round);
        return new(edition.Lists(round, call.Now))
        {
            ["title"] = edition.Title,
            ["id"] = round.Id,
            ["startat"] = round.Start,
            ["endat"] = round.End,
            [rankList] = EventLists.Ranks(term.Ranks),
        };
    }

    /// <summary>
    /// Also answers for a round that the calendar no longer has. Without an answer the game would forget the round and
    /// pay nothing.
    /// </summary>
    private static Reply Rewards<T>(Call call, RankedTerm<T> term, string rankList)
        where T : Edition
    {
        long id = call.Id("id");
        // The id comes from the game, so one that is not positive or belongs to a day still to
        // come gets an empty reply.
        bool hasBegun = id > 0 && id <= Round.IdOfDay(call.Now);
        if (!hasBegun || term.Ranks.Length == 0)
            return [];
        // Takes the edition of the round that was asked for, as the present one may offer other
        // rewards. If the calendar doesn't have the round, only the ranks are sent.
        var earned = Begun(call, term).FirstOrDefault(round => round.Id == id) is { } old
            ? term.EditionOf(old).ListsToSettle
            : new Reply();
        return new(earned) { ["id"] = id, [rankList] = EventLists.Ranks(term.Ranks) };
    }

    /// <summary>
    /// Yields names such as "holiday_rank_" followed by the round's id. A board drops out at the
    /// moment its round ends.
    /// </summary>
    public static IEnumerable<string> OpenBoards(Actor actor)
    {
        var events = actor.Settings.Events;
        (string Board, Term Term)[] ranked =
        [
            (HolidayBoard, events.Holiday),
            (VendingBoard, events.VendingMachine),
            (BlessingBoard, events.Blessing),
        ];
        foreach (var (board, term) in ranked)
            if (Running(actor, term) is { } round)
                yield return board + round.Id;
    }

    /// <summary>Adds the field that puts a herald and carols into the camp in the last days of the year.</summary>
    public static void Tell(Actor actor, Reply reply)
    {
        bool isChristmas = Calendar.Date(actor.Now) is { Month: 12, Day: >= ChristmasFrom };
        reply["real_set_1"] = isChristmas ? "1****" : "0****";
    }

    public static void TellAtLogin(Call call, Reply reply)
    {
        var events = call.Settings.Events;
        // The next holiday is sent in advance, so that it can begin after the login
        if (RunningOrNext(call, events.Holiday) is { } holiday)
        {
            // Calls the local function at the end of this method, which hides the static Tell.
            Tell("holiday", holiday);
            reply["holiday_txt"] = events.Holiday.EditionOf(holiday).Title;
        }
        // Unlike the holiday, this event and the next are sent only while they run.
        if (Running(call, events.NewYear) is { } newYear)
        {
            Tell("spring_festival", newYear);
            reply["spring_festival_txt"] = events.NewYear.Title;
        }
        if (Running(call, events.TwentyStages) is { } stages)
        {
            Tell("material_warehouse", stages);
            reply["material_warehouse_id"] = $"{stages.Id}";
        }

        // The game counts the last second as part of the round.
        void Tell(string name, Round round) =>
            (reply[name + "_start_time"], reply[name + "_end_time"]) = ($"{round.Start}", $"{round.End - 1}");
    }

    private static Round? RunningOrNext(Actor actor, Term term) =>
        term.RunningOrNext(actor.Now, Zones.FirstOpened(actor), actor.Settings.Events.CycleDays);

    /// <summary>
    /// Walks through the rounds from the first one to the latest that has begun; an event that is
    /// off yields none.
    /// </summary>
    private static IEnumerable<Round> Begun(Actor actor, Term term)
    {
        long opened = Zones.FirstOpened(actor);
        int cycleDays = actor.Settings.Events.CycleDays;
        var round = term.RunningOrNext(opened, opened, cycleDays);
        // A round's end no longer belongs to it, so asking for that moment gives the following
        // round. With a cycle of 10 days and an end after day 5, (5 - 5) / 10 + 1 makes one ended
        // round.
        for (
            ;
            round != null && round.Start <= actor.Now;
            round = term.RunningOrNext(round.End, opened, cycleDays)
        )
            yield return round;
    }

    /// <summary>
    /// RunningOrNext has already passed over rounds that are over, so only the start is left to
    /// check.
    /// </summary>
    private static Round? Running(Actor actor, Term term) =>
        RunningOrNext(actor, term) is { } round && round.Start <= actor.Now ? round : null;
}
