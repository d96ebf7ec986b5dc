namespace EmberWilds;

// What learnt talents bring to the four skills
public partial class TalentListObj
{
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
}
