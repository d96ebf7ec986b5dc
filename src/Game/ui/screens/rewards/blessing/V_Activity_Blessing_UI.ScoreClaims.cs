namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    /// <param name="index">The index of the reward, from 0.</param>
    public void onScoreRewardItemClick(int index)
    {
        if (index >= ScoreRewards.Count)
            return;
        var reward = ScoreRewards[index];
        if (
            !Claim.MarkAndGrant(
                StateOf(reward),
                () => NoteClaimed(reward),
                [reward.Item],
                sourceInServerLog: "祈福积分奖励"
            )
        )
            ItemSlot.Preview(reward.Item.AsPromised());
        updateMainBlessingUI();
    }

    private static void NoteClaimed(BlessingScoreRewardObj reward)
    {
        reward.RewardTaken = 1;
        SaveUtil.saveBlessingScoreRewardData();
    }

    private static ClaimState StateOf(BlessingScoreRewardObj reward) =>
        Claim.StateOf(
            Registry.BlessingEvent!.curDrawScore,
            reward.ScoreNeeded,
            isClaimed: reward.RewardTaken == 1
        );
}
