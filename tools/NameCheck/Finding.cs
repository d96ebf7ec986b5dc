namespace NameCheck;

/// <summary>A line of a file.</summary>
public readonly record struct Place(string File, int Line)
{
    public override string ToString() => $"{File}({Line})";
}

/// <summary>Something that doesn't meet. Kind and name are what a line of the list of exceptions says.</summary>
public sealed record Finding(string Kind, string Name, Place Place, string What)
{
    /// <summary>The valid names, of which the message offers the nearest.</summary>
    public IEnumerable<string> Valid { get; init; } = [];

    /// <summary>The part of the name that is misspelt, where that isn't all of it.</summary>
    public string? Wrong { get; init; }

    /// <summary>"file(line): error : what", the form that editors turn into a link.</summary>
    public string Message()
    {
        string? near = ContentBuild.Faults.Nearest(Wrong ?? Name, Valid);
        string offer = near == null ? "" : $"; did you mean \"{near}\"?";
        return $"{Place}: error : {What}{offer} [{Kind} {Name}]";
    }
}
