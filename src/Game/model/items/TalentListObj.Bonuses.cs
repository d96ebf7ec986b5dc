using System.Globalization;

namespace EmberWilds;

// What learnt talents bring to fights: chances, shares, seconds and counts
public partial class TalentListObj
{
    public float bulletKillRate,
        killHealRate,
        noDeadRate,
        getOtherAttackRate,
        addReloadSppedRate;

    // By critical hits: a stun of 2 seconds, health, rage, more damage, another critical hit
    public float crticalStop2sRate,
        crticalHeal_adRate,
        crticalHeal_hpRate,
        crticalGetOtherPowerRate;
    public float addCrticalDamageRate,
        addCrticalDamageValue,
        mustCrticalRate;

    /// <summary>More critical hits against enemies below a share of their health.</summary>
    public float lowHpAddCrtical_crRate,
        lowHpAddCrtical_hpRate;

    /// <summary>Rage: hit rate and dodge while it lasts, and how fast it comes.</summary>
    public float powerUpAddMingZhong,
        powerUpAddShanBi,
        getPowerSpeedRate;

    // Skill 1, the mines: electric balls, seconds of frost, a second mine
    public int skill1_dianqiu_count;
    public float skill1_bingdong_times,
        skill1_up_rate;

    // Skill 2, rage: seconds of stun, hits of poison, a burst
    public float skill2_xuanyun_times,
        skill2_liuxue_count,
        skill2_up_rate;

    // Skill 3, the sprint: seconds of hit rate and of dodge
    public float skill3_mingzhong_times,
        skill3_shanbi_times,
        skill3_cd_down_rate;

    // Skill 4, the shield: seconds without harm, and the hits that it returns as "level,value"
    public int skill4_wudi_level;
    public string skill4_fanshang_count = "";
    public float skill4_cd_down_rate;

    public void addOneTalentSkill(TalentObj talentObj)
    {
        int level = talentObj.curLevel;
        if (level < 1)
            return;
        var row = talentObj.baseData;
        float value = row.value1_float * level,
            second = row.value2 * level;
        switch (row.type)
        {
            case TalentKind.FinishingShot:
                bulletKillRate = value;
                break;
            case TalentKind.HealingKill:
                killHealRate = value;
                break;
            case TalentKind.StunningCritical:
                crticalStop2sRate = value;
                break;
            case TalentKind.HealingCritical:
                (crticalHeal_adRate, crticalHeal_hpRate) = (value, second);
                break;
            case TalentKind.HitInRage:
                powerUpAddMingZhong = value;
                break;
            case TalentKind.DodgeInRage:
                powerUpAddShanBi = value;
                break;
            case TalentKind.RageFromCritical:
                crticalGetOtherPowerRate = value;
                break;
            case TalentKind.FasterRage:
                getPowerSpeedRate = value;
                break;
            case TalentKind.SecondBlow:
                getOtherAttackRate = value;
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
            case TalentKind.AgainstTheWounded:
                (lowHpAddCrtical_crRate, lowHpAddCrtical_hpRate) = (value, second);
                break;
            case TalentKind.NextCritical:
                mustCrticalRate = value;
                break;
            case TalentKind.RageStuns:
                skill2_xuanyun_times = value;
                break;
            case TalentKind.RagePoisons:
                skill2_liuxue_count = value;
                break;
            case TalentKind.ShieldProtects:
                skill4_wudi_level = level;
                break;
            case TalentKind.ShieldStrikesBack:
                skill4_fanshang_count = string.Create(CultureInfo.InvariantCulture, $"{level},{(decimal)row.value2}");
                break;
            case TalentKind.MineSparks:
                skill1_dianqiu_count = level * (int)MathF.Round(row.value1_float);
                break;
            case TalentKind.MineFreezes:
                skill1_bingdong_times = value;
                break;
            case TalentKind.SprintHits:
                skill3_mingzhong_times = value;
                break;
            case TalentKind.SprintDodges:
                skill3_shanbi_times = value;
                break;
            case TalentKind.SecondMine:
                skill1_up_rate = value;
                break;
            case TalentKind.SuddenRage:
                skill2_up_rate = value;
                break;
            case TalentKind.SprintSooner:
                skill3_cd_down_rate = value;
                break;
            case TalentKind.ShieldSooner:
                skill4_cd_down_rate = value;
                break;
        }
    }

    private void ClearBonuses()
    {
        bulletKillRate = killHealRate = noDeadRate = getOtherAttackRate = addReloadSppedRate = 0;
        crticalStop2sRate = crticalHeal_adRate = crticalHeal_hpRate = crticalGetOtherPowerRate = 0;
        addCrticalDamageRate =
            addCrticalDamageValue =
            mustCrticalRate =
            lowHpAddCrtical_crRate =
            lowHpAddCrtical_hpRate =
                0;
        powerUpAddMingZhong = powerUpAddShanBi = getPowerSpeedRate = 0;
        skill1_bingdong_times = skill1_up_rate = skill2_xuanyun_times = skill2_liuxue_count = skill2_up_rate = 0;
        skill3_mingzhong_times = skill3_shanbi_times = skill3_cd_down_rate = skill4_cd_down_rate = 0;
        skill1_dianqiu_count = skill4_wudi_level = 0;
        skill4_fanshang_count = "";
    }
}
