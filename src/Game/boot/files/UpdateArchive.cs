using System.Globalization;
using System.IO.Compression;

namespace EmberWilds;

/// <summary>
/// Installs a patch. A patch is unpacked only if the publisher has signed it, and only into the patch's folder. It is
/// installed completely or not at all.
/// </summary>
[NoScripts]
public static partial class UpdateArchive
{
    public const string ListFile = "UpdateFilesList.txt",
        VersionFile = "Version.txt";

    private const string HalfDone = ".new";

    /// <summary>
    /// The files that a patch's list names. Files with a path that leads out of the patch's folder are left out.
    /// </summary>
    public static OrderedDictionary<string, string> FilesIn(string? list) =>
        new(
            FileList
                .Read(list)
                .Where(file => IsInside(file.Key))
                .Select(file => KeyValuePair.Create(file.Key, file.Value.ToLowerInvariant()))
        );

    /// <summary>Whether the path stays below the folder in which it begins.</summary>
    public static bool IsInside(string name)
    {
        int depth = 0;
        foreach (string step in name.Split('/', '\\'))
        {
            if (step == ".." && --depth < 0)
                return false;
            if (step is not (".." or "." or ""))
                depth++;
        }
        return depth > 0 && name[0] is not ('/' or '\\') && !name.Contains(':');
    }

    public static float VersionOf(ZipArchive archive)
    {
        if (archive.GetEntry(VersionFile) is not { } entry)
            return Version(text: null);
        using var text = new StreamReader(entry.Open());
        return Version(text.ReadToEnd());
    }

    /// <summary>Reads a version. A text that is no number counts as older than any.</summary>
    public static float Version(string? text) =>
        float.TryParse(text?.Trim(), CultureInfo.InvariantCulture, out float number)
            ? number
            : float.NegativeInfinity;

    /// <summary>
    /// Installs a patch. All is unpacked beside the folder first, so that a full disk leaves the folder as it was.
    /// </summary>
    public static void Install(byte[] archive, byte[] signature, string folder)
    {
        string half = folder + HalfDone;
        if (Directory.Exists(half))
            Directory.Delete(half, recursive: true);
        Directory.CreateDirectory(half);
        try
        {
            UnZip(archive, half, OverWrite: true);
            CheckList(half, folder);
            SignedPatches.Keep(archive, signature, half);
            foreach (
                string file in Directory
                    .EnumerateFiles(half, "*", SearchOption.AllDirectories)
                    .OrderBy(IsVersion)
            )
            {
                string target = Path.Combine(folder, Path.GetRelativePath(half, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Move(file, target, overwrite: true);
            }
        }
        finally
        {
            Directory.Delete(half, recursive: true);
        }
    }

    /// <summary>
    /// Refuses a patch whose files differ from its own list.
    /// Otherwise each start would find these files changed, delete them and fetch the patch again.
    /// </summary>
    private static void CheckList(string half, string folder)
    {
        string? list = FileUtils.GetAllText(FileUtils.RawReadFileBytes(Path.Combine(half, ListFile)));
        foreach (var (path, sum) in FilesIn(list))
        {
            string? file = Array.Find(
                [PathUtils.Combine(half, path), PathUtils.Combine(folder, path)],
                File.Exists
            );
            if (file == null || Md5.GetMd5(file) != sum)
                throw new InvalidDataException($"\"{path}\" isn't what its list says");
        }
    }

    /// <summary>
    /// Whether the file holds the patch's version. This file is put in place last, so that the new version counts only
    /// once all others are there.
    /// </summary>
    private static bool IsVersion(string file) => Path.GetFileName(file) == VersionFile;

    public static void UnZip(byte[] bytes, string TargetDirectory, bool OverWrite)
    {
        if (!Directory.Exists(TargetDirectory))
            throw new FileNotFoundException($"指定的目录: {TargetDirectory} 不存在！");
        using var archive = new ZipArchive(new MemoryStream(bytes));
        foreach (var (path, entry) in Places(archive, TargetDirectory))
        {
            bool isFolder = path.EndsWith(Path.DirectorySeparatorChar);
            Directory.CreateDirectory(isFolder ? path : Path.GetDirectoryName(path)!);
            if (!isFolder && (OverWrite || !File.Exists(path)))
                entry.ExtractToFile(path, overwrite: true);
        }
    }

    /// <summary>
    /// The entries of a patch and the paths to which they are unpacked. Entries that would lie outside of the folder
    /// are left out.
    /// </summary>
    internal static IEnumerable<(string Path, ZipArchiveEntry Entry)> Places(ZipArchive archive, string folder)
    {
        foreach (var entry in archive.Entries)
        {
            string name = entry.FullName.Replace('\\', '/');
            if (IsInside(name))
                yield return (Path.GetFullPath(Path.Combine(folder, name)), entry);
            else
                Log.Warn($"patch: \"{entry.FullName}\" lies outside of its folder and is left out");
        }
    }
}
