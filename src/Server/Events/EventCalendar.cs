namespace EmberWilds.Server.Events;

/// <summary>Says which event runs on which days, and what it offers.</summary>
/// <remarks>Days count from the opening of the first zone.</remarks>
public sealed record EventCalendar(
    int CycleDays,
    RankedTerm<VendingMachine> VendingMachine,
    RankedTerm<Holiday> Holiday,
    RankedTerm<Blessing> Blessing,
    Term TwentyStages,
    NamedTerm NewYear
)
{
    /// <summary>Games ask for the ranked events only from this day of their zone on.</summary>
    private const int FirstDayShown = 4;

    /// <summary>Returns warnings about settings that work, but may not do what the operator meant.</summary>
    internal IEnumerable<string> Doubts() =>
        from term in new (string Name, Term Days)[]
        {
            ("vendingMachine", VendingMachine),
            ("holiday", Holiday),
            ("blessing", Blessing),
        }
        where term.Days.FirstDay is > 0 and < FirstDayShown
        select $"events.{term.Name}: it begins on day {term.Days.FirstDay}, but games show it from a zone's day {FirstDayShown} on";

    internal IEnumerable<string> Faults() =>
        from term in new (string Name, Term Days)[]
        {
            ("vendingMachine", VendingMachine),
            ("holiday", Holiday),
            ("blessing", Blessing),
            ("twentyStages", TwentyStages),
            ("newYear", NewYear),
        }
        where !term.Days.IsOff
        from fault in term.Days.Faults(CycleDays)
        select $"events.{term.Name}: {fault}";
}

/// <summary>The days of a cycle on which an event runs, counted from 1. A first day of 0 means never.</summary>
public record Term(int FirstDay, int LastDay)
{
    internal bool IsOff => FirstDay == 0;

    /// <summary>Null when the event never runs.</summary>
    internal Round? RunningOrNext(long now, long opened, int cycleDays)
    {
        if (IsOff)
            return null;
        long cycle = cycleDays * Calendar.OneDay,
            firstStart = opened + (FirstDay - 1) * Calendar.OneDay,
            firstEnd = opened + LastDay * Calendar.OneDay;
        long ended = now < firstEnd ? 0 : (now - firstEnd) / cycle + 1;
        return new Round(ended, firstStart + ended * cycle, firstEnd + ended * cycle);
    }

    internal virtual IEnumerable<string> Faults(int cycleDays)
    {
        if (FirstDay < 1 || LastDay < FirstDay || LastDay > cycleDays)
            yield return $"days {FirstDay} to {LastDay} don't lie within 1 to {cycleDays}";
    }
}

public sealed record NamedTerm(int FirstDay, int LastDay, string Title) : Term(FirstDay, LastDay);

/// <summary>An event with a ranking. Each round has one edition, and the editions take turns.</summary>
/// <param name="Ranks">The rewards of places 1, 2 and 3, and then of the places up to 10, 20, 40, 70, 120, 200, 500 and 8000. All later places get the last reward.</param>
public sealed record RankedTerm<T>(int FirstDay, int LastDay, Reward[][] Ranks, T[] Editions)
    : Term(FirstDay, LastDay)
    where T : Edition
{
    private const int Bands = 11,
        RewardsMailed = 3;

    internal T EditionOf(Round round) => Editions[round.Earlier % Editions.Length];

    internal override IEnumerable<string> Faults(int cycleDays)
    {
        foreach (
            string fault in base.Faults(cycleDays).Concat(Editions.SelectMany(edition => edition.Faults()))
        )
            yield return fault;
        if (Editions.Length == 0)
            yield return "there is no edition";
        if (Ranks.Length is 0 or > Bands || Ranks.Any(band => band.Length is 0 or > RewardsMailed))
            yield return $"ranks takes 1 to {Bands} bands of 1 to {RewardsMailed} rewards";
    }
}
