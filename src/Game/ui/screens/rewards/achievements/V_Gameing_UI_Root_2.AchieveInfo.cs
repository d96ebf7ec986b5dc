namespace EmberWilds;

// The chosen achievement, beside the cabinet, and the key that takes its rewards
public partial class V_Gameing_UI_Root_2
{
    private const int FirstLevelWithRewards = 8;
    private const float TakenSeconds = 0.5f;

    /// <summary>He has the level from which on their rewards can be taken.</summary>
    public static bool MayClaimAchievements => Registry.Player.curLevel >= FirstLevelWithRewards;

    /// <summary>All that tells of the chosen one.</summary>
    public SceneObject achieveInfo;
    public Image achieve_info_icon_rarity_bg,
        achieve_info_icon;
    public Label achieve_info_name,
        achieve_info_levelTxt,
        achieve_info_desc,
        achieve_progress_txt,
        achieve_info_get_reward_btn_txt;
    public Bar achieve_info_pro;

    /// <summary>Tells which pieces or pets are meant.</summary>
    public SceneObject achieve_progress_info_btn;

    /// <summary>A tag: "10 points more".</summary>
    public SceneObject achieve_info_point;

    /// <summary>Claims the reward of the chosen achievement.</summary>
    public SceneObject achieve_info_get_reward_btn;
    public SceneObject achieve_info_has_get,
        achieve_main_info_new_icon,
        achieveClaimIsReady;

    [Count(3)]
    public Image[] achieveRewardRarityArr,
        achieveRewardIconArr;

    [Count(3)]
    public Label[] achieveRewardCountArr;

    /// <summary>Shows the chosen achievement beside the cabinet.</summary>
    public void showAchieveInfo(UI_AchieveItem row)
    {
        var level = row.Record;
        int grade = UI_AchieveItem.GradeOf(level);
        achieve_info_icon_rarity_bg.Art = ItemPictures.BagFrame(grade);
        achieve_info_icon.Art = UI_AchieveItem.Badge(level.imgId);
        achieve_info_levelTxt.Text = UI_AchieveItem.LevelOf(level);
        // The one that counts achievements doesn't count itself
        achieve_info_point.Active = level.type != AchieveKind.Achievements;
        achieve_progress_info_btn.Active = row.curProgressText.Length > 0;
        ItemSlot.Write(achieve_info_name, level.name, grade);
        achieve_info_desc.Text = level.desc;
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

    private void ShowAchieveClaim(UI_AchieveItem row)
    {
        bool isTaken = row.curInfo.getRewardType(row.Record) == AchieveCurInfo.Claimed;
        achieve_info_get_reward_btn.Active = !isTaken;
        achieve_info_has_get.Active = isTaken;
        achieve_main_info_new_icon.Active = achieveClaimIsReady.Active = row.MayBeTaken;
        achieve_info_get_reward_btn.Get<Button>().Refuses = !row.MayBeTaken;
        achieve_info_get_reward_btn_txt.Text = LangUtil.getStr(
            row.IsWaiting && !MayClaimAchievements ? "8级可领取" : "领取"
        );
    }

    /// <summary>The player claims the reward of the chosen achievement.</summary>
    public void getAchieveRewardBtnClick(SceneObject? btn = null)
    {
        if (Registry.ChosenAchievement is not { IsWaiting: true } row)
        {
            Registry.Hud.showErrTxt("未满足条件，不可领取");
            return;
        }
        if (!MayClaimAchievements)
        {
            Announce.Toast("达到8级时可领取成就奖励", seconds: 3);
            return;
        }
        achieve_info_get_reward_btn_guide.Active = achieve_info_get_reward_btn_mini_guide.Active = false;
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Player.Achievements.getAchieveReward(row.Record)
        );
        Announce.Toast("领取成功", seconds: 1);
        row.closeNewTip();
        ShowAchieveClaim(row);
        achieve_cur_can_get_count--;
        checkAchieveTipIconShow();
        After(TakenSeconds, () => ChooseNextReward(row), realTime: true);
    }

    /// <summary>Chooses the next reward, so that another click takes it, too; unless the player has gone elsewhere meanwhile.</summary>
    private void ChooseNextReward(UI_AchieveItem taken)
    {
        if (
            Registry.ChosenAchievement != taken
            || uiAchieveItemList.Find(row => row.IsWaiting) is not { } next
        )
            return;
        ChooseAchievement(next);
        int before = uiAchieveItemList.TakeWhile(row => row != next).Count(row => row.Object.Active),
            shelf = before / achieveGrid.Columns;
        float height = achieveGrid.Cell.Y;
        achieveScroll.Reveal(shelf * height, (shelf + 1) * height, smoothly: true);
    }

    /// <summary>Tells which pieces or pets are meant.</summary>
    public void achieveProgressBtnClick(SceneObject? btn)
    {
        if (Registry.ChosenAchievement is { } row)
            Announce.Toast(row.curProgressText, seconds: 3);
    }
}
