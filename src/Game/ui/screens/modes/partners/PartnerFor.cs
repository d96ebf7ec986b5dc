namespace EmberWilds;

/// <summary>The fight for which a partner is picked.</summary>
public static class PartnerFor
{
    public const int Mine = 11,
        Forest = 12,
        Foundry = 13,
        MechBattle = 14,
        MineNightmare = 21;
}
