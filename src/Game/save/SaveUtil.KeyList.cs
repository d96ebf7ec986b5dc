namespace EmberWilds;

// Which keys a slot has
public static partial class SaveUtil
{
    private static bool IsListed(string key) =>
        key.Length > 0 && !key.Contains(IndexKey, StringComparison.Ordinal);

    public static void checkAddNewKey(string key)
    {
        if (!IsListed(key) || localDataKeyList.Contains(key))
            return;
        localDataKeyList.Add(key);
        WriteRecord(IndexKey, string.Join('|', SlotKeys));
    }

    /// <summary>The current slot's index no longer names what damage has taken.</summary>
    internal static void ForgetLostRecords()
    {
        string[] lost = [.. SlotKeys.Where(key => !Store.Has(key))];
        if (lost.Length == 0)
            return;
        localDataKeyList.RemoveAll(lost.Contains);
        WriteRecord(IndexKey, string.Join('|', SlotKeys));
    }

    /// <summary>Adds the keys that the current slot has written before, also those that a damaged index no longer names.</summary>
    public static void initList()
    {
        string slot = Registry.SavePrefix;
        string[] indexed = ReadRecord(IndexKey).Split('|', StringSplitOptions.RemoveEmptyEntries);
        var stored = Store.Keys.Where(key => key.StartsWith(slot, StringComparison.Ordinal) && IsListed(key));
        localDataKeyList.AddRange(indexed.Concat(stored).Except(localDataKeyList));
    }

    /// <summary>Finds out which records the current slot has, for whatever copies all of them.</summary>
    public static void ListKeysOfSlot() => initList();

    /// <summary>Those of this machine in which somebody has come so far that he has something to lose.</summary>
    internal static IEnumerable<string> SlotsWithPlayers =>
        Store
            .Keys.Where(key =>
                key.EndsWith("@" + BagKey, StringComparison.Ordinal)
                && !key.StartsWith(AsideMark, StringComparison.Ordinal)
            )
            .Select(key => key[..^BagKey.Length])
            .Where(HoldsPlayer)
            .ToArray();

    /// <summary>All that a slot holds, by keys without the slot.</summary>
    internal static Dictionary<string, string> RecordsOf(string slot) => RecordsOf(slot, Store);

    /// <inheritdoc cref="RecordsOf(string)"/>
    internal static Dictionary<string, string> RecordsOf(string slot, Preferences store) =>
        store
            .Keys.Where(key =>
                key.StartsWith(slot, StringComparison.Ordinal) && IsListed(key) && store.Get(key).Length > 0
            )
            .ToDictionary(key => key[slot.Length..], key => store.Get(key));

    /// <summary>Puts these in the place of all that the current slot holds.</summary>
    internal static void ReplaceRecords(Dictionary<string, string> records)
    {
        clearAllLocalNow();
        foreach (var (key, value) in records)
            WriteRecord(key, value);
    }
}
