namespace EmberWilds.KorruEngine;

/// <summary>What a level shows of a blow.</summary>
public static class LevelFeedback
{
    public static void DamageNumber(int amount, Vector2 at) => NotBuilt.Yet();

    public static void HitSpark(Collider hit, Collider by, bool wasDamaged, int healthLeft) => NotBuilt.Yet();

    public static void Shake() => NotBuilt.Yet();
}
