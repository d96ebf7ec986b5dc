using System.Globalization;
using EmberWilds.Server.Residents;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Accounts;

/// <summary>Ends the logins of barred players when the server starts, and hides them from the others.</summary>
internal static class Barring
{
    /// <summary>
    /// Stands before the name of a ranking in the scores of barred players. So they keep their scores, in case the host has
    /// barred the wrong one.
    /// </summary>
    private const string Hidden = "barred ";

    /// <summary>For queries that show the player "p" to others.</summary>
    public static readonly FormattableString IsFree =
        $"NOT EXISTS (SELECT 1 FROM barred_players b WHERE b.player = p.id)";

    private static readonly FormattableString Barred = $"(SELECT player FROM barred_players)";

    /// <param name="tell">Called with a sentence about each entry of the settings that matches nobody.</param>
    public static void Begin(Session store, ServerSettings settings, Action<string> tell)
    {
        var accounts = new List<long>();
        foreach (string who in settings.Barred)
        {
            var found = AccountsOf(who, store);
            if (found.Count == 0)
                tell(
                    $"barred: \"{who}\" is neither a person's number nor an account, so nobody is barred by it"
                );
            accounts.AddRange(found);
        }
        store.Lock("barred players");
        store.Run($"DELETE FROM barred_players");
        if (accounts.Count > 0)
        {
            store.Run($"DELETE FROM logins WHERE account IN ({accounts})");
            store.Run($"INSERT INTO barred_players SELECT id FROM players WHERE account IN ({accounts})");
            store.Run($"DELETE FROM notices WHERE player IN {Barred}");
            store.Run($"DELETE FROM visits WHERE player IN {Barred}");
        }
        HideScores(store);
    }

    /// <summary>Residents can't be barred, since the server would still let them play.</summary>
    public static List<long> AccountsOf(string who, Session store) =>
        store.Rows(
            long.TryParse(who, CultureInfo.InvariantCulture, out long player)
                ? (FormattableString)
                    $"SELECT account FROM players WHERE id = {player} AND {ResidentInZone.IsPerson}"
                : $"SELECT id FROM accounts WHERE name = {who}",
            row => row.GetInt64(0)
        );

    private static void HideScores(Session store)
    {
        FormattableString hidden = $"substr(board, 1, {Hidden.Length}) = {Hidden}",
            board = $"substr(board, {Hidden.Length + 1})",
            shallHide = $"player IN {Barred} AND NOT {hidden}",
            shallShow = $"{hidden} AND player NOT IN {Barred}";
        // Another server may have let a barred player go on for a while. Then his new scores replace the hidden ones
        store.Run(
            $"""
            DELETE FROM scores WHERE {hidden} AND EXISTS
            (SELECT 1 FROM scores s WHERE s.player = scores.player AND s.board = substr(scores.board, {Hidden.Length
                + 1}))
            """
        );
        // These rankings have to be counted anew
        Note($"SELECT DISTINCT board, 0 FROM scores WHERE {shallHide}");
        Note($"SELECT DISTINCT {board}, 0 FROM scores WHERE {shallShow}");
        store.Run($"UPDATE scores SET board = {Hidden} || board WHERE {shallHide}");
        store.Run($"UPDATE scores SET board = {board} WHERE {shallShow}");

        void Note(FormattableString boards) =>
            store.Run($"INSERT INTO changed_boards(board, since) {boards} ON CONFLICT(board) DO NOTHING");
    }
}
