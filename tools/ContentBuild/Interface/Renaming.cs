namespace ContentBuild.Interface;

/// <summary>
/// The changes that <c>names="close_btn=coreCloseBtn"</c> makes to the ids in a part. On the right stands the new name,
/// several names with commas between them, or nothing.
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
                _names[pair] = [];
        }
    }

    public IEnumerable<string> Unmatched => _names.Keys.Except(_used);

    public IEnumerable<string> Possible => _met;

    /// <summary>The new names of an id: none, one or several.</summary>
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
