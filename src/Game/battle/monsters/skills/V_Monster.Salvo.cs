/*
 * Fires the boss's missile salvo as up to three pairs, each landing on both sides of the player's
 * feet. playSkill_10 just starts the motion; fire_skill_110_daodan1 has to come before the other
 * two, because it picks the missile kind that they reuse. anim_event_skill_10_end then frees the
 * boss for its next attack.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Values of <see cref="skill_10_cur_type"/>; 1 is the plain missile.</summary>
    private const int IceMissiles = 2,
        PoisonMissiles = 3;

    /// <summary>The kind of missile in the boss's last salvo.</summary>
    public int skill_10_cur_type;

    /// <summary>Begins <see cref="MonsterSkill.MissileSalvo"/>.</summary>
    public void playSkill_10() => Act("skill");

    public void fire_skill_110_daodan1()
    {
        // Steps through 1, 2, 3 and back to 1: 3 % 3 + 1 = 1. After a reset the value is 0, so the
        // first salvo is plain.
        skill_10_cur_type = skill_10_cur_type % PoisonMissiles + 1;
        fire_skill_110_daodan(group: 0);
    }

    public void fire_skill_110_daodan2() => fire_skill_110_daodan(group: 1);

    public void fire_skill_110_daodan3() => fire_skill_110_daodan(group: 2);

    public void fire_skill_110_daodan(int group)
    {
        const float flightSeconds = 0.8f,
            beside = 0.3f;
        var damage = CopyDamage();
        var (template, blast) = skill_10_cur_type switch
        {
            PoisonMissiles => (Registry.PoisonMissile, Registry.PoisonMissileBlast),
            IceMissiles => (Registry.IceMissile, Registry.IceMissileBlast),
            _ => (Registry.BurstingMissile, Registry.BurstingMissileBlast),
        };
        Audio_Util.Play("boss_7_shoot", Object);
        foreach (int side in (int[])[1, -1])
        {
            Launch(
                template,
                LaunchPoint(group, side),
                missile =>
                {
                    // Sides 1 and -1 put the pair 0.6 apart, around where the player stands when
                    // this callback runs.
                    var aim = PlayersFeet + new Vector2(side * beside, 0);
                    missile.LocalAngle = Bursts.Degrees(aim - missile.Position) - 90; // the missile is drawn standing upright
                    Warnings.Circle(Object, blast, aim, flightSeconds);
                    Land(missile, aim, flightSeconds, blast, damage);
                }
            );
        }
    }

    public void anim_event_skill_10_end() => isAttacking = false;
}
