namespace EmberWilds;

/// <summary>What an entry of the log tells: an item was gained, or an item was used.</summary>
public static class ItemFlow
{
    public const int Gained = 1;
    public const int Used = 2;
}
