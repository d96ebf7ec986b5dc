namespace ContentBuild.Interface;

/// <summary>
/// What <c>names="close_btn=coreCloseBtn"</c> says about the ids in a part. On the left stands an id, with or without
/// the prefix; on the right its new name, several with commas, or nothing for a widget that needs none.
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
                _names[pair] = []; // no id looks like this, so it is reported as unmatched
        }
    }

    /// <summary>Names on the left that no id of the part has.</summary>
    public IEnumerable<string> Unmatched => _names.Keys.Except(_used);

    /// <summary>What could have stood on the left.</summary>
    public IEnumerable<string> Possible => _met;

    /// <summary>What an id of the part is called in the window: as before, otherwise, or not at all.</summary>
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
