/*
 * Writes an item as its two keys joined by '*' and looks it up again in a bag by both keys and its
 * type.
 */
namespace EmberWilds;

/// <summary>How the save names the item in a slot.</summary>
public static class SlotText
{
    public const string Empty = Noted.Null;

    public static string Of(CollectObj? item) => item == null ? Empty : $"{item.Key}*{item.OwnKey}";

    public static CollectObj? Find(List<CollectObj> bag, int kind, string[] slots, int slot)
    {
        // Text without a '*' splits into a single part and counts as no item.
        if (slot >= slots.Length || slots[slot].Split('*') is not [var key, var localKey, ..])
            return null;
        return bag.Find(i => i.Record.type == kind && i.OwnKey == localKey && i.Key == key);
    }
}
