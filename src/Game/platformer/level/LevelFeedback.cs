namespace EmberWilds.KorruEngine;

public static class LevelFeedback
{
    public static void DamageNumber(int amount, Vector2 at) =>
        DamageNumberManager.Instance.ShowNumber(amount, at);

    public static void HitSpark(Collider hit, Collider by, bool wasDamaged) =>
        HitSparkManager.Instance.CreateHitSpark(hit, by, wasDamaged);

    /// <summary>Does nothing: the adventure's screen stays still, however many things ask for a shake.</summary>
    public static void AskForShakeInVain() { }
}
