/*
 * Shows the achievement sign and, with it, both guide marks of the claim button.
 * ShowFirstAchievement is the path with steps of its own: it calls showAchieveMini and then turns
 * on the two marks together. The other methods go straight to NotBuilt.Yet.
 */
namespace EmberWilds;

// The badge of achievements
public partial class V_Gameing_UI_Root_2
{
    public SceneObject achieve_info_get_reward_btn_guide,
        achieve_info_get_reward_btn_mini_guide;

    public void showAchieveMini() => NotBuilt.Yet();

    /// <summary>Points at the first reward that waits.</summary>
    public void ShowFirstAchievement()
    {
        showAchieveMini();
        achieve_info_get_reward_btn_guide.Active = achieve_info_get_reward_btn_mini_guide.Active = true;
    }

    public void showAchieveBtnTipIconShow(bool isShow) => NotBuilt.Yet();

    public void hideAchieveMini() => NotBuilt.Yet();

    public void achieveOpenBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void openHonor(SceneObject? btn) => NotBuilt.Yet();
}
