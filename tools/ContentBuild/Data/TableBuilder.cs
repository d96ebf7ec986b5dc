/*
 * Builds tables from CSV files in an order that matters. Make expands each data row into records
 * through KeyPattern and works out the formulas in their cells, then adds texts, which need the
 * records to exist. Override searches all the tables for a key, so it must follow Make for each of
 * them. The mistakes that these steps check for become build faults, and the remaining rows are
 * still worked through.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuild.Data;

/// <summary>
/// Makes the tables: first the written and the generated rows, then the texts for their keys, then the overrides.
/// </summary>
public sealed partial class TableBuilder(Build build, Curves curves)
{
    public Table Make(Schema schema)
    {
        var table = new Table(schema);
        // A row begins with the key, so its cell i + 1 is cell i of the record
        List<string> columns = ["key", .. schema.Fields.Select(f => f.Name)];
        foreach (string path in SourceFiles.Of(build, "data/tables", schema.Name))
        foreach (var row in SourceFiles.Read(build, path, columns))
            row.Try(build, () => AddFamily(table, row));
        // Texts are stored as written, with no formulas worked out, so these rows don't need Try.
        foreach (string path in SourceFiles.Of(build, "text", schema.Name))
        foreach (var row in SourceFiles.Read(build, path, columns))
            AddTexts(table, row);
        return table;
    }

    /// <summary>Overrides replace single values, after everything else.</summary>
    public void Override(IReadOnlyList<Table> tables)
    {
        foreach (string path in SourceFiles.Of(build, "data", "overrides"))
        {
            foreach (var row in SourceFiles.Read(build, path, columns: ["key", "field", "value"]))
            {
                // The value is stored as written, without formulas. An empty one is still not
                // null, so it gives an empty text and not the field's default.
                var (key, name, value) = (row[0], row[1], row[2]);
                var record = tables.Select(t => t.Find(key)).FirstOrDefault(r => r != null);
                // This is -1 for a missing record as well as for an unknown field, so the record
                // has to be checked first.
                int field = record?.Schema.IndexOf(name) ?? -1;
                if (record == null)
                    build.Faults.AddWithHint(
                        path,
                        row.Line,
                        $"no record \"{key}\"",
                        key,
                        tables.SelectMany(t => t.Keys)
                    );
                else if (field < 0)
                    build.Faults.AddWithHint(
                        path,
                        row.Line,
                        $"{record.Schema.Name} has no field \"{name}\"",
                        name,
                        record.Schema.Fields.Select(f => f.Name)
                    );
                else
                    record.Cells[field] = value;
            }
        }
    }

    /// <summary>
    /// Keys come one at a time, so when a formula fails for the third key, the first two records
    /// are already in the table and the rest of the row is dropped.
    /// </summary>
    private void AddFamily(Table table, SourceRow row)
    {
        foreach (var (key, names) in KeyPattern.Expand(row[0]))
        {
            var record = new Record(table.Schema, key, row.File, row.Line);
            // The scope gets the values chosen for this key, so one cell can give another result
            // in each record of the family.
            var scope = new Scope(curves, names);
            // An empty cell stays null, which makes the record fall back to the field's default.
            for (int i = 0; i < record.Cells.Length; i++)
                if (row[i + 1] != "")
                    record.Cells[i] = Cell(table.Schema.Fields[i], row[i + 1], scope);
            // The earlier record stays. Add fails only when the key exists, so Find can't give
            // null here.
            if (!table.Add(record))
                build.Faults.Add(
                    row.File,
                    row.Line,
                    $"key \"{key}\" is already taken in line {table.Find(key)!.Line} of {Path.GetFileName(table.Find(key)!.File)}"
                );
        }
    }

    private void AddTexts(Table table, SourceRow row)
    {
        // The key is looked up as written: a pattern isn't expanded in a text file.
        if (table.Find(row[0]) is not { } record)
        {
            build.Faults.AddWithHint(
                row.File,
                row.Line,
                $"a text for \"{row[0]}\", which {table.Schema.Name} doesn't have",
                row[0],
                table.Keys
            );
            return;
        }
        for (int i = 0; i < record.Cells.Length; i++)
        {
            if (row[i + 1] == "")
                continue;
            // The earlier value is reported and then replaced.
            if (record.Cells[i] != null)
                build.Faults.Add(
                    row.File,
                    row.Line,
                    $"{table.Schema.Fields[i].Name} of \"{row[0]}\" is also written in {Path.GetFileName(record.File)}, line {record.Line}"
                );
            record.Cells[i] = row[i + 1];
        }
    }

    /// <summary>
    /// A cell that begins with = is a formula. Any other cell can contain formulas in braces; only the game fills in {0}, {1} and so on.
    /// </summary>
    private static string Cell(Field field, string cell, Scope scope)
    {
        if (cell.StartsWith('='))
        {
            var result = Formula.Of(cell[1..]).Result(scope);
            // Halves go away from zero: 2.5 gives 3 and -2.5 gives -3, while plain Math.Round
            // would give 2 and -2. AsNumber throws if the formula gives a text, and Try turns that
            // into a fault.
            return field.Type == "int" || field.Form == "number"
                ? Math.Round(result.AsNumber, MidpointRounding.AwayFromZero)
                    .ToString("0", CultureInfo.InvariantCulture)
                : result.ToString();
        }
        return cell.Contains('{')
            ? InText().Replace(cell, m => Formula.Of(m.Groups[1].Value).Result(scope).ToString())
            : cell;
    }

    /// <summary>
    /// The lookahead skips braces that hold only digits: "{0}" and "{12}" stay, while "{1+1}" and
    /// "{level}" are taken as formulas.
    /// </summary>
    [GeneratedRegex(@"\{(?!\d+\})([^}]+)\}")]
    private static partial Regex InText();
}
