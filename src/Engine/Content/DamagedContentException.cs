namespace Engine;

/// <summary>Files of the installed content are missing or not as they were made.</summary>
public sealed class DamagedContentException(string folder, IReadOnlyList<string> files)
    : IOException($"damaged in {folder}: {string.Join(", ", files)}")
{
    public string Folder => folder;
    public IReadOnlyList<string> Files => files;
}
