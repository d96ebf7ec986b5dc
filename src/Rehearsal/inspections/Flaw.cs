/*
 * Tells which rule a widget breaks and how; Inspection keeps one flaw per Rule and Widget.
 */
namespace EmberWilds.Rehearsal;

/// <summary>A fault of a window.</summary>
public sealed record Flaw(string Rule, string Widget, string What)
{
    public static Flaw At(SceneObject o, string rule, string what) => new(rule, o.Name, $"{o.Path} {what}");

    public override string ToString() => $"{Rule}: {What}";
}
