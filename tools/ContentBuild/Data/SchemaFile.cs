/*
 * Parses the schema file line by line: a heading opens a table, and the indented lines after it
 * become its fields. Read shares its current field list with the newest Schema, so fields added
 * later appear in a schema that is already in the result. A line that fits neither form becomes a
 * fault with its number, and reading goes on.
 */
using System.Text.RegularExpressions;

namespace ContentBuild.Data;

public static partial class SchemaFile
{
    public const string Path = "data/schemas.txt";

    private static readonly string[] Types = ["int", "float", "bool", "text"];

    public static List<Schema> Read(Build build)
    {
        string path = build.SourcePath(Path);
        var schemas = new List<Schema>();
        var fields = new List<Field>();
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            if (line.Length == 0 || line[0] == '#')
                continue;
            if (Heading().Match(line) is { Success: true } heading)
            {
                // A new list and not a cleared one, because the previous schema still holds the
                // old list.
                fields = [];
                schemas.Add(
                    new Schema(
                        heading.Groups["name"].Value,
                        int.Parse(heading.Groups["records"].Value),
                        heading.Groups["about"].Value,
                        number,
                        fields
                    )
                );
            }
            else if (
                FieldLine().Match(line) is { Success: true } field
                && Types.Contains(field.Groups["type"].Value)
            )
            {
                var read = ToField(field, number);
                fields.Add(read);
                // The field is kept despite the fault, so the indexes of later fields don't shift.
                if (read.Meaning.Length == 0)
                    build.Faults.Add(
                        path,
                        number,
                        $"{read.Name} doesn't say what it means: end its line with \"-- meaning\""
                    );
            }
            else
            {
                build.Faults.Add(
                    path,
                    number,
                    $"neither a heading such as \"Table 12  what it is\" nor a field of type {string.Join(", ", Types)}"
                );
            }
        }
        return schemas;
    }

    private static Field ToField(Match line, int number)
    {
        string Part(string name) => line.Groups[name].Value.Trim();
        // Only a text field takes its default from the line.
        string empty = Part("type") switch
        {
            "text" => Part("default"),
            "bool" => "false",
            _ => "0",
        };
        return new Field(Part("type"), Part("name"), empty, Part("form"), Part("meaning"), number);
    }

    /// <summary>
    /// Two spaces must stand before the description. A heading starts in the first column and a
    /// field with a space, so no line can match both.
    /// </summary>
    [GeneratedRegex(@"^(?<name>\w+) (?<records>\d+)  (?<about>.+)$")]
    private static partial Regex Heading();

    /// <summary>
    /// "  text art = none number -- what to show" gives type text, name art, default none, form
    /// number and meaning "what to show". The form ends at the first " --".
    /// </summary>
    [GeneratedRegex(
        @"^ +(?<type>\w+) +(?<name>\w+)(?: += (?<default>\S+))?(?<form>.*?)(?: --(?<meaning>.*))?$"
    )]
    private static partial Regex FieldLine();
}
