namespace ContentBuild.Maps;

/// <summary>The values from which one template of a family is made.</summary>
/// <param name="file">The file that contains the row: the family's list, or the file with the element that makes it from a table.</param>
internal sealed class Row(string name, string file, int line)
{
    /// <summary>The value that means "none", even where a default value exists.</summary>
    private const string Nothing = "-";

    public string Name { get; } = name;
    public (string File, int Line) Place { get; set; } = (file, line);
    public Dictionary<string, string> Values { get; } = new() { ["name"] = name };

    /// <summary>Null for a row that takes no values from another.</summary>
    public string? Like => Values.GetValueOrDefault("like") is { } like and not Nothing ? like : null;

    /// <summary>Whether the row has a value for this name, which may also be "none".</summary>
    public bool Says(string name) => Values.ContainsKey(name);

    public string? this[string name] =>
        Values.GetValueOrDefault(name) is { } value and not Nothing ? value : null;
}
