/*
 * Claims the reward of the chosen achievement and moves on to the next one that waits.
 * getAchieveRewardBtnClick checks, grants, redraws the cell and the panel, lowers the shared count
 * of waiting rewards and, after a short pause, calls ChooseNextReward. The level needed for claims
 * is checked apart from the reward's own state, so a reward can wait without being claimable yet.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public static bool MayClaimAchievements => Registry.Player.curLevel >= FirstLevelWithRewards;

    public SceneObject achieve_info_get_reward_btn;

    private void ShowAchieveClaim(UI_AchieveItem row)
    {
        bool isTaken = row.curInfo.getRewardType(row.Record) == AchieveCurInfo.Claimed;
        achieve_info_get_reward_btn.Active = !isTaken;
        achieve_info_has_get.Active = isTaken;
        achieve_main_info_new_icon.Active = achieveClaimIsReady.Active = row.MayBeTaken;
        // The button stays visible while the reward can't be had, so a click can still lead to the
        // message that says why.
        achieve_info_get_reward_btn.Get<Button>().Refuses = !row.MayBeTaken;
        achieve_info_get_reward_btn_txt.Text = LangUtil.getStr(
            row.IsWaiting && !MayClaimAchievements ? "8级可领取" : "领取"
        );
    }

    public void getAchieveRewardBtnClick(SceneObject? btn = null)
    {
        if (Registry.ChosenAchievement is not { IsWaiting: true } row)
        {
            Registry.Hud.showErrTxt("未满足条件，不可领取");
            return;
        }
        // Comes after the check for a waiting reward, so only a player who has earned it is told
        // about the level.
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
        // Cell and panel read the reward's state anew, so both must be redrawn after the grant.
        row.closeNewTip();
        ShowAchieveClaim(row);
        achieve_cur_can_get_count--;
        checkAchieveTipIconShow();
        // Real time is needed because the open window pauses the game.
        After(
            TakenSeconds,
            () =>
            {
                if (Registry.ChosenAchievement == row) // the player hasn't chosen another one meanwhile
                    ChooseNextReward();
            },
            realTime: true
        );
    }

    private void ChooseNextReward()
    {
        if (uiAchieveItemList.Find(row => row.IsWaiting) is not { } next)
            return;
        ChooseAchievement(next);
        // Only visible cells take up room on the shelves. With 7 of them before the next one and 3
        // columns, it stands on shelf 2, and at a cell height of 100 the stretch from 200 to 300
        // is scrolled into view.
        int before = uiAchieveItemList.TakeWhile(row => row != next).Count(row => row.Object.Active),
            shelf = before / achieveGrid.Columns;
        float height = achieveGrid.Cell.Y;
        achieveScroll.Reveal(shelf * height, (shelf + 1) * height, smoothly: true);
    }
}
