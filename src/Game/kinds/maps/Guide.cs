namespace EmberWilds;

/// <summary>Who has the controls: the value of <see cref="Registry.InControl"/>. It is 0 until the first map begins.</summary>
public static class Guide
{
    /// <summary>A scene that plays, or a map that begins.</summary>
    public const int Scene = 1;

    /// <summary>The player, in the tutorial's part that he can't lose.</summary>
    public const int Practice = 2;

    public const int Player = -1;

    /// <summary>A scene or the practice has him by the hand.</summary>
    public static bool Leads(int guide) => guide is Scene or Practice;
}
