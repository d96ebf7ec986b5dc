namespace ContentBuild.Maps;

/// <summary>The values that one template of a family is made from.</summary>
/// <param name="file">Where the row comes from: the family's list, or the file with the line that derives it.</param>
internal sealed class Row(string name, string file, int line)
{
    /// <summary>As a value: nothing, whatever a default would say.</summary>
    private const string Nothing = "-";

    public string Name { get; } = name;
    public (string File, int Line) Place { get; set; } = (file, line);
    public Dictionary<string, string> Values { get; } = new() { ["name"] = name };

    /// <summary>The row whose values hold where this one has none.</summary>
    public string? Like => Values.GetValueOrDefault("like") is { } like and not Nothing ? like : null;

    /// <summary>It has a word on this, even if that word is that there is nothing.</summary>
    public bool Says(string name) => Values.ContainsKey(name);

    public string? this[string name] =>
        Values.GetValueOrDefault(name) is { } value and not Nothing ? value : null;
}
