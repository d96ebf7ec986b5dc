using System.Globalization;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>
/// The whole save and its server, as they were before the machine's clock leapt ahead by a month or more. Most often the player was
/// away. If the clock was wrong, it comes back some day, and the title asks with which of the two he goes on.
/// </summary>
/// <param name="folder">Of the game's own save.</param>
/// <param name="From">When it was last played before the leap.</param>
/// <param name="To">What the clock said next.</param>
public sealed record SaveBeforeLeap(string folder, DateTime From, DateTime To)
{
    private const string Place = "before-leap",
        PlaceOfReplaced = "after-leap",
        Note = "leap.txt";

    private static readonly TimeSpan LeastLeap = TimeSpan.FromDays(28), // the shortest month: the clock may be set one too far
        Doubt = TimeSpan.FromDays(1);

    /// <summary>The title asks about it; null = the clock has not come back.</summary>
    public static SaveBeforeLeap? Offered;

    private string Kept => Path.Combine(folder, Place);
    private bool _isWanted;

    /// <summary>Before anything opens the save: keeps it when the clock has leapt, and finds the one that may be wanted when it has come back.</summary>
    /// <param name="lastTold">What time the game's server has told last; only asked after a leap of the files' own dates.</param>
    public static SaveBeforeLeap? Look(string folder, DateTime now, Func<DateTime> lastTold)
    {
        var save = new FileInfo(Path.Combine(folder, "player.db"));
        if (!save.Exists)
            return null;
        if (Read(folder) is { } leap && now >= leap.From && now + Doubt < leap.To)
            return leap;
        if (now - save.LastWriteTimeUtc >= LeastLeap && lastTold() is var last && now - last >= LeastLeap)
            new SaveBeforeLeap(
                folder,
                last > save.LastWriteTimeUtc ? last : save.LastWriteTimeUtc,
                now
            ).Keep();
        return null;
    }

    private static SaveBeforeLeap? Read(string folder)
    {
        const int Longest = 1024;
        string note = Path.Combine(folder, Place, Note);
        if (!File.Exists(note))
            return null;
        using var text = new StreamReader(SmallFile.Read(note, Longest));
        var times = text.ReadToEnd()
            .Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line =>
                DateTime.TryParse(
                    line,
                    CultureInfo.InvariantCulture,
                    DateTimeStyles.RoundtripKind,
                    out var time
                )
                    ? time
                    : default
            )
            .ToList();
        return times is [var from, var to] ? new(folder, from, to) : null;
    }

    /// <summary>Without room for it the game goes on as it is: a full disk would stop it.</summary>
    private void Keep()
    {
        if (!HasRoom())
        {
            Log.Warn(
                $"the clock has leapt from {From:O} to {To:O}, and the disk has no room to keep the save of before"
            );
            return;
        }
        Copy(folder, Kept);
        File.WriteAllLines(Path.Combine(Kept, Note), [$"{From:O}", $"{To:O}"]);
        Log.Note($"the clock has leapt from {From:O} to {To:O}; the save of before is kept in {Kept}");
    }

    private bool HasRoom()
    {
        const long RoomToPlay = 64 << 20;
        DeleteDrafts(Kept); // a version that looked for no room has left them
        long needed = FilesIn(folder).Sum(file => new FileInfo(Path.Combine(folder, file)).Length);
        string disk = OperatingSystem.IsWindows() ? Path.GetPathRoot(Path.GetFullPath(folder))! : folder;
        return new DriveInfo(disk).AvailableFreeSpace > needed + RoomToPlay;
    }

    private Preferences Open() => new(Path.Combine(Kept, "player.db"));

    /// <summary>What a slot held then.</summary>
    public Dictionary<string, string> RecordsOf(string slot)
    {
        using var store = Open();
        return SaveUtil.RecordsOf(slot, store);
    }

    /// <summary>The player will find there what he has now.</summary>
    public void TakeAlong(Dictionary<string, string> records, long playedAt)
    {
        using var store = Open();
        store.ChangeAllOrNothing(() => StoredSaves.KeepIn(store, records, playedAt));
    }

    /// <summary>The player goes on with it once the game has ended.</summary>
    public void TakeBack() => _isWanted = true;

    /// <summary>He stays with what he has. It is kept all the same.</summary>
    public void StopAsking() => File.Delete(Path.Combine(Kept, Note));

    /// <summary>When nothing has the save open any more: puts it back, if he wants it, and keeps the other one.</summary>
    public void End()
    {
        if (!_isWanted)
            return;
        try
        {
            Copy(folder, Path.Combine(folder, PlaceOfReplaced));
            Copy(Kept, folder);
            StopAsking();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("the save of before the clock's leap can't be put back", error); // the next start asks again
        }
    }

    private static readonly string[] Databases = ["player.db", Path.Combine("server", "server.db")];
    private const string Draft = ".new";

    /// <summary>The databases of the game and of its server, with their latest changes, which stand in files of their own.</summary>
    private static string[] FilesIn(string folder) =>
        [
            .. Databases
                .Concat(Databases.Select(LatestOf))
                .Where(file => File.Exists(Path.Combine(folder, file))),
        ];

    /// <summary>On a full disk nothing is replaced, and nothing half-written stays.</summary>
    private static void Copy(string from, string to)
    {
        string[] found = FilesIn(from);
        Directory.CreateDirectory(Path.Combine(to, "server"));
        try
        {
            foreach (string file in found)
                File.Copy(Path.Combine(from, file), Path.Combine(to, file + Draft), overwrite: true);
            foreach (string database in Databases)
            {
                File.Delete(Path.Combine(to, LatestOf(database))); // or they would be written into the other file
                File.Delete(Path.Combine(to, database + "-shm"));
            }
            foreach (string file in found)
                File.Move(Path.Combine(to, file + Draft), Path.Combine(to, file), overwrite: true);
        }
        finally
        {
            DeleteDrafts(to);
        }
    }

    private static void DeleteDrafts(string folder)
    {
        foreach (string file in Databases.Concat(Databases.Select(LatestOf)))
            if (Directory.Exists(Path.GetDirectoryName(Path.Combine(folder, file))))
                File.Delete(Path.Combine(folder, file + Draft));
    }

    private static string LatestOf(string database) => database + "-wal";
}
