namespace Engine;

/// <summary>The component looks for these paths below its object; the content build fails where one is missing.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChildrenAttribute(params string[] paths) : Attribute
{
    public IReadOnlyList<string> Paths => paths;
}
