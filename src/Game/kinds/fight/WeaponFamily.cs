/*
 * Sorts weapons into numbered families, in three separate runs: 1 to 7 for hand-to-hand weapons,
 * 20 to 23 from the pistol on, and 30 to 36 from the rifle on.
 */
namespace EmberWilds;

/// <summary>How a weapon strikes or shoots: the <c>sub_type</c> of its Equip record.</summary>
public static class WeaponFamily
{
    public const int Club = 1;
    public const int Wrench = 2;
    public const int Knife = 3;
    public const int Axe = 4;
    public const int LightSword = 5;
    public const int TorchLightSword = 6;
    public const int RedLightSword = 7;

    public const int Pistol = 20;
    public const int Revolver = 21;
    public const int LightGun = 22;
    public const int AirCannon = 23;

    public const int Rifle = 30;
    public const int Crossbow = 31;
    public const int Shotgun = 32;
    public const int Carbine = 33;
    public const int MachineGun = 34;
    public const int RepeatingCrossbow = 35;
    public const int Blunderbuss = 36;

    /// <summary>
    /// Names each family instead of testing a range, so a new light sword counts as one only once
    /// it is added here.
    /// </summary>
    public static bool IsLightSword(int family) => family is LightSword or TorchLightSword or RedLightSword;

    /// <summary>
    /// The crossbows, 31 and 35, aren't neighbours: a range would also take in 32 to 34, such as
    /// the shotgun.
    /// </summary>
    public static bool IsCrossbow(int family) => family is Crossbow or RepeatingCrossbow;
}
