namespace EmberWilds;

/// <summary>Rebuilds a thing of another player from the records that the server hands out, with its stones and gems.</summary>
public static class OtherPlayersItem
{
    /// <param name="slot">The thing's key and, behind a "*", its local key.</param>
    /// <param name="records">All records that were told, one thing each.</param>
    public static CollectObj Rebuild(string slot, string[] records)
    {
        string[] key = slot.Split('*');
        var item = Restore(key[0], RecordOf(key[0], key.ElementAtOrDefault(1), records));
        item.hasStone = Stone(item.hasStoneLocalKey, records);
        item.hasStone_2 = Stone(item.hasStoneLocalKey_2, records);
        for (int socket = 0; socket < item.hasRockList.Length; socket++)
        {
            if (item.hasRockLocalKey[socket].Split('@') is [_, var gem])
                item.hasRockList[socket] = new CollectObj(gem, 1, null, false);
        }
        item.updateEquipAllClac(false, 0, null, null);
        return item;
    }

    /// <summary>What comes from elsewhere may be damaged: then the thing is a new one of its kind.</summary>
    private static CollectObj Restore(string key, string[]? record)
    {
        try
        {
            return new CollectObj(key, 1, record, false);
        }
        catch (Exception error) when (record != null)
        {
            Log.Warn($"another player's {key} is damaged: {error.Message}");
            return new CollectObj(key, 1, null, false);
        }
    }

    private static CollectObj? Stone(string localKey, string[] records)
    {
        if (localKey.Length == 0)
            return null;
        foreach (string record in records)
        {
            if (record.Split('*') is [var key, _, var its, ..] fields && its == localKey)
                return Restore(key, fields);
        }
        return null;
    }

    private static string[]? RecordOf(string key, string? localKey, string[] records)
    {
        foreach (string record in records)
        {
            string[] fields = record.Split('*');
            if (fields[0] == key && (localKey == null || fields.Length < 3 || fields[2] == localKey))
                return fields;
        }
        return null;
    }
}
