namespace EmberWilds.Rehearsal;

/// <summary>A fault of a window.</summary>
/// <param name="Rule">One word for the kind of fault.</param>
/// <param name="Widget">The id of the widget with the fault, or of the nearest object above it that has one.</param>
public sealed record Flaw(string Rule, string Widget, string What)
{
    /// <summary>Returns a fault of this widget. The text follows its path, as in "has no listener".</summary>
    public static Flaw At(SceneObject o, string rule, string what) => new(rule, o.Name, $"{o.Path} {what}");

    public override string ToString() => $"{Rule}: {What}";
}
