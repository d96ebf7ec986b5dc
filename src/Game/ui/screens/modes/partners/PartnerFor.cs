namespace EmberWilds;

/// <summary>The fight for which a partner is picked.</summary>
public static class PartnerFor
{
    public const int Mine = 11;
    public const int Forest = 12;

    /// <summary>The fight at the foundry, in the tutorial.</summary>
    public const int Foundry = 13;
    public const int MechBattle = 14;

    /// <summary>The nightmare of the mine.</summary>
    public const int MineNightmare = 21;
}
