/*
 * Collects named rows of values from data tables and from a handwritten list, and keeps them in
 * the order in which they were added. Derive makes rows out of table records, Read adds, changes
 * or removes rows, and Inherit copies values to rows from the ones they are "like". Derive has to
 * run before Read, because it decides whether a new name in the list needs a sign. Inherit belongs
 * last, as it copies the values that stand at that moment. Unknown and repeated names go to the
 * build's faults, and the work carries on.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using ContentBuild.Data;
using Engine;

namespace ContentBuild.Maps;

internal sealed class FamilyRows(Build build, string file)
{
    private const char Adds = '+',
        Drops = '-';

    /// <summary>The attributes of a "rows" element that aren't values for its rows.</summary>
    private static readonly string[] OwnWords = ["from", "match", "needs", "name"];

    private readonly OrderedDictionary<string, Row> _rows = [];
    /// <summary>
    /// Set even when the table is missing, so a name without a sign in the list then still means a
    /// row that should exist.
    /// </summary>
    private bool _isDerived;

    public IEnumerable<Row> All => _rows.Values;

    public HashSet<string> Columns { get; } = ["name"];

    /// <summary>When several records give the same name, the first one counts.</summary>
    public void Derive(XElement rows)
    {
        _isDerived = true;
        int line = SceneTree.LineOf(rows);
        if (TableOf(rows) is not { } path)
            return;
        using var table = new CsvFile(path);
        var match = KeysOf(rows);
        var settings = rows.Attributes().Where(a => !OwnWords.Contains(a.Name.LocalName)).ToList();
        // Groups of the match count as columns too. Among them is "0", the whole match, which
        // every .NET regex has.
        string[] known = [.. table.Columns, .. match.GetGroupNames()];
        foreach (
            string name in rows.Attributes()
                .Where(a => a.Name != "match")
                .SelectMany(Pattern.NamesIn)
                .Except(known)
        )
            build.Faults.AddWithHint(
                file,
                line,
                $"{(string?)rows.Attribute("from")} has no \"{name}\"",
                name,
                known
            );
        Columns.UnionWith([.. known, .. settings.Select(a => a.Name.LocalName)]);

        while (table.Read())
        {
            if (Record(table, match) is not { } record)
                continue;
            var pattern = new Pattern(record.GetValueOrDefault);
            string? name = pattern.Fill((string?)rows.Attribute("name") ?? "{key}");
            if (name == null || !pattern.Wants(rows) || _rows.ContainsKey(name))
                continue;
            var row = _rows[name] = new Row(name, file, line);
            // Settings go in before the record and TryAdd keeps what is there, so height="3" on
            // the element wins over a height column. The row holds "name" from the start, so no
            // column can replace that either.
            foreach (var setting in settings)
                if (pattern.Fill(setting.Value) is { } value)
                    row.Values[setting.Name.LocalName] = value;
            foreach (var (column, value) in record)
                row.Values.TryAdd(column, value);
        }
    }

    private static Regex KeysOf(XElement rows)
    {
        try
        {
            // The group makes both anchors hold for the whole pattern. Without it "a|b" would
            // become "^a|b$", which also matches "ax".
            return new Regex($"^(?:{(string?)rows.Attribute("match") ?? ".*"})$");
        }
        catch (RegexParseException wrong)
        {
            throw new FormatException($"match: {wrong.Message}");
        }
    }

    private string? TableOf(XElement rows)
    {
        string name = (string?)rows.Attribute("from") ?? "",
            path = build.BuiltPath($"data/{name}.csv");
        if (File.Exists(path))
            return path;
        // The names of the tables that do exist serve as hints. Their folder has to be there, or
        // the listing throws.
        var tables = Directory
            .EnumerateFiles(Path.GetDirectoryName(path)!)
            .Select(Path.GetFileNameWithoutExtension);
        build.Faults.AddWithHint(file, SceneTree.LineOf(rows), $"no table \"{name}\"", name, tables!);
        return null;
    }

    private static Dictionary<string, string>? Record(CsvFile table, Regex match)
    {
        if (match.Match(table.Text(0)) is not { Success: true } key)
            return null;
        var record = new Dictionary<string, string>();
        // Empty cells leave no entry, so a "like" row can still supply the value.
        for (int i = 0; i < table.CellsInRow; i++)
            if (table[i].Length > 0)
                record[table.Columns[i]] = table.Text(i);
        // Groups come after the cells and so replace a column of the same name. A group that took
        // no part in the match leaves no entry.
        foreach (var group in key.Groups.Values.Where(g => g.Success))
            record[group.Name] = group.Value;
        return record;
    }

    /// <summary>When there are rows from tables, "+name" adds a row and "-name" removes one.</summary>
    /// <param name="asked">A column with another name is a fault, unless it is "name" or "like".</param>
    public void Read(string list, IEnumerable<string> asked)
    {
        // The name has to stay first, as written[0] is taken for it below.
        string[] columns = ["name", "like", .. asked.Except(["name", "like"])];
        using (var header = new CsvFile(list))
            Columns.UnionWith(header.Columns);
        var seen = new HashSet<string>();
        foreach (var written in SourceFiles.Read(build, list, columns))
        {
            // Names are compared without their sign, so "+tree" after "-tree" is a fault and that
            // line is skipped.
            string name = written[0].TrimStart(Adds, Drops);
            if (!seen.Add(name))
                build.Faults.Add(list, written.Line, $"\"{name}\" is in the list twice");
            else if (RowFor(written, name) is { } row)
                for (int i = 1; i < columns.Length; i++)
                    if (written[i].Length > 0)
                        row.Values[columns[i]] = written[i];
        }
    }

    /// <param name="name">Without the sign before it.</param>
    private Row? RowFor(SourceRow written, string name)
    {
        // Needs a name of at least one character.
        char sign = written[0][0];
        bool isNew = !_isDerived || sign == Adds;
        // After this fault the existing row is still returned, and the values of the line go into
        // it.
        if (isNew && !_rows.TryAdd(name, new Row(name, written.File, written.Line)))
            build.Faults.Add(
                written.File,
                written.Line,
                $"a table has \"{name}\" already; write it without the +"
            );
        if (!_rows.TryGetValue(name, out var row))
        {
            build.Faults.AddWithHint(
                written.File,
                written.Line,
                $"no row \"{name}\" (a + adds one)",
                name,
                _rows.Keys
            );
            return null;
        }
        // The removed row is returned all the same, because null means an unknown name. What the
        // caller writes into it is dropped with it.
        if (sign == Drops)
            _rows.Remove(name);
        // Later faults about this row then point to the list instead of the "rows" element.
        row.Place = (written.File, written.Line);
        return row;
    }

    public void Inherit()
    {
        var done = new HashSet<Row>();
        foreach (var row in All)
            Inherit(row, done);
    }

    private void Inherit(Row row, HashSet<Row> done)
    {
        // Marking the row before visiting its model lets the recursion end and handles each row
        // once.
        if (!done.Add(row) || row.Like is not { } like)
            return;
        if (!_rows.TryGetValue(like, out var model))
        {
            string what = $"\"{row.Name}\" is like \"{like}\", which doesn't exist";
            build.Faults.AddWithHint(row.Place.File, row.Place.Line, what, like, _rows.Keys);
            return;
        }
        if (Likeness.IsCircle(row.Name, name => _rows.GetValueOrDefault(name)?.Like))
        {
            string what = $"\"{row.Name}\" is like itself, by way of \"{like}\"";
            build.Faults.Add(row.Place.File, row.Place.Line, what);
            return;
        }
        // The model is completed first, so values travel along a chain: if a is like b and b is
        // like c, a also gets what b took from c. The row's own entries win, and "-" is such an
        // entry, so it blocks an inherited value.
        Inherit(model, done);
        foreach (var (name, value) in model.Values)
            row.Values.TryAdd(name, value);
    }
}
