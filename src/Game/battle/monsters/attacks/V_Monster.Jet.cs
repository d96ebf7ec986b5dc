/*
 * Fires the jet of two kinds, whose monster_bullet is switched on in place instead of being
 * spawned for each shot. PointJet has to store the direction and reach first, because Kindle and
 * Blaze draw with them. enableShootAttack then calls Blaze, and CheckWeapons shuts the collider
 * when _weaponCloses has passed.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private const float JetHurtsSeconds = 0.2f,
        JetVolume = 0.55f;

    private float _jetDegrees,
        _jetReach;

    /// <summary>
    /// Null for other kinds, which is how the shooting code tells a jet from bullets.
    /// </summary>
    private Collider? Jet =>
        Kind is Kind.motor_shoot_monster or Kind.boss10_2 ? monster_bullet?.Find<Collider>() : null;

    private void PointJet(float degrees, float reach) => (_jetDegrees, _jetReach) = (degrees, reach);

    private void Kindle(float seconds)
    {
        if (seconds > 0)
            World.Effects.Play(
                Kind == Kind.boss10_2 ? "jet_plasma_ready" : "jet_ready",
                Muzzle(number: 1),
                _jetDegrees,
                on: shootPoint,
                seconds: seconds,
                important: true
            );
    }

    private void Blaze(Collider jet)
    {
        // A reach of 5 gives scale 5 / 2 = 2.5.
        const float drawnLength = 2; // the flame's length at scale 1
        Audio_Util.Play("xian_dan_qiang_shoot", Object, JetVolume);
        // Set before the collider opens, so that a hit finds this attack's damage.
        jet.Object.Get<boss_skill_one_ball>().Damage = PreparedDamage;
        var flame = jet.Object.Get<V_Monster_Bullet>();
        flame.atkObj = Object;
        World.Effects.Play(
            flame.muzzleEffect,
            Muzzle(number: 1),
            _jetDegrees,
            _jetReach / drawnLength,
            important: true
        );
        jet.Enabled = true;
        _weaponCloses = Clock.Now + JetHurtsSeconds;
    }
}
