namespace EmberWilds;

// What the chosen talents do
public partial class FollowerFightTalentListObj
{
    /// <summary>Faster on his feet and surer of his aim, for so many seconds: noted for scripts, the game itself has no use for it.</summary>
    public float upMoveSpeedAndMingZhong;
    public int upMoveSpeedAndMingZhongSec;

    /// <summary>Faster with his weapon and better at dodging, for so many seconds: noted for scripts, the game itself has no use for it.</summary>
    public float upAtkSpeedAndShanBi;
    public int upAtkSpeedAndShanBiSec;

    /// <summary>Immune to poison.</summary>
    public bool mianYiZhongDu;

    /// <inheritdoc cref="mianYiZhongDu"/>
    public ref bool IsImmuneToPoison => ref mianYiZhongDu;

    /// <summary>Immune to being frozen.</summary>
    public bool mianYiBingDong;

    /// <inheritdoc cref="mianYiBingDong"/>
    public ref bool IsImmuneToFrost => ref mianYiBingDong;

    /// <summary>Immune to burns.</summary>
    public bool mianYiZhuoShao;

    /// <inheritdoc cref="mianYiZhuoShao"/>
    public ref bool IsImmuneToBurning => ref mianYiZhuoShao;

    /// <summary>Immune to being slowed.</summary>
    public bool mianYiJianSu;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public bool mianYiMoveSlow;

    /// <inheritdoc cref="mianYiJianSu"/>
    public ref bool IsImmuneToSlowing => ref mianYiJianSu;

    /// <summary>Immune to stuns.</summary>
    public bool mianYiXuanYun;

    /// <inheritdoc cref="mianYiXuanYun"/>
    public ref bool IsImmuneToStun => ref mianYiXuanYun;

    /// <summary>Seconds of the buff that a critical hit gives.</summary>
    public float crticalToUpDamage,
        crticalToUpDef,
        crticalToUpMingZhong;

    /// <inheritdoc cref="crticalToUpDamage"/>
    public ref float DamageUpSeconds => ref crticalToUpDamage;

    /// <inheritdoc cref="crticalToUpDef"/>
    public ref float DefenceUpSeconds => ref crticalToUpDef;

    /// <inheritdoc cref="crticalToUpMingZhong"/>
    public ref float HitRateUpSeconds => ref crticalToUpMingZhong;

    /// <summary>By which share he gains more experience. No talent of the game gives any; scripts may.</summary>
    public float upMyExpRate;
}
