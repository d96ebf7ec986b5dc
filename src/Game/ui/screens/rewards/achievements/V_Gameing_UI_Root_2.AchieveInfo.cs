/*
 * Fills the panel beside the cabinet with the chosen level's badge, name, progress and rewards.
 * ChooseAchievement calls showAchieveInfo with the cell, whose progress was worked out when it was
 * added, and ShowAchieveClaim finishes the panel with the claim button.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// The number 8 also stands in the two texts of the claim code, which must change along with
    /// it.
    /// </summary>
    private const int FirstLevelWithRewards = 8;
    private const float TakenSeconds = 0.5f;

    public SceneObject achieveInfo;
    public Image achieve_info_icon_rarity_bg,
        achieve_info_icon;
    public Label achieve_info_name,
        achieve_info_levelTxt,
        achieve_info_desc,
        achieve_progress_txt,
        achieve_info_get_reward_btn_txt;
    public Bar achieve_info_pro;
    public SceneObject achieve_progress_info_btn;

    /// <summary>The tag that says that this level of the achievement brings ten points.</summary>
    public SceneObject achieve_info_point;

    public SceneObject achieve_info_has_get,
        achieve_main_info_new_icon,
        achieveClaimIsReady;

    /// <summary>
    /// The three entries match reward_str_1 to reward_str_3, and the arrays are read side by side,
    /// so one index must mean the same slot in each.
    /// </summary>
    [Count(3)]
    public Image[] achieveRewardRarityArr,
        achieveRewardIconArr;

    [Count(3)]
    public Label[] achieveRewardCountArr;

    public void showAchieveInfo(UI_AchieveItem row)
    {
        var level = row.Record;
        int grade = UI_AchieveItem.GradeOf(level);
        achieve_info_icon_rarity_bg.Art = ItemPictures.BagFrame(grade);
        achieve_info_icon.Art = UI_AchieveItem.Badge(level.imgId);
        achieve_info_levelTxt.Text = UI_AchieveItem.LevelOf(level);
        achieve_info_point.Active = level.type != AchieveKind.Achievements;
        // Only achievements that bring a text, such as sets and pets, get the button that shows
        // it.
        achieve_progress_info_btn.Active = row.curProgressText.Length > 0;
        ItemSlot.Write(achieve_info_name, level.name, grade);
        achieve_info_desc.Text = level.desc;
        // A reached level shows its full goal whatever the counter says: a count of 140 towards
        // 100 reads 100/100, and a cleared difficulty 1/1 although its count is 0.
        int shown = row.achieveObj.isOver ? row.curProgressMax : row.curProgress;
        achieve_info_pro.Value = (float)shown / row.curProgressMax;
        achieve_progress_txt.Text = $"{shown}/{row.curProgressMax}";
        new RewardSlots(achieveRewardRarityArr, achieveRewardIconArr, achieveRewardCountArr).Show(
            level.reward_str_1,
            level.reward_str_2,
            level.reward_str_3
        );
        ShowAchieveClaim(row);
    }

    public void achieveProgressBtnClick(SceneObject? btn)
    {
        if (Registry.ChosenAchievement is { } row)
            Announce.Toast(row.curProgressText, seconds: 3);
    }
}
