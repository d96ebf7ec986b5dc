/*
 * Copies what one talent gives at its present level into the bonus fields of this class. Values
 * are assigned, not added, so a repeated call is harmless, and of two talents of the same type the
 * later call wins. ClearBonuses sets the fields back to zero or empty text.
 */
using System.Globalization;

namespace EmberWilds;

public partial class TalentListObj
{
    public void addOneTalentSkill(TalentObj talentObj)
    {
        int level = talentObj.curLevel;
        // Leaves the fields as they are: a talent that has dropped to level 0 keeps its old bonus
        // until ClearBonuses runs.
        if (level < 1)
            return;
        var row = talentObj.Record;
        // Both values grow evenly with the level: 0.02 at level 3 gives 0.06.
        float value = row.value1_float * level,
            second = row.value2 * level;
        switch (row.type)
        {
            case TalentKind.ShotsThatKill:
                bulletKillRate = value;
                break;
            case TalentKind.HealingKill:
                killHealRate = value;
                break;
            case TalentKind.StunningCritical:
                crticalStop2sRate = value;
                break;
            // One talent sets two fields here, the chance from value1_float and the share of
            // health from value2, so both rise with each level.
            case TalentKind.HealingCritical:
                (crticalHeal_adRate, crticalHeal_hpRate) = (value, second);
                break;
            case TalentKind.HitRateInRage:
                HitBonusInRage = value;
                break;
            case TalentKind.DodgeInRage:
                DodgeBonusInRage = value;
                break;
            case TalentKind.RageFromCritical:
                crticalGetOtherPowerRate = value;
                break;
            case TalentKind.FasterRage:
                getPowerSpeedRate = value;
                break;
            case TalentKind.SecondBlow:
                SecondStrikeChance = value;
                break;
            case TalentKind.CheatDeath:
                noDeadRate = value;
                break;
            case TalentKind.HarderCritical:
                (addCrticalDamageRate, addCrticalDamageValue) = (value, second);
                break;
            case TalentKind.FasterReload:
                addReloadSppedRate = value;
                break;
            // The second value is the health limit, so a higher level also makes the bonus apply
            // earlier: a value2 of 0.1 at level 3 gives 0.3.
            case TalentKind.CriticalAgainstWounded:
                (lowHpAddCrtical_crRate, lowHpAddCrtical_hpRate) = (value, second);
                break;
            case TalentKind.CriticalAfterCritical:
                mustCrticalRate = value;
                break;
            case TalentKind.RageStuns:
                RageStunSeconds = value;
                break;
            case TalentKind.RagePoisons:
                skill2_liuxue_count = value;
                break;
            case TalentKind.ShieldProtects:
                // Stores the bare level, not a value multiplied by it.
                skill4_wudi_level = level;
                break;
            case TalentKind.ShieldStrikesBack:
                // Joins the level and the value2 of a single level, not multiplied: level 3 with
                // 0.15 gives 3,0.15. The invariant culture keeps a decimal comma from being
                // mistaken for the separator, and decimal avoids an exponent for small numbers.
                skill4_fanshang_count = string.Create(
                    CultureInfo.InvariantCulture,
                    $"{level},{(decimal)row.value2}"
                );
                break;
            case TalentKind.MineSparks:
                // Rounds before multiplying, because the cast alone would cut off the fraction:
                // 1.9 at level 3 gives 2 * 3 = 6, not 3.
                skill1_dianqiu_count = level * (int)MathF.Round(row.value1_float);
                break;
            case TalentKind.MineFreezes:
                MineFrostSeconds = value;
                break;
            case TalentKind.SprintRaisesHit:
                SprintHitRateSeconds = value;
                break;
            case TalentKind.SprintRaisesDodge:
                SprintDodgeSeconds = value;
                break;
            case TalentKind.SecondMine:
                skill1_up_rate = value;
                break;
            case TalentKind.RageRefills:
                skill2_up_rate = value;
                break;
            case TalentKind.SprintSooner:
                SprintWaitCut = value;
                break;
            case TalentKind.ShieldSooner:
                ShieldWaitCut = value;
                break;
        }
    }
}
