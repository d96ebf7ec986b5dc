namespace EmberWilds;

/// <summary>Scripts can't replace the methods of this class: it stands before them, or runs too often to be asked.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = true)]
public sealed class NoScriptsAttribute : Attribute;
