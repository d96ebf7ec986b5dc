namespace EmberWilds;

/// <summary>
/// Writes and reads a thing inside the record of a letter, a shop or an order. A stack is saved by its key and count. A
/// piece with values of its own, such as gear, is saved with all of them. The text holds none of the signs that
/// separate the fields of such records, "," and "|" and "#".
/// </summary>
public static class SavedThing
{
    private const char InList = '#',
        InListOfThing = '~',
        BetweenFields = '*';

    // The first fields of a piece
    private const int Key = 0,
        Count = 1,
        OwnKey = 2;

    public static string Text(CollectObj thing) =>
        thing.HasOwnValues
            ? ItemRecord.InBag(thing).Replace(InList, InListOfThing)
            : $"{thing.Key}{BetweenFields}{thing.count}";

    /// <summary>
    /// Reads a thing from its text. Null when the text names nothing, or is damaged. If only the key of a piece of gear
    /// was saved, its values are drawn anew.
    /// </summary>
    public static CollectObj? Read(string text)
    {
        string[] fields = text.Replace(InListOfThing, InList).Split(BetweenFields);
        try
        {
            return fields.Length > OwnKey
                ? new CollectObj(
                    fields[Key],
                    count: new SavedRecord("thing", fields).Amount(Count, otherwise: 1),
                    fields
                )
                : Util.ToItemObj(text);
        }
        catch (Exception ex)
        {
            Log.Error($"A saved thing can't be read and is left out: \"{text}\" {ex}");
            return null;
        }
    }

    /// <summary>Whether the text was written for this very piece, even if the piece has changed since.</summary>
    public static bool IsOf(string text, CollectObj piece) =>
        piece.HasOwnValues && text.Split(BetweenFields).ElementAtOrDefault(OwnKey) == piece.OwnKey;
}
