namespace EmberWilds;

/// <summary>The platforms that servers and shops know. The game on a desktop calls itself android; editor only stands there until it starts.</summary>
public enum Device_Type
{
    editor,
    ios,
    android,
}
