namespace EmberWilds;

/// <summary>Whether the log tells of a thing that came or that went.</summary>
public static class ItemFlow
{
    public const int Gained = 1;
    public const int Used = 2;
}
