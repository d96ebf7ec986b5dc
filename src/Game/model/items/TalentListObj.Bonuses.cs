using System.Globalization;

namespace EmberWilds;

// What learnt talents bring to fights: chances, shares, seconds and counts
public partial class TalentListObj
{
    /// <summary>Chance of a shot to finish a wounded ordinary monster.</summary>
    public float bulletKillRate;

    /// <summary>Share of his health that a kill gives back.</summary>
    public float killHealRate;

    /// <summary>Chance to survive a deadly hit.</summary>
    public float noDeadRate;

    /// <summary>Chance of a hit to strike a second time.</summary>
    public float getOtherAttackRate;

    /// <inheritdoc cref="getOtherAttackRate"/>
    public ref float SecondStrikeChance => ref getOtherAttackRate;

    /// <summary>How much faster he reloads.</summary>
    public float addReloadSppedRate;

    /// <summary>Chance of a critical hit to stun for 2 seconds.</summary>
    public float crticalStop2sRate;

    /// <summary>Chance of a critical hit to heal.</summary>
    public float crticalHeal_adRate;

    /// <summary>How much it heals then.</summary>
    public float crticalHeal_hpRate;

    /// <summary>By which share a critical hit brings more rage.</summary>
    public float crticalGetOtherPowerRate;

    /// <summary>Chance of a critical hit to do more damage.</summary>
    public float addCrticalDamageRate;

    /// <summary>How much more damage it does then.</summary>
    public float addCrticalDamageValue;

    /// <summary>Chance that the hit after a critical one is critical, too.</summary>
    public float mustCrticalRate;

    /// <summary>More critical hits against an enemy whose health is low.</summary>
    public float lowHpAddCrtical_crRate;

    /// <summary>The share of health below which it is.</summary>
    public float lowHpAddCrtical_hpRate;

    /// <summary>How much surer his hits land while rage lasts.</summary>
    public float powerUpAddMingZhong;

    /// <inheritdoc cref="powerUpAddMingZhong"/>
    public ref float HitBonusInRage => ref powerUpAddMingZhong;

    /// <summary>More dodges while rage lasts.</summary>
    public float powerUpAddShanBi;

    /// <inheritdoc cref="powerUpAddShanBi"/>
    public ref float DodgeBonusInRage => ref powerUpAddShanBi;

    /// <summary>By which share every hit brings more rage.</summary>
    public float getPowerSpeedRate;

    /// <summary>Electric balls from the mines, which are skill 1.</summary>
    public int skill1_dianqiu_count;

    /// <summary>Seconds of frost from the mines.</summary>
    public float skill1_bingdong_times;

    /// <inheritdoc cref="skill1_bingdong_times"/>
    public ref float MineFrostSeconds => ref skill1_bingdong_times;

    /// <summary>Chance of a second mine.</summary>
    public float skill1_up_rate;

    /// <summary>Seconds of stun by the burst of rage, which is skill 2.</summary>
    public float skill2_xuanyun_times;

    /// <inheritdoc cref="skill2_xuanyun_times"/>
    public ref float RageStunSeconds => ref skill2_xuanyun_times;

    /// <summary>The burst of rage makes monsters bleed, two seconds for each of these. The talent's text calls it poison.</summary>
    public float skill2_liuxue_count;

    /// <summary>Chance that the burst of rage fills the rage again.</summary>
    public float skill2_up_rate;

    /// <summary>For so many seconds after a sprint, which is skill 3, his hits land more surely.</summary>
    public float skill3_mingzhong_times;

    /// <inheritdoc cref="skill3_mingzhong_times"/>
    public ref float SprintHitRateSeconds => ref skill3_mingzhong_times;

    /// <summary>Seconds of more dodges by the sprint.</summary>
    public float skill3_shanbi_times;

    /// <inheritdoc cref="skill3_shanbi_times"/>
    public ref float SprintDodgeSeconds => ref skill3_shanbi_times;

    /// <summary>How much sooner the sprint is ready again.</summary>
    public float skill3_cd_down_rate;

    /// <inheritdoc cref="skill3_cd_down_rate"/>
    public ref float SprintWaitCut => ref skill3_cd_down_rate;

    /// <summary>The shield, which is skill 4, keeps him from all harm for a while: the level of that talent.</summary>
    public int skill4_wudi_level;

    /// <summary>Thorns around him when he raises the shield, as "level,share": half a second for each level, and the share of his attack that they do.</summary>
    public string skill4_fanshang_count = "";

    /// <summary>How much sooner the shield is ready again.</summary>
    public float skill4_cd_down_rate;

    /// <inheritdoc cref="skill4_cd_down_rate"/>
    public ref float ShieldWaitCut => ref skill4_cd_down_rate;

    public void addOneTalentSkill(TalentObj talentObj)
    {
        int level = talentObj.curLevel;
        if (level < 1)
            return;
        var row = talentObj.Record;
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
                skill4_wudi_level = level;
                break;
            case TalentKind.ShieldStrikesBack:
                skill4_fanshang_count = string.Create(
                    CultureInfo.InvariantCulture,
                    $"{level},{(decimal)row.value2}"
                );
                break;
            case TalentKind.MineSparks:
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

    private void ClearBonuses()
    {
        bulletKillRate = killHealRate = noDeadRate = SecondStrikeChance = addReloadSppedRate = 0;
        crticalStop2sRate = crticalHeal_adRate = crticalHeal_hpRate = crticalGetOtherPowerRate = 0;
        addCrticalDamageRate =
            addCrticalDamageValue =
            mustCrticalRate =
            lowHpAddCrtical_crRate =
            lowHpAddCrtical_hpRate =
                0;
        HitBonusInRage = DodgeBonusInRage = getPowerSpeedRate = 0;
        MineFrostSeconds = skill1_up_rate = RageStunSeconds = skill2_liuxue_count = skill2_up_rate = 0;
        SprintHitRateSeconds = SprintDodgeSeconds = SprintWaitCut = ShieldWaitCut = 0;
        skill1_dianqiu_count = skill4_wudi_level = 0;
        skill4_fanshang_count = "";
    }
}
