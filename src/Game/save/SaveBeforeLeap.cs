using System.Globalization;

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
        string note = Path.Combine(folder, Place, Note);
        if (!File.Exists(note))
            return null;
        var times = File.ReadLines(note)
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

    private void Keep()
    {
        Copy(folder, Kept);
        File.WriteAllLines(Path.Combine(Kept, Note), [$"{From:O}", $"{To:O}"]);
        Log.Note($"the clock has leapt from {From:O} to {To:O}; the save of before is kept in {Kept}");
    }

    public PlayedSave PlayedIn(string slot)
    {
        using var store = new Preferences(Path.Combine(Kept, "player.db"));
        return SaveUtil.Played(key => store.Get(slot + key));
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

    /// <summary>The databases of the game and of its server, with their latest changes, which stand in files of their own. On a full disk nothing is replaced.</summary>
    private static void Copy(string from, string to)
    {
        const string Draft = ".new";
        string[] databases = ["player.db", Path.Combine("server", "server.db")],
            files = [.. databases, .. databases.Select(LatestOf)],
            found = [.. files.Where(file => File.Exists(Path.Combine(from, file)))];
        Directory.CreateDirectory(Path.Combine(to, "server"));
        foreach (string file in found)
            File.Copy(Path.Combine(from, file), Path.Combine(to, file + Draft), overwrite: true);
        foreach (string database in databases)
        {
            File.Delete(Path.Combine(to, LatestOf(database))); // or they would be written into the other file
            File.Delete(Path.Combine(to, database + "-shm"));
        }
        foreach (string file in found)
            File.Move(Path.Combine(to, file + Draft), Path.Combine(to, file), overwrite: true);
    }

    private static string LatestOf(string database) => database + "-wal";
}
