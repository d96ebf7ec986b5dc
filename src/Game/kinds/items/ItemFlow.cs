namespace EmberWilds;

/// <summary>Whether an entry of the log is about a thing that the player got or that he used.</summary>
public static class ItemFlow
{
    public const int Gained = 1;
    public const int Used = 2;
}
