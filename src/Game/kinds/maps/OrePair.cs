namespace EmberWilds;

/// <summary>Which two of the three colours of monsters the mine strengthens.</summary>
public static class OrePair
{
    public const int RedAndBlue = 1;
    public const int RedAndGreen = 2;
    public const int BlueAndGreen = 3;
}
