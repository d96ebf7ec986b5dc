namespace Engine;

/// <summary>Names the objects below its own that a component looks for, by their paths. The content build fails where one is missing.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChildrenAttribute(params string[] paths) : Attribute
{
    public IReadOnlyList<string> Paths => paths;
}
