/*
 * Announces a breath of fire with a lane ahead of the boss, then lays the breath. playSkill_107
 * sets the flag that playSkill_107_cast needs and clears.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    /// <param name="skillId">Not used.</param>
    public void playSkill_107(int skillId = Skill.FireBreath)
    {
        const float reach = 1.5f,
            width = 0.75f;
        TurnAndAct(CastState);
        is_boss_skill_107_cast = true;
        var ahead = new Vector2(FacingSide == Left ? -reach : reach, 0);
        Warnings.Lane(Object, Position, Position + ahead, width, SecondsUntilHit);
    }

    public void playSkill_107_cast()
    {
        if (!is_boss_skill_107_cast)
            return;
        is_boss_skill_107_cast = false;
        // The side is read anew here, so a boss that turned after the warning would breathe away
        // from the lane.
        Lay(Registry.FireBreath, Middle.Position, CopyDamage(), degrees: FacingSide == Left ? 90 : -90);
        Audio_Util.Play("posion_fire_long", Object);
    }
}
