namespace EmberWilds.Rehearsal;

/// <summary>A fault of a window.</summary>
/// <param name="Widget">A widget without an id is named after its kind, such as "Label".</param>
public sealed record Flaw(string Rule, string Widget, string What)
{
    public static Flaw At(SceneObject o, string rule, string what) => new(rule, o.Name, $"{o.Path} {what}");

    public override string ToString() => $"{Rule}: {What}";
}
