namespace EmberWilds.KorruEngine;

/// <summary>Compares an actor's health with a limit, for actors who behave differently once they are hurt.</summary>
public static class HPHelpers
{
    public enum DamageOperator
    {
        LessThanOrEqualTo,
        LessThan,
        GreaterThanOrEqualTo,
        GreaterThan,
    }

    public enum HPType
    {
        Percentage,
        Amount,
    }

    /// <param name="currentActorHP">The actor's health after the present hit, for limits in per cent. Limits in points are compared with hp.current, which may still be the health before the hit.</param>
    public static bool CheckHP(
        DamageOperator op,
        HPType type,
        KorruActor actor,
        int hpThreshold,
        float hpPercentage,
        int currentActorHP
    )
    {
        var hp = actor.hp!;
        var (value, limit) =
            type == HPType.Percentage
                ? (currentActorHP / (float)hp.max, hpPercentage)
                : (hp.current, hpThreshold);
        return op switch
        {
            DamageOperator.LessThanOrEqualTo => value <= limit,
            DamageOperator.LessThan => value < limit,
            DamageOperator.GreaterThanOrEqualTo => value >= limit,
            DamageOperator.GreaterThan => value > limit,
            _ => false,
        };
    }
}
