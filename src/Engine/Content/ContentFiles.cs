using System.Collections.Concurrent;

namespace Engine;

/// <summary>Finds a file of the content: the copy that a patch has brought, or else the one that was installed.</summary>
public sealed class ContentFiles(string installed, ConcurrentDictionary<string, object>? kept = null)
{
    /// <summary>The folder with a patch's files; null until the game has checked what lies there.</summary>
    public string? PatchFolder { get; internal set; }

    public string Source => $"{installed}|{PatchFolder}";

    public string PathOf(string folder, string file) =>
        PathInPatch(folder, file) ?? Path.Combine(installed, folder, file);

    /// <summary>The caller must not change the object: other games in this process may get the same one.</summary>
    public T Read<T>(string folder, string file, Func<string, T> load)
        where T : class =>
        PathInPatch(folder, file) is { } patched
            ? load(patched)
            : ReadInstalled(Path.Combine(folder, file), load);

    /// <summary>Reads the installed file, even if a patch has a newer copy.</summary>
    public T ReadInstalled<T>(string file, Func<string, T> load)
        where T : class
    {
        string path = PathOfInstalled(file);
        return kept == null ? load(path) : (T)kept.GetOrAdd(path, load);
    }

    public string PathOfInstalled(string file) => Path.Combine(installed, file);

    /// <summary>Reads all scenes and templates of the patch once, to find a damaged one.</summary>
    internal void TryPatch()
    {
        foreach (string folder in (string[])["scenes", "prefabs"])
        {
            string place = Path.Combine(PatchFolder!, folder);
            if (!Directory.Exists(place))
                continue;
            foreach (string path in Directory.EnumerateFiles(place, "*.xml", SearchOption.AllDirectories))
                try
                {
                    XmlFile.Load(path);
                }
                catch (System.Xml.XmlException error)
                {
                    throw new InvalidDataException($"{path}: {error.Message}", error);
                }
        }
    }

    public string? PathInPatch(string folder, string file) =>
        PatchFolder != null && Path.Combine(PatchFolder, folder, file) is var path && File.Exists(path)
            ? path
            : null;
}
