namespace EmberWilds;

/// <summary>What a core sets off on a hit.</summary>
public static class CoreCast
{
    /// <summary>A saw that circles round him.</summary>
    public const int Saw = 1;

    /// <summary>A trap on the ground.</summary>
    public const int Trap = 2;
    public const int FloorFire = 3;
    public const int FloorIce = 4;
    public const int FloorLightning = 5;
}
