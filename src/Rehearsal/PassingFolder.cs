namespace EmberWilds.Rehearsal;

/// <summary>Folders for saves that nobody keeps: in memory where the system has such a place, so that no login waits for a disk.</summary>
public static class PassingFolder
{
    private static readonly string Root = Directory.Exists("/dev/shm") ? "/dev/shm" : Path.GetTempPath();

    /// <summary>The caller deletes it.</summary>
    public static string Make() =>
        Directory.CreateDirectory(Path.Combine(Root, "save-" + Path.GetRandomFileName())).FullName;

    public static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string folder in Directory.EnumerateDirectories(from))
            Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
        foreach (string file in Directory.EnumerateFiles(from))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
    }
}
