namespace EmberWilds.KorruEngine;

public static class BattleEnums
{
    /// <summary>The kinds of damage.</summary>
    public enum DamageType
    {
        Regular,
        Poison,
    }
}
