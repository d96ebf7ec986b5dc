namespace EmberWilds.KorruEngine;

public static class BattleEnums
{
    /// <summary>The kinds of damage. Poison takes health and does nothing else.</summary>
    public enum DamageType
    {
        Regular,
        Poison,
    }
}
