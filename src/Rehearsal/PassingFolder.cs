/*
 * Makes temporary folders for saves, and moves whole folders about, either on disk with Copy or
 * through memory with Read and Write. Read keys each file by its path relative to the folder,
 * which Write joins to its target folder.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Makes and copies temporary folders.</summary>
public static class PassingFolder
{
    /// <summary>
    /// On Linux /dev/shm lies in memory, which spares the disk.
    /// </summary>
    private static readonly string Root = Directory.Exists("/dev/shm") ? "/dev/shm" : Path.GetTempPath();

    public static string Make() =>
        Directory.CreateDirectory(Path.Combine(Root, "save-" + Path.GetRandomFileName())).FullName;

    /// <summary>Also reads a database that is open.</summary>
    public static Dictionary<string, byte[]> Read(string folder) =>
        Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file), ReadShared);

    public static byte[] ReadShared(string file)
    {
        // Sharing for writing lets this open a file that another handle still writes to;
        // File.ReadAllBytes shares only for reading.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] content = new byte[stream.Length];
        stream.ReadExactly(content);
        return content;
    }

    public static void Write(string folder, Dictionary<string, byte[]> files)
    {
        foreach (var (name, content) in files)
        {
            string file = Path.Combine(folder, name);
            // A name can contain subfolders, which WriteAllBytes wouldn't create.
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, content);
        }
    }

    public static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        // The target must not lie inside the source, or the copy would descend into itself without
        // end.
        foreach (string folder in Directory.EnumerateDirectories(from))
            Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
        foreach (string file in Directory.EnumerateFiles(from))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
    }
}
