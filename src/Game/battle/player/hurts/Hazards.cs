namespace EmberWilds;

/// <summary>What follows from the kind of a hurt: the loss of health, the shake of the camera and the status.</summary>
public static class Hazards
{
    private const float LowHealth = 0.2f;

    /// <summary>The kind and the amount of the loss; null for a hurt that brings its own damage.</summary>
    /// <param name="realmRate">
    /// The share of each hurt that reaches the player in the secret realm; null elsewhere. Every loss is multiplied by
    /// it later, so losses that must arrive in full are divided by it here.
    /// </param>
    public static (int Kind, long Amount)? LossBy(
        int hurtType,
        long health,
        long maxHp,
        int difficulty,
        float? realmRate
    )
    {
        return hurtType switch
        {
            HurtType.HungerOrThirst => (HitKind.Plain, Math.Max(1, OfFullHealth(0.01f))),
            HurtType.CogOrBomb or HurtType.ShakingTrap => (HitKind.Critical, SparingTheWeak()),
            HurtType.PlainTrap => (HitKind.Plain, SparingTheWeak()),
            HurtType.TenthOfHealthTrap => (HitKind.Critical, OfFullHealth(0.1f)),
            HurtType.Gust => (HitKind.Critical, ByDifficulty(0.02f, 0.03f, 0.04f, 0.05f)),
            HurtType.GrowingTrap => (HitKind.Plain, ByDifficulty(0.025f, 0.03f, 0.035f, 0.04f)),
            HurtType.RunOver => (HitKind.Critical, InRealm(0.1f) ?? ByDifficulty(0.2f, 0.22f, 0.24f, 0.26f)),
            HurtType.Laser => (HitKind.Plain, ByDifficulty(0.15f, 0.25f, 0.35f, 0.45f)),
            HurtType.FreezingFloor => (HitKind.Plain, ByDifficulty(0.02f, 0.025f, 0.03f, 0.035f)),
            HurtType.Crush => (HitKind.Critical, OfFullHealth(0.48f)),
            HurtType.RealmTrap => (
                HitKind.Critical,
                InRealm(0.06f) ?? ByDifficulty(0.02f, 0.04f, 0.06f, 0.08f)
            ),
            HurtType.PoisonFog => (HitKind.Plain, RoundUp.Share(rate: 0.02f, maxHp)),
            HurtType.SteadyTrap => (HitKind.Plain, RoundUp.Share(rate: 0.03f, maxHp)),
            _ => null,
        };

        long OfFullHealth(float share) => (long)(share * maxHp);

        long? InRealm(float share) => realmRate is { } rate ? OfFullHealth(share / rate) : null;

        long ByDifficulty(params ReadOnlySpan<float> shares) =>
            OfFullHealth(
                difficulty is >= Difficulty.Normal and <= Difficulty.Nightmare
                    ? shares[difficulty - 1]
                    : shares[^1]
            );

        long SparingTheWeak() =>
            health < LowHealth * maxHp
                ? ByDifficulty(0.04f, 0.05f, 0.07f, 0.1f)
                : ByDifficulty(0.1f, 0.15f, 0.2f, 0.25f);
    }

    /// <summary>How the camera shakes at a hurt; null when it doesn't.</summary>
    public static (int Preset, int Count)? Shake(int hurtType) =>
        hurtType switch
        {
            HurtType.CogOrBomb or HurtType.Laser or HurtType.RealmTrap => (ShakeKind.Trap, 3),
            HurtType.PlainTrap => (ShakeKind.Gust, 3),
            HurtType.TenthOfHealthTrap => (ShakeKind.Gust, 2),
            HurtType.Gust or HurtType.RunOver or HurtType.ShakingTrap => (ShakeKind.Gust, 6),
            HurtType.Crush or HurtType.DyingBurst or HurtType.Spit or HurtType.BlackPool or HurtType.Bite => (
                ShakeKind.Hurt,
                2
            ),
            HurtType.LightningBall or HurtType.Lightning or HurtType.Spare1 => (ShakeKind.Hurt, 2),
            HurtType.PoisonBall or HurtType.FireBall or HurtType.SlowingWell or HurtType.IceBall => (
                ShakeKind.Hurt,
                2
            ),
            HurtType.BurningFloor or HurtType.Web or HurtType.StunningBall => (ShakeKind.Hurt, 2),
            _ => null,
        };

    /// <summary>The status that a hurt brings; null for none.</summary>
    public static (string Key, bool IsSure)? Status(int hurtType, bool isHero) =>
        hurtType switch
        {
            HurtType.FreezingFloor when isHero => (BuffKey.ShortFreeze, true),
            HurtType.PoisonBall => (BuffKey.Poison, true),
            HurtType.FireBall => (BuffKey.Burn, true),
            HurtType.SlowingWell => (BuffKey.Slow, false),
            HurtType.IceBall => (BuffKey.Freeze, true),
            HurtType.BurningFloor => (BuffKey.Burn, false),
            HurtType.Web => (BuffKey.Web, true),
            HurtType.StunningBall => (BuffKey.Stun, true),
            HurtType.Curse when isHero => (BuffKey.Curse, true),
            _ => null,
        };
}
