namespace EmberWilds.Rehearsal;

/// <summary>Something that is wrong with a window.</summary>
/// <param name="Rule">One word for the kind of fault.</param>
/// <param name="Widget">The id of what it is about, or of the nearest thing above it that has one.</param>
public sealed record Flaw(string Rule, string Widget, string What)
{
    /// <summary>A fault of this widget; "what" follows its path, as in "has no listener".</summary>
    public static Flaw At(SceneObject o, string rule, string what) => new(rule, o.Name, $"{o.Path} {what}");

    public override string ToString() => $"{Rule}: {What}";
}
