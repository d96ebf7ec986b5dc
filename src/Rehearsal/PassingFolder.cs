namespace EmberWilds.Rehearsal;

/// <summary>Temporary folders for saves. Where the system has a folder in memory, they are made there, so that no save waits for a disk.</summary>
public static class PassingFolder
{
    private static readonly string Root = Directory.Exists("/dev/shm") ? "/dev/shm" : Path.GetTempPath();

    /// <summary>Creates a folder, which the caller deletes.</summary>
    public static string Make() =>
        Directory.CreateDirectory(Path.Combine(Root, "save-" + Path.GetRandomFileName())).FullName;

    /// <summary>Returns the contents of all files in a folder, by their relative paths. It can also read a database that is open.</summary>
    public static Dictionary<string, byte[]> Read(string folder) =>
        Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file), ReadShared);

    /// <summary>Reads a file even while a database has it open.</summary>
    public static byte[] ReadShared(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] content = new byte[stream.Length];
        stream.ReadExactly(content);
        return content;
    }

    /// <summary>Writes files into a folder, by their relative paths.</summary>
    public static void Write(string folder, Dictionary<string, byte[]> files)
    {
        foreach (var (name, content) in files)
        {
            string file = Path.Combine(folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, content);
        }
    }

    public static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string folder in Directory.EnumerateDirectories(from))
            Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
        foreach (string file in Directory.EnumerateFiles(from))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)), overwrite: true);
    }
}
