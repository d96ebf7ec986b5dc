/*
 * Covers two lightning attacks: a chain of balls thrown through the shared laying code, and bolts
 * that the first boss calls down when it strikes. The chain is prepared by playSkill_11 and thrown
 * by fire_skill_11; the bolts are warned of and planned in playSkill_7_cast alone.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The effect of a <see cref="MonsterSkill.LightningChain"/> on the boss itself.</summary>
    public SceneObject? skill_11_shine;

    /// <summary>Begins <see cref="MonsterSkill.LightningChain"/>.</summary>
    public void playSkill_11()
    {
        // Comes first because the warning is timed to the fire_skill_11 event of this clip.
        Act("skill_11");
        playBossSkill_placeBall(Skill.LightningChain);
    }

    public void fire_skill_11_start() => skill_11_shine?.Active = true;

    public void fire_skill_11()
    {
        // A cast clears SkillToLay, so it is set again for each throw.
        SkillToLay = Skill.LightningChain;
        CastSkillToLay();
    }

    public void fire_skill_11_over() => skill_11_shine?.Active = false;

    public void anim_event_skill_11_end() => isAttacking = false;

    /// <summary>Lets the first chapter's boss call lightning down when he strikes, once he has lost some health.</summary>
    public void playSkill_7_cast()
    {
        const double hurt = 0.8,
            badlyHurt = 0.5;
        if (!isBigBoss() || Kind != Monster_All_Pb.boss1 || HealthShare > hurt)
            return;
        // At 0.6 of its health the boss calls bolts half the time; below 0.5, each time.
        if (HealthShare >= badlyHurt && !World.Chance.Percent(50))
            return;
        var damage = CopyDamage();
        var places = AroundMe(PlacesWhenHurt);
        InTurn(
            places,
            PlaceStepSeconds,
            place => Warnings.Circle(Object, Registry.Lightning, place, GroundWarningSeconds)
        );
        // The same places and step as the circles, 0.6 s later, so each bolt falls as its circle
        // runs out.
        InTurn(places, PlaceStepSeconds, Strike, GroundWarningSeconds);

        void Strike(Vector2 place)
        {
            Shake(ShakeKind.Lightning);
            LayFlat(Registry.Lightning, place, damage);
            Audio_Util.Play("dian_line_shine", Object);
        }
    }
}
