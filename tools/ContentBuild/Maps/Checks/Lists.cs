/*
 * Loads built CSV tables by name when they are first asked for and keeps them. Each becomes a
 * lookup from a row's first cell to its cells by column name, so several rows may share a key.
 */
using Engine;

namespace ContentBuild.Maps;

internal sealed class Lists(Build build)
{
    private readonly Dictionary<string, ILookup<string, Dictionary<string, string>>> _read = [];

    /// <summary>The rows of a file such as "data/Boss", by their keys; none when the file hasn't been built.</summary>
    public ILookup<string, Dictionary<string, string>> this[string name] =>
        _read.TryGetValue(name, out var known)
            ? known
            : _read[name] = Read(name).ToLookup(r => r.Key, r => r.Row);

    public IEnumerable<string> Keys(string name) => this[name].Select(rows => rows.Key);

    /// <summary>
    /// The second part of the key is the diary, so pages "page_101_1" and "page_101_2" yield 101
    /// once.
    /// </summary>
    public IEnumerable<string> Diaries =>
        Keys("text/diary_pages").Select(page => page.Split('_')[1]).Distinct();

    private IEnumerable<(string Key, Dictionary<string, string> Row)> Read(string name)
    {
        string path = Path.Combine(build.Output, $"{name}.csv");
        if (!File.Exists(path))
            yield break;
        using var file = new CsvFile(path);
        // Rows that start with # are skipped. A row shorter than the head gets entries only for
        // the cells it has.
        while (file.Read())
            if (!file.Text(0).StartsWith('#'))
                yield return (
                    file.Text(0),
                    file.Columns.Take(file.CellsInRow)
                        .Index()
                        .ToDictionary(c => c.Item, c => file.Text(c.Index))
                );
    }
}
