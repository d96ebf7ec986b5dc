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

    public bool mianYiZhongDu;

    public ref bool IsImmuneToPoison => ref mianYiZhongDu;

    public bool mianYiBingDong;

    public ref bool IsImmuneToFrost => ref mianYiBingDong;

    public bool mianYiZhuoShao;

    public ref bool IsImmuneToBurning => ref mianYiZhuoShao;

    public bool mianYiJianSu;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public bool mianYiMoveSlow;

    public ref bool IsImmuneToSlowing => ref mianYiJianSu;

    public bool mianYiXuanYun;

    public ref bool IsImmuneToStun => ref mianYiXuanYun;

    /// <summary>For how many seconds a critical hit raises the follower's damage, his defence and his hit rate.</summary>
    public float crticalToUpDamage,
        crticalToUpDef,
        crticalToUpMingZhong;

    public ref float DamageUpSeconds => ref crticalToUpDamage;

    public ref float DefenceUpSeconds => ref crticalToUpDef;

    public ref float HitRateUpSeconds => ref crticalToUpMingZhong;

    /// <summary>
    /// The share by which the follower gains more experience. No talent of the game gives any, but scripts can set
    /// it.
    /// </summary>
    public float upMyExpRate;
}
