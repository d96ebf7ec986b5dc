namespace EmberWilds;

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

    internal static void ForgetLostRecords()
    {
        string[] lost = [.. SlotKeys.Where(key => !Store.Has(key))];
        if (lost.Length == 0)
            return;
        localDataKeyList.RemoveAll(lost.Contains);
        WriteRecord(IndexKey, string.Join('|', SlotKeys));
    }

    /// <summary>Lists the keys of all records that the current slot has, including those that a damaged index no longer names.</summary>
    public static void initList()
    {
        string slot = Registry.SavePrefix;
        string[] indexed = ReadRecord(IndexKey).Split('|', StringSplitOptions.RemoveEmptyEntries);
        var stored = Store.Keys.Where(key => key.StartsWith(slot, StringComparison.Ordinal) && IsListed(key));
        localDataKeyList.AddRange(indexed.Concat(stored).Except(localDataKeyList));
    }

    /// <summary>Lists the keys of all records of the slot. Call this before all records are copied.</summary>
    public static void ListKeysOfSlot() => initList();

    internal static IEnumerable<string> SlotsWithPlayers =>
        Store
            .Keys.Where(key =>
                key.EndsWith("@" + BagKey, StringComparison.Ordinal)
                && !key.StartsWith(AsideMark, StringComparison.Ordinal)
            )
            .Select(key => key[..^BagKey.Length])
            .Where(HoldsPlayer)
            .ToArray();

    /// <summary>All records of a slot, by their keys without the slot.</summary>
    internal static Dictionary<string, string> RecordsOf(string slot) => RecordsOf(slot, Store);

    /// <inheritdoc cref="RecordsOf(string)"/>
    internal static Dictionary<string, string> RecordsOf(string slot, Preferences store) =>
        store
            .Keys.Where(key =>
                key.StartsWith(slot, StringComparison.Ordinal) && IsListed(key) && store.Get(key).Length > 0
            )
            .ToDictionary(key => key[slot.Length..], key => store.Get(key));

    internal static void ReplaceRecords(Dictionary<string, string> records)
    {
        clearAllLocalNow();
        foreach (var (key, value) in records)
            WriteRecord(key, value);
    }
}
