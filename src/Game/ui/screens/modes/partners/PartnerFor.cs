namespace EmberWilds;

/// <summary>The fight for which a partner is picked.</summary>
public static class PartnerFor
{
    public const int Mine = 11;
    public const int Forest = 12;

    /// <summary>The fight at the foundry, in the tutorial. The partner then counts as a rescued survivor.</summary>
    public const int Foundry = 13;
    public const int MechBattle = 14;

    /// <summary>
    /// The nightmare of the mine. No window passes this number: the mine's window passes <see cref="Mine"/> for both
    /// difficulties.
    /// </summary>
    public const int MineNightmare = 21;
}
