namespace EmberWilds;

/// <summary>The pools of affixes for things that have no <see cref="EquipType"/>.</summary>
public static class AffixPool
{
    /// <summary>A device that the player wears.</summary>
    public const int BodyTool = 998;
    public const int Pet = 999;
}
