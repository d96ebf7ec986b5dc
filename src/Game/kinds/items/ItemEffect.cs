namespace EmberWilds;

/// <summary>What using an item does: its <c>valueType1</c> and <c>valueType2</c>.</summary>
public static class ItemEffect
{
    /// <summary>Heals by percent of the full health.</summary>
    public const int Heal = 1;

    public const int Food = 2;
    public const int Water = 3;

    /// <summary>Gives a buff; the value is the number in the buff's key.</summary>
    public const int Buff = 4;

    public const int Stamina = 11;
}
