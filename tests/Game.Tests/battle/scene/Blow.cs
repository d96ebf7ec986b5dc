namespace EmberWilds.Tests;

internal static class Blow
{
    /// <summary>The clock's, which strikes the hero down whatever protects him: neither shield nor last chance stops it.</summary>
    public static void FellsHero() =>
        Registry.Hero.HitBody.hurt(
            attacker: null,
            HurtType.TimeIsUp,
            new DamageObj(HitKind.Critical, 200 * Registry.Player.maxHp)
        );

    /// <summary>One hit of the hero that takes all its health.</summary>
    public static void Fells(V_Monster boss) =>
        boss.hurtNow(
            Registry.Hero.Object,
            new DamageObj(HitKind.Plain, boss.Stats.maxHp),
            withoutStagger: true
        );
}
