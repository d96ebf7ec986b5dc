namespace EmberWilds;

/// <summary>Fighting followers.</summary>
public partial class V_FollowerFight : Component
{
    public V_Player_Follower_Normal v_Player_Follower_Normal;

    /// <summary>The middle of the body.</summary>
    public SceneObject blood;
    public SceneObject level_up_effect,
        chao_feng_effect,
        must_xuan_yun_effect,
        must_bing_dong_effect,
        half_mian_shang_effect,
        must_bao_ji_effect;
    public Sprite hpBarSp,
        hpBarFlipSp,
        hpBarBgSp;

    public void updateHpBar() => NotBuilt.Yet();

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    public void ShowTalentEffect(int buffKind)
    {
        switch (buffKind)
        {
            case BuffKind.Taunt:
                chao_feng_effect.Active = true;
                break;
            case BuffKind.SureStun:
                must_xuan_yun_effect.Active = true;
                break;
            case BuffKind.SureFreeze:
                must_bing_dong_effect.Active = true;
                break;
            case BuffKind.HalfDamage:
                half_mian_shang_effect.Active = true;
                break;
            case BuffKind.SureCritical:
                must_bao_ji_effect.Active = true;
                break;
            case BuffKind.SureDodge:
                v_Player_Follower_Normal.openMustShanbiEffect();
                break;
        }
    }
}
