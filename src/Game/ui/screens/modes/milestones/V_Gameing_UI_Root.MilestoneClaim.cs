/*
 * Pays out the milestone on show when the claim button is pressed, then leads on to the next one.
 * The click consumes the shared _milestone, marks and grants its rewards, logs gold and tells the
 * owner. If the milestone goes on, the window closes and opens again for the same kind after 0.8
 * seconds.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float NextMilestoneSeconds = 0.8f;

    public Button normalRewardClaimBtn;

    public void normalRewardClaimBtnClick(SceneObject? btn = null)
    {
        if (_milestone is not { IsReady: true } milestone)
            return;
        if (milestone.Refusal is { } refusal)
        {
            // A refused milestone stays in _milestone, so the player can try again later.
            Announce.Toast(refusal, seconds: 1);
            return;
        }
        // Cleared before the grant, so that a second click finds no milestone and pays nothing.
        _milestone = null;
        normalRewardClaimBtnGuideShine.Active = normalRewardClaimBtnNewTip.Active = false;
        normalRewardClaimBtn.Usable = false;
        MarkRewards(areClaimed: true);
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            milestone.Mark,
            milestone.Payment,
            $"通关奖励类型{curNormalRewardType}"
        );
        if (milestone.GoldLogName != "")
            MyHttpUtil.updateGoldLog(
                normalRewardList.Where(reward => reward.Key == ItemKey.Gold).Sum(reward => reward.count),
                milestone.GoldLogName
            );
        milestone.TellOwner();
        if (milestone.GoesOn)
            ShowNextMilestoneSoon();
    }

    private void ShowNextMilestoneSoon()
    {
        // Copied now, because the field may hold another kind by the time the timer fires.
        int type = curNormalRewardType;
        normalRewardCloseBtn.Usable = false;
        Timeline.Plan(
            NextMilestoneSeconds,
            () =>
            {
                // During the wait the player may have left the window or opened another milestone,
                // which must not be replaced.
                if (!MilestoneDoor.IsOpen || _milestone != null)
                    return;
                normalRewardCloseBtnClick();
                OpenMilestones(type);
            },
            ignoreTimeScale: true
        );
    }
}
