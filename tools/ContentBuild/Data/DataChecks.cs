/*
 * Looks through the finished tables in two passes: CheckKeys tests the form of the keys and that
 * no two are equal, then CheckNumbers tests each filled cell against the type of its field. Both
 * add to build.Faults and go on, so that one bad record doesn't hide the next.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuild.Data;

/// <summary>Finds what is wrong with the finished tables; all faults of one run are reported together.</summary>
public static partial class DataChecks
{
    public static void Run(Build build, IReadOnlyList<Table> tables)
    {
        CheckKeys(build, tables);
        foreach (var table in tables)
            foreach (var record in table.Records)
                CheckNumbers(build, record);
    }

    /// <summary>Keys name records in texts, saves and scripts, so no two may be equal, whatever their table.</summary>
    private static void CheckKeys(Build build, IReadOnlyList<Table> tables)
    {
        // Case is ignored, so Sword and sword clash. The first owner stays in the dictionary, and
        // the later record gets the fault.
        var owners = new Dictionary<string, Record>(StringComparer.OrdinalIgnoreCase);
        foreach (var record in tables.SelectMany(t => t.Records))
        {
            if (!Key().IsMatch(record.Key))
                build.Faults.Add(record.File, record.Line, $"key \"{record.Key}\" must have 3 to 33 letters, digits and underscores");
            if (!owners.TryAdd(record.Key, record))
                build.Faults.Add(record.File, record.Line, $"key \"{record.Key}\" also stands in {owners[record.Key].Schema.Name}");
        }
    }

    private static void CheckNumbers(Build build, Record record)
    {
        for (int i = 0; i < record.Cells.Length; i++)
        {
            var field = record.Schema.Fields[i];
            if (record.Cells[i] is { } cell && !IsOf(field.Type, cell))
                build.Faults.Add(record.File, record.Line, $"{field.Name} of \"{record.Key}\" is \"{cell}\", which is no {field.Type}");
        }
    }

    /// <summary>
    /// A number too big for a float, such as 1e40, parses as infinity, which IsFinite refuses. An
    /// int must fit 32 bits, and a type not named here lets any text through.
    /// </summary>
    private static bool IsOf(string type, string cell) => type switch
    {
        "int" => int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _),
        "float" => float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number),
        "bool" => cell is "true" or "false" or "0" or "1",
        _ => true,
    };

    [GeneratedRegex("^[A-Za-z0-9_]{3,33}$")]
    private static partial Regex Key();
}
