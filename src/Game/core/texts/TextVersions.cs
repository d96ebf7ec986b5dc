namespace EmberWilds;

/// <summary>
/// Chooses the version of a text that fits the player. For a player who returns to a chapter that he has won, a text
/// may have a second version, whose key ends with "_again".
/// </summary>
public static class TextVersions
{
    private const string Suffix = "_again";

    public static IReadOnlyList<TextRow> Of(string table, string key)
    {
        var texts = TextTable.Of(table);
        return Registry.CurrentMap is { HasBeenWonBefore: true } && texts[key + Suffix] is [_, ..] again
            ? again
            : texts[key];
    }
}
