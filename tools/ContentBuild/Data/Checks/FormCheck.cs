/*
 * Tests each cell against the form that its field names in the schema, and reports those that fit
 * none. Check splits the form into alternatives, and Fits picks a test by the first word of each
 * and hands it the second. RolledGoods may still accept what all of them refuse. Report then
 * chooses the message and, for keys and pictures, passes the valid names along for a hint.
 */
using System.Globalization;
using ContentBuild.Art;

namespace ContentBuild.Data.Checks;

/// <summary>Checks that texts have the forms that schemas.txt gives their fields: keys of records, pictures, numbers and others.</summary>
public sealed class FormCheck(DataSet data)
{
    /// <summary>
    /// Without the icon file the set stays empty, and then no text fits a picture form.
    /// </summary>
    private readonly HashSet<string> _pictures = File.Exists(data.Build.SourcePath(IconFile))
        ? [.. IconList.Read(data.Build).Names]
        : [];

    public const string IconFile = "art/icons.xml";

    public void Check(Record record)
    {
        for (int i = 0; i < record.Cells.Length; i++)
        {
            var field = record.Schema.Fields[i];
            // The default is accepted as it stands, even if it fits no form.
            if (field.Form == "" || record.Cells[i] is not { } text || text == field.Default)
                continue;
            string[] forms = field.Form.Split(" or ");
            if (!forms.Any(f => Fits(f, text)) && !RolledGoods.Fit(record, field, text))
                Report(record, field, text);
        }
    }

    /// <param name="form">The name of the form, and the table, folder or number that belongs to it: "key Buff", "picture item/" or "counts 3".</param>
    private bool Fits(string form, string text)
    {
        string[] words = form.Split(' ');
        string of = words.ElementAtOrDefault(1) ?? "";
        // "chance" takes a key with at most one count behind it, as in "food1|5". "graded" swaps
        // the last part for 1, so "usp1_10_4" looks for "usp1_10_1", while "stem" appends "_1". An
        // unknown form throws, as the mistake is then in the schema and not in a record.
        return words[0] switch
        {
            "key" => IsKey(of, text),
            "keys" => text.Split('|').All(k => IsKey(of, k)),
            "chance" => text.Split('|') is [var found, .. { Length: <= 1 } chance]
                && IsKey(of, found)
                && chance.All(IsCount),
            "stem" => IsKey(of, text + "_1"),
            "graded" => IsKey(of, text[..(text.LastIndexOf('_') + 1)] + "1"),
            "starts" => text.Split('|')
                .All(start =>
                    !data.Has(of) || data[of].Keys.Any(k => k.StartsWith(start, StringComparison.Ordinal))
                ),
            "reward" => IsPair(text, '*'),
            "drop" => IsDrop(text),
            "drops" => text.Split(',').All(IsDrop),
            "weights" => text.Split(',').All(w => IsWeight(of, w)),
            "counts" => text.Split('*') is var counts && counts.Length == int.Parse(of) && counts.All(IsCount),
            "picture" => _pictures.Contains(IconList.Folder + of + text),
            "one" => words[1..].Contains(text),
            "name" => !text.Any(char.IsAsciiLetterOrDigit),
            "number" => long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out _),
            _ => throw new InvalidOperationException($"schemas.txt uses the unknown form \"{form}\""),
        };
    }

    /// <summary>
    /// A missing table accepts any key, so that small contents pass. Items go through ItemKeys,
    /// since the game derives some of them from other records.
    /// </summary>
    private bool IsKey(string table, string key) =>
        !data.Has(table) || (table == "Item" ? ItemKeys.Exists(data, key) : data[table].Find(key) != null);

    private bool IsPair(string text, char sign) =>
        text.Split(sign) is [var key, var count] && IsKey("Item", key) && IsCount(count) && count != "0";

    /// <summary>Such as "food1|5" or "food1|1~3".</summary>
    private bool IsDrop(string text)
    {
        return SourceRules.WithoutMarker(text).Split('|') is [var key, var count]
            && IsKey("Item", key)
            && count.Split('~') is { Length: 1 or 2 } ends
            && ends.All(IsCount);
    }

    private bool IsWeight(string table, string text) =>
        text.Split('|') is [var weight, var key]
        && float.TryParse(weight, NumberStyles.Float, CultureInfo.InvariantCulture, out _)
        && IsKey(table, key);

    /// <summary>
    /// Only digits pass: a sign, a space or a number above 2147483647 fails.
    /// </summary>
    private static bool IsCount(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out _);

    private void Report(Record record, Field field, string text)
    {
        // Where a form has several alternatives, the first one decides the kind of message.
        string[] words = field.Form.Split(' ');
        string what = $"{field.Name} \"{text}\" needs {field.Form}, but there is no";
        if (words[0] == "picture")
            data.Unknown(record, what, IconList.Folder + words[1] + text, _pictures);
        else if (words[0] is "counts" or "number" or "name")
            data.Fault(record, $"{field.Name} is \"{text}\", but needs {field.Form}");
        else
            ReportKey(
                record,
                words.ElementAtOrDefault(1) is { } table && data.Has(table) ? table : "Item",
                what,
                text
            );
    }

    private void ReportKey(Record record, string table, string what, string text)
    {
        // Picks the first part that has a letter and is no key: of "food1|fod2|3" that is "fod2",
        // if food1 exists. If there is no such part, the whole text is named.
        string wrong =
            text.Split('|', '*', ',').FirstOrDefault(part => part.Any(char.IsLetter) && !IsKey(table, part))
            ?? text;
        data.Unknown(record, what, wrong, data[table].Keys);
    }
}
