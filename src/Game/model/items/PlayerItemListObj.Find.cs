namespace EmberWilds;

public partial class PlayerItemListObj
{
    /// <summary>Counts the cells that are in use in the bag and in the store room.</summary>
    public void updateCount()
    {
        (CellsInUse, store_count) = (0, 0);
        foreach (var item in Items)
        {
            if (!FillsCell(item))
                continue;
            if (item.isInStoreRoom)
                store_count++;
            else
                CellsInUse++;
        }
    }

    /// <inheritdoc cref="updateCount"/>
    public void CountCells() => updateCount();

    private static bool FillsCell(CollectObj item) =>
        !(
            item.IsInMech
            || item.IsCoreFitted
            || item.IsBodyToolFitted
            || item.IsKitFitted
            || item.IsWingFitted
            || item.IsWorn
            || item.StoneCountInSockets == item.count
            || item.GemCountInSockets == item.count
            || item.Record.type == ItemKind.Pet
        );

    public CollectObj? getItem(string key)
    {
        foreach (var item in Items)
        {
            if (item.Key == key)
                return item;
        }
        return null;
    }

    /// <param name="linkType">A <see cref="SocketKind"/> to find only items that fit such a socket; 0 for any item with the key.</param>
    /// <remarks>
    /// Two items may have the same <paramref name="localKey"/> by mistake. The one that doesn't fit the socket gets a new
    /// key, so that they can be told apart again.
    /// </remarks>
    public CollectObj? getItemByLocalKey(string localKey, int linkType)
    {
        foreach (var item in Items)
        {
            if (item.OwnKey != localKey)
                continue;
            if (
                linkType is not (SocketKind.Stone or SocketKind.Gem)
                || item.Record.type == (linkType == SocketKind.Gem ? ItemKind.Gem : ItemKind.Stone)
            )
                return item;
            if (linkType == SocketKind.Gem)
                item.GemCountInSockets = 0;
            item.OwnKey = Util.genItemLocalKey();
            // Only the player's bag is saved. While this bag is being loaded, the player may still have an older one
            if (Registry.Player?.Bag == this)
                SaveUtil.SavePlayerItemList();
        }
        return null;
    }

    /// <param name="isStack">Whether the items lie in one stack; otherwise each has an entry of its own.</param>
    public int getItemCount(string key, bool isStack = true) =>
        isStack ? getItem(key)?.count ?? 0 : Items.Count(i => i.Key == key);

    public List<CollectObj> getItems(string[] keys) => [.. keys.Select(getItem).OfType<CollectObj>()];

    public List<CollectObj> getItemsByOneKey(string key) => Items.FindAll(i => i.Key == key);

    public List<CollectObj> getItemsByType(int itemKind) => Items.FindAll(i => i.Record.type == itemKind);

    public bool checkHasItemByType(int itemKind) => Items.Exists(i => i.Record.type == itemKind);

    public bool HasSparePet() => checkHasNoUsePet();

    public bool checkHasNoUsePet() => Items.Exists(i => i.Record.type == ItemKind.Pet && !i.IsWorn);

    public int getRedItemCount() => Items.Where(i => i.Record.rarity == Rarity.Red).Sum(i => i.count);
}
