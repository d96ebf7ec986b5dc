/*
 * Stores named assets as the entries of a zip archive. Load and From both go through Open, which
 * logs an unreadable archive and returns null; Find and All go through Read, which does the same
 * for a single entry. An open bundle keeps its stream until Dispose, while the assets it gave out
 * hold their own bytes and remain usable.
 */
using System.IO.Compression;

namespace Engine;

public sealed record TextAsset(string Name, byte[] Bytes)
{
    /// <summary>
    /// Decodes the bytes anew at each call.
    /// </summary>
    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    public static TextAsset From(string name, string text) =>
        new(name, System.Text.Encoding.UTF8.GetBytes(text));
}

/// <summary>A file that contains several things, each with a name.</summary>
public sealed class AssetBundle : IDisposable
{
    private readonly ZipArchive _file;

    public string Name { get; }

    /// <summary>Null when there is no such file, or no bundle in it.</summary>
    public static AssetBundle? Load(string path) =>
        File.Exists(path) ? Open(path, () => File.OpenRead(path)) : null;

    public static AssetBundle? From(string name, byte[] bytes) => Open(name, () => new MemoryStream(bytes));

    /// <summary>
    /// Takes a function rather than a stream, so that a failure to open the file also happens
    /// inside the try.
    /// </summary>
    private static AssetBundle? Open(string path, Func<Stream> open)
    {
        try
        {
            return new(Path.GetFileName(path), new ZipArchive(open()));
        }
        catch (Exception error)
            when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"bundle {path} can't be read: {error.Message}");
            return null;
        }
    }

    private AssetBundle(string name, ZipArchive file) => (Name, _file) = (name, file);

    public static void Save(string path, IEnumerable<TextAsset> assets)
    {
        // The full path is needed for a bare file name, which has no folder part to create.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = ZipFile.Open(path, File.Exists(path) ? ZipArchiveMode.Update : ZipArchiveMode.Create);
        // The old entries go first, so that the bundle ends up with just the given assets. The
        // copy is needed because Delete changes the list being walked.
        foreach (var old in file.Mode == ZipArchiveMode.Update ? file.Entries.ToArray() : [])
            old.Delete();
        foreach (var asset in assets)
        {
            // Closed at the end of each round, since a new archive allows only one entry to be
            // open for writing at a time.
            using var entry = file.CreateEntry(asset.Name).Open();
            entry.Write(asset.Bytes);
        }
    }

    /// <summary>Null when the bundle doesn't have this asset, or when the asset is damaged.</summary>
    public TextAsset? Find(string name) => _file.GetEntry(name) is { } entry ? Read(entry) : null;

    /// <summary>
    /// Reads the entries while the caller enumerates, and again at each new enumeration, so the
    /// bundle must still be open then. Damaged entries are left out.
    /// </summary>
    public IEnumerable<TextAsset> All => _file.Entries.Select(Read).OfType<TextAsset>();

    private TextAsset? Read(ZipArchiveEntry entry)
    {
        try
        {
            using var from = entry.Open();
            var bytes = new MemoryStream();
            from.CopyTo(bytes);
            return new(entry.FullName, bytes.ToArray());
        }
        catch (Exception error) when (error is InvalidDataException or IOException or NotSupportedException)
        {
            Log.Error($"{entry.FullName} in bundle {Name} can't be read: {error.Message}");
            return null;
        }
    }

    public void Dispose() => _file.Dispose();
}
