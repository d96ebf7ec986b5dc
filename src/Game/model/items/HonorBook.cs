namespace EmberWilds;

/// <summary>One chapter of the collection book: pets, stones or cores.</summary>
/// <remarks>A row has an entry for each rarity from blue to pink. Pink stones and cores have a row of stars too: five break levels, and the thing itself.</remarks>
public sealed class HonorBook(int kind, Action save)
{
    /// <summary>In a row.</summary>
    public const int Entries = 6;

    /// <summary>A row of stars has this where others have their rarity.</summary>
    public const int StarRowRarity = 999;

    /// <summary>States of an entry.</summary>
    public const int Missing = 0,
        Got = 1,
        Lit = 2;

    private const int FirstRarity = Rarity.Blue;

    /// <summary>What a script may pass in place of a star, for the last entry of the row. It saves the book itself.</summary>
    private const int TheThingItself = -1;

    /// <summary>The kind of item that belongs here.</summary>
    public int Kind => kind;

    /// <summary>By the record of a row, the state of each of its entries, such as <see cref="Lit"/>.</summary>
    public Dictionary<GDEItemRootData, List<int>> Rows { get; } = [];

    /// <summary>Entries that wait to be lit.</summary>
    public int Unlit { get; set; }

    public static bool IsStarKey(string key) => key.Contains(Consts.StarRow, StringComparison.Ordinal);

    /// <summary>The thing itself only opens its row of stars.</summary>
    public static bool CanBeLit(int entry, bool isStar) => !isStar || entry < Entries;

    /// <summary>What a lit entry adds to the points of the book. A star is worth as much as the next rarity.</summary>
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

    /// <summary>The player has got a thing: its first of a rarity opens an entry.</summary>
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

    /// <summary>An accessory or a core has got to a star.</summary>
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
        if (!marksMenu)
            return;
        Announce.To(() => Registry.RewardWindows?.MarkHonorButton());
        Announce.To(() => Registry.Hud?.MarkMenuBar());
    }

    /// <summary>Lights an entry that waits for it. Returns the points that this brings.</summary>
    /// <param name="star">0 on rows of rarities.</param>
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

    /// <summary>Whether all of a row is lit but its last entry, which doesn't belong to the set: pink, or the thing itself on a row of stars.</summary>
    public bool IsSetLit(string key) =>
        Row(key) is { } row && row.Take(Entries - 1).All(state => state == Lit);
}
