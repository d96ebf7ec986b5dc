/*
 * Turns the settings of events into rows of texts for the replies of Editions and EventRounds.
 * Most lists go through Keyed, which numbers the rows in their order, while Item, Giving and Stock
 * build the parts that rows share. Since saves refer to these keys, moving or inserting an entry
 * during a round makes a saved key point to something else.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>The lists of an event in the form that the game reads: every value is a text.</summary>
internal static class EventLists
{
    /// <summary>
    /// Values of price_type for the shop; the exchange gets its own two from the edition.
    /// </summary>
    private const string Gold = "1",
        Coins = "2";
    private const string EachDay = "1",
        EachRound = "0";

    /// <summary>
    /// Saves refer to entries by their keys. Saves also separate their fields by "_", "," and "|", so no key may contain
    /// these characters.
    /// </summary>
    public static Reply[] Keyed<T>(string prefix, IEnumerable<T> entries, Func<T, Reply> row) =>
        [.. entries.Select((entry, index) => new Reply(row(entry)) { ["key"] = $"{prefix}{index + 1}" })];

    public static Reply Item(Reward reward) => new() { ["name"] = reward.Name, ["count"] = $"{reward.Count}" };

    public static Reply Giving(params Reward[] rewards) =>
        new() { ["rewards"] = Array.ConvertAll(rewards, Item) };

    /// <summary>The dates are sent without a year, and the game takes them as dates of the present year.</summary>
    public static Reply[] Gifts(Reward[][] gifts, Round round, long now)
    {
        int year = Calendar.Date(now).Year;
        // Gift 1 is due at the start and each further one a day later; those due at or after the
        // end are dropped. Both conditions cut only from the back, so the remaining gifts keep
        // their keys. In a round from 30 December to 3 January, two gifts are sent in the old year
        // and up to five in the new one.
        var dated = gifts
            .Select((rewards, day) => (Rewards: rewards, Due: round.Start + day * Calendar.OneDay))
            .Where(gift => gift.Due < round.End && Calendar.Date(gift.Due).Year <= year);
        return Keyed(
            "gift",
            dated,
            gift => new(Giving(gift.Rewards)) { ["date"] = Shown(Calendar.Date(gift.Due)) }
        );

        // Without a year, last year's "12.30" would seem to lie ahead, so it becomes "1.1", which
        // has come on any day of this year.
        string Shown(DateOnly date) => date.Year < year ? "1.1" : $"{date.Month}.{date.Day}";
    }

    public static Reply[] Packs(Pack[] packs) =>
        Keyed(
            "pack",
            packs,
            pack => new(Giving(pack.Rewards)) { ["charge"] = $"{pack.Yuan}", ["amount"] = $"{pack.Times}" }
        );

    public static Reply Quests(int[] numbers) => new() { ["tasks"] = string.Join(',', numbers) };

    /// <summary>
    /// An empty list fails, and so does 3, 7, 3, which has two distinct numbers out of three.
    /// </summary>
    public static bool AreQuests(int[] numbers) =>
        numbers.Length > 0 && numbers.Distinct().Count() == numbers.Length;

    /// <summary>
    /// Here "price" is the former price and "discount" the present one, not the difference.
    /// </summary>
    public static Reply[] Shop(Offer[] offers) =>
        Keyed(
            "offer",
            offers,
            offer =>
                new(Stock(offer.Reward, offer.Times, offer.Daily, offer.Level))
                {
                    ["price"] = $"{offer.Was}",
                    ["discount"] = $"{offer.Price}",
                    ["price_type"] = offer.Coins ? Coins : Gold,
                }
        );

    /// <summary>
    /// Trades have no former price: "price" is what is paid, and "discount" stays "0".
    /// </summary>
    public static Reply[] Exchange(Trade[] trades, string plainMoney, string fineMoney) =>
        Keyed(
            "trade",
            trades,
            trade =>
                new(Stock(trade.Reward, trade.Times, trade.Daily, trade.Level))
                {
                    ["price"] = $"{trade.Price}",
                    ["discount"] = "0",
                    ["price_type"] = trade.Fine ? fineMoney : plainMoney,
                }
        );

    private static Reply Stock(Reward reward, int times, bool isDaily, int level) =>
        new(Giving(reward))
        {
            ["amount"] = $"{times}",
            ["reset"] = isDaily ? EachDay : EachRound,
            ["level"] = $"{level}",
        };

    /// <summary>
    /// The rank is the band's number and not a place: the fourth band, for places up to 10, is sent
    /// as "4".
    /// </summary>
    public static Reply[] Ranks(Reward[][] bands) =>
        Keyed("band", bands.Index(), band => new(Giving(band.Item)) { ["rank"] = $"{band.Index + 1}" });
}
