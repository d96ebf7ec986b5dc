namespace ContentBuild.Data;

/// <summary>The definition of one table: its fields in order, and how many records it must have.</summary>
public sealed record Schema(string Name, int RecordCount, string About, int Line, IReadOnlyList<Field> Fields)
{
    /// <summary>The name of the game's class for the records of this table.</summary>
    public string ClassName => $"GDE{Name}RootData";

    public int IndexOf(string field)
    {
        for (int i = 0; i < Fields.Count; i++)
            if (Fields[i].Name == field)
                return i;
        return -1;
    }
}

/// <summary>The definition of one column: what it means, which value an empty cell stands for, and the form that its texts must have ("" for any text).</summary>
public sealed record Field(string Type, string Name, string Default, string Form, string Meaning, int Line)
{
    public string CSharpType => Type == "text" ? "string" : Type;
}
