using System.Runtime.InteropServices;

namespace EmberWilds;

/// <summary>What a shop can offer to the player now: the rows of its table that are open to him.</summary>
public sealed class ShopStock
{
    private readonly List<GDEShopRootData> _rows = [];
    private readonly List<float> _weights = [];

    public ShopStock(string family, int rowCount)
    {
        for (
            int number = 1;
            number <= rowCount && GdeRootUtil.getRootData<GDEShopRootData>(family + number) is { } row;
            number++
        )
        {
            if (Registry.Player.curLevel < row.level || !IsOpen(row.open_dlc))
                continue;
            _rows.Add(row);
            _weights.Add(row.item_rate);
        }
        if (_rows.Count == 0)
            Log.Error($"nothing of \"{family}\" is open at level {Registry.Player.curLevel}");
    }

    private static bool IsOpen(string contentPack) =>
        contentPack switch
        {
            "dlc_05" => Registry.IsKitUpdateOut,
            "dlc_1" => Registry.IsCoreUpdateOut,
            "dlc_2" => Registry.IsMechUpdateOut,
            "dlc_3" => Registry.IsWingUpdateOut,
            "dlc_8" => Registry.dlc_8_open_status,
            _ => true,
        };

    /// <summary>How many draws are made to find different items.</summary>
    private const int DrawsForAll = 1000;

    /// <summary>Draws <paramref name="count"/> items to offer, all different if there are enough.</summary>
    /// <param name="byWeight">Whether the chances in the table count; otherwise all rows are equally likely.</param>
    public IEnumerable<(GDEShopRootData Row, string Key, string Terms)> DrawDifferent(
        int count,
        bool byWeight,
        string? without = null
    )
    {
        var things = Draw(DrawsForAll, byWeight)
            .Where(thing => thing.Key != without)
            .DistinctBy(thing => thing.Key)
            .Take(count)
            .ToList();
        return things.Concat(Draw(count - things.Count, byWeight));
    }

    /// <summary>Draws rows, and one item of each.</summary>
    /// <returns>
    /// The drawn rows, each with the key of its item and its terms, which <see cref="ShopTerms"/> reads.
    /// </returns>
    public IEnumerable<(GDEShopRootData Row, string Key, string Terms)> Draw(int count, bool byWeight)
    {
        for (int i = 0; i < count && _rows.Count > 0; i++)
        {
            var row = _rows[
                byWeight
                    ? WeightedPick.Index(CollectionsMarshal.AsSpan(_weights))
                    : Util.rndInt(0, _rows.Count)
            ];
            var (key, terms) = PickThing(row);
            yield return (row, key, terms);
        }
    }

    /// <summary>Picks one of the row's items by chance.</summary>
    private static (string Key, string Terms) PickThing(GDEShopRootData row)
    {
        string[] keys = [row.item_key_1, row.item_key_2, row.item_key_3, row.item_key_4, row.item_key_5];
        string[] terms = [row.item_str_1, row.item_str_2, row.item_str_3, row.item_str_4, row.item_str_5];
        int slot = Util.rndInt(0, keys.Count(key => key != Noted.None));
        return (keys[slot], terms[slot]);
    }
}
