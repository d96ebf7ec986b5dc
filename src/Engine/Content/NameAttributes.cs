namespace Engine;

/// <summary>Marks a parameter, field, property or method whose text names something of the content.</summary>
[AttributeUsage(
    AttributeTargets.Parameter | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method
)]
public abstract class NameAttribute : Attribute;

public sealed class SoundNameAttribute : NameAttribute;

public sealed class EffectNameAttribute : NameAttribute;

public sealed class PictureNameAttribute : NameAttribute;

public sealed class FigureNameAttribute : NameAttribute;

public sealed class TemplateNameAttribute : NameAttribute;

public sealed class SceneNameAttribute : NameAttribute;

public sealed class LayoutNameAttribute : NameAttribute;

/// <summary>
/// <c>./check names</c> calls the function with these values of the parameter, and checks the names that it returns.
/// The values can be a range, "1..4", a list, "left,right", a column of a table, "Item.pb_key", or that column for some
/// records only, "Item.imgId type=7".
/// </summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class CheckedWithAttribute(string values) : Attribute
{
    public string Values { get; } = values;
}
