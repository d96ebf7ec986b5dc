/*
 * Keeps what players show of themselves in two tables: name, level and downloads in "players", and
 * the other columns as rows of "profile". Write goes through the keys of a request and hands each
 * to Rename, SetLevel, Saves or Set; Set checks values against ProfileColumns before it stores
 * them. Read gathers the asked columns into one reply and puts the current name into "base_info".
 * IsTaken and Set also serve the code that moves residents into a zone.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Players;

internal static class Profiles
{
    public const int HighestLevel = Social.BoardBounds.HighestLevel;
    private const string Nameless = "NULL";
    private const int LongestName = 16,
        LongestKeys = 1000,
        LongestColumn = 1 << 16;

    /// <summary>The whole request is refused if it names an unknown column.</summary>
    public static Reply Write(Call call)
    {
        // A key that is listed in "keys" but isn't in the call itself is skipped without an error.
        foreach (string column in Keys(call).Where(call.Has))
        {
            if (column == "displayName")
            {
                if (!Rename(call, call[column]))
                    return Reply.Ok(ok: false);
            }
            else if (column == "level")
                SetLevel(call, call.Number(column, least: 1, HighestLevel));
            else if (column == "download_last_count")
                Saves.SetDownloadsLeft(call, Math.Max(0, call.Number(column, int.MinValue, int.MaxValue)));
            else if (ProfileColumns.Has(column))
                Set(call, column, call.Text(column, LongestColumn));
            else
                throw Refusal.OutOfRange(column);
        }
        return Reply.Ok();
    }

    /// <summary>
    /// "level||displayName" gives two keys, because empty pieces are dropped. Repeated keys stay,
    /// and Write handles them again.
    /// </summary>
    private static string[] Keys(Call call) =>
        call.Text("keys", LongestKeys).Split('|', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// The second condition spares a write when the level is the same as before.
    /// </summary>
    public static void SetLevel(Actor actor, long level) =>
        actor.Store.Run($"UPDATE players SET level = {level} WHERE id = {actor.Player} AND level <> {level}");

    public static void Set(Actor actor, string column, string value) => Set(actor, new() { [column] = value });

    public static void Set(Actor actor, Dictionary<string, string> columns)
    {
        // All values are checked before the first is stored, so a single bad one leaves the whole
        // dictionary unwritten. Fits looks the column up directly and throws for an unknown one,
        // which is why Write asks Has first.
        foreach (var (column, value) in columns)
            if (!ProfileColumns.Fits(column, value))
                throw Refusal.OutOfRange(column);
        var rows = columns.Select(column =>
            (FormattableString)$"({actor.Player}, {column.Key}, {column.Value})"
        );
        actor.Store.Run(
            $"""
            INSERT INTO profile(player, name, value) VALUES {rows}
            ON CONFLICT(player, name) DO UPDATE SET value = excluded.value
            """
        );
        // The first field of "prop_info" is a level, and the players table has to follow it:
        // "12|340" sets the level to 12. A field that isn't a number, or is outside 1 to
        // HighestLevel, leaves the level alone.
        if (
            columns.TryGetValue("prop_info", out string? figures)
            && int.TryParse(figures.Split('|')[0], out int level)
            && level is >= 1 and <= HighestLevel
        )
            SetLevel(actor, level);
    }

    /// <summary>
    /// False when the text can't be a name, or when another player of the zone has a name that looks like it.
    /// </summary>
    public static bool Rename(Actor actor, string name)
    {
        if (name.Length is 0 or > LongestName || !Markup.IsName(name))
            return false;
        // Keeping one's own name succeeds without a lock or a write.
        if (name == actor.PlayerName)
            return true;
        if (IsTaken(actor.Store, actor.Zone, name, actor.Player))
            return false;
        // Name and looks have to change together, since IsTaken compares only the looks.
        actor.Store.Run(
            $"UPDATE players SET name = {name}, looks = {NameLooks.Of(name)} WHERE id = {actor.Player}"
        );
        return true;
    }

    /// <param name="by">The player who wants the name; 0 for a new player.</param>
    public static bool IsTaken(Session store, string zone, string name, long by = 0)
    {
        string looks = NameLooks.Of(name);
        // The lock comes before the query; the other way round, two players could both find the
        // same free name. Its key has no zone, so equal looks in different zones share one lock.
        store.Lock($"name {looks}");
        return store.Any($"SELECT 1 FROM players WHERE looks = {looks} AND zone = {zone} AND id <> {by}");
    }

    public static Reply Read(Call call)
    {
        long player = call.Id("userid");
        var reply = new Reply();
        string[] asked = Keys(call);
        foreach (
            var (name, value) in call.Store.Rows(
                $"SELECT name, value FROM profile WHERE player = {player}",
                row => (row.GetString(0), row.GetString(1))
            )
        )
            if (asked.Contains(name))
                reply[name] = value;
        // Without a row in "players" the reply ends here, with no "userid" and no region.
        if (call.Store.Text($"SELECT name FROM players WHERE id = {player}") is not { } displayName)
            return reply;
        reply["userid"] = $"{player}";
        reply["ip_region"] = call.Settings.Region;
        if (asked.Contains("displayName"))
            reply["displayName"] = displayName;
        // Only the first field is replaced: with the name Ann, "Bob|7|x" becomes "Ann|7|x", and
        // with an empty name "NULL|7|x".
        if (reply.GetValueOrDefault("base_info") is string basics)
            reply["base_info"] = UnderName(displayName, basics);
        return reply;
    }

    /// <summary>The name that the game has put into the record may be an older one.</summary>
    private static string UnderName(string name, string basics) =>
        string.Join('|', basics.Split('|').Skip(1).Prepend(name.Length > 0 ? name : Nameless));
}
