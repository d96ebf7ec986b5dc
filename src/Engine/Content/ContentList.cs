using System.Globalization;

namespace Engine;

/// <summary>
/// All files that the content's build has made, with their sizes and sums. A download that broke off, a full disk or a
/// virus scanner may have left others.
/// </summary>
public static class ContentList
{
    public const string FileName = "Files.txt";

    /// <summary>Lists what lies in the folder, but for what its publisher adds, and notes whose names begin with a point.</summary>
    public static void Write(string folder) =>
        File.WriteAllLines(
            Path.Combine(folder, FileName),
            SizesIn(folder)
                .Where(file => IsBuilt(file.Key))
                .OrderBy(file => file.Key, StringComparer.Ordinal)
                .AsParallel()
                .AsOrdered()
                .Select(file => $"{file.Value} {SumOf(Path.Combine(folder, file.Key))} {file.Key}")
        );

    private static bool IsBuilt(string path) =>
        path[0] != '.'
        && path != FileName
        && (path.Contains('/') || Path.GetExtension(path) is not (".json" or ".pem"));

    /// <summary>The files that are missing or not as they were made, by their names in the folder.</summary>
    /// <param name="isRead">Says which files are read to their end; of the others only the size counts.</param>
    public static IReadOnlyList<string> FindDamaged(string folder, Func<string, bool> isRead)
    {
        string list = Path.Combine(folder, FileName);
        if (!File.Exists(list))
            return [FileName]; // or the whole folder is missing
        var sizes = SizesIn(folder);
        return
        [
            .. from line in File.ReadLines(list)
            let parts = line.Split(' ', count: 3)
            let path = parts[^1]
            where
                parts.Length < 3
                || !sizes.TryGetValue(path, out long size)
                || parts[0] != size.ToString(CultureInfo.InvariantCulture)
                || (isRead(path) && parts[1] != SumOf(Path.Combine(folder, path)))
            select path,
        ];
    }

    private static Dictionary<string, long> SizesIn(string folder)
    {
        int above = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)).Length + 1;
        return new DirectoryInfo(folder)
            .EnumerateFiles("*", SearchOption.AllDirectories)
            .ToDictionary(file => file.FullName[above..].Replace('\\', '/'), file => file.Length);
    }

    /// <summary>"" when the disk can't read it.</summary>
    private static string SumOf(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            byte[] part = new byte[1 << 16];
            uint sum = 0;
            while (file.ReadAtLeast(part, part.Length, throwOnEndOfStream: false) is > 0 and var length)
                sum = EntrySum.Add(sum, part.AsSpan(0, length));
            return sum.ToString("x8", CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }
}
