namespace EmberWilds.SpaceShooter;

/// <summary>Which buffs a pickup may hold.</summary>
public static class PickupKind
{
    public const int Any = 0,
        Gift = 1,
        Weapon = 2;
}
