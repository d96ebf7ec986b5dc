/*
 * Logs a game in with two requests. ToAccount checks the name and secret, creates the account if
 * the name is new, and stores the hash of a fresh token in a row of logins with player 0. ToZone
 * comes later with that token: it finds or registers the account's player in the chosen zone,
 * writes the player into the row and marks the account's other rows as Elsewhere. In between and
 * afterwards, Of turns the token of a request back into account and player, and WhyEnded explains
 * a row that no longer serves.
 */
using System.Globalization;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Events;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;
using EmberWilds.Wire;

namespace EmberWilds.Server.Accounts;

/// <summary>Logs a player in to the account, and then to one of its zones.</summary>
internal static class Logins
{
    /// <summary>
    /// A login's age counts from when it was made, and use doesn't renew it. LongestSecret is wider
    /// than the 128 characters that the indexer of Call allows, which is why sdkToken is read with
    /// Text.
    /// </summary>
    private const int LoginDays = 30,
        LongestSecret = 4096,
        SeenEverySeconds = 600;
    /// <summary>
    /// Account numbers have to stay above 0, because ToZone takes 0 and Elsewhere for logins
    /// without an account.
    /// </summary>
    private const long FirstAccount = 1001;

    /// <summary>Stands in a login's row in place of the account when a newer login has ended that login.</summary>
    public const long Elsewhere = -1;
    /// <summary>
    /// Tells the player that the account has logged in on another device.
    /// </summary>
    private const string PlaysElsewhere = "您的账号已在其它设备上登录";

    /// <summary>All three numbers are 0 when the token belongs to nobody.</summary>
    public static (long Account, long Player, long Seen) Of(string token, Session store) =>
        token.Length == 0
            ? default
            : store
                .Rows(
                    $"""
                    SELECT l.account, l.player, coalesce(p.seen, 0) FROM logins l LEFT JOIN players p ON p.id = l.player
                    WHERE l.token = {Secret.Hash(token)}
                    """,
                    row => (row.GetInt64(0), row.GetInt64(1), row.GetInt64(2))
                )
                .FirstOrDefault();

    /// <summary>
    /// Ends the account's other logins. If an account were played on two machines, its gifts would be paid twice, and
    /// the older machine's save would replace the newer one's.
    /// </summary>
    private static void EndOthers(Call call, string hash) =>
        call.Store.Run(
            $"UPDATE logins SET account = {Elsewhere}, player = 0 WHERE account = {call.Account} AND token <> {hash}"
        );

    /// <summary>
    /// The account is 0 for an unknown token and positive for a login that hasn't chosen a zone
    /// yet. Both get an empty text, which Answers leaves out of the message.
    /// </summary>
    public static Refusal WhyEnded(long account) =>
        new(RefusalCode.LoginExpired, account == Elsewhere ? PlaysElsewhere : "");

    /// <summary>
    /// Takes the time that Of has read along with the login, so that most requests needn't write to
    /// the players' table.
    /// </summary>
    public static void NoteSeen(Actor actor, long lastSeen)
    {
        // If seen is 1000, a request at 1599 writes nothing and one at 1600 writes 1600. Player 0
        // has no row to update.
        if (actor.Player != 0 && actor.Now - lastSeen >= SeenEverySeconds)
            actor.Store.Run($"UPDATE players SET seen = {actor.Now} WHERE id = {actor.Player}");
    }

