/*
 * Shows the player where a hit came from, using the loss that Take measured and the position
 * OriginOf found.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float LeastShareShown = 0.04f,
        HeavyShare = 0.12f,
        HeavySize = 1.3f,
        LeastDistance = 0.25f;

    /// <summary>
    /// For the player's body only, as it needs AsHero.
    /// </summary>
    private long HealthAndShield => Registry.Player.Health + AsHero!.SkillShieldLeft;

    private void ShowOrigin(Vector2 from, long lost)
    {
        float share = (float)lost / Registry.Player.maxHp;
        var middle = AsHero!.Middle;
        // With 1000 maxHp, a loss under 40 shows nothing, 40 to 119 shows normal size, and 120 or
        // more shows 1.3. A negative loss, as after a rescue from death, shows nothing either.
        if (share < LeastShareShown || Vector2.Distance(from, middle.Position) < LeastDistance)
            return;
        World.Effects.Play(
            "hurt_from",
            angle: Bursts.Degrees(from - middle.Position),
            scale: share < HeavyShare ? 1 : HeavySize,
            on: middle,
            target: from,
            important: true
        );
    }

    /// <summary>Where a hit comes from.</summary>
    private static Vector2 OriginOf(SceneObject source, SceneObject? attacker) =>
        attacker is { ActiveInHierarchy: true } && attacker.Find<V_Monster>() is { } monster
            ? monster.Middle.Position
            : source.Position;
}
