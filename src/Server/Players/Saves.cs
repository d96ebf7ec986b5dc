/*
 * Stores, lists and returns whole saves as text packs, with one row per player and kind in "saves"
 * and older copies in "kept_saves". Write calls KeepUnseen before it replaces a row, because
 * KeepUnseen has to find the old copy still in place. To tell whether the new copy continues the
 * old one, both compare sittings, which RecordIn cuts out of the packs. Read also returns the
 * orders that belong to the time of the chosen copy. The last two methods look after the weekly
 * number of downloads in "players".
 */
using System.Globalization;
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Players;

/// <summary>
/// Keeps two copies of every player's save: the automatic one, and the one that the player has saved by hand. When a
/// machine replaces a copy that it has never seen, the old copy is kept beside the two.
/// </summary>
internal static class Saves
{
    private const int DownloadsAWeek = 1,
        MostKept = 5;
    private const string Automatic = "playerAllData",
        ByHand = "playerAllDataByHand",
        Kept = "keptData";

    public static Reply Write(Call call)
    {
        int byHand = call.Has(ByHand) ? 1 : 0;
        string pack = call.Text(byHand == 1 ? ByHand : Automatic, Envelope.LargestBody);
        // Refused here, an empty pack can't replace a good copy.
        if (pack.Length == 0)
            throw new Refusal(RefusalCode.NotAccepted);
        long level = call.Number("level", least: 0, Profiles.HighestLevel);
        var sittings = Sittings.Read(key => RecordIn(pack, key));
        KeepUnseen(call, byHand, level, sittings);
        // The name comes from the players table at the time of saving, so each copy keeps the name
        // the player had then. The last sitting is stored beside the pack, which lets the next
        // KeepUnseen compare without loading the pack.
        call.Store.Run(
            $"""
            INSERT INTO saves(player, by_hand, level, name, made, pack, sitting)
            SELECT id, {byHand}, CAST({level} AS TEXT), name, {call.Now}, {pack}, {$"{sittings.Last}"} FROM players WHERE id = {call.Player}
            ON CONFLICT(player, by_hand) DO UPDATE SET level = excluded.level, name = excluded.name, made = excluded.made,
                pack = excluded.pack, sitting = excluded.sitting
            """
        );
        // A level of 0 is accepted and stored with the copy, but it doesn't change the level of
        // the player.
        if (level > 0)
            Profiles.SetLevel(call, level);
        return Reply.Ok();
    }

    private static string RecordIn(string pack, string key)
    {
        const string End = "@@@";
        string record = $"@{key}###";
        int at = pack.IndexOf(record, StringComparison.Ordinal);
        if (at < 0)
            return "";
        at += record.Length;
        int end = pack.IndexOf(End, at, StringComparison.Ordinal);
        return end < 0 ? pack[at..] : pack[at..end];
    }

    /// <summary>Keeps the last copy aside when the new copy doesn't contain all that was played in it.</summary>
    private static void KeepUnseen(Call call, int byHand, long level, Sittings sittings)
    {
        FormattableString place = $"saves WHERE player = {call.Player} AND by_hand = {byHand}";
        var found = call.Store.Rows(
            $"SELECT level, sitting FROM {place}",
            row => (Level: row.GetString(0), Sitting: row.GetString(1))
        );
        // A first save of this kind has nothing before it that could be lost.
        if (found is not [var last])
            return;
        // The old pack is loaded only if its row has no sitting, as packs can be large.
        Sitting? latest =
            last.Sitting.Length > 0
                ? Sitting.Read(last.Sitting)
                // the last copy was saved before the column "sitting" existed
                : Sittings.Read(key => RecordIn(call.Store.Text($"SELECT pack FROM {place}") ?? "", key)).Last;
        // A level that can't be read counts as 0. The method then returns without keeping the old
        // copy if the new one contains its last sitting. When Contain gives null, the levels
        // decide: 30 after 28 counts as a continuation, 27 after 28 doesn't. If the old copy has
        // no sitting at all, it is kept only when the new one has one.
        long.TryParse(last.Level, CultureInfo.InvariantCulture, out long lastLevel);
        // copies of older versions don't tell how far a session has gone
        if (latest is { } end ? sittings.Contain(end) ?? level >= lastLevel : sittings.Last == null)
            return;
        // The row keeps the time at which the old copy was made, so keeping the same copy twice
        // adds nothing. It has to run before Write replaces the source row. The level goes in as a
        // number, since the next statement sorts by it.
        call.Store.Run(
            $"""
            INSERT INTO kept_saves(player, by_hand, made, level, name, pack) SELECT player, by_hand, made, {lastLevel}, name, pack FROM {place}
            ON CONFLICT(player, made, by_hand) DO NOTHING
            """
        );
        // Trims to the times of the copies with the highest levels, the newer first among equals.
        // Of six copies with the levels 9 to 4, the one with level 4 goes.
        call.Store.Run(
            $"""
            DELETE FROM kept_saves WHERE player = {call.Player} AND made NOT IN
                (SELECT made FROM kept_saves WHERE player = {call.Player} ORDER BY level DESC, made DESC LIMIT {MostKept})
            """
        );
    }

