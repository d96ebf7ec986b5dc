namespace EmberWilds;

/// <summary>How saved slots name what is in them: an item's key, "*" and its local key, or "null".</summary>
public static class SlotText
{
    public const string Empty = Noted.Null;

    /// <summary>What a save writes for a slot that holds this.</summary>
    public static string Of(CollectObj? item) => item == null ? Empty : $"{item.Key}*{item.OwnKey}";

    /// <summary>The item of a bag that a slot names; null when the slot is empty or its item is gone.</summary>
    public static CollectObj? Find(List<CollectObj> bag, int kind, string[] slots, int slot)
    {
        if (slot >= slots.Length || slots[slot].Split('*') is not [var key, var localKey, ..])
            return null;
        return bag.Find(i => i.Record.type == kind && i.OwnKey == localKey && i.Key == key);
    }
}
