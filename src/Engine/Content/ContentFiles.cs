using System.Xml.Linq;

namespace Engine;

/// <summary>Finds a file of the content: a patch's copy, else the one that was installed.</summary>
/// <param name="kept">Holds what has been read before, by path; null = nothing is kept.</param>
public sealed class ContentFiles(string installed, Dictionary<string, XElement>? kept = null)
{
    /// <summary>Null until the game has checked what lies there. <see cref="World.UsePatch"/> sets it.</summary>
    public string? PatchFolder { get; internal set; }

    /// <summary>The whole path, also of a file that isn't there.</summary>
    public string PathOf(string folder, string file) => Patched(folder, file) ?? Path.Combine(installed, folder, file);

    /// <summary>A window or a template. Whoever gets it leaves it as it is, for the next game may get the same one.</summary>
    public XElement Read(string folder, string file)
    {
        string path = PathOf(folder, file);
        if (kept == null || Patched(folder, file) != null)
            return XElement.Load(path);
        return kept.TryGetValue(path, out var known) ? known : kept[path] = XElement.Load(path);
    }

    /// <summary>Null when the patch has no such file.</summary>
    public string? Patched(string folder, string file) =>
        PatchFolder != null && Path.Combine(PatchFolder, folder, file) is var path && File.Exists(path) ? path : null;
}
