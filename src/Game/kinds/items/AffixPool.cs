namespace EmberWilds;

/// <summary>The pools of affixes for things that have no <see cref="EquipType"/>.</summary>
public static class AffixPool
{
    public const int BodyTool = 998;
    public const int Pet = 999;
}
