namespace ContentBuild.Interface;

/// <summary>
/// The changes that <c>names="close_btn=coreCloseBtn"</c> makes to the ids in a part. On the left stands an id, with or
/// without the prefix. On the right stands its new name, several names with commas between them, or nothing for a widget
/// that needs none.
/// </summary>
internal sealed class Renaming
{
    private readonly Dictionary<string, string[]> _names = [];
    private readonly HashSet<string> _used = [];
    private readonly HashSet<string> _met = [];
    private readonly string _prefix;

    public Renaming(string names, string prefix)
    {
        _prefix = prefix;
        foreach (string pair in names.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (pair.Split('=') is [var old, var given] && !_names.ContainsKey(old))
                _names[old] = given.Split(',', StringSplitOptions.RemoveEmptyEntries);
            else
                _names[pair] = []; // no id has such a name, so it will be reported as unmatched
        }
    }

    /// <summary>The names on the left that no id of the part has.</summary>
    public IEnumerable<string> Unmatched => _names.Keys.Except(_used);

    /// <summary>The ids that could have stood on the left.</summary>
    public IEnumerable<string> Possible => _met;

    /// <summary>Returns the names that an id of the part has in the window: the old one, one or more new ones, or none.</summary>
    public IEnumerable<string> Of(string id)
    {
        string bare = id.StartsWith(_prefix, StringComparison.Ordinal)
            ? id[_prefix.Length..].TrimStart('_')
            : id;
        _met.UnionWith([id, bare]);
        string old = _names.ContainsKey(id) ? id : bare;
        if (!_names.TryGetValue(old, out string[]? given))
            return [id];
        _used.Add(old);
        return given;
    }
}
