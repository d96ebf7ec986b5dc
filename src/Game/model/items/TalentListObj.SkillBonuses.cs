namespace EmberWilds;

public partial class TalentListObj
{
    /// <summary>How many electric balls the mines throw. Mines are skill 1.</summary>
    public int skill1_dianqiu_count;

    public float skill1_bingdong_times;

    public ref float MineFrostSeconds => ref skill1_bingdong_times;

    /// <summary>The chance of a second mine.</summary>
    public float skill1_up_rate;

    /// <summary>For how many seconds the rage burst stuns. The rage burst is skill 2.</summary>
    public float skill2_xuanyun_times;

    /// <inheritdoc cref="skill2_xuanyun_times"/>
    public ref float RageStunSeconds => ref skill2_xuanyun_times;

    /// <summary>How long the rage burst makes monsters bleed, counted in periods of two seconds.</summary>
    public float skill2_liuxue_count;

    /// <summary>The chance that the rage burst fills the rage again.</summary>
    public float skill2_up_rate;

    /// <summary>For how many seconds the sprint raises the hit rate. The sprint is skill 3.</summary>
    public float skill3_mingzhong_times;

    /// <inheritdoc cref="skill3_mingzhong_times"/>
    public ref float SprintHitRateSeconds => ref skill3_mingzhong_times;

    public float skill3_shanbi_times;

    public ref float SprintDodgeSeconds => ref skill3_shanbi_times;

    public float skill3_cd_down_rate;

    public ref float SprintWaitCut => ref skill3_cd_down_rate;

    /// <summary>The level of the talent that makes the player immune for a while when he raises the shield. The shield is skill 4.</summary>
    public int skill4_wudi_level;

    /// <summary>
    /// The thorns around the player when he raises the shield, as "level,share": they last half a second for each level, and do this share
    /// of his attack as damage.
    /// </summary>
    public string skill4_fanshang_count = "";

    public float skill4_cd_down_rate;

    public ref float ShieldWaitCut => ref skill4_cd_down_rate;
}
