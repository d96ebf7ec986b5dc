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

    /// <summary>Chance that the hit after a critical one is one, too.</summary>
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
