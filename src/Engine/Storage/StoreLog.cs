using System.Buffers.Binary;
using System.Security.Cryptography;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Engine;

/// <summary>
/// Finds out whether the log beside an SQLite file ("-wal") belongs to that file. When a game was cut off, its log
/// stays there. If somebody then copies an older save over the file, the driver would make a mixture of both.
/// </summary>
/// <remarks>
/// Each opening puts a new number into the file's first page, and only then changes anything else. Each commit writes
/// that page again, before all others, so the log always begins with that page.
/// </remarks>
internal sealed class StoreLog : IDisposable
{
    private const int HeadLength = 100,
        ChangesAt = 24,
        NumberAt = 60, // "user_version" in the file's head
        NumberBeforeAt = 68, // "application_id"
        FirstFrameAt = 32,
        FirstPageAt = FirstFrameAt + 24;

    private static ReadOnlySpan<byte> Beginning => "SQLite format 3\0"u8;

    private readonly SqliteConnection _file;
    private readonly sqlite3_stmt _read;
    private sqlite3_stmt? _repeat;
    private int _number;

    /// <summary>Returns the path of the file itself when the given path is a link.</summary>
    public static string PlaceOf(string path) =>
        File.Exists(path)
            ? new FileInfo(path).ResolveLinkTarget(returnFinalTarget: true)?.FullName ?? path
            : path;

    /// <summary>Has to be called before anything opens the file.</summary>
    public static void PutStrangeAside(string path)
    {
        string place = PlaceOf(path),
            log = place + "-wal";
        try
        {
            if (
                !File.Exists(place)
                || !File.Exists(log)
                || IsOwn(HeadOf(place, at: 0), HeadOf(log, FirstPageAt), HeadOf(log, FirstFrameAt))
            )
                return;
            File.Move(log, log + ".left", overwrite: true);
            File.Delete(place + "-shm");
            Console.Error.WriteLine($"{log} belongs to another file; it is kept as {log}.left");
        }
        catch (UnauthorizedAccessException) { } // the code that opens the file next says what is wrong
    }

    private static bool IsOwn(byte[] file, byte[] firstPage, byte[] frame)
    {
        if (!file.AsSpan().StartsWith(Beginning) || !firstPage.AsSpan().StartsWith(Beginning))
            return true; // one of the two is damaged, and the code that opens them finds out
        if (NumberIn(frame, at: 0) != 1)
            return true; // an older version or another program has written the log, without a number
        int number = NumberIn(file, NumberAt);
        // A backup that "VACUUM" has made holds the number of its original
        bool isBackup = number != 0 && NumberIn(file, ChangesAt) == 1;
        return !isBackup
            && (number == NumberIn(firstPage, NumberAt) || number == NumberIn(firstPage, NumberBeforeAt));
    }

    private static byte[] HeadOf(string path, int at)
    {
        byte[] head = new byte[HeadLength];
        using var file = new FileStream(
            path,
            FileMode.Open,
            FileAccess.Read,
            FileShare.ReadWrite | FileShare.Delete
        );
        file.Position = at;
        file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        return head;
    }

    private static int NumberIn(byte[] head, int at) => BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(at));

    /// <summary>Gives the file a new number.</summary>
    public StoreLog(SqliteConnection file)
    {
        _file = file;
        _read = Prepare("PRAGMA user_version");
        try
        {
            if (!WriteBack())
                return; // another program reads the file, so it keeps its number
            int before = Number(),
                next = RandomNumberGenerator.GetInt32(1, int.MaxValue);
            Run($"BEGIN IMMEDIATE; PRAGMA application_id = {before}; PRAGMA user_version = {next}; COMMIT");
            if (WriteBack())
                Run($"PRAGMA application_id = {next}");
        }
        catch (SqliteException) // a full disk, or one that can't be written: the file keeps its number
        {
            if (raw.sqlite3_get_autocommit(file.Handle) == 0)
                Run("ROLLBACK");
        }
    }

    /// <summary>Has to be called in each transaction that changes something.</summary>
    public void Repeat()
    {
        if (Number() is var number && (_repeat == null || number != _number))
        {
            _repeat?.Dispose();
            _repeat = Prepare($"PRAGMA user_version = {_number = number}");
        }
        raw.sqlite3_step(_repeat);
        SqliteException.ThrowExceptionForRC(raw.sqlite3_reset(_repeat), _file.Handle);
    }

    private int Number()
    {
        raw.sqlite3_step(_read);
        int number = raw.sqlite3_column_int(_read, 0);
        raw.sqlite3_reset(_read);
        return number;
    }

    /// <summary>Moves the log's changes into the file. Returns false when another program reads the file.</summary>
    private bool WriteBack()
    {
        using var command = _file.CreateCommand();
        command.CommandText = "PRAGMA wal_checkpoint(TRUNCATE)";
        return command.ExecuteScalar() is 0L;
    }

    private void Run(string text)
    {
        using var command = _file.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    private sqlite3_stmt Prepare(string text)
    {
        SqliteException.ThrowExceptionForRC(
            raw.sqlite3_prepare_v2(_file.Handle, text, out var statement),
            _file.Handle
        );
        return statement;
    }

    public void Dispose()
    {
        _read.Dispose();
        _repeat?.Dispose();
    }
}
