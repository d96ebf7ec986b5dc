/*
 * Fills the player's bag with things it doesn't hold yet, until 280 cells are in use or the
 * records run out. Fill recounts the cells before the loop and after each added item, because the
 * limit is checked against that count.
 */
namespace EmberWilds.Rehearsal;

internal static class FullBag
{
    private const int Cells = 280,
        Pile = 9_999;

    /// <summary>Kinds of items that aren't put into the bag.</summary>
    private static readonly int[] LeftOut =
    [
        ItemKind.NotAnItem,
        ItemKind.Follower,
        ItemKind.Skin,
        ItemKind.Spendable,
    ];

    /// <summary>Records above the last rarity, pink, are rows of the collection book.</summary>
    private static bool CanLieInBag(GDEItemRootData record) =>
        !LeftOut.Contains(record.type) && record.rarity <= Rarity.Pink;

    public static void Fill(PlayerObj player)
    {
        var bag = player.Bag;
        bag.CountCells();
        // Each kind is shuffled and numbered from 0, then sorted by number: one item of each kind
        // comes first, then a second of each.
        var inTurns = GdeRootUtil
            .ItemRoot.Values.Where(record => CanLieInBag(record) && bag.getItem(record.Key) == null)
            .GroupBy(record => record.type)
            .SelectMany(kind => kind.OrderBy(record => World.Current.Chance.Next()).Index())
            .OrderBy(turn => turn.Index);
        foreach (var (_, record) in inTurns)
        {
            if (bag.CellsInUse >= Cells)
                return;
            var item = new CollectObj(record.Key, 1);
            if (item.IsStackable && record.rarity < Rarity.Red)
                item.count = Pile;
            bag.addItem(item, isSaveNow: false);
            bag.CountCells();
        }
    }
}
