/*
 * Casts the skill that SkillToLay holds, at the moment the clip or another skill asks for it.
 * Throws follow the directions in _ballWays, chosen with the warning; the other skills draw their
 * places here. All go one after another through InTurn and share one copy of the damage.
 */
using System.Globalization;
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    public void playBossSkill_placeBall_cast()
    {
        int skillId = SkillToLay;
        if (skillId == 0)
            return;
        // Cleared first, so a second call without new preparation lays nothing.
        SkillToLay = 0;
        var damage = CopyDamage();
        // Lays the present count and leaves one more for next time: 6 now, 7 kept. The count grows
        // for thrown skills too, though they don't use these places.
        var places = AroundMe(SkillPlaces.Draw(PlacesToLay, CountToLay++));
        switch (skillId)
        {
            case Skill.LightningChain or Skill.LittleLightningChain:
                Audio_Util.Play("dian_shandianlian", Object);
                InTurn(
                    _ballWays,
                    ChainStepSeconds,
                    way => Throw(Registry.ThrownLightningBall, Middle.Position, way, seconds: 3, damage)
                );
                break;
            case Skill.WindBlades:
                Audio_Util.Play("boss_6_skill_feng", Object);
                InTurn(
                    _ballWays,
                    PlaceStepSeconds,
                    way => Throw(Registry.WindBlade, getFootPos(), way, seconds: 6, damage)
                );
                break;
            case Skill.MissileStrikes:
                InTurn(places, PlaceStepSeconds, place => StrikeWithMissile(place, damage));
                break;
            case Skill.PoisonDrops:
                // Written the same in every culture, with a point: 0.05 becomes "0.05" and not
                // "0,05".
                string healthShare = (AttackDamage?.LeastShareOfPlayersHealth ?? 0).ToString(
                    CultureInfo.InvariantCulture
                );
                InTurn(places, PlaceStepSeconds, place => DropPoison(place, healthShare));
                break;
            default:
                // Held in a local because the field may change before the last place is reached.
                var template = skill_placeBall_pb;
                InTurn(
                    places,
                    PlaceStepSeconds,
                    place =>
                        Warnings.Circle(Object, LayFlat(template, place, damage), place, GroundWarningSeconds)
                );
                break;
        }
    }

    public void CastSkillToLay() => playBossSkill_placeBall_cast();
}
