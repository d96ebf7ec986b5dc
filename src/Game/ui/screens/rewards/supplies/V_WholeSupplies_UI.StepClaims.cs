namespace EmberWilds;

public partial class V_WholeSupplies_UI
{
    /// <summary>The index of a goal whose reward waits, from 0; -1 for none.</summary>
    public int curCanGetItemIndex = -1;

    /// <param name="step">The index of the goal, from 0.</param>
    private void TakeOrExplain(int step)
    {
        if (StateOf(step) == ClaimState.Ready)
            TakeReward(step);
        else
            ItemSlot.Preview(RewardOf(step));
    }

    private void TakeReward(int step)
    {
        curCanGetItemIndex = -1;
        can_item_point.Active = false; // so that a held Enter key can't claim the next reward before it is shown
        if (
            Claim.MarkAndGrant(
                StateOf(step),
                () => NoteClaimed(step),
                [RewardOf(step)],
                PlayerItemListObj.NotInServerLog
            )
        )
            After(SecondsAfterClaim, UpdateViewNew);
    }

    private void NoteClaimed(int step)
    {
        supplieObj!.rewardHasGet[step] = 1;
        SaveUtil.saveWholeSupplieData();
    }

    private ClaimState StateOf(int step) =>
        Claim.StateOf(supplieObj!.rewardCanGet[step], goal: 1, isClaimed: supplieObj.rewardHasGet[step] == 1);

    private CollectObj SuppliesOf(int step) => Reward("base", step);

    private CollectObj RewardOf(int step) => Reward("step_reward", step);

    private CollectObj Reward(string part, int step) =>
        Util.ToItemObj(WholeSupplieListObj.Rewards(supplieObj!, part)[step])!;
}
