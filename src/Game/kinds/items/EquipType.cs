namespace EmberWilds;

/// <summary>Where a piece is carried or worn: the <c>type</c> of its Equip record.</summary>
public static class EquipType
{
    // Weapons; these are also the numbers of the three weapon slots
    public const int Melee = 0;
    public const int Handgun = 1;
    public const int LongGun = 2;

    /// <summary>Heavy guns share the slot of the long guns.</summary>
    public const int HeavyGun = 3;

    // Gear, in the order of its slots
    public const int Clothes = 11;
    public const int Shoes = 12;
    public const int Trousers = 13;
    public const int Hat = 14;
    public const int Armour = 15;
}
