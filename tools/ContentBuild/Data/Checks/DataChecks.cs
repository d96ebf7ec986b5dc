/*
 * Runs the checks on the tables of a build and gathers what is wrong in the build's fault list, so
 * one run can report many mistakes. Run goes over keys and record counts first, then over the
 * cells of each record, by type and then by form, and last over the rules that tie records
 * together. A fault doesn't end the run, so later checks also meet cells that earlier ones
 * refused.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuild.Data.Checks;

public static partial class DataChecks
{
    public static void Run(DataSet data)
    {
        CheckKeys(data);
        foreach (var table in data.Tables)
            if (table.Records.Count != table.Schema.RecordCount)
                data.Build.Faults.Add(
                    data.Build.SourcePath(SchemaFile.Path),
                    table.Schema.Line,
                    $"{table.Schema.Name} has {table.Records.Count} records instead of {table.Schema.RecordCount}"
                );
        NeededKeys.Check(data);
        // Made once for all records, because it reads the list of pictures when it is built.
        var forms = new FormCheck(data);
        foreach (var record in data.Tables.SelectMany(t => t.Records))
        {
            CheckNumbers(data, record);
            forms.Check(record);
        }
        GearRules.Check(data);
        GunCards.Check(data);
        LadderRules.Check(data);
        MonsterRules.Check(data);
        OfferRules.Check(data);
        EventRules.Check(data);
        ShelterRules.Check(data);
        SourceRules.Check(data);
    }

    /// <summary>No two keys may be equal, even in different tables.</summary>
    private static void CheckKeys(DataSet data)
    {
        // Case is ignored, so "Food1" clashes with "food1".
        var owners = new Dictionary<string, Record>(StringComparer.OrdinalIgnoreCase);
        foreach (var record in data.Tables.SelectMany(t => t.Records))
        {
            if (!Key().IsMatch(record.Key))
                data.Fault(record, "a key must have 3 to 33 letters, digits and underscores");
            // The first owner stays in the dictionary, so a third record with the same key is also
            // told of the first.
            if (!owners.TryAdd(record.Key, record))
                data.Fault(record, $"this key also stands in {owners[record.Key].Schema.Name}");
        }
    }

    private static void CheckNumbers(DataSet data, Record record)
    {
        for (int i = 0; i < record.Cells.Length; i++)
        {
            var field = record.Schema.Fields[i];
            if (record.Cells[i] is { } cell && !IsOf(field.Type, cell))
                data.Fault(record, $"{field.Name} is \"{cell}\", which is no {field.Type}");
        }
    }

    /// <summary>
    /// An int may have a sign but no spaces or decimals. A float such as "1e3" passes, while "NaN"
    /// and numbers too large for a float fail at IsFinite.
    /// </summary>
    private static bool IsOf(string type, string cell) =>
        type switch
        {
            "int" => int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _),
            "float" => float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
                && float.IsFinite(number),
            "bool" => cell is "true" or "false" or "0" or "1",
            _ => true,
        };

    [GeneratedRegex("^[A-Za-z0-9_]{3,33}$")]
    private static partial Regex Key();
}
