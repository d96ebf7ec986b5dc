namespace ContentBuild.Maps;

/// <param name="file">The file to name in a fault of this row.</param>
internal sealed class Row(string name, string file, int line)
{
    /// <summary>Means "none", even where a default value exists.</summary>
    private const string Nothing = "-";

    public string Name { get; } = name;
    public (string File, int Line) Place { get; set; } = (file, line);
    public Dictionary<string, string> Values { get; } = new() { ["name"] = name };

    public string? Like => Values.GetValueOrDefault("like") is { } like and not Nothing ? like : null;

    /// <summary>Also true for "none".</summary>
    public bool Says(string name) => Values.ContainsKey(name);

    public string? this[string name] =>
        Values.GetValueOrDefault(name) is { } value and not Nothing ? value : null;
}
