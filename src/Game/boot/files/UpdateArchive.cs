using System.IO.Compression;
using System.Security.Cryptography;

namespace EmberWilds;

/// <summary>A patch: only what the publisher has signed is unpacked, only below its folder, and either whole or not at all.</summary>
[NoScripts]
public static class UpdateArchive
{
    /// <summary>The publisher's public key, beside the game's other files. A game without it takes no patches.</summary>
    public const string KeyFile = "UpdateKey.pem";

    /// <summary>The signature lies beside the archive, under its address with this ending.</summary>
    public const string SignatureEnding = ".sig";

    public const string ListFile = "UpdateFilesList.txt";

    private const string HalfDone = ".new";

    /// <summary>The ending belongs to the file's name, not to a query behind it.</summary>
    public static string SignatureAddress(string archive) =>
        archive.Insert(archive.IndexOfAny(['?', '#']) is >= 0 and var end ? end : archive.Length, SignatureEnding);

    /// <summary>What a patch's list means: without the files that aren't unpacked, and with sums as the game writes them.</summary>
    public static OrderedDictionary<string, string> FilesIn(string? list) =>
        new(
            FileList
                .Read(list)
                .Where(file => IsInside(file.Key))
                .Select(file => KeyValuePair.Create(file.Key, file.Value.ToLowerInvariant()))
        );

    private static bool IsInside(string name)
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

    public static bool IsSigned(byte[] archive, byte[] signature, string key)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(key);
        return publisher.VerifyData(
            archive,
            signature,
            HashAlgorithmName.SHA256,
            DSASignatureFormat.Rfc3279DerSequence
        );
    }

    /// <summary>A small file of the archive; null when it isn't there.</summary>
    public static string? TextOf(byte[] archive, string name)
    {
        using var zip = new ZipArchive(new MemoryStream(archive));
        if (zip.GetEntry(name) is not { } entry)
            return null;
        using var text = new StreamReader(entry.Open());
        return text.ReadToEnd();
    }

    /// <summary>Everything is unpacked beside the folder first: a full disk leaves the folder as it was.</summary>
    public static void Install(byte[] archive, string folder)
    {
        string half = folder + HalfDone;
        if (Directory.Exists(half))
            Directory.Delete(half, recursive: true);
        Directory.CreateDirectory(half);
        try
        {
            UnZip(archive, half, OverWrite: true);
            CheckList(half, folder);
            foreach (string file in Directory.EnumerateFiles(half, "*", SearchOption.AllDirectories).OrderBy(IsVersion))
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

    /// <summary>A patch that differs from its own list would be thrown away as changed, and fetched again without end.</summary>
    private static void CheckList(string half, string folder)
    {
        string? list = FileUtils.GetAllText(FileUtils.RawReadFileBytes(Path.Combine(half, ListFile)));
        foreach (var (path, sum) in FilesIn(list))
        {
            string? file = Array.Find([PathUtils.Combine(half, path), PathUtils.Combine(folder, path)], File.Exists);
            if (file == null || Md5.GetMd5(file) != sum)
                throw new InvalidDataException($"\"{path}\" isn't what its list says");
        }
    }

    /// <summary>The new version counts only once all else is in its place.</summary>
    private static bool IsVersion(string file) => Path.GetFileName(file) == "Version.txt";

    /// <summary>Entries that would lie outside of the folder are left out.</summary>
    public static void UnZip(byte[] bytes, string TargetDirectory, bool OverWrite)
    {
        if (!Directory.Exists(TargetDirectory))
            throw new FileNotFoundException($"指定的目录: {TargetDirectory} 不存在!");
        using var archive = new ZipArchive(new MemoryStream(bytes));
        foreach (var entry in archive.Entries)
        {
            string name = entry.FullName.Replace('\\', '/');
            if (!IsInside(name))
            {
                Log.Warn($"patch: \"{entry.FullName}\" lies outside of its folder and is left out");
                continue;
            }
            string path = Path.GetFullPath(Path.Combine(TargetDirectory, name));
            Directory.CreateDirectory(name.EndsWith('/') ? path : Path.GetDirectoryName(path)!);
            if (!name.EndsWith('/') && (OverWrite || !File.Exists(path)))
                entry.ExtractToFile(path, overwrite: true);
        }
    }
}
