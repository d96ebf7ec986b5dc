/*
 * Offers the reward for passing a chapter and hands it out. ShowReward, run by updateInfo, decides
 * whether the row carries one and keeps it in reward; getRewardNow, wired to reward_btn by init,
 * grants what that field holds.
 */
namespace EmberWilds;

public partial class UI_ChapterItem
{
    /// <summary>Null when the row offers no reward.</summary>
    public CollectObj? reward;

    public bool HasRewardWaiting => reward != null && IsPassed && !IsClaimed;

    private bool IsClaimed => Registry.Account.curHasGetChapterRewardList.Contains(chapter_id_str);

    public void getRewardNow(SceneObject? btn = null)
    {
        // The field reward stays set after a claim, so the account's list of claims is what stops
        // a second grant.
        if (reward == null || IsClaimed)
            return;
        // The reward is on show before the chapter is passed; a click then only names it.
        if (!IsPassed)
        {
            string what = Util.QualityName(reward.Record.rarity) + reward.Record.name;
            Announce.Toast(LangUtil.getStr("通关后可领取:") + what);
            return;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Account.getOneChapterReward(chapter_id_str),
            [reward],
            sourceInServerLog: "主线关卡奖励领取"
        );
        Audio_Util.Play("get_achieve");
        reward_btn.Active = false;
        Registry.ShelterWindows.ShowBoxesFurtherDown();
        Announce.Toast("领取成功！");
    }

    private void ShowReward()
    {
        bool isOffered = show_type == ChapterWindow.Select && Chapter.first_reward != Noted.None && !IsClaimed;
        reward = isOffered ? new CollectObj(Chapter.first_reward, count: 1) : null;
        reward_btn.Active = isOffered;
        if (reward == null)
            return;
        reward_rarity.Art = ItemPictures.PlainFrame(reward.Record.rarity);
        reward_item.Art = ItemPictures.Icon(reward);
        alert_icon.Active = IsPassed;
    }
}
