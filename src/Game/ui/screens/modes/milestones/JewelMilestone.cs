namespace EmberWilds;

/// <summary>One of the four rewards for points in the jewel game.</summary>
/// <param name="number">From 1.</param>
public sealed class JewelMilestone(int number) : Milestone
{
    private static GameJewelObj Game => Registry.Account.JewelGame;

    private int Points => number * JewelDataObj.PointsPerReward;

    public override string Title => LangUtil.getStr("得分奖励");
    public override string Tip => LangUtil.getStr("得分达到{0}可领取", $"{Points}");
    public override List<CollectObj> Rewards =>
        RewardsOf(GdeRootUtil.getRootData<GDENormalRewardRootData>($"mini_game_reward_{number}"));
    public override bool IsReady => Game.CanClaim(number - 1);
    public override bool IsClaimed => Game.IsClaimed(number - 1);

    // the jewel game's window knows which reward it has shown, and notes it as claimed
    public override void Mark() => Registry.JewelGameWindow!.ReceiveReward();
}
