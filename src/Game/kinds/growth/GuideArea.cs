namespace EmberWilds;

/// <summary>What a growth guide entry measures: its <c>main_type</c>.</summary>
public static class GuideArea
{
    // What the player wears or has with him
    public const int Pets = 1;
    public const int Gear = 2;
    public const int Accessories = 3;

    /// <summary>Devices that the player wears, such as a saw or a turret.</summary>
    public const int BodyTools = 4;
    public const int Gems = 5;
    public const int Cores = 6;
    public const int Mech = 7;

    /// <summary>Sets of parts that the player wears.</summary>
    public const int Kits = 8;

    /// <summary>The three wings of the mech.</summary>
    public const int Wings = 9;
    public const int Followers = 10;

    // What stands in the shelter
    public const int Shelter = 101;
    public const int Science = 102;
    public const int Motorcycle = 103;
    public const int Drill = 104;
    public const int LumberMachine = 105;
}
