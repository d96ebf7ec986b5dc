namespace EmberWilds.Tests;

internal static class Blow
{
    /// <summary>One hit of the hero that takes all its health.</summary>
    public static void Fells(V_Monster boss) =>
        boss.hurtNow(Registry.Hero!.Object, new DamageObj(HitKind.Plain, boss.Stats.maxHp), withoutStagger: true);
}