    public static Reply ToAccount(Call call)
    {
        // Null and an empty text both mean that the server is open.
        if (call.Settings.Maintenance is { Length: > 0 } reason)
            throw new Refusal(RefusalCode.Closed, reason);
        // IsProgramTooOld returns true only if the settings have a Program, so Program can't be
        // null in the next line.
        if (Versions.IsProgramTooOld(call))
            throw new Refusal(RefusalCode.GameTooOld, call.Settings.Program!.Url);
        // This may insert the account. It has to come before the check for barred accounts, which
        // needs the number; a refusal there undoes the insertion.
        long account = FindAccount(call);
        if (call.Settings.Barred.Any(who => Barring.AccountsOf(who, call.Store).Contains(account)))
            throw new Refusal(RefusalCode.LoginBarred);
        // The plain token leaves in this reply, while the row gets its hash, so a lost token can't
        // be looked up again.
        string token = Secret.Make();
        // Clears old logins of all accounts, not just this one. Their tokens then match no row,
        // and Of returns zeros for them.
        call.Store.Run($"DELETE FROM logins WHERE made < {call.Now - LoginDays * Calendar.OneDay}");
        call.Store.Run(
            $"INSERT INTO logins(token, account, player, made) VALUES({Secret.Hash(token)}, {account}, 0, {call.Now})"
        );

        // Has to run before FirstOpened, which takes the earliest opening from the rows that are
        // inserted or moved here.
        Zones.Open(call.Store, call.Settings, call.Now);
        long opened = Zones.FirstOpened(call);
        // The lists in "users" and "servers" may still be lazy here; Answers turns them into
        // arrays before the transaction ends. Adding one season's length to the time gives the
        // same moment of the following season.
        var reply = new Reply
        {
            ["access_token"] = token,
            ["accountid"] = account,
            ["account_register_time"] = call.Store.Number(
                $"SELECT registered FROM accounts WHERE id = {account}"
            ),
            ["users"] = Players(call, account),
            ["servers"] = call
                .Settings.Zones.Reverse()
                .Select(z => new
                {
                    id = z.Id,
                    name = z.Name,
                    status = z.Status,
                }),
            ["event"] = Seasons.At(call.Now, opened),
            ["nextEvent"] = Seasons.At(call.Now + Seasons.LengthInSeconds, opened),
            ["versionState"] = "open",
            ["live_start_time"] = $"{Calendar.Date(opened - Calendar.OneDay):yyyy-MM-dd} 00:00:00",
        };
        // The switches are copied after everything else, so a switch named like an earlier member
        // replaces that member.
        EventRounds.TellAtLogin(call, reply);
        foreach (var (name, value) in call.Settings.Switches)
            reply[name] = value;
        return reply;
    }

    /// <summary>The first login with a name sets its secret.</summary>
    private static long FindAccount(Call call)
    {
        // The secret is hashed at once, and from here on only hashes are stored and compared.
        string name = call["sdkId"],
            secret = Secret.Hash(call.Text("sdkToken", LongestSecret));
        // The name is a channel and an id, with "_" between them.
        if (name.Length == 0 || name.EndsWith('_'))
            throw new Refusal(RefusalCode.NotAccepted);
        var known = call.Store.Rows(
            $"SELECT id, secret FROM accounts WHERE name = {name}",
            row => (Id: row.GetInt64(0), Secret: row.GetString(1))
        );
        // No row means a new name, which goes on to the insertion below. A known name with another
        // secret is refused and keeps its old secret.
        if (known is [var account])
            return account.Secret == secret ? account.Id : throw new Refusal(RefusalCode.LoginExpired);
        long id = call.Store.NextNumber("account", FirstAccount);
        call.Store.Run(
            $"INSERT INTO accounts(id, name, secret, registered) VALUES({id}, {name}, {secret}, {call.Now})"
        );
        return id;
    }

    /// <summary>
    /// Gives the account with this name a new secret. If no account has the name, the account of the first known player
    /// among <paramref name="players"/> gets the name and the secret.
    /// </summary>
    public static void Recognise(Session store, IEnumerable<long> players, string name, string secret)
    {
        string hash = Secret.Hash(secret);
        // The number of changed rows tells whether the name exists, so no separate query is
        // needed.
        if (store.Run($"UPDATE accounts SET secret = {hash} WHERE name = {name}") > 0)
            return;
        // An unknown player makes the inner SELECT yield NULL, which matches no account, and the
        // loop tries the next one. The account that is found loses its former name.
        foreach (long player in players)
            if (
                store.Run(
                    $"UPDATE accounts SET name = {name}, secret = {hash} WHERE id = (SELECT account FROM players WHERE id = {player})"
                ) > 0
            )
                return;
    }

