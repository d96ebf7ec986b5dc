namespace EmberWilds;

/// <summary>Who controls the hero: the value of <see cref="Registry.InControl"/>. It is 0 until the first map begins.</summary>
public static class Guide
{
    /// <summary>A scene that plays, or a map that begins, has the controls.</summary>
    public const int Scene = 1;

    /// <summary>The player has the controls in the tutorial's first fight.</summary>
    public const int Practice = 2;

    public const int Player = -1;

    public static bool Leads(int guide) => guide is Scene or Practice;
}
