namespace EmberWilds;

// The signs in the head-up display for an achievement's reward that waits
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The small button at the top that leads to an achievement's reward.</summary>
    public SceneObject UI_MINI_Achieve;

    /// <summary>The red dot on the button that leads to the achievements.</summary>
    public SceneObject achieve_main_btn_tip_icon;

    /// <summary>The hands that show a newcomer where to claim the first reward.</summary>
    public SceneObject achieve_info_get_reward_btn_guide,
        achieve_info_get_reward_btn_mini_guide;

    /// <summary>Shows the button at the top that leads to a reward that waits.</summary>
    public void showAchieveMini()
    {
        if (!Registry.IsInSurvival)
            ShowAchieveSign(isShown: true);
    }

    /// <inheritdoc cref="showAchieveMini"/>
    public void ShowAchievementKey() => showAchieveMini();

    /// <summary>Hides the button at the top that leads to a reward.</summary>
    public void hideAchieveMini() => ShowAchieveSign(isShown: false);

    /// <summary>Shows a newcomer the way to the first reward that waits.</summary>
    public void ShowFirstAchievement()
    {
        ShowAchievementKey();
        achieve_info_get_reward_btn_guide.Active = achieve_info_get_reward_btn_mini_guide.Active = true;
    }

    /// <summary>
    /// Marks the button that leads to the achievements, if the player can claim their rewards, or takes the mark
    /// away.
    /// </summary>
    public void showAchieveBtnTipIconShow(bool isShow = true)
    {
        if (Registry.IsInSurvival || (isShow && !MayClaimAchievements))
            return;
        achieve_main_btn_tip_icon.Active = isShow;
        if (isShow)
            Registry.Hud.MarkMenuBarWhileFolded();
    }

    private void ShowAchieveSign(bool isShown)
    {
        UI_MINI_Achieve.Active = isShown;
        Registry.Hud?.ArrangeTopKeys();
    }

    /// <summary>Shows the signs of rewards that were already waiting before a restart.</summary>
    private void MarkWaitingAchievements()
    {
        if (!MayClaimAchievements || !Registry.Player.Achievements.HasReward)
            return;
        showAchieveBtnTipIconShow();
        ShowAchievementKey();
    }
}
