namespace EmberWilds.Tests;

internal static class Blow
{
    /// <summary>Kills the hero as if the time of a mode had run out.</summary>
    public static void FellsHero() =>
        Registry.Hero.HitBody.hurt(
            attacker: null,
            HurtType.TimeIsUp,
            new DamageObj(HitKind.Critical, 200 * Registry.Player.maxHp)
        );

    public static void Fells(V_Monster boss) =>
        boss.hurtNow(
            Registry.Hero.Object,
            new DamageObj(HitKind.Plain, boss.Stats.maxHp),
            withoutStagger: true
        );
}
