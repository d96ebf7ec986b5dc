namespace EmberWilds.SpaceShooter;

/// <summary>Which buffs a pickup may hold.</summary>
public static class PickupKind
{
    /// <summary>A weapon or a gift.</summary>
    public const int Any = 0;

    /// <summary>A shield or a crusher, which the ship uses up at once.</summary>
    public const int Gift = 1;

    /// <summary>Only more shots, rockets or the laser.</summary>
    public const int Weapon = 2;
}
