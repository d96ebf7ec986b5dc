/*
 * Write puts one line per file into the list: size, checksum and path, parted by spaces.
 * FindDamaged reads these lines back and compares them with what lies in the folder now. Both get
 * their paths from SizesIn, relative and with forward slashes, so a list fits on any platform.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Lists the content's files with their sizes and checksums, by which the game finds files that are missing or damaged.
/// </summary>
public static class ContentList
{
    public const string FileName = "Files.txt";

    /// <summary>
    /// Ordinal order makes the list the same whatever the machine's language is, and AsOrdered
    /// keeps that order while the checksums are worked out in parallel.
    /// </summary>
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

    /// <summary>
    /// Settings and keys are left out only at the top: "a.json" isn't listed, but "scenes/a.json"
    /// is.
    /// </summary>
    private static bool IsBuilt(string path) =>
        path[0] != '.'
        && path != FileName
        && (path.Contains('/') || Path.GetExtension(path) is not (".json" or ".pem"));

    /// <param name="isRead">Whether a file is read completely.</param>
    public static IReadOnlyList<string> FindDamaged(string folder, Func<string, bool> isRead)
    {
        // A list that is missing, unreadable or empty is itself reported as the damaged file.
        string[] list = ReadList(folder);
        if (list.Length == 0)
            return [FileName];
        var sizes = SizesIn(folder);
        // Splitting into at most 3 parts keeps spaces in a path whole: "12 0a1b2c3d my file.png"
        // ends with "my file.png". The size is compared first, as it needs no reading; the
        // checksum follows only where isRead agrees. A line with fewer parts counts as damage to
        // the list.
        return
        [
            .. from line in list
            let parts = line.Split(' ', count: 3)
            let path = parts[^1]
            where
                parts.Length < 3
                || !sizes.TryGetValue(path, out long size)
                || parts[0] != size.ToString(CultureInfo.InvariantCulture)
                || (isRead(path) && parts[1] != SumOf(Path.Combine(folder, path)))
            select parts.Length < 3 ? FileName : path,
        ];
    }

    private static string[] ReadList(string folder)
    {
        try
        {
            return File.ReadAllLines(Path.Combine(folder, FileName));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }

    private static Dictionary<string, long> SizesIn(string folder)
    {
        // One more for the separator: with "/game" this is 6, which turns "/game/scenes/a.xml"
        // into "scenes/a.xml".
        int above = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)).Length + 1;
        // By default, hidden and system files would be skipped, and then be reported as missing.
        var all = new EnumerationOptions
        {
            RecurseSubdirectories = true,
            AttributesToSkip = FileAttributes.None,
        };
        return new DirectoryInfo(folder)
            .EnumerateFiles("*", all)
            .ToDictionary(file => file.FullName[above..].Replace('\\', '/'), SizeOf);
    }

    /// <summary>-1 when the file isn't there. For a link, the size of the linked file.</summary>
    private static long SizeOf(FileInfo file)
    {
        bool isLink = file.Attributes.HasFlag(FileAttributes.ReparsePoint);
        var place = isLink ? file.ResolveLinkTarget(returnFinalTarget: true) ?? file : file;
        return place is FileInfo { Exists: true } found ? found.Length : -1;
    }

    private static string SumOf(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            byte[] part = new byte[1 << 16];
            uint sum = 0;
            // Fills the whole buffer before each addition, except at the end of the file, where 0
            // ends the loop.
            while (file.ReadAtLeast(part, part.Length, throwOnEndOfStream: false) is > 0 and var length)
                sum = EntrySum.Add(sum, part.AsSpan(0, length));
            return sum.ToString("x8", CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Can't equal a checksum of eight hex digits, so a file that can't be read counts as
            // damaged.
            return "";
        }
    }
}
