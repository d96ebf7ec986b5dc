namespace NameCheck;

public readonly record struct Place(string File, int Line)
{
    public override string ToString() => $"{File}({Line})";
}

public sealed record Finding(string Kind, string Name, Place Place, string What)
{
    /// <summary>The message suggests the most similar of these names.</summary>
    public IEnumerable<string> Valid { get; init; } = [];

    /// <summary>Null when the whole name is wrong.</summary>
    public string? Wrong { get; init; }

    public string Message()
    {
        string? near = ContentBuild.Faults.Nearest(Wrong ?? Name, Valid);
        string offer = near == null ? "" : $"; did you mean \"{near}\"?";
        return $"{Place}: error : {What}{offer} [{Kind} {Name}]";
    }
}
