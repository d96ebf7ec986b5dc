/*
 * Decides which cooled-down skill a follower uses. CoolSkills counts the cooldowns down, and
 * checkCastSkillNow walks the list in order until one skill casts. CastInsteadOfAttack takes the
 * skills with an animation of their own; except for the combo, it leaves them in
 * curCastFollowerSkill, where enableSkill finds them.
 */
using Kind = EmberWilds.FollowerSkillKind;

namespace EmberWilds;

public partial class V_FollowerFight
{
    private List<FollowerSkill> Skills => Fighter.Talents.curFollowerSkill;

    /// <summary>Casts a skill that has cooled down, if there is one.</summary>
    public bool checkCastSkillNow()
    {
        foreach (var skill in Skills)
        {
            if (skill.curTimeCd > 0)
                continue;
            // The cooldown restarts before the outcome is known, so a failed roll in TryLuck costs
            // the full wait too.
            skill.curTimeCd = skill.talentBase.cd;
            bool replacesAttack = CastInsteadOfAttack(skill);
            if (replacesAttack || CastBuff(skill.talentBase) || CastOnShots(skill.talentBase.type))
            {
                playSkillSound();
                // A buff or a shot boost also ends the search but gives false, because it does not
                // replace the attack.
                return replacesAttack;
            }
            TryLuck(skill.talentBase);
            nextShootCombo5 = false;
        }
        return false;
    }

    /// <summary>Called once a second.</summary>
    private void CoolSkills()
    {
        IsChargeReady = false;
        foreach (var skill in Skills)
        {
            // The count runs on below zero. A charge set to 3 goes to 2, 1 and 0, and is ready
            // from the third call until it is cast.
            if (--skill.curTimeCd <= 0 && skill.talentBase.type == Kind.Charge)
                IsChargeReady = true;
        }
    }

    private bool CastInsteadOfAttack(FollowerSkill skill)
    {
        switch (skill.talentBase.type)
        {
            case Kind.Combo:
                showShootSkillEffect();
                nextShootCombo5 = true;
                playAnim("combo_shoot");
                return true;
            case Kind.Charge:
                chongfeng_atk_ready();
                IsChargeReady = false;
                break;
            case Kind.Meal:
                Gain(BuffObj.SecondsOfRecord, BuffKey.FollowersMeal);
                break;
            case not (Kind.Heal or Kind.Stomp):
                return false;
        }
        curCastFollowerSkill = skill;
        Perform("skill");
        return true;
    }
}
