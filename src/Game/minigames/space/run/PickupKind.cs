namespace EmberWilds.SpaceShooter;

/// <summary>Which buffs a pickup may hold.</summary>
public static class PickupKind
{
    public const int Any = 0;

    /// <summary>A shield or a crusher, which the ship uses up at once.</summary>
    public const int Gift = 1;

    public const int Weapon = 2;
}
