namespace EmberWilds;

/// <summary>Rebuilds an item of another player, with its accessories and gems, from the records that the server hands out.</summary>
/// <remarks>
/// The records come from the other player's game, and nobody has checked them: they may be damaged, or newer than this
/// game.
/// </remarks>
public static class OtherPlayersItem
{
    /// <param name="slot">The item's key and, after a "*", its local key.</param>
    /// <param name="records">All records that the server has sent, one for each item.</param>
    /// <returns>The item; null if this game doesn't know it.</returns>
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
        // The values are computed as for a part that is in no mech: otherwise it would gain the bonuses of the player's
        // own mech
        (bool isInMech, item.IsInMech) = (item.IsInMech, false);
        item.Recompute();
        item.IsInMech = isInMech;
        return item;
    }

    /// <summary>Returns the saved record of an item, split into fields; null if its owner has sent none.</summary>
    /// <param name="key">
    /// The item's key and its local key, or only the item's key. For accessories it is the local
    /// key alone.
    /// </param>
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

    /// <param name="record">The saved record of an item, split into fields. Older ones have no local key.</param>
    public static (string Key, string? LocalKey) KeysOf(string[] record) =>
        (record[0], record.ElementAtOrDefault(2));

    private static CollectObj? Stone(string localKey, string[] records) =>
        localKey.Length > 0
        && getOtherPlayerItemSaveStr(localKey, records, isStoneLocalKey: true) is { } record
            ? Restore(KeysOf(record).Key, record, ItemKind.Stone)
            : null;

    /// <param name="kind">The <see cref="ItemKind"/> that the item must have; 0 for any.</param>
    private static CollectObj? Restore(string key, string[]? record, int kind = 0)
    {
        bool isKnown =
            ClacUtil.FindItemBaseData(key) is { rarity: >= Rarity.White and <= Rarity.Pink } known
            && (kind == 0 || known.type == kind);
        if (!isKnown)
            return null;
        return TryMake(key, record) ?? (record == null ? null : TryMake(key, record: null));
    }

    /// <summary>Null if the item's record is damaged.</summary>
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
