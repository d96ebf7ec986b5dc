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
            case 8:
                bulletKillRate = value;
                break;
            case 9:
                killHealRate = value;
                break;
            case 10:
                crticalStop2sRate = value;
                break;
            case 11:
                (crticalHeal_adRate, crticalHeal_hpRate) = (value, second);
                break;
            case 12:
                powerUpAddMingZhong = value;
                break;
            case 13:
                powerUpAddShanBi = value;
                break;
            case 14:
                crticalGetOtherPowerRate = value;
                break;
            case 15:
                getPowerSpeedRate = value;
                break;
            case 16:
                getOtherAttackRate = value;
                break;
            case 17:
                noDeadRate = value;
                break;
            case 18:
                (addCrticalDamageRate, addCrticalDamageValue) = (value, second);
                break;
            case 19:
                addReloadSppedRate = value;
                break;
            case 20:
                (lowHpAddCrtical_crRate, lowHpAddCrtical_hpRate) = (value, second);
                break;
            case 21:
                mustCrticalRate = value;
                break;
            case 51:
                skill2_xuanyun_times = value;
                break;
            case 52:
                skill2_liuxue_count = value;
                break;
            case 53:
                skill4_wudi_level = level;
                break;
            case 54:
                skill4_fanshang_count = string.Create(CultureInfo.InvariantCulture, $"{level},{(decimal)row.value2}");
                break;
            case 55:
                skill1_dianqiu_count = level * (int)MathF.Round(row.value1_float);
                break;
            case 56:
                skill1_bingdong_times = value;
                break;
            case 61:
                skill3_mingzhong_times = value;
                break;
            case 62:
                skill3_shanbi_times = value;
                break;
            case 63:
                skill1_up_rate = value;
                break;
            case 64:
                skill2_up_rate = value;
                break;
            case 65:
                skill3_cd_down_rate = value;
                break;
            case 66:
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
