namespace EmberWilds;

// How a follower takes buffs
public partial class FollowerFightObj
{
    public override int NumberTarget => isFollower2 ? 22 : 2;
    protected override V_Player_Follower_Normal? Body => getVJs()?.v_Player_Follower_Normal;
    protected override float ExtraHealPercent => 25;

    public override bool IsImmune(int subType)
    {
        var talents = curFollowerFightTalentListObj;
        return subType switch
        {
            9101 => talents.mianYiZhongDu,
            9102 => talents.mianYiZhuoShao,
            9103 => talents.mianYiJianSu,
            9104 or 91042 => talents.mianYiBingDong,
            9105 => talents.mianYiXuanYun,
            _ => false,
        };
    }

    public override bool IsGain(int subType) => IsTalentEffect(subType) || base.IsGain(subType);

    public override void ShowBuff(int subType)
    {
        if (IsTalentEffect(subType))
            getVJs()?.ShowTalentEffect(subType);
        else if (getVJs() != null)
            base.ShowBuff(subType);
    }

    private static bool IsTalentEffect(int subType) => subType is >= BuffKind.Taunt and <= BuffKind.SureDodge;
}
