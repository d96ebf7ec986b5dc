/*
 * Holds a fighting follower's link to his hit body, his effect objects and the three sprites of
 * his health bar as public fields.
 */
namespace EmberWilds;

/// <summary>Fighting followers.</summary>
public partial class V_FollowerFight : Component
{
    public V_Player_Follower_Normal v_Player_Follower_Normal;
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
}
