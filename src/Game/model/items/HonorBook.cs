namespace EmberWilds;

/// <summary>One chapter of the collection book: pets, accessories or cores.</summary>
/// <remarks>
/// A row has an entry for each rarity from blue to pink. Pink accessories and cores also have a row of stars, for
/// breakthroughs.
/// </remarks>
public sealed class HonorBook(int kind, Action save)
{
    public const int Entries = 6;

    /// <summary>The rarity in the record of a row of stars.</summary>
    public const int StarRowRarity = 999;

    public const int Missing = 0,
        Got = 1,
        Lit = 2;

    private const int FirstRarity = Rarity.Blue;

    /// <summary>Scripts can pass this value in place of a star, to note that the player got the item itself.</summary>
    private const int TheThingItself = -1;

    public int Kind => kind;

    /// <summary>For each row, by its record: the states of its entries.</summary>
    public Dictionary<GDEItemRootData, List<int>> Rows { get; } = [];

    /// <summary>How many entries the player can light now.</summary>
    public int Unlit { get; set; }

    public static bool IsStarKey(string key) => key.Contains(Consts.StarRow, StringComparison.Ordinal);

    /// <summary>The last entry in a row of stars can't be lit.</summary>
    public static bool CanBeLit(int entry, bool isStar) => !isStar || entry < Entries;

    public static int Points(int entry, bool isStar) => 10 * (isStar ? entry + 1 : entry);

    private List<int>? Row(string key, bool isStar = false)
    {
        foreach (var (record, states) in Rows)
        {
            if (record.pb_key == key && (!isStar || record.rarity == StarRowRarity))
                return states;
        }
        return null;
    }

    public void NoteGained(CollectObj item)
    {
        int rarity = item.Record.rarity;
        if (rarity is < FirstRarity or > Rarity.Pink || Row(item.Record.pb_key) is not { } row)
            return;
        if (row[rarity - FirstRarity] != Missing)
            return;
        row[rarity - FirstRarity] = Got;
        if (rarity == Rarity.Pink && Row(item.Record.pb_key + Consts.StarRow, isStar: true) is { } stars)
            stars[Entries - 1] = Got;
        Opened(marksMenu: true);
    }

    public void NoteGainedStar(string starRowKey, int star, bool marksMenu)
    {
        if (Row(starRowKey, isStar: true) is not { } row)
            return;
        if (star == TheThingItself)
            row[Entries - 1] = Got;
        if (star is < 1 or >= Entries || row[star - 1] != Missing)
            return;
        row[star - 1] = Got;
        Opened(marksMenu);
    }

    private void Opened(bool marksMenu)
    {
        Unlit++;
        save();
        if (marksMenu)
            Announce.To(() => Registry.RewardWindows?.MarkHonorButton());
    }

    /// <summary>Lights an entry and returns its points; 0 if it can't be lit.</summary>
    /// <param name="star">The star, from 1; 0 on rows of rarities.</param>
    public int Light(string key, int rarity, int star)
    {
        int entry = star > 0 ? star : rarity - FirstRarity + 1;
        if (Row(key) is not { } row || row.ElementAtOrDefault(entry - 1) != Got)
            return 0;
        row[entry - 1] = Lit;
        Unlit--;
        save();
        return Points(entry, isStar: star > 0);
    }

    /// <summary>Whether all entries of a row but the last are lit.</summary>
    public bool IsSetLit(string key) =>
        Row(key) is { } row && row.Take(Entries - 1).All(state => state == Lit);
}
