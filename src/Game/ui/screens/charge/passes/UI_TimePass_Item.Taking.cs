/*
 * Pays out a day's reward when one of its pictures is tapped. Both handlers go through TakeDay,
 * which either refuses with a toast or grants, saves and redraws, and its answer decides whether
 * the pictures flash. A lane stores only how many days were taken, not which ones, so its days
 * have to be taken in order.
 */
namespace EmberWilds;

public partial class UI_TimePass_Item
{
    public void reward_1_click(SceneObject? btn)
    {
        var pass = Pass;
        if (
            TakeDay(
                isBought: pass.CoinTrackBought == 1,
                pass.CoinClaimed,
                () => pass.CoinClaimed++,
                Plan.CoinReward
            )
        )
            Cheer.Flash(reward_icon_1);
    }

    /// <summary>
    /// Takes the whole gold reward of the day under one count, whichever gold picture was tapped.
    /// </summary>
    public void reward_2_click(SceneObject? btn)
    {
        var pass = Pass;
        if (
            !TakeDay(
                isBought: pass.GoldTrackBought == 1,
                pass.GoldClaimed,
                () => pass.GoldClaimed++,
                Plan.GoldRewards
            )
        )
            return;
        Cheer.Flash(reward_icon_2);
        Cheer.Flash(reward_icon_3);
    }

    /// <summary>Takes a day's reward of one track.</summary>
    private bool TakeDay(bool isBought, int taken, Action count, params string[] rewards)
    {
        // The first case that applies wins. With 3 days taken, day 3 counts as claimed, day 4 can
        // be taken once the lane is bought and the day is open, and day 5 waits for day 4.
        string? refusal =
            taken >= getDay ? "该奖励已领取"
            : !isBought ? "请先购买战令，强烈推荐！"
            : !Pass.IsOpen(getDay, Registry.PlayerDay) ? $"第{getDay}天可领取"
            : taken < getDay - 1 ? "请先领取前序奖励"
            : null;
        if (refusal != null)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                count();
                SaveUtil.saveTimePassAbout();
            },
            RewardSlots.Read(rewards),
            Plan.ClaimSource
        );
        updateInfo();
        Registry.Hud.PurchaseWindow.RenewOffersAndDots();
        return true;
    }
}
