/*
 * Fires three pairs of missiles from the boss for show, then drops the ones that hurt in two rings
 * round it. The fire methods each send up one pair, which vanishes at the top of its climb.
 * anim_event_skill_12_end starts the falls and frees the boss to attack at once, so missiles still
 * come down while it does something else.
 */
namespace EmberWilds;

// A boss's rain of missiles: they rise from its back, then others fall around it and burst on the ground
public partial class V_Monster
{
    private static readonly Vector2[] FirstMissiles = SkillPlaces.Ring(count: 7, radius: 1.4f),
        SecondMissiles = SkillPlaces.Ring(count: 11, radius: 2.4f);

    /// <summary>Begins <see cref="MonsterSkill.MissileRain"/>.</summary>
    public void playSkill_12() => Act("skill_12");

    /// <summary>Launches the first two missiles.</summary>
    public void fire_skill_12_daodan1() => fire_skill_12_daodan(group: 0);

    public void fire_skill_12_daodan2() => fire_skill_12_daodan(group: 1);

    public void fire_skill_12_daodan3() => fire_skill_12_daodan(group: 2);

    public void fire_skill_12_daodan(int group)
    {
        Audio_Util.Play("boss_7_shoot", Object);
        Launch(Registry.BurstingMissile, LaunchPoint(group, side: 1), Vanish);
        Launch(Registry.BurstingMissile, LaunchPoint(group, side: -1), Vanish);
    }

    public void anim_event_skill_12_end()
    {
        fire_skill_12_daodan_boom();
        isAttacking = false;
    }

    public void fire_skill_12_daodan_boom()
    {
        const float stepSeconds = 0.1f,
            secondWaveSeconds = 1.5f;
        // Copied once, so the missiles of both rings carry the same damage.
        var damage = CopyDamage();
        InTurn(AroundMe(FirstMissiles), stepSeconds, Drop);
        // The first ring's seven falls, 0.1 s apart and 0.5 s long, are over after about 1.1 s,
        // before this ring starts.
        InTurn(AroundMe(SecondMissiles), stepSeconds, Drop, secondWaveSeconds);

        void Drop(Vector2 place) => skill_12_boom_one(damage, place);
    }

    public void skill_12_boom_one(DamageObj? damage, Vector2 target)
    {
        const float fallSeconds = 0.5f;
        Warnings.Circle(Object, Registry.BurstingMissileBlast, target, fallSeconds);
        // Without a missile there is no blast either, though the circle has been shown.
        if (Bursts.Play(Registry.BurstingMissile, target + Sky, NoseDown) is { } missile)
            Land(missile, target, fallSeconds, Registry.BurstingMissileBlast, damage);
    }
}
