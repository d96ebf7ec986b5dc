namespace EmberWilds;

/// <summary>What using an item does: its <c>valueType1</c> and <c>valueType2</c>.</summary>
public static class ItemEffect
{
    /// <summary>By per cent of full health.</summary>
    public const int Heal = 1;

    public const int Food = 2;
    public const int Water = 3;

    /// <summary>The value is the number in the buff's key.</summary>
    public const int Buff = 4;

    public const int Stamina = 11;
}
