using System.IO.Compression;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>
/// Says whether the files of patches may be used. Anybody can put files into the folder of patches, and scripts among them could do anything.
/// So the signed archives stay beside the files that came out of them, and each start compares the two.
/// </summary>
[NoScripts]
public static class SignedPatches
{
    private const string Shelf = "signed",
        ArchiveEnding = ".zip";

    private static readonly StringComparer Names = OperatingSystem.IsLinux()
        ? StringComparer.Ordinal
        : StringComparer.OrdinalIgnoreCase;

    /// <summary>Whether all files of patches have passed the check at this start. While this is false, none of them is read.</summary>
    public static bool AreVerified { get; set; }

    public static void Keep(byte[] archive, byte[] signature, string folder)
    {
        string path = Path.Combine(folder, Shelf, Md5.GetMd5(archive) + ArchiveEnding);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, archive);
        File.WriteAllBytes(path + PatchSeal.Ending, signature);
    }

    /// <summary>Whether each file in the folder is the same as in the newest archive that has it, and none is missing.</summary>
    /// <param name="key">The publisher's key. Null when the game has none, and then no patch is trusted.</param>
    public static bool AccountFor(string folder, string? key)
    {
        folder = Path.GetFullPath(folder);
        try
        {
            if (
                key == null
                || !Directory.Exists(folder)
                || FilesIn(new DirectoryInfo(folder)) is not { } files
            )
                return false;
            var archives = new List<ZipArchive>();
            try
            {
                foreach (string path in files.Keys.Where(IsArchive).ToArray())
                {
                    if (Open(path, files, key) is not { } archive)
                        return false;
                    archives.Add(archive);
                    files.Remove(path);
                    files.Remove(path + PatchSeal.Ending);
                }
                var signed = Newest(archives, folder);
                return files.Count == signed.Count
                    && files.All(file =>
                        signed.TryGetValue(file.Key, out var entry) && IsSame(file.Value, entry)
                    );
            }
            finally
            {
                archives.ForEach(archive => archive.Dispose());
            }
        }
        catch (Exception error) // catches everything: what can't be checked can't be trusted
        {
            Log.Warn($"the patches in {folder} can't be checked: {error.Message}");
            return false;
        }

        bool IsArchive(string path) =>
            Names.Equals(Path.GetDirectoryName(path), Path.Combine(folder, Shelf))
            && path.EndsWith(ArchiveEnding);
    }

    /// <summary>All files in the folder, by their whole path; null when there is a link, which could lead out of it.</summary>
    private static Dictionary<string, FileInfo>? FilesIn(DirectoryInfo folder)
    {
        var all = new Dictionary<string, FileInfo>(Names);
        var folders = new Stack<DirectoryInfo>([folder]);
        while (folders.TryPop(out var next))
        {
            if (next.LinkTarget != null)
                return null;
            foreach (
                var entry in next.EnumerateFileSystemInfos(
                    "*",
                    new EnumerationOptions { AttributesToSkip = 0 }
                )
            )
            {
                if (entry is DirectoryInfo below)
                    folders.Push(below);
                else if (entry.LinkTarget != null)
                    return null;
                else
                    all[entry.FullName] = (FileInfo)entry;
            }
        }
        return all;
    }

    /// <summary>Opens an archive; null unless the publisher has signed it.</summary>
    private static ZipArchive? Open(string path, Dictionary<string, FileInfo> files, string key)
    {
        if (
            files[path].Length is 0 or > PatchSeal.LargestArchive
            || !files.TryGetValue(path + PatchSeal.Ending, out var signature)
            || signature.Length is 0 or > PatchSeal.LongestSignature
        )
            return null;
        var archive = File.OpenRead(path);
        if (UpdateArchive.IsSigned(archive, File.ReadAllBytes(signature.FullName), key))
            return new ZipArchive(archive);
        archive.Dispose();
        return null;
    }

    /// <summary>
    /// The files of all archives, by their paths. Where several archives have the same file, the newest one holds.
    /// </summary>
    private static Dictionary<string, ZipArchiveEntry> Newest(IEnumerable<ZipArchive> archives, string folder)
    {
        var all = new Dictionary<string, ZipArchiveEntry>(Names);
        foreach (var archive in archives.OrderBy(UpdateArchive.VersionOf))
        foreach (var (path, entry) in UpdateArchive.Places(archive, folder))
            if (!path.EndsWith(Path.DirectorySeparatorChar))
                all[path] = entry;
        return all;
    }

    private static bool IsSame(FileInfo file, ZipArchiveEntry entry)
    {
        if (file.Length != entry.Length)
            return false;
        if (entry.Length == 0)
            return true;
        using var here = file.OpenRead();
        using var signed = entry.Open();
        byte[] left = new byte[1 << 16],
            right = new byte[1 << 16];
        while (true)
        {
            int count = here.ReadAtLeast(left, left.Length, throwOnEndOfStream: false);
            if (
                signed.ReadAtLeast(right, right.Length, throwOnEndOfStream: false) != count
                || !left.AsSpan(0, count).SequenceEqual(right.AsSpan(0, count))
            )
                return false;
            if (count < left.Length)
                return true;
        }
    }
}
