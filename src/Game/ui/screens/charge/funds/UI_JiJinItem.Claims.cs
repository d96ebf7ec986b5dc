/*
 * Pays out half of a tier's reward when its icon is clicked. All four icons end in ClaimHalf,
 * which either toasts one reason for refusal or marks the half, saves the fund, grants the items
 * and redraws.
 */
namespace EmberWilds;

public partial class UI_JiJinItem
{
    /// <param name="half">1 or 2.</param>
    public void reward_1_click(int half) => ClaimHalf(CoinLane, half);

    /// <param name="half">1 or 2.</param>
    public void reward_2_click(int half) => ClaimHalf(GoldLane, half);

    public void reward_1_click_1(SceneObject? btn) => reward_1_click(half: 1);

    public void reward_1_click_2(SceneObject? btn) => reward_1_click(half: 2);

    public void reward_2_click_1(SceneObject? btn) => reward_2_click(half: 1);

    public void reward_2_click_2(SceneObject? btn) => reward_2_click(half: 2);

    private void ClaimHalf(int lane, int half)
    {
        // The fund's own array for this tier, so the mark set below is what SaveFund stores and
        // updateInfo reads.
        int[] claims = Claims(lane);
        // The first reason that applies wins: a half already taken, then a lane not bought, then a
        // goal not reached.
        string? refusal =
            claims[half - 1] != 0 ? "该奖励已领取"
            : !IsBought(lane) ? "请先购买基金，强烈推荐！"
            : !Plan.IsReached(reward_idx, FundProgress.OfPlayer) ? Plan.TooEarly(reward_idx)
            : null;
        if (refusal != null)
        {
            Announce.Toast(refusal, seconds: 1);
            return;
        }
        // Every refusal is ruled out by now, so the state is Ready without another check.
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                claims[half - 1] = 1;
                SaveUtil.SaveFund(ji_jin_type);
            },
            [Reward(lane)],
            $"基金{ji_jin_type}领取"
        );
        updateInfo();
        Cheer.Flash(IconOf(lane, half).Get<Widget>());
        Registry.Hud.PurchaseWindow.RenewOffersAndDots();
    }
}
