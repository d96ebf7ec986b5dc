namespace EmberWilds;

/// <summary>The platforms that the game knows.</summary>
public enum Device_Type
{
    editor,
    ios,
    android,
}
