/*
 * Shows and hides the two signs that call the player to the achievements: the small key
 * UI_MINI_Achieve and the icon on the main button. MarkWaitingAchievements lights both when a
 * reward waits and the player's level allows claims. Neither sign is lit from here in survival
 * mode.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject UI_MINI_Achieve;
    public SceneObject achieve_main_btn_tip_icon;

    public SceneObject achieve_info_get_reward_btn_guide,
        achieve_info_get_reward_btn_mini_guide;

    public void showAchieveMini()
    {
        if (!Registry.IsInSurvival)
            ShowAchieveSign(isShown: true);
    }

    public void ShowAchievementKey() => showAchieveMini();

    public void hideAchieveMini() => ShowAchieveSign(isShown: false);

    public void ShowFirstAchievement()
    {
        ShowAchievementKey();
        achieve_info_get_reward_btn_guide.Active = achieve_info_get_reward_btn_mini_guide.Active = true;
    }

    /// <summary>
    /// In survival the icon is left as it is, even for a call that would hide it. Outside survival
    /// a low level blocks only the showing.
    /// </summary>
    public void showAchieveBtnTipIconShow(bool isShow = true)
    {
        if (Registry.IsInSurvival || (isShow && !MayClaimAchievements))
            return;
        if (isShow)
            Registry.Hud.ShowNews(achieve_main_btn_tip_icon);
        else
            achieve_main_btn_tip_icon.Active = false;
    }

    /// <summary>
    /// The key changes first, so that the HUD arranges the row by its new state.
    /// </summary>
    private void ShowAchieveSign(bool isShown)
    {
        UI_MINI_Achieve.Active = isShown;
        Registry.Hud?.ArrangeTopKeys();
    }

    private void MarkWaitingAchievements()
    {
        if (!MayClaimAchievements || !Registry.Player.Achievements.HasReward)
            return;
        showAchieveBtnTipIconShow();
        ShowAchievementKey();
    }
}
