namespace EmberWilds;

/// <summary>The fight for which a partner is picked.</summary>
public static class PartnerFor
{
    public const int Mine = 11,
        Forest = 12,
        // the helper of the tutorial, who counts as a rescued survivor
        Foundry = 13,
        MechBattle = 14,
        MineNightmare = 21; // no window asks for it: for the nightmare, too, a partner is picked for Mine
}
