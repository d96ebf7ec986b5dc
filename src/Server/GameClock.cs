using EmberWilds.Server.Store;
using Engine;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Server;

/// <summary>
/// Tells the time, to the server and to every game that plays on it. It is the machine's time, but never earlier than a
/// time that was told before.
/// </summary>
public sealed class GameClock
{
    private const string Told = "time told",
        Machine = "machine's time then";

    /// <summary>The beginning of the year in which the game was made.</summary>
    public static readonly DateTimeOffset GameBegan = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// While the machine's clock is behind the last told time by less than this, the server's time passes at half its
    /// pace until the clock has caught up.
    /// </summary>
    private static readonly TimeSpan SoonCaughtUp = TimeSpan.FromDays(7);

    /// <summary>
    /// If the server was off and the machine's clock is behind by more than <see cref="SoonCaughtUp"/>, the server's time
    /// goes on by at most this much.
    /// </summary>
    private static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(30);

    private readonly TimeProvider _machine;
    private readonly Lock _lock = new();
    private DateTimeOffset _time,
        _machineTime;
    private long _notedMinute;

    /// <param name="told">The last time that was told before this start; the default when there was none.</param>
    /// <param name="machineThen">What the machine's clock showed when <paramref name="told"/> was told.</param>
    public GameClock(
        TimeProvider machine,
        DateTimeOffset told = default,
        DateTimeOffset machineThen = default
    ) => (_machine, _time, _machineTime) = (machine, told, machineThen);

    /// <summary>
    /// Goes on from the time that <see cref="Note"/> has written, but not from an earlier time than the zones' opening.
    /// </summary>
    public static GameClock Load(Session store, TimeProvider machine)
    {
        if (!store.Any($"SELECT 1 FROM players"))
            return new(machine);
        long told = Math.Max(Find(store, Told), store.Number($"SELECT max(opened) FROM zones"));
        return new(machine, TimeAt(told), TimeAt(Find(store, Machine)));
    }

    private static long Find(Session store, string name) =>
        store.Number($"SELECT last FROM series WHERE name = {name}");

    /// <summary>Returns the default for a number that is no time of the calendar.</summary>
    private static DateTimeOffset TimeAt(long seconds) =>
        seconds > 0 && seconds < DateTimeOffset.MaxValue.ToUnixTimeSeconds()
            ? DateTimeOffset.FromUnixTimeSeconds(seconds)
            : default;

    /// <summary>Reads the last told time from a server's file, which no server may have open; the default when the file holds none.</summary>
    public static DateTime LastTold(string file)
    {
        StoreLog.PutStrangeAside(file);
        try
        {
            using var database = new SqliteConnection($"Data Source={file};Mode=ReadOnly;Pooling=False");
            database.Open();
            using var transaction = database.BeginTransaction(deferred: true);
            var store = new Session(transaction, known: null);
            return Tables.FindStrange(store) == null ? TimeAt(Find(store, Told)).UtcDateTime : default;
        }
        catch (Exception error) when (error is SqliteException or NewerDatabaseException)
        {
            return default;
        }
    }

    /// <summary>When the machine's clock is behind the last told time, time goes on from the told time.</summary>
    public long Now()
    {
        lock (_lock)
        {
            var machineTime = _machine.GetUtcNow();
            var passed = machineTime - _machineTime;
            bool isWaitedFor = _time - machineTime < SoonCaughtUp;
            if (passed < TimeSpan.Zero || (isWaitedFor && passed > SoonCaughtUp))
                passed = TimeSpan.Zero;
            else if (isWaitedFor)
                passed /= 2;
            else if (passed > LongestAbsence)
                passed = LongestAbsence;
            var later = _time + passed;
            (_time, _machineTime) = (later > machineTime ? later : machineTime, machineTime);
            return _time.ToUnixTimeSeconds();
        }
    }

    /// <summary>Writes down the time for the next start of the server, at most once a minute.</summary>
    public void Note(Session store)
    {
        long time,
            machineTime;
        lock (_lock)
            (time, machineTime) = (_time.ToUnixTimeSeconds(), _machineTime.ToUnixTimeSeconds());
        if (time / 60 == _notedMinute)
            return;
        long last = Find(store, Told),
            began = GameBegan.ToUnixTimeSeconds();
        if (last > 0 && last < began && began <= time)
            MoveFirstDays(store, Calendar.Midnight(time) - Calendar.Midnight(last), began);
        store.PutSeriesAt(Told, time);
        store.PutSeriesAt(Machine, machineTime);
        _notedMinute = time / 60;
    }

    /// <summary>
    /// When a clock that was years behind is right again, also moves forward the dates on which zones opened and players
    /// registered. Otherwise their first weeks would be over at once.
    /// </summary>
    private static void MoveFirstDays(Session store, long seconds, long began)
    {
        store.Run($"UPDATE zones SET opened = opened + {seconds} WHERE opened < {began}");
        store.Run($"UPDATE players SET registered = registered + {seconds} WHERE registered < {began}");
        store.Run($"UPDATE accounts SET registered = registered + {seconds} WHERE registered < {began}");
    }
}
