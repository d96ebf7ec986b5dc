namespace Engine;

/// <summary>Names the paths below its object for which a component looks. The content build fails where one is missing.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChildrenAttribute(params string[] paths) : Attribute
{
    public IReadOnlyList<string> Paths => paths;
}
