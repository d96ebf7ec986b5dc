/*
 * Starts the game again and again on one save folder, kills it at a random moment and checks that
 * the next life finds the account whole. Play makes the account, then KillAgainAndAgain calls Live
 * for each kill. Live returns the diary entries of that life, and Faults compares the end of one
 * life with the start of the next and with the server's books. Faults are counted and written to
 * the results, and Play succeeds only if there are none.
 */
using System.Diagnostics;
using System.Text.Json;
using EmberWilds;
using EmberWilds.Rehearsal;
using EmberWilds.Server;

namespace Play;

/// <summary>Kills the program while it claims, buys and fights.</summary>
internal sealed class Killings(PlayOptions options, TextWriter results) : IDisposable
{
    private const int FirstMail = 100,
        MailsForAKill = 3,
        EntriesBeforeAKill = 3,
        MostLines = 40;

    /// <summary>On average, one of this many kills comes in the first seconds, while the game starts.</summary>
    private const int EarlyKills = 8;
    private const double LongestStart = 3,
        LongestLife = 3,
        LongestDeed = 0.5;

    private const string Box = ItemKey.RedCoreBox;

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2),
        Glance = TimeSpan.FromMilliseconds(5);

    private readonly string _folder = Directory.CreateTempSubdirectory("kills-").FullName;
    private readonly Random _random = new(options.Seed);
    private readonly Dictionary<string, int> _killedWhile = [];
    /// <summary>
    /// Keyed by mail or order, so one that stays pending over several kills counts once.
    /// </summary>
    private readonly HashSet<string> _cutOff = [];
    private int _faults;

    private string DiaryFile => Path.Combine(_folder, "diary");

    /// <summary>True if nothing was wrong.</summary>
    public bool Play()
    {
        var time = Stopwatch.StartNew();
        MakeAccount();
        try
        {
            KillAgainAndAgain();
        }
        catch (RehearsalException failure)
        {
            // A failure thrown by the rehearsal, such as a game that ended by itself, counts as
            // one fault and stops the remaining kills, but the summary is still written.
            Report(failure.Message);
        }
        int kills = _killedWhile.Values.Sum();
        results.WriteLine(
            string.Join(", ", _killedWhile.Select(times => $"{times.Value} while he {times.Key}"))
        );
        results.WriteLine(
            $"{_cutOff.Count} claims and purchases were cut off between the game and its server"
        );
        results.WriteLine($"{kills} kills, {_faults} faults, {time.Elapsed.TotalSeconds:0} s");
        return _faults == 0;
    }

    private void KillAgainAndAgain()
    {
        Diary.Entry[] last = [];
        string deed = "";
        for (int kill = 1; kill <= options.Times; kill++)
        {
            // Read before Live starts the next game, so the books show what the server had given
            // out when the previous life was cut off.
            var server = ServerBooks.Read(Path.Combine(_folder, "server", "server.db"));
            var life = Live();
            if (life.Count > 0)
            {
                foreach (string fault in last.Length > 0 ? Faults(last, life[0].Account, server) : [])
                    Report($"killed while he {deed}: {fault}");
                // The last two entries are kept because the kill may fall between a diary entry
                // and the save it describes. A life without entries leaves them as they are, so
                // the next life is still measured against the last known account.
                last = [.. life.TakeLast(2)];
            }
            deed = life.Count > 0 ? life[^1].Deed : "starts";
            _killedWhile[deed] = _killedWhile.GetValueOrDefault(deed) + 1;
        }
    }

    private void Report(string fault)
    {
        _faults++;
        results.WriteLine(fault);
    }

    private void MakeAccount()
    {
        // Makes three mails for each kill, each with exactly one box, which lets Faults count
        // boxes against claimed mails. With 10 kills the ids run from 100 to 129.
        var mails = Enumerable
            .Range(FirstMail, options.Times * MailsForAKill)
            .Select(id => new Mail(id, $"补给{id}", "请查收。", [new(Box, 1), new(ItemKey.Stamina, 20)]));
        File.WriteAllText(
            Path.Combine(_folder, "server.json"),
            JsonSerializer.Serialize(new { mails }, JsonSerializerOptions.Web)
        );
        new Session(
            new SessionSetup
            {
                Account = Account.Mid with { Gold = 200_000 },
                Date = DateTime.UtcNow.AddHours(8), // the game's calendar
                Seed = options.Seed,
                SaveFolder = _folder,
            }
        ).Dispose();
    }

    private List<Diary.Entry> Live()
    {
        // Leaves only entries of the coming life, so the first one shows the account as it was
        // loaded.
        File.Delete(DiaryFile);
        bool diesEarly = _random.Next(EarlyKills) == 0;
        // Writing an entry takes longer than a frame of the game. If the diary never rested, most kills
        // would hit the writing
        double diaryRestSeconds = diesEarly ? 0 : _random.NextDouble() * LongestLife;
        using var game = new KilledGame(_folder, DiaryFile, diaryRestSeconds, _random.Next());
        if (diesEarly)
            Thread.Sleep(TimeSpan.FromSeconds(_random.NextDouble() * LongestStart));
        else
        {
            // Waits for three entries, but no longer than two minutes. If the game ends meanwhile,
            // the loop stops and Kill below throws.
            var waited = Stopwatch.StartNew();
            while (
                !game.HasEnded
                && waited.Elapsed < Patience
                && Diary.Read(DiaryFile).Count() < EntriesBeforeAKill
            )
                Thread.Sleep(Glance);
            // The product of two random numbers favours short waits: 0.125 s on average and always
            // below 0.5 s.
            Thread.Sleep(TimeSpan.FromSeconds(_random.NextDouble() * _random.NextDouble() * LongestDeed));
        }
        game.Kill();
        return [.. Diary.Read(DiaryFile)];
    }

    private IEnumerable<string> Faults(
        Diary.Entry[] last,
        IReadOnlyDictionary<string, string> now,
        ServerBooks server
    )
    {
        // The account may match either of the last entries, so only the one with the fewest
        // changes is held against it. The caller must pass at least one entry.
        var changes = last.Select(entry =>
                Snapshot.Changes(entry.Account, now).Where(change => !IsWayHome(entry, change)).ToList()
            )
            .MinBy(changes => changes.Count)!;
        if (changes.Count > 0)
            yield return $"he comes back with another account:\n    {string.Join("\n    ", changes.Take(MostLines))}";

        string[] paid = Belongings.List(Belongings.MailsPaid, now);
        string[] pending = [.. server.Mails.Except(paid)]; // the server has given them out, and he can still claim them
        int boxes = Belongings.CountOf(Box, now);
        // One claim at most may hang between server and game. Five claimed mails, five boxes and
        // one pending mail are fine; a sixth box is a fault, and so is a mail listed twice among
        // the five.
        if (pending.Length > 1 || boxes != paid.Length || boxes != paid.Distinct().Count())
            yield return $"{paid.Length} mails are claimed and {pending.Length} on their way, and have brought {boxes} boxes";

        string[] open = Belongings.List(Belongings.OpenOrders, now);
        // Orders still open in the account are left out of the sum. With orders of 6 and 30, the
        // second still open, 6 must be booked.
        long booked = long.Parse(now["SysObj.playerChargeNum"]),
            due = server.Orders.Where(order => !open.Contains(order.Key)).Sum(order => order.Value);
        if (booked != due)
            yield return $"he has had goods for {booked} yuan, and has paid {due} besides what is still to come";
        // As this is an iterator, the line runs only when the caller has gone through all faults.
        _cutOff.UnionWith([.. pending, .. open]);
    }

    /// <summary>Whether the change only belongs to a journey home.</summary>
    private static bool IsWayHome(Diary.Entry entry, string change) =>
        entry.Deed == BusyPlayer.ComesIn
        && (
            change.StartsWith("PlayerObj.cur_map_id", StringComparison.Ordinal)
            || change.StartsWith("PlayerObj.curDifficult", StringComparison.Ordinal)
        );

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
