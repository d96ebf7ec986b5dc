namespace EmberWilds;

/// <summary>The queues of results that are rolled long before they are needed; <see cref="SaveUtil.NextRolled"/> hands them out.</summary>
public static class RolledAhead
{
    public const int MergedStone = 1;
    public const int StoneBox = 2;
    public const int PetBox = 3;
    public const int GearBox = 4;
    public const int WeaponBox = 5;

    public const int Mission = 6;
    public const int PetSkills = 7;
    public const int MergedCore = 8;
    public const int CoreBox = 9;
    public const int MechAddOn = 10;

    public const int MissionGear = 11;
}
