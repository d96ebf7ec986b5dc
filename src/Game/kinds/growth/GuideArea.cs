namespace EmberWilds;

/// <summary>What an entry of the growth guide measures: its <c>main_type</c>.</summary>
public static class GuideArea
{
    // What the player wears or has with him
    public const int Pets = 1;
    public const int Gear = 2;
    public const int Accessories = 3;

    public const int BodyTools = 4;
    public const int Gems = 5;
    public const int Cores = 6;
    public const int Mech = 7;

    public const int Kits = 8;

    public const int Wings = 9;
    public const int Followers = 10;

    // What stands in the shelter
    public const int Shelter = 101;
    public const int Science = 102;
    public const int Motorcycle = 103;
    public const int Drill = 104;
    public const int LumberMachine = 105;
}
