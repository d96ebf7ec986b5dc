namespace Engine;

/// <summary>Lists the paths of the objects that a component looks for below its own object.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChildrenAttribute(params string[] paths) : Attribute
{
    public IReadOnlyList<string> Paths => paths;
}
