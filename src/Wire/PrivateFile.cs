using System.Runtime.InteropServices;

namespace EmberWilds.Wire;

/// <summary>Reads and makes files that only their user may read.</summary>
public static class PrivateFile
{
    private const int MostBytes = 64 * 1024;

    /// <summary>A file that <paramref name="read"/> can't use is renamed, and a new one takes its place.</summary>
    /// <param name="isShared">Whether others have copies of the file. If so, a damaged file is never replaced.</param>
    public static T Load<T>(
        string path,
        Func<IEnumerable<string>> make,
        Func<string[], T?> read,
        bool isShared = false
    )
        where T : class
    {
        while (true)
        {
            if (!File.Exists(path))
                MakeOnce(path, make());
            if (read(LinesOf(path)) is { } whole)
                return whole;
            if (isShared)
                throw new InvalidDataException(
                    $"{path} is damaged. Put a player's copy in its place, or delete it and give every player the new one"
                );
            Console.Error.WriteLine(
                $"{path} is damaged; it is kept as {path}.damaged, and a new one takes its place"
            );
            File.Move(path, path + ".damaged", overwrite: true);
        }
    }

    private static string[] LinesOf(string path)
    {
        try
        {
            using var text = new StreamReader(SmallFile.Read(path, MostBytes));
            var lines = new List<string>();
            while (text.ReadLine() is { } line)
                lines.Add(line);
            return [.. lines];
        }
        catch (InvalidDataException)
        {
            return [];
        }
    }

    /// <summary>Makes the whole file at once, so that two programs that start together both use the one that was made first.</summary>
    private static void MakeOnce(string path, IEnumerable<string> lines)
    {
        string folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        string draft = Path.Combine(folder, Path.GetRandomFileName());
        var mine = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            mine.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using (var file = new FileStream(draft, mine))
            {
                file.Write(System.Text.Encoding.UTF8.GetBytes(string.Join('\n', lines) + "\n"));
                file.Flush(flushToDisk: true); // so that a power cut leaves no empty file
            }
            // Outside Windows, File.Move first looks whether the target exists and then moves, so it can overwrite a file that was
            // made in between. A link never overwrites a file.
            if (OperatingSystem.IsWindows() || (Link(draft, path) != 0 && !File.Exists(path)))
                File.Move(draft, path, overwrite: false);
        }
        catch (IOException) when (File.Exists(path)) { }
        finally
        {
            File.Delete(draft);
        }
    }

    [DllImport("libc", EntryPoint = "link")]
    private static extern int Link(string existing, string added);
}