    /// <summary>
    /// Levels are text in "saves" but numbers in "kept_saves"; the second query turns them into
    /// text, so that both lists have the same form.
    /// </summary>
    public static Reply List(Call call) =>
        new()
        {
            ["list"] = call.Store.Rows<object>(
                $"SELECT level, name, made, by_hand FROM saves WHERE player = {call.Player} ORDER BY by_hand",
                row => new
                {
                    level = row.GetString(0),
                    displayName = row.GetString(1),
                    updatedat = row.GetInt64(2),
                    byhand = row.GetInt64(3),
                }
            ),
            ["kept"] = call.Store.Rows<object>(
                $"SELECT level, name, made FROM kept_saves WHERE player = {call.Player} ORDER BY made DESC",
                row => new
                {
                    level = $"{row.GetInt64(0)}",
                    displayName = row.GetString(1),
                    updatedat = row.GetInt64(2),
                }
            ),
        };

    /// <summary>The reply has no "bigdata" when the wanted copy doesn't exist.</summary>
    public static Reply Read(Call call)
    {
        int byHand = call["keys"] == ByHand ? 1 : 0;
        // Both fragments end inside a WHERE clause, because the query below adds the condition on
        // the player. That condition limits a caller to copies of their own, whatever "made" says.
        FormattableString usual = $"saves WHERE by_hand = {byHand}",
            kept = $"kept_saves WHERE made = {call.Id("made")}",
            place = call["keys"] == Kept ? kept : usual;
        var copy = call.Store.Rows(
            $"SELECT pack, made FROM {place} AND player = {call.Player}",
            row => (Pack: row.GetString(0), Made: row.GetInt64(1))
        );
        if (copy is not [var save, ..])
            return [];
        // The orders are measured from the time of the returned copy, not from now, so an older
        // copy covers a longer span of orders. Reopening comes before the two lists are read.
        Goods.Orders.ReopenMadeUntil(call, save.Made);
        return new()
        {
            ["bigdata"] = save.Pack,
            ["totalAmount"] = Goods.Orders.PaidSince(call, save.Made),
            ["orders"] = Goods.Orders.BegunSince(call, save.Made),
        };
    }

    /// <summary>
    /// Brings the week up to date before it reads: a player with 0 left from last week gets
    /// DownloadsAWeek again, and a second call in the same week changes nothing.
    /// </summary>
    public static long DownloadsLeft(Call call, long player)
    {
        long week = Calendar.Week(call.Now);
        call.Store.Run(
            $"UPDATE players SET downloads = {DownloadsAWeek}, downloads_week = {week} WHERE id = {player} AND downloads_week <> {week}"
        );
        return call.Store.Number($"SELECT downloads FROM players WHERE id = {player}");
    }

    /// <summary>
    /// The number can only go down: 1 becomes 0, but a report of 1 doesn't raise a stored 0.
    /// </summary>
    public static void SetDownloadsLeft(Call call, long left) =>
        call.Store.Run(
            $"UPDATE players SET downloads = {left} WHERE id = {call.Player} AND downloads > {left}"
        );
}
