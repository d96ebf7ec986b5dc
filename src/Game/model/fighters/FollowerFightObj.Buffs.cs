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

    public override bool IsGain(int subType) => subType is >= 9121 and <= 9126 || base.IsGain(subType);

    public override void ShowBuff(int subType)
    {
        if (getVJs() is not { } actor)
            return;
        switch (subType)
        {
            case 9121:
                actor.chao_feng_effect.Active = true;
                break;
            case 9122:
                actor.must_xuan_yun_effect.Active = true;
                break;
            case 9123:
                actor.must_bing_dong_effect.Active = true;
                break;
            case 9124:
                actor.half_mian_shang_effect.Active = true;
                break;
            case 9125:
                actor.must_bao_ji_effect.Active = true;
                break;
            case 9126:
                actor.v_Player_Follower_Normal.openMustShanbiEffect();
                break;
            default:
                base.ShowBuff(subType);
                break;
        }
    }
}
