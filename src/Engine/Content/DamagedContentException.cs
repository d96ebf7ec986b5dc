namespace Engine;

/// <summary>Thrown when files of the installed content are missing or damaged.</summary>
public sealed class DamagedContentException(string folder, IReadOnlyList<string> files)
    : IOException($"damaged in {folder}: {string.Join(", ", files)}")
{
    public string Folder => folder;
    public IReadOnlyList<string> Files => files;
}
