namespace EmberWilds;

/// <summary>Marks a class whose methods scripts can't replace, because it runs before the scripts or too often to ask them.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = true)]
public sealed class NoScriptsAttribute : Attribute;
