namespace EmberWilds;

/// <summary>A follower's talents: seven rows with a choice of two.</summary>
public partial class FollowerFightTalentListObj
{
    /// <summary>Row by row, "a" before "b".</summary>
    public List<TalentObj> allTalentList = [];

    /// <summary>The choice of each row so far: "a" or "b".</summary>
    public List<string> curGetTalentList = [];
    public List<FollowerSkill> curFollowerSkill = [];
    public int freeTalentPoint;

    public float upMoveSpeedAndMingZhong;
    public int upMoveSpeedAndMingZhongSec;
    public float upAtkSpeedAndShanBi;
    public int upAtkSpeedAndShanBiSec;

    /// <summary>Immune to poison, freeze, burn, slowness, stun, slow movement.</summary>
    public bool mianYiZhongDu, mianYiBingDong, mianYiZhuoShao, mianYiJianSu, mianYiXuanYun, mianYiMoveSlow;

    /// <summary>Seconds of the buff that a critical hit gives.</summary>
    public float crticalToUpDamage, crticalToUpDef, crticalToUpMingZhong;
    public float upMyExpRate;

    public FollowerFightTalentListObj(string name_pb, string save_str) => NotBuilt.Yet();

    public void updateTalentSkill() => NotBuilt.Yet();
    public void addOneTalentSkillEffect(TalentObj talentObj) => NotBuilt.Yet();
    public void addOneNewTalent(int col) => NotBuilt.Yet();
    public void resetAllTalent() => NotBuilt.Yet();
}

/// <summary>A talent that acts by itself whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    public int curTimeCd = (int)talentBase.cd;
    public GDETalentRootData talentBase = talentBase;
}
