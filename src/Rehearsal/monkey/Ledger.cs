/*
 * Holds amounts by name, either as a player's possessions from Of or as the change between two
 * such ledgers from Since. Add never keeps a zero, so an empty change means that nothing differs.
 * Losses, Gains and their sums leave out the power rating but include level and season points.
 */
namespace EmberWilds.Rehearsal;

/// <summary>What the player owns, or by how much it has changed, as amounts by name.</summary>
public sealed class Ledger
{
    public const string Power = "power rating",
        SeasonPoints = "season points";

    private readonly SortedDictionary<string, long> _amounts = new(StringComparer.Ordinal);

    public static Ledger Of(PlayerObj player)
    {
        var ledger = new Ledger();
        // Items with the same key are added up into one amount.
        foreach (var item in player.Bag.Items)
            ledger.Add(item.Key, item.count);
        ledger.Add(Power, player.PowerRating);
        ledger.Add("level", player.curLevel);
        ledger.Add(SeasonPoints, Registry.Account.SeasonPoints);
        return ledger;
    }

    public bool IsEmpty => _amounts.Count == 0;

    /// <summary>Without the power rating.</summary>
    public IEnumerable<KeyValuePair<string, long>> Losses => Goods.Where(good => good.Value < 0);

    /// <summary>Without the power rating.</summary>
    public IEnumerable<KeyValuePair<string, long>> Gains => Goods.Where(good => good.Value > 0);

    /// <summary>
    /// Turned positive: losses of 3 and 2 give 5.
    /// </summary>
    public long Paid => -Losses.Sum(loss => loss.Value);

    public long Gained => Gains.Sum(good => good.Value);

    private IEnumerable<KeyValuePair<string, long>> Goods => _amounts.Where(amount => amount.Key != Power);

    /// <summary>
    /// Called on the later ledger. 10 coins before and 7 now give -3; a name found only before
    /// gives its whole amount as a loss.
    /// </summary>
    public Ledger Since(Ledger before)
    {
        var change = new Ledger();
        foreach (var (name, amount) in _amounts)
            change.Add(name, amount);
        foreach (var (name, amount) in before._amounts)
            change.Add(name, -amount);
        return change;
    }

    public override string ToString() =>
        IsEmpty
            ? "nothing"
            : string.Join(", ", _amounts.Select(amount => $"{amount.Key} {amount.Value:+0;-0}"));

    private void Add(string name, long amount)
    {
        // A missing name counts as 0. Removing a zero sum is what makes equal amounts cancel out
        // in Since.
        long sum = _amounts.GetValueOrDefault(name) + amount;
        if (sum == 0)
            _amounts.Remove(name);
        else
            _amounts[name] = sum;
    }
}
