namespace EmberWilds;

public partial class TalentListObj
{
    /// <summary>The chance that a shot kills a wounded ordinary monster.</summary>
    public float bulletKillRate;

    /// <summary>The share of the player's health that a kill gives back.</summary>
    public float killHealRate;

    public float noDeadRate;

    public float getOtherAttackRate;

    public ref float SecondStrikeChance => ref getOtherAttackRate;

    public float addReloadSppedRate;

    /// <summary>The chance that a critical hit stuns for 2 seconds.</summary>
    public float crticalStop2sRate;

    /// <summary>The chance that a critical hit heals the player.</summary>
    public float crticalHeal_adRate;

    /// <summary>The share of health that the player gets back when a critical hit heals him.</summary>
    public float crticalHeal_hpRate;

    public float crticalGetOtherPowerRate;

    /// <summary>The chance that a critical hit does more damage.</summary>
    public float addCrticalDamageRate;

    /// <summary>The share by which such a critical hit does more damage: see <see cref="addCrticalDamageRate"/>.</summary>
    public float addCrticalDamageValue;

    /// <summary>The chance that the hit after a critical hit is also critical.</summary>
    public float mustCrticalRate;

    /// <summary>How much higher the chance of critical hits is against an enemy with low health.</summary>
    public float lowHpAddCrtical_crRate;

    /// <summary>The share of health below which an enemy's health counts as low.</summary>
    public float lowHpAddCrtical_hpRate;

    public float powerUpAddMingZhong;

    public ref float HitBonusInRage => ref powerUpAddMingZhong;

    public float powerUpAddShanBi;

    public ref float DodgeBonusInRage => ref powerUpAddShanBi;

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
