/*
 * Describes what one round of each ranked event offers, in the fields that the game reads.
 * EventRounds sends Lists while a round runs, and only ListsToSettle when the game asks for the
 * rewards of a round, even an old one. Each edition's Lists starts from its ListsToSettle, so a
 * list put there appears in both replies. EventLists builds the rows, and RankedTerm.Faults
 * collects the Faults of its editions.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>What one round of a ranked event offers.</summary>
public abstract record Edition(string Title)
{
    /// <summary>
    /// The round and the time matter only for dated gifts; an edition without them ignores both.
    /// </summary>
    internal abstract Reply Lists(Round round, long now);

    /// <summary>
    /// Holds what a player may still be owed after the end. A list that is missing here can't be
    /// had any more once the round is over.
    /// </summary>
    internal virtual Reply ListsToSettle => [];

    /// <summary>
    /// Yields one sentence for each problem, and nothing when the settings are usable.
    /// </summary>
    internal abstract IEnumerable<string> Faults();
}

/// <summary>The holiday event, with candy and horns as its money.</summary>
/// <param name="Quests">Numbers in the game's table HolidayQuest.</param>
public sealed record Holiday(
    string Title,
    Reward[][] Gifts,
    int[] Quests,
    Offer[] Shop,
    Trade[] Exchange,
    Pack[]? Packs = null,
    Pack[]? Totals = null
) : Edition(Title)
{
    /// <summary>
    /// Tells the game which of the two lists counts. Without Totals it is 0, even if there are no
    /// packs either.
    /// </summary>
    private const int ByPacks = 0,
        ByTotals = 1;
    private const string Candy = "4",
        Horns = "5";

    /// <summary>
    /// Both fields are sent in any case, the unused one as an empty list.
    /// </summary>
    internal override Reply ListsToSettle =>
        new()
        {
            ["recharges"] = EventLists.Packs(Packs ?? []),
            ["accumulate"] = EventLists.Packs(Totals ?? []),
        };

    internal override Reply Lists(Round round, long now) =>
        new(ListsToSettle)
        {
            ["charge_type"] = Totals == null ? ByPacks : ByTotals,
            ["gifts"] = EventLists.Gifts(Gifts, round, now),
            ["tasks"] = EventLists.Quests(Quests),
            ["shop"] = EventLists.Shop(Shop),
            ["exchange"] = EventLists.Exchange(Exchange, Candy, Horns),
        };

    internal override IEnumerable<string> Faults()
    {
        // Compares with null, so an empty array also counts as given.
        if (Packs != null && Totals != null)
            yield return $"{Title} has packs and totals; the game shows only one kind";
        if (!EventLists.AreQuests(Quests))
            yield return $"{Title} needs quests, each only once";
    }
}

/// <summary>The vending machine.</summary>
public sealed record VendingMachine(
    string Title,
    Reward[][] Gifts,
    Pack[] Packs,
    Reward[] Slots,
    Goal[] Rebates,
    int[] Quests,
    Offer[] Shop,
    Trade[] Exchange
) : Edition(Title)
{
    private const int SlotsInRing = 12;
    /// <summary>
    /// Sent as price_type in the exchange, where a trade's Fine chooses the second one.
    /// </summary>
    private const string PlainCoupons = "6",
        FineCoupons = "7";

    /// <summary>
    /// A rebate's amount is the goal to reach, whereas a pack's amount is how many times it may be
    /// bought.
    /// </summary>
    internal override Reply ListsToSettle =>
        new()
        {
            ["recharges"] = EventLists.Packs(Packs),
            ["rebates"] = EventLists.Keyed(
                "rebate",
                Rebates,
                goal => new(EventLists.Giving(goal.Reward)) { ["amount"] = $"{goal.At}" }
            ),
        };

    internal override Reply Lists(Round round, long now) =>
        new(ListsToSettle)
        {
            ["gifts"] = EventLists.Gifts(Gifts, round, now),
            ["equipmentes"] = EventLists.Keyed("slot", Slots, prize => EventLists.Giving(prize)),
            ["tasks"] = EventLists.Quests(Quests),
            ["shop"] = EventLists.Shop(Shop),
            ["exchange"] = EventLists.Exchange(Exchange, PlainCoupons, FineCoupons),
        };

    internal override IEnumerable<string> Faults()
    {
        // Demands exactly 12, so that no place in the ring is left empty or left over.
        if (Slots.Length != SlotsInRing)
            yield return $"{Title} has {Slots.Length} slots instead of {SlotsInRing}";
        if (!EventLists.AreQuests(Quests))
            yield return $"{Title} needs quests, each only once";
    }
}

/// <summary>The blessing, in which players pay gold to draw.</summary>
public sealed record Blessing(string Title, int Level, Goal[] Goals, RarePrize[] Rare, Reward[] Common)
    : Edition(Title)
{
    private const int GoalsShown = 4,
        RareShown = 6;

    /// <summary>
    /// Uses Item and not Giving: name and count stand in the row itself, without a list of rewards
    /// around them.
    /// </summary>
    internal override Reply ListsToSettle =>
        new()
        {
            ["integral_rewards"] = EventLists.Keyed(
                "goal",
                Goals,
                goal => new(EventLists.Item(goal.Reward)) { ["integration"] = $"{goal.At}" }
            ),
        };

    internal override Reply Lists(Round round, long now) =>
        new(ListsToSettle)
        {
            ["level"] = Level,
            ["rare_items"] = EventLists.Keyed("rare", Rare, RareRow),
            ["normal_items"] = EventLists.Keyed("common", Common, EventLists.Item),
        };

    /// <summary>
    /// Mind the names: "number" is how many pieces one prize has, while "count" is the prize's
    /// Times. A prize of 5 pieces with Times 2 has number "5" and count "2".
    /// </summary>
    private static Reply RareRow(RarePrize prize) =>
        new()
        {
            ["name"] = prize.Reward.Name,
            ["number"] = $"{prize.Reward.Count}",
            ["count"] = $"{prize.Times}",
            ["single"] = $"{prize.EverySingle}",
            ["multiple"] = $"{prize.EveryOfTens}",
            ["spare"] = $"{prize.ChanceIn1000}",
        };

    internal override IEnumerable<string> Faults()
    {
        // Goals must be exactly four, but rare prizes may be missing altogether. One sentence
        // covers all three conditions.
        if (Goals.Length != GoalsShown || Rare.Length > RareShown || Common.Length == 0)
            yield return $"{Title} needs {GoalsShown} goals, at most {RareShown} rare prizes and a common one";
    }
}
