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

    /// <summary>The current slot gets the records of another one.</summary>
    internal static void TakeOver(string slot)
    {
        foreach (
            string key in Store.Keys.Where(key => key.StartsWith(slot, StringComparison.Ordinal)).ToArray()
        )
            if (IsListed(key))
                WriteRecord(key[slot.Length..], Store.Get(key));
    }
}
