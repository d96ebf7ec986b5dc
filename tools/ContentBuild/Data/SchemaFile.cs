using System.Text.RegularExpressions;

namespace ContentBuild.Data;

/// <summary>Reads schemas.txt, the one definition of all tables.</summary>
public static partial class SchemaFile
{
    public const string Path = "data/schemas.txt";

    private static readonly string[] Types = ["int", "float", "bool", "text"];

    public static List<Schema> Read(Build build)
    {
        string path = build.From(Path);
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
                fields = [];
                schemas.Add(
                    new Schema(
                        heading.Groups[1].Value,
                        int.Parse(heading.Groups[2].Value),
                        heading.Groups[3].Value,
                        number,
                        fields
                    )
                );
            }
            else if (FieldLine().Match(line) is { Success: true } field && Types.Contains(field.Groups[1].Value))
            {
                string type = field.Groups[1].Value;
                string empty = type switch
                {
                    "text" => field.Groups[3].Value,
                    "bool" => "false",
                    _ => "0",
                };
                fields.Add(new Field(type, field.Groups[2].Value, empty, field.Groups[4].Value.Trim(), number));
            }
            else
            {
                build.Faults.Add(
                    path,
                    number,
                    $"neither \"Table 12  what it is\" nor a field of type {string.Join(", ", Types)}"
                );
            }
        }
        return schemas;
    }

    [GeneratedRegex(@"^(\w+) (\d+)  (.+)$")]
    private static partial Regex Heading();

    [GeneratedRegex(@"^ +(\w+) +(\w+)(?: += (\S+))?(.*)$")]
    private static partial Regex FieldLine();
}
