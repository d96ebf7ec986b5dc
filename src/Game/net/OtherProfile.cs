using System.Text.Json;

namespace EmberWilds;

/// <summary>Reads another player's <see cref="PublicProfile"/>, which his game has written.</summary>
/// <remarks>Nobody has checked such a profile. An entry that is damaged, far too long or unknown counts as missing; the others are still read.</remarks>
public sealed class OtherProfile(JsonElement data)
{
    private const int LongestItemList = 300_000,
        LongestText = 1_000;

    private readonly string[] _records = Column(data, "item_about_list", LongestItemList).Split('|');

    /// <summary>Returns the text of a column; "" when the column is missing or empty.</summary>
    public string Text(string column) => Column(data, column, LongestText);

    public SavedRecord Fields(string column) => new("another player's " + column, Text(column));

    public int Skin => Fields("player_skin").Int(0);

    /// <summary>
    /// Returns the items in the slots of a column. A slot is null when it is empty or holds another kind of item.
    /// </summary>
    /// <param name="kind">An <see cref="ItemKind"/>.</param>
    public CollectObj?[] Things(string column, int slots, int kind, char separator = '|')
    {
        string[] told = Text(column).Split(separator);
        return
        [
            .. Enumerable.Range(0, slots).Select(slot => Thing(told.ElementAtOrDefault(slot) ?? "", kind)),
        ];
    }

    /// <param name="slot">The item's key and, after a "*", its local key.</param>
    public CollectObj? Thing(string slot, int kind) =>
        OtherPlayersItem.Rebuild(slot, _records) is { } thing && thing.Record.type == kind ? thing : null;

    private static string Column(JsonElement profile, string name, int longest) =>
        profile.Text(name) is var text && text != Noted.Null && text.Length <= longest ? text : "";
}
