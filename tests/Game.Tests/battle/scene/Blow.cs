namespace EmberWilds.Tests;

internal static class Blow
{
    /// <summary>Kills the hero in the same way as the end of a mode's time. No shield and no last chance can save him.</summary>
    public static void FellsHero() =>
        Registry.Hero.HitBody.hurt(
            attacker: null,
            HurtType.TimeIsUp,
            new DamageObj(HitKind.Critical, 200 * Registry.Player.maxHp)
        );

    /// <summary>Takes all of a boss's health with one hit of the hero.</summary>
    public static void Fells(V_Monster boss) =>
        boss.hurtNow(
            Registry.Hero.Object,
            new DamageObj(HitKind.Plain, boss.Stats.maxHp),
            withoutStagger: true
        );
}
