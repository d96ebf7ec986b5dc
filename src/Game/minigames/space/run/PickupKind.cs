namespace EmberWilds.SpaceShooter;

/// <summary>The kinds of pickups, by the buffs that they may hold.</summary>
public static class PickupKind
{
    /// <summary>The pickup holds a weapon or a gift.</summary>
    public const int Any = 0;

    /// <summary>The pickup holds a shield, or a saw that circles the ship.</summary>
    public const int Gift = 1;

    /// <summary>The pickup holds only more shots, rockets or the laser.</summary>
    public const int Weapon = 2;
}
