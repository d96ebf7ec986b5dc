namespace EmberWilds;

/// <summary>Rebuilds a thing of another player from the records that the server hands out, with its stones and gems.</summary>
/// <remarks>His game has written them, and nobody has checked them: they may be damaged, or newer than this game.</remarks>
public static class OtherPlayersItem
{
    /// <param name="slot">The thing's key and, behind a "*", its local key.</param>
    /// <param name="records">All records that were told, one thing each.</param>
    /// <returns>Null for a thing that this game doesn't know.</returns>
    public static CollectObj? Rebuild(string slot, string[] records)
    {
        string key = slot.Split('*')[0];
        if (Restore(key, getOtherPlayerItemSaveStr(slot, records, isStoneLocalKey: false)) is not { } item)
            return null;
        item.FirstStone = Stone(item.FirstStoneOwnKey, records);
        item.SecondStone = Stone(item.SecondStoneOwnKey, records);
        for (int socket = 0; socket < item.Gems.Length; socket++)
        {
            if (item.GemKeys[socket].Split('@') is [var own, var gem])
                item.Gems[socket] = Restore(gem, $"{gem}*1*{own}".Split('*'), ItemKind.Gem);
        }
        // As if it were spare, or it would gain the bonuses of the player's own mech
        (bool isInMech, item.IsInMech) = (item.IsInMech, false);
        item.Recompute();
        item.IsInMech = isInMech;
        return item;
    }

    /// <summary>The saved record of a thing, split; null when its owner has sent none.</summary>
    /// <param name="key">The thing's key and its local key, or only the first; sockets name their stones by the local key alone.</param>
    public static string[]? getOtherPlayerItemSaveStr(string key, string[] itemArr, bool isStoneLocalKey)
    {
        string[] wanted = key.Split('*');
        string wantedLocalKey = wanted.ElementAtOrDefault(1) ?? "";
        return itemArr.Select(record => record.Split('*')).FirstOrDefault(isStoneLocalKey ? IsStone : IsThing);

        bool IsStone(string[] record) => KeysOf(record).LocalKey == key;

        bool IsThing(string[] record)
        {
            var (itsKey, itsLocalKey) = KeysOf(record);
            return itsKey == wanted[0]
                && (itsLocalKey == null || wantedLocalKey.Length == 0 || itsLocalKey == wantedLocalKey);
        }
    }

    /// <param name="record">The saved record of a thing, split; older ones have no local key.</param>
    public static (string Key, string? LocalKey) KeysOf(string[] record) =>
        (record[0], record.ElementAtOrDefault(2));

    private static CollectObj? Stone(string localKey, string[] records) =>
        localKey.Length > 0
        && getOtherPlayerItemSaveStr(localKey, records, isStoneLocalKey: true) is { } record
            ? Restore(KeysOf(record).Key, record, ItemKind.Stone)
            : null;

    /// <param name="kind">What it has to be; 0 for anything.</param>
    private static CollectObj? Restore(string key, string[]? record, int kind = 0)
    {
        bool isKnown =
            ClacUtil.FindItemBaseData(key) is { rarity: >= Rarity.White and <= Rarity.Pink } known
            && (kind == 0 || known.type == kind);
        if (!isKnown)
            return null;
        return TryMake(key, record) ?? (record == null ? null : TryMake(key, record: null));
    }

    /// <summary>A damaged record fails here; the thing is then a new one of its kind.</summary>
    private static CollectObj? TryMake(string key, string[]? record)
    {
        try
        {
            return new CollectObj(key, 1, record);
        }
        catch (Exception error)
        {
            Log.Warn($"another player's {key} is damaged: {error.Message}");
            return null;
        }
    }
}
