namespace EmberWilds;

/// <summary>
/// Who comes back to a chapter that he has won knows its people, and some of them live at his home by then.
/// A text that isn't true for him any more has a second version under its key and "_again"; an empty one says nothing.
/// </summary>
public static class TextVersions
{
    private const string Suffix = "_again";

    /// <summary>What belongs to a key for somebody who stands on the present map.</summary>
    public static IReadOnlyList<TextRow> Of(string table, string key)
    {
        var texts = TextTable.Of(table);
        return Registry.CurrentMap is { HasBeenWonBefore: true } && texts[key + Suffix] is [_, ..] again
            ? again
            : texts[key];
    }
}
