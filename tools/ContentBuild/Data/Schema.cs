namespace ContentBuild.Data;

/// <summary>One table of the game: its fields in order and how many records it must have.</summary>
public sealed record Schema(string Name, int RecordCount, string About, int Line, IReadOnlyList<Field> Fields)
{
    /// <summary>The class that the game has for a record of this table.</summary>
    public string ClassName => $"GDE{Name}RootData";

    public int IndexOf(string field)
    {
        for (int i = 0; i < Fields.Count; i++)
            if (Fields[i].Name == field)
                return i;
        return -1;
    }
}

/// <summary>One column: what it means, what an empty cell holds and which form its texts must have ("" for free text).</summary>
public sealed record Field(string Type, string Name, string Default, string Form, string Meaning, int Line)
{
    public string CSharpType => Type == "text" ? "string" : Type;
}
