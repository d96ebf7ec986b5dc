namespace Engine;

/// <summary>Finds a file of the content: a patch's copy, else the one that was installed.</summary>
public sealed class ContentFiles(string installed)
{
    /// <summary>Null until the game has checked what lies there. <see cref="World.UsePatch"/> sets it.</summary>
    public string? PatchFolder { get; internal set; }

    /// <summary>The whole path, also of a file that isn't there.</summary>
    public string PathOf(string folder, string file) => Patched(folder, file) ?? Path.Combine(installed, folder, file);

    /// <summary>Null when the patch has no such file.</summary>
    public string? Patched(string folder, string file) =>
        PatchFolder != null && Path.Combine(PatchFolder, folder, file) is var path && File.Exists(path) ? path : null;
}
