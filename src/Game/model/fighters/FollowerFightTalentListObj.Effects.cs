/*
 * Holds the effects of a follower's passive talents, which addOneTalentSkillEffect sets and
 * resetAllTalent clears. Values are overwritten, not summed, so of two talents of one kind the
 * later row counts. The ref properties are second names for the same fields, so a write through
 * either name changes both.
 */
namespace EmberWilds;

public partial class FollowerFightTalentListObj
{
    public float upMoveSpeedAndMingZhong;
    /// <summary>
    /// The talent's value2 without its fraction.
    /// </summary>
    public int upMoveSpeedAndMingZhongSec;

    public float upAtkSpeedAndShanBi;
    public int upAtkSpeedAndShanBiSec;

    public bool mianYiZhongDu;

    public ref bool IsImmuneToPoison => ref mianYiZhongDu;

    public bool mianYiBingDong;

    public ref bool IsImmuneToFrost => ref mianYiBingDong;

    public bool mianYiZhuoShao;

    public ref bool IsImmuneToBurning => ref mianYiZhuoShao;

    public bool mianYiJianSu;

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

    public float upMyExpRate;
}
