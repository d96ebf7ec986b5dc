namespace EmberWilds.KorruEngine;

/// <summary>What a level shows of a blow.</summary>
public static class LevelFeedback
{
    public static void DamageNumber(int amount, Vector2 at) =>
        DamageNumberManager.Instance.ShowNumber(amount, at);

    public static void HitSpark(Collider hit, Collider by, bool wasDamaged) =>
        HitSparkManager.Instance.CreateHitSpark(hit, by, wasDamaged);

    /// <summary>The adventure's screen stays still, however many of its things ask for more.</summary>
    public static void AskForShakeInVain() { }
}
