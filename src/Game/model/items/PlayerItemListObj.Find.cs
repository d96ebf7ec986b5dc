namespace EmberWilds;

// Questions about what the bag holds
public partial class PlayerItemListObj
{
    /// <summary>Counts the cells that the bag and the store room fill: things that are worn, fitted or wholly socketed fill none.</summary>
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

    /// <summary>Counts the cells that bag and store room fill.</summary>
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

    /// <summary>The first entry of that key; null when the bag has none.</summary>
    public CollectObj? getItem(string key)
    {
        foreach (var item in Items)
        {
            if (item.Key == key)
                return item;
        }
        return null;
    }

    /// <param name="linkType">A <see cref="SocketKind"/> looks only for what fits it; 0 for whatever has the key.</param>
    /// <remarks>Two pieces with one key can't be told apart any more: the one that doesn't fit the socket gets a new key.</remarks>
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
            // While a bag is being loaded, the player may still hold the one before
            if (Registry.Player?.Bag == this)
                SaveUtil.SavePlayerItemList();
        }
        return null;
    }

    /// <summary>How many the first entry of that key has.</summary>
    /// <param name="isStack">They lie in one stack; otherwise each has an entry of its own.</param>
    public int getItemCount(string key, bool isStack = true) =>
        isStack ? getItem(key)?.count ?? 0 : Items.Count(i => i.Key == key);

    public List<CollectObj> getItems(string[] keys) => [.. keys.Select(getItem).OfType<CollectObj>()];

    /// <summary>All entries of one key.</summary>
    public List<CollectObj> getItemsByOneKey(string key) => Items.FindAll(i => i.Key == key);

    /// <summary>All entries of an <see cref="ItemKind"/>.</summary>
    public List<CollectObj> getItemsByType(int itemKind) => Items.FindAll(i => i.Record.type == itemKind);

    /// <summary>The bag holds something of this <see cref="ItemKind"/>.</summary>
    public bool checkHasItemByType(int itemKind) => Items.Exists(i => i.Record.type == itemKind);

    /// <summary>He owns a pet that isn't deployed.</summary>
    public bool HasSparePet() => checkHasNoUsePet();

    public bool checkHasNoUsePet() => Items.Exists(i => i.Record.type == ItemKind.Pet && !i.IsWorn);

    public int getRedItemCount() => Items.Where(i => i.Record.rarity == Rarity.Red).Sum(i => i.count);
}
