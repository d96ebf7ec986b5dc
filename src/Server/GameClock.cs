using EmberWilds.Server.Store;
using Engine;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Server;

/// <summary>
/// Says what time it is, for the server and for every game that plays on it. That is the machine's time, but never an earlier one than
/// was told before: whatever has begun, ended or been given by the calendar stays so when the machine's clock is wrong for a while.
/// </summary>
public sealed class GameClock
{
    private const string Told = "time told",
        Machine = "machine's time then";

    /// <summary>No right clock says an earlier time, for the game is younger. A machine that does is wrong, even when no other time has been told yet.</summary>
    public static readonly DateTimeOffset GameBegan = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>While the machine is less than this behind the time that was told, the server waits for it to catch up. When more than this seems to have passed meanwhile, somebody has set its clock right.</summary>
    private static readonly TimeSpan SoonCaughtUp = TimeSpan.FromDays(7);

    /// <summary>On a machine that is further behind, no more time than this passes at once, since its clock may have been set.</summary>
    private static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(30);

    private readonly TimeProvider _machine;
    private readonly Lock _lock = new();
    private DateTimeOffset _time,
        _machineTime;
    private long _notedMinute;

    /// <param name="told">The last time that was told before this start; the default when there was none.</param>
    /// <param name="machineThen">What the machine's clock said at that moment.</param>
    public GameClock(
        TimeProvider machine,
        DateTimeOffset told = default,
        DateTimeOffset machineThen = default
    ) => (_machine, _time, _machineTime) = (machine, told, machineThen);

    /// <summary>Goes on from the time that <see cref="Note"/> has written, but no earlier than the zones' opening. In a database without players the machine's time is taken.</summary>
    public static GameClock Load(Session store, TimeProvider machine)
    {
        if (!store.Any($"SELECT 1 FROM players"))
            return new(machine);
        long told = Math.Max(Find(store, Told), store.Number($"SELECT max(opened) FROM zones"));
        return new(
            machine,
            DateTimeOffset.FromUnixTimeSeconds(told),
            DateTimeOffset.FromUnixTimeSeconds(Find(store, Machine))
        );
    }

    private static long Find(Session store, string name) =>
        store.Number($"SELECT last FROM series WHERE name = {name}");

    /// <summary>The last time that a server's database holds, read while no server has it open. It is the default when the file says nothing.</summary>
    public static DateTime LastTold(string file)
    {
        StoreLog.PutStrangeAside(file);
        try
        {
            using var database = new SqliteConnection($"Data Source={file};Mode=ReadOnly;Pooling=False");
            database.Open();
            using var command = database.CreateCommand();
            command.CommandText = $"SELECT last FROM series WHERE name = '{Told}'";
            return command.ExecuteScalar() is long told ? DateTime.UnixEpoch.AddSeconds(told) : default;
        }
        catch (SqliteException)
        {
            return default; // the database is missing or damaged, which its server will report
        }
    }

    /// <summary>The time now, in whole seconds since 1970.</summary>
    /// <remarks>
    /// While the machine is behind what was told, time goes on from what was told, at half its pace, until the machine has caught up.
    /// When the machine is years behind, nobody can wait for that, so time goes on at its full pace.
    /// </remarks>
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

    /// <summary>Writes the time into the database once a minute, so that the next start knows it.</summary>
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

    /// <summary>Moves the first days of zones and players that began while the clock was years behind, now that it is right. Otherwise their first weeks would be over at once.</summary>
    private static void MoveFirstDays(Session store, long seconds, long began)
    {
        store.Run($"UPDATE zones SET opened = opened + {seconds} WHERE opened < {began}");
        store.Run($"UPDATE players SET registered = registered + {seconds} WHERE registered < {began}");
        store.Run($"UPDATE accounts SET registered = registered + {seconds} WHERE registered < {began}");
    }
}
