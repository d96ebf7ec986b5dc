using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using EmberWilds.Wire;
using Engine;

namespace ContentBuild.Patches;

/// <summary>
/// Makes a patch from the published content and a newer build. Players keep the files of the last patch, so the new
/// patch also brings files that have been changed back since then.
/// </summary>
public sealed class PatchMaker(string published, string built, string? earlier)
{
    private const string VersionFile = "Version.txt",
        ListFile = "UpdateFilesList.txt";

    /// <summary>The game uses these files before it looks for patches.</summary>
    private static readonly string[] Early =
    [
        "scenes/0_BootScene.xml",
        "ui/data_move.xml",
        "ui/start.xml",
        "ui/start_trouble.xml",
    ];

    private static readonly string[] Folders =
    [
        "AssetBundles/",
        "data/",
        "prefabs/",
        "scenes/",
        "text/",
        "ui/",
    ];

    /// <summary>Files that aren't compared: the build makes them for itself, or the publisher puts them beside the content.</summary>
    private static readonly string[] Apart =
    [
        "Files.txt",
        "Pages.json",
        "UpdateKey.pem",
        "sound/LICENCE.txt",
        VersionFile,
    ];

    public List<string> Remarks { get; } = [];

    /// <param name="secret">The publisher's private key, as a PEM text.</param>
    /// <exception cref="InvalidDataException">Games would refuse the patch, or it would be empty.</exception>
    public string Make(string archive, string secret)
    {
        using var before = earlier == null ? null : ZipFile.OpenRead(earlier);
        string version = CheckVersion(before);
        var files = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        foreach (string name in NamesIn(built))
        {
            byte[] now = File.ReadAllBytes(Path.Combine(built, name));
            if (IsSame(now, Path.Combine(published, name)))
                continue;
            if (CanBring(name))
                files[name] = now;
            else if (name != PicturePack.FileName)
                Remarks.Add($"{name} differs, but no patch can bring it");
        }
        foreach (string name in NamesIn(published).Where(name => !File.Exists(Path.Combine(built, name))))
            Remarks.Add($"{name} is gone from the new build, but stays in the games");
        AddPictures(files, isNeeded: before?.GetEntry(PicturePack.FileName) != null);
        foreach (var entry in before?.Entries ?? [])
            TakeBack(entry.FullName, files);
        if (files.Count == 0)
            throw new InvalidDataException("nothing differs that a patch can bring");
        files[VersionFile] = File.ReadAllBytes(Path.Combine(built, VersionFile));
        Write(archive, files, secret);
        return version;
    }

    private static IEnumerable<string> NamesIn(string folder) =>
        Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => !name.StartsWith('.') && !Apart.Contains(name));

    private static bool CanBring(string name) =>
        !Early.Contains(name)
        && (
            name == "BuildSet.txt"
            || Array.Exists(Folders, folder => name.StartsWith(folder, StringComparison.Ordinal))
        );

    private static bool IsSame(byte[] now, string path) =>
        File.Exists(path) && now.AsSpan().SequenceEqual(File.ReadAllBytes(path));

    /// <summary>
    /// Games compare versions as numbers, so the new one must be higher as a number: 1.10 is older than 1.9.
    /// </summary>
    private string CheckVersion(ZipArchive? before)
    {
        string version = File.ReadAllText(Path.Combine(built, VersionFile)).Trim();
        string last = File.ReadAllText(Path.Combine(published, VersionFile)).Trim();
        if (before?.GetEntry(VersionFile) is { } entry)
            using (var text = new StreamReader(entry.Open()))
                last = text.ReadToEnd().Trim();
        return Number(version) > Number(last)
            ? version
            : throw new InvalidDataException(
                $"{VersionFile}: {version} isn't higher than {last} as a number, so no game would take the patch"
            );

        static float Number(string text) =>
            float.TryParse(text, CultureInfo.InvariantCulture, out float number)
                ? number
                : throw new InvalidDataException($"{VersionFile}: {text} is no number");
    }

    /// <param name="isNeeded">True if the last patch had a pack of pictures. Without a new pack, players would keep the old one.</param>
    private void AddPictures(SortedDictionary<string, byte[]> files, bool isNeeded)
    {
        using var now = PicturePack.Open(Path.Combine(built, PicturePack.FileName));
        using var old = PicturePack.Open(Path.Combine(published, PicturePack.FileName));
        var changed = now
            .Names.Select(name => (Picture: now.Find(name)!, now.ReadPacked(name).Bytes))
            .Where(one => !IsIn(old, one.Picture, one.Bytes))
            .ToList();
        if (changed.Count == 0 && !isNeeded)
            return;
        string file = Path.GetTempFileName();
        PicturePack.Write(file, changed);
        files[PicturePack.FileName] = File.ReadAllBytes(file);
        File.Delete(file);
    }

    private static bool IsIn(PicturePack old, Picture picture, byte[] bytes) =>
        old.Find(picture.Name) is { } known
        && (known.Width, known.Height, known.Pivot, known.Border, known.FootSize)
            == (picture.Width, picture.Height, picture.Pivot, picture.Border, picture.FootSize)
        && old.ReadPacked(picture.Name).Bytes.AsSpan().SequenceEqual(bytes);

    /// <summary>Adds the published version of a file that only the last patch has changed.</summary>
    private void TakeBack(string name, SortedDictionary<string, byte[]> files)
    {
        string original = Path.Combine(published, name);
        if (name is VersionFile or ListFile || files.ContainsKey(name))
            return;
        if (File.Exists(original))
            files[name] = File.ReadAllBytes(original);
        else
            Remarks.Add($"{name} came with the last patch and stays in the games");
    }

    private static void Write(string archive, SortedDictionary<string, byte[]> files, string secret)
    {
        files[ListFile] = System.Text.Encoding.UTF8.GetBytes(
            string.Concat(files.Select(f => $"{f.Key}@{Convert.ToHexStringLower(MD5.HashData(f.Value))}\n"))
        );
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, content) in files)
                using (var entry = zip.CreateEntry(name).Open())
                    entry.Write(content);
        if (bytes.Length > PatchSeal.LargestArchive)
            throw new InvalidDataException(
                $"the patch has {bytes.Length >> 20} MB, and games take 256 at most"
            );
        File.WriteAllBytes(archive, bytes.ToArray());
        File.WriteAllBytes(archive + PatchSeal.Ending, PatchSeal.Sign(bytes.ToArray(), secret));
    }
}
