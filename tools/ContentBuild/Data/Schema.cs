/*
 * Describes a table and its columns, where a field's place in Fields is also its index in a
 * record's cells and in the generated loading code.
 */
namespace ContentBuild.Data;

public sealed record Schema(string Name, int RecordCount, string About, int Line, IReadOnlyList<Field> Fields)
{
    public string ClassName => $"GDE{Name}RootData";

    /// <summary>
    /// The match is exact, case included; -1 means that there is no such field.
    /// </summary>
    public int IndexOf(string field)
    {
        for (int i = 0; i < Fields.Count; i++)
            if (Fields[i].Name == field)
                return i;
        return -1;
    }
}

/// <summary>The definition of one column. An empty cell stands for <c>Default</c>.</summary>
public sealed record Field(string Type, string Name, string Default, string Form, string Meaning, int Line)
{
    public string CSharpType => Type == "text" ? "string" : Type;
}
