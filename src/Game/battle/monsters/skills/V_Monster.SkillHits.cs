/*
 * Puts a skill's hit objects into the battle and gives them their damage. Lay plays the template
 * and passes the result through Arm, and LayFlat also fits the collider to its round mark. A null
 * hit is handed on as null, so callers have to expect it.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private SceneObject? Arm(SceneObject? hit, DamageObj? damage)
    {
        Registry.Hero.Threats.Watch(this, hit);
        if (LateFight.IsOn && hit != null && HarmfulPool.Of(hit) is { } pool)
            Registry.Hero.HitTimes.Add(pool);
        // Damage reaches a hit through its boss_skill_one_ball; without that component the hit is
        // still watched but gets no damage here.
        hit?.Find<boss_skill_one_ball>()?.Damage = damage;
        return hit;
    }

    /// <summary>Switches a hit box off and on, so that it also hits those who stand in it already.</summary>
    private static void Reopen(SceneObject? hit)
    {
        hit?.Active = false;
        hit?.Active = true;
    }

    /// <param name="shots">Over how many shots the damage is spread.</param>
    private DamageObj? CopyDamage(int shots = 1) =>
        AttackDamage is { } record
            ? new(record.damageType, record.damage / shots) { attacker = Object, piecesAtOnce = shots }
            : null;

    /// <summary>
    /// Takes offsets from the boss: with the boss at (3, 2), the offset (1, 0) becomes (4, 2).
    /// </summary>
    private Vector2[] AroundMe(Vector2[] places) => [.. places.Select(place => Position + place)];

    private Tween Glide(SceneObject mover, Vector2 to, float seconds) =>
        World.Tweens.Move(mover, to, seconds).Ease(Ease.Linear);

    private SceneObject? LayFlat(SceneObject? template, Vector2 at, DamageObj? damage, float degrees = 0)
    {
        var hit = Lay(template, at, damage, degrees);
        Warnings.FitToMark(hit);
        return hit;
    }

    private SceneObject? Lay(SceneObject? template, Vector2 at, DamageObj? damage, float degrees = 0) =>
        Arm(Bursts.Play(template, at, degrees), damage);
}
