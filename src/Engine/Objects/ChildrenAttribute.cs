namespace Engine;

/// <summary>
/// Lists the paths of the objects that a component looks for below its own object. The content build fails when one of
/// them is missing.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChildrenAttribute(params string[] paths) : Attribute
{
    public IReadOnlyList<string> Paths => paths;
}
