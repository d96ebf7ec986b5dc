/*
 * Generates three C# files from finished tables. Write builds the whole text of each file in
 * memory and passes it to WriteIfChanged, which leaves an equal file alone. The generated pieces
 * depend on one another: a record class refers to the GDESchemaKeys member of its schema, and its
 * field names and its loading code number the fields in the same schema order.
 */
using System.Security;
using System.Text;

namespace ContentBuild.Data;

/// <summary>Writes the game's record classes, GDESchemaKeys and GDEItemKeys as C# from the schemas and the data.</summary>
public static class RecordSource
{
    /// <summary>
    /// The head is part of the text that WriteIfChanged compares, so a change here rewrites all
    /// three files.
    /// </summary>
    private const string Head =
        "// Made by the content build from content/data; changes here are lost.\n#nullable enable\n";

    public static void Write(string folder, IReadOnlyList<Table> tables)
    {
        Directory.CreateDirectory(folder);
        WriteIfChanged(Path.Combine(folder, "Records.cs"), Records(tables));
        WriteIfChanged(Path.Combine(folder, "GDESchemaKeys.cs"), SchemaKeys(tables));
        WriteIfChanged(Path.Combine(folder, "GDEItemKeys.cs"), ItemKeys(tables));
    }

    /// <summary>Writes a file only when its text has changed.</summary>
    private static void WriteIfChanged(string path, string text)
    {
        // A file that isn't written keeps its time stamp, so a build that goes by time stamps
        // needn't compile it again.
        if (!File.Exists(path) || File.ReadAllText(path) != text)
            File.WriteAllText(path, text);
    }

    private static string Records(IReadOnlyList<Table> tables)
    {
        var code = new StringBuilder(Head).Append("namespace EmberWilds;\n");
        foreach (var table in tables)
            Record(code, table.Schema);
        return code.ToString();
    }

    private static void Record(StringBuilder code, Schema schema)
    {
        string name = schema.ClassName;
        // With two dollar signs only doubled braces are filled in, and single ones go into the
        // generated code as they are. SchemaName refers to a member that SchemaKeys writes, so
        // both must form its name in the same way.
        code.Append(
            $$"""

            /// <summary>{{Sentence(schema.About)}}</summary>
            public sealed class {{name}} : IGDEData, IRecordClass<{{name}}>
            {
                public {{name}}() { }
                public {{name}}(string key) : base(key) { }

                public static string SchemaName => GDESchemaKeys.{{schema.Name}}Root;
                public static string[] FieldNames { get; } = [{{string.Join(
                ", ",
                schema.Fields.Select(f => $"\"{f.Name}\"")
            )}}];
                static {{name}} IRecordClass<{{name}}>.Create(string key) => new(key);


            """
        );
        foreach (var field in schema.Fields)
            Property(code, field);
        // Only a schema that has the field gets the override, since the generated property reads a
        // member of that name: a field "desc" gives "col_desc => desc".
        foreach (string text in new[] { "name", "desc", "desc_more" }.Where(t => schema.IndexOf(t) >= 0))
            code.Append($"\n    public override string col_{text} => {text};\n");
        code.Append(
            "\n    public override void LoadFromDict(string key, FieldValues values)\n    {\n        Key = key;\n"
        );
        // The number is the field's place in FieldNames, so both must follow the schema's order.
        // An int field "cost" in third place gives "cost = values.Int(2);".
        for (int i = 0; i < schema.Fields.Count; i++)
            code.Append($"        {schema.Fields[i].Name} = values.{Reader(schema.Fields[i].Type)}({i});\n");
        // A shallow clone is enough for the generated properties, because int, float, bool and
        // string values share nothing that can change.
        code.Append($"    }}\n\n    public {name} DeepClone() => ({name})MemberwiseClone();\n}}\n");
    }

    private static void Property(StringBuilder code, Field field)
    {
        string form = field.Form.Length > 0 ? $" Form: {field.Form}." : "";
        // The generated string property isn't nullable, so it needs a value before LoadFromDict
        // runs; the other types start as 0 or false.
        string first = field.Type == "text" ? " = \"\";" : "";
        code.Append($"    /// <summary>{Sentence(field.Meaning)}{form}</summary>\n");
        code.Append($"    public {field.CSharpType} {field.Name} {{ get; set; }}{first}\n");
    }

    /// <summary>
    /// The words end up in an XML comment, where a bare &lt; or &amp; would be malformed. Empty
    /// words are caught first, because words[0] would throw.
    /// </summary>
    private static string Sentence(string words) =>
        words.Length == 0 ? "" : SecurityElement.Escape($"{char.ToUpperInvariant(words[0])}{words[1..]}.");

    /// <summary>
    /// These are the names of the FieldValues methods that the generated code calls. A type that
    /// isn't listed is read as text, so a new type in SchemaFile needs a case here too.
    /// </summary>
    private static string Reader(string type) =>
        type switch
        {
            "int" => "Int",
            "float" => "Float",
            "bool" => "Flag",
            _ => "Text",
        };

    private static string SchemaKeys(IReadOnlyList<Table> tables)
    {
        var code = new StringBuilder(Head).Append(
            "namespace EmberWilds;\n\n/// <summary>The names of all tables.</summary>\npublic static class GDESchemaKeys\n{\n"
        );
        foreach (var table in tables)
            code.Append($"    public static string {table.Schema.Name}Root = \"{table.Schema.ClassName}\";\n");
        // For a schema named Item the line reads ItemRoot = "GDEItemRootData", the same name that
        // Record gives the class.
        return code.Append("}\n").ToString();
    }

    private static string ItemKeys(IReadOnlyList<Table> tables)
    {
        var code = new StringBuilder(Head).Append(
            "namespace EmberWilds;\n\n/// <summary>Every data key of the game as a named text, for scripts.</summary>\n[Engine.KeepStatics]\npublic class GDEItemKeys\n{\n"
        );
        // The key becomes part of an identifier, so it may hold only characters that C# allows
        // there. The schema's name in front keeps equal keys of two tables apart.
        foreach (var table in tables)
        foreach (var record in table.Records)
            code.Append(
                $"    public static string {table.Schema.Name}Root_{record.Key} = \"{record.Key}\";\n"
            );
        return code.Append("}\n").ToString();
    }
}
