namespace EmberWilds;

/// <summary>How one hit of the player changes his rage.</summary>
public static class RageGain
{
    public const string Monster = "monster";

    public const string Destructible = "destroy";

    /// <param name="isInLimitOrArchery">Whether the limit challenge or the archery challenge is played.</param>
    public static float OfHit(string target, bool isRaging, bool isInLimitOrArchery) =>
        (target, isRaging, isInLimitOrArchery) switch
        {
            (Monster, false, false) => 4,
            (Monster, false, true) => 0.5f,
            (Monster, true, false) => -4,
            (Monster, true, true) => -1,
            (Destructible, false, false) => 2,
            (Destructible, false, true) => 0.03f,
            (Destructible, true, false) => -2,
            (Destructible, true, true) => -0.06f,
            _ => 0,
        };

    /// <summary>Adds what talents bring to a gain of rage.</summary>
    public static float WithTalents(float gain, bool isCritical, float everyHitRate, float criticalRate)
    {
        if (gain <= 0)
            return gain;
        gain += gain * everyHitRate;
        return isCritical ? gain + gain * criticalRate : gain;
    }
}
