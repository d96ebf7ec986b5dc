using System.Globalization;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>
/// A copy of the save, and of the database of the game's own server, from before the machine's clock jumped ahead by a
/// month or more. If the clock was wrong and is set back, the title screen asks the player with which of the two saves
/// he goes on.
/// </summary>
/// <param name="From">When the save was last played before the leap.</param>
/// <param name="To">What the clock said after the leap.</param>
public sealed record SaveBeforeLeap(string folder, DateTime From, DateTime To)
{
    private const string Place = "before-leap",
        PlaceOfReplaced = "after-leap",
        Note = "leap.txt";

    private static readonly TimeSpan LeastLeap = TimeSpan.FromDays(28), // the shortest month, since somebody may set the clock one month too far
        Doubt = TimeSpan.FromDays(1);

    /// <summary>The kept save that the title screen offers to the player; null unless the clock was set back.</summary>
    public static SaveBeforeLeap? Offered;

    private string Kept => Path.Combine(folder, Place);
    private bool _isWanted;

    /// <summary>Keeps the save when the clock has leapt, and returns the kept one when the clock has come back. Has to run before anything opens the save.</summary>
    /// <param name="lastTold">Reads the time that the game's server told last.</param>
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
        string note = Path.Combine(folder, Place, Note);
        if (!File.Exists(note))
            return null;
        var times = TextOf(note)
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

    private static string TextOf(string note)
    {
        const int Longest = 1024;
        try
        {
            using var text = new StreamReader(SmallFile.Read(note, Longest));
            return text.ReadToEnd();
        }
        catch (InvalidDataException)
        {
            return ""; // a damaged note, which is far too long
        }
    }

    private void Keep()
    {
        DeleteDrafts(Kept); // an older version, which didn't check for room, may have left them
        if (!HasRoom())
        {
            Log.Warn(
                $"the clock has leapt from {From:O} to {To:O}, and the disk has no room to keep the earlier save"
            );
            return;
        }
        Copy(folder, Kept);
        File.WriteAllLines(Path.Combine(Kept, Note), [$"{From:O}", $"{To:O}"]);
        Log.Note($"the clock has leapt from {From:O} to {To:O}; the earlier save is kept in {Kept}");
    }

    private bool HasRoom()
    {
        const long RoomToPlay = 64 << 20;
        long needed = FilesIn(folder).Sum(file => new FileInfo(Path.Combine(folder, file)).Length);
        string disk = OperatingSystem.IsWindows() ? Path.GetPathRoot(Path.GetFullPath(folder))! : folder;
        return new DriveInfo(disk).AvailableFreeSpace > needed + RoomToPlay;
    }

    private Preferences Open() => new(Path.Combine(Kept, "player.db"));

    public Dictionary<string, string> RecordsOf(string slot)
    {
        using var store = Open();
        return SaveUtil.RecordsOf(slot, store);
    }

    /// <summary>
    /// Adds the present save to the stored saves of the kept one, so that the player can still choose it after going back.
    /// </summary>
    public void TakeAlong(Dictionary<string, string> records, long playedAt)
    {
        using var store = Open();
        store.ChangeAllOrNothing(() => StoredSaves.KeepIn(store, records, playedAt));
    }

    /// <summary>Notes that the player wants to go on with the kept save, which is put back once the game has ended.</summary>
    public void TakeBack() => _isWanted = true;

    /// <summary>Notes that the player stays with the save that he has.</summary>
    public void StopAsking() => File.Delete(Path.Combine(Kept, Note));

    /// <summary>Puts the kept save back if the player wants it, and keeps the other one. Has to run when nothing has the save open any more.</summary>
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
            Log.Error("the save from before the clock's leap can't be put back", error); // the next start asks again
        }
    }

    private static readonly string[] Databases = ["player.db", Path.Combine("server", "server.db")];
    private const string Draft = ".new";

    /// <summary>The databases of the game and of its server, and the files beside them that hold their latest changes.</summary>
    private static string[] FilesIn(string folder) =>
        [
            .. Databases
                .Concat(Databases.Select(LatestOf))
                .Where(file => File.Exists(Path.Combine(folder, file))),
        ];

    /// <summary>Copies a save's files. On a full disk nothing is replaced, and no half-written file stays.</summary>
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
                File.Delete(Path.Combine(to, LatestOf(database))); // otherwise the old changes would be written into the new database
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
