namespace EmberWilds.Rehearsal;

/// <summary>A fault of a window.</summary>
/// <param name="Rule">One word for the kind of fault.</param>
/// <param name="Widget">The name of the widget with the fault. A widget without an id is named after its kind, such as "Label".</param>
public sealed record Flaw(string Rule, string Widget, string What)
{
    /// <summary>Returns a fault of this widget. The text follows its path, as in "has no listener".</summary>
    public static Flaw At(SceneObject o, string rule, string what) => new(rule, o.Name, $"{o.Path} {what}");

    public override string ToString() => $"{Rule}: {What}";
}
