namespace EmberWilds;

// What a follower's chosen talents do
public partial class FollowerFightTalentListObj
{
    /// <summary>How much faster the follower walks and how much better he hits, and for how many seconds. Only scripts use this.</summary>
    public float upMoveSpeedAndMingZhong;
    public int upMoveSpeedAndMingZhongSec;

    /// <summary>How much faster the follower attacks and how much better he dodges, and for how many seconds. Only scripts use this.</summary>
    public float upAtkSpeedAndShanBi;
    public int upAtkSpeedAndShanBiSec;

    /// <summary>Whether the follower is immune to poison.</summary>
    public bool mianYiZhongDu;

    /// <inheritdoc cref="mianYiZhongDu"/>
    public ref bool IsImmuneToPoison => ref mianYiZhongDu;

    /// <summary>Whether the follower is immune to being frozen.</summary>
    public bool mianYiBingDong;

    /// <inheritdoc cref="mianYiBingDong"/>
    public ref bool IsImmuneToFrost => ref mianYiBingDong;

    /// <summary>Whether the follower is immune to burns.</summary>
    public bool mianYiZhuoShao;

    /// <inheritdoc cref="mianYiZhuoShao"/>
    public ref bool IsImmuneToBurning => ref mianYiZhuoShao;

    /// <summary>Whether the follower is immune to being slowed.</summary>
    public bool mianYiJianSu;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public bool mianYiMoveSlow;

    /// <inheritdoc cref="mianYiJianSu"/>
    public ref bool IsImmuneToSlowing => ref mianYiJianSu;

    /// <summary>Whether the follower is immune to stuns.</summary>
    public bool mianYiXuanYun;

    /// <inheritdoc cref="mianYiXuanYun"/>
    public ref bool IsImmuneToStun => ref mianYiXuanYun;

    /// <summary>For how many seconds a critical hit raises the follower's damage, his defence and his hit rate.</summary>
    public float crticalToUpDamage,
        crticalToUpDef,
        crticalToUpMingZhong;

    /// <summary>For how many seconds a critical hit raises the follower's damage.</summary>
    public ref float DamageUpSeconds => ref crticalToUpDamage;

    /// <summary>For how many seconds a critical hit raises the follower's defence.</summary>
    public ref float DefenceUpSeconds => ref crticalToUpDef;

    /// <summary>For how many seconds a critical hit raises the follower's hit rate.</summary>
    public ref float HitRateUpSeconds => ref crticalToUpMingZhong;

    /// <summary>The share by which the follower gains more experience. No talent of the game gives any, but scripts may.</summary>
    public float upMyExpRate;
}
