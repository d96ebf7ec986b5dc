namespace EmberWilds;

/// <summary>The effects that a core can set off on a hit.</summary>
public static class CoreCast
{
    public const int Saw = 1;
    public const int Trap = 2;
    public const int FloorFire = 3;
    public const int FloorIce = 4;
    public const int FloorLightning = 5;
}
