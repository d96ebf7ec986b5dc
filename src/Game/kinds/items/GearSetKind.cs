namespace EmberWilds;

/// <summary>The sets of gear, each named after what it strengthens.</summary>
public static class GearSetKind
{
    /// <summary>Long combos (连班).</summary>
    public const int Combo = 1;

    /// <summary>Mines (爆破组).</summary>
    public const int LandMine = 2;

    /// <summary>Guns (满仓).</summary>
    public const int Gun = 3;

    /// <summary>The fury blast (怒炉).</summary>
    public const int Fury = 4;

    /// <summary>Blades and the shield (避雷针).</summary>
    public const int BladeAndShield = 5;
}
