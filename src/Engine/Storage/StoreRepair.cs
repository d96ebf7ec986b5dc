using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Replaces a damaged store by a new one with everything that can still be read. The damaged file is kept beside it.</summary>
internal static class StoreRepair
{
    private const int Busy = 5,
        Locked = 6,
        ReadOnly = 8,
        Full = 13,
        CannotOpen = 14;

    /// <summary>
    /// Whether the file is damaged. False if it is only in use or closed to the user, or if the disk is full.
    /// </summary>
    public static bool IsDamage(Exception error, string path) =>
        error switch
        {
            SqliteException { SqliteErrorCode: Busy or Locked or Full or CannotOpen } => false,
            SqliteException { SqliteErrorCode: ReadOnly } => MayWrite(path), // the disk allows writing, so the fault lies in the file
            SqliteException or InvalidDataException => true,
            _ => false,
        };

    public static bool MayWrite(string path)
    {
        try
        {
            using var file = File.Open(path, FileMode.Open, FileAccess.ReadWrite);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>
    /// The old file stays in its place until the new one is complete, so nothing is lost when the disk is full or the
    /// power fails.
    /// </summary>
    /// <exception cref="IOException">There is no room for the new file.</exception>
    public static void Replace(string path, string fault)
    {
        var store = new DamagedStore(StoreLog.PlaceOf(path));
        var entries = store.Entries;
        string before = entries.GetValueOrDefault(Preferences.DamageKey)?.ToString() ?? "";
        var damage = new StoredText();
        damage.Set(Preferences.AddToDamageNote(before, store.Spoilt));
        entries[Preferences.DamageKey] = damage;

        Write(Draft(path), entries);

        string aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        File.Move(path, aside, overwrite: true);
        if (File.Exists(path + "-wal"))
            File.Move(path + "-wal", aside + "-wal", overwrite: true);
        Finish(path);
        Log.Error(
            $"{path} is damaged ({fault}); it is kept as {aside}. {entries.Count - 1} entries go on, of which these are spoilt: {string.Join(", ", store.Spoilt)}"
        );
    }

    private static void Write(string draft, Dictionary<string, StoredText> entries)
    {
        Delete(draft);
        try
        {
            using (var file = new StoreFile(draft, readInto: []))
                file.Commit([.. entries.Keys], entries);
            if (File.Exists(draft + "-wal"))
                throw new IOException($"{draft} isn't whole: its last changes have no room");
        }
        catch
        {
            Delete(draft);
            throw;
        }

        static void Delete(string file)
        {
            File.Delete(file);
            File.Delete(file + "-wal");
        }
    }

    /// <summary>
    /// Puts the new file in the place of the old one, which was moved away. Each start calls this, too, since a power
    /// cut may have prevented it. The old file's log is deleted first. Otherwise the driver would add its changes to
    /// the new file.
    /// </summary>
    public static void Finish(string path)
    {
        if (File.Exists(path) || !File.Exists(Draft(path)))
            return;
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        File.Move(Draft(path), path);
    }

    private static string Draft(string path) => path + ".repaired";
}