    /// <summary>The list ends with the player that was played last.</summary>
    private static IEnumerable<object> Players(Call call, long account) =>
        call
            .Store.Rows(
                $"SELECT id, zone, name, level FROM players WHERE account = {account} ORDER BY seen, id",
                row => new
                {
                    id = $"{row.GetInt64(0)}",
                    zoneid = row.GetString(1),
                    displayName = row.GetString(2),
                    level = $"{row.GetInt64(3)}",
                    zoneName = call.Settings.Zones.FirstOrDefault(z => z.Id == row.GetString(1))?.Name,
                }
            )
            .Where(role => role.zoneName != null);

    public static Reply ToZone(Call call)
    {
        // Answers lets "account." requests through without a player, so this method has to check
        // the login itself.
        if (call.Account <= 0)
            throw WhyEnded(call.Account);
        // Without the lock, two logins at once could both find no player in the zone and register
        // one each.
        call.Store.Lock($"account {call.Account}");
        var zone =
            call.Settings.Zones.FirstOrDefault(z => z.Id == call["zoneId"])
            ?? throw new Refusal(RefusalCode.NoSuchZone);
        long player = call.Store.Number(
            $"SELECT id FROM players WHERE account = {call.Account} AND zone = {zone.Id}"
        );
        // Number yields 0 when the account has no player in this zone.
        bool isNew = player == 0;
        // Known players get in even if the zone isn't open. A new player gets into such a zone
        // only with "force", and only while no zone is open: with one open zone among three,
        // "force" is refused for the other two.
        if (
            isNew
            && !zone.IsOpen
            && (!call.IsYes("force") || Array.Exists(call.Settings.Zones, z => z.IsOpen))
        )
            throw new Refusal(RefusalCode.ZoneFull);
        if (isNew)
            player = Register(call, zone);
        // Written without the ten-minute wait of NoteSeen, so that Players lists this player last
        // at the next login.
        call.Store.Run($"UPDATE players SET seen = {call.Now} WHERE id = {player}");
        string hash = Secret.Hash(call["token"]);
        // The account is written again too, in case another zone login has marked this row as
        // Elsewhere since Of read it. The login that gets the lock last wins.
        call.Store.Run($"UPDATE logins SET account = {call.Account}, player = {player} WHERE token = {hash}");
        EndOthers(call, hash);
        var reply = new Reply
        {
            ["versionState"] = "open",
            ["userid"] = $"{player}",
            ["zone"] = zone.Id,
            ["download_last_count"] = Saves.DownloadsLeft(call, player),
            ["saved_at"] = call.Store.Number(
                $"SELECT coalesce(max(made), 0) FROM saves WHERE player = {player}"
            ),
            ["register_time"] = call.Store.Number($"SELECT registered FROM players WHERE id = {player}"),
            ["serverStartat"] = Zones.Opened(call, zone.Id),
            ["regionStartat"] = Zones.FirstOpened(call),
            ["open_hunting"] = call.Settings.Switches.GetValueOrDefault("open_hunting", ""),
            ["new_account"] = isNew ? "true" : "false",
            ["ip_region"] = call.Settings.Region,
        };
        Testers.TellRefund(call, reply);
        return reply;
    }

    public static Reply NoteAdult(Call call)
    {
        // A value other than 0 or 1 refuses the request before anything is written.
        call.Store.Run(
            $"UPDATE accounts SET is_adult = {call.Number("adult", least: 0, most: 1)} WHERE id = {call.Account}"
        );
        return Reply.Ok();
    }

    private static long Register(Call call, Zone zone)
    {
        // The player starts with the highest id of the notices as heard, not with 0.
        long id = call.Store.NextNumber("player", call.Settings.FirstPlayer),
            heard = call.Store.Number($"SELECT max(id) FROM notices");
        call.Store.Run(
            $"""
            INSERT INTO players(id, account, zone, name, level, registered, seen, downloads, downloads_week, heard)
            VALUES({id}, {call.Account}, {zone.Id}, {""}, 1, {call.Now}, {call.Now}, 0, 0, {heard})
            """
        );
        return id;
    }
}
