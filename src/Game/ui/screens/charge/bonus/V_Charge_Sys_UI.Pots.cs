/*
 * Pays out a full pot once. Each button hands TakePot its own mark by reference along with its
 * goal, coins and log text, so both pots share one path.
 */
using static EmberWilds.GiftForChargeListObj;

namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public void gift_for_charge_free_1_btn_click(SceneObject? btn) =>
        TakePot(
            ref Registry.Player.PurchaseGifts.FirstPotTaken,
            FirstPotGoal,
            FirstPotCoins,
            "充值界面免费硬币1"
        );

    public void gift_for_charge_free_2_btn_click(SceneObject? btn) =>
        TakePot(
            ref Registry.Player.PurchaseGifts.SecondPotTaken,
            SecondPotGoal,
            SecondPotCoins,
            "充值界面免费硬币2"
        );

    private void TakePot(ref int taken, int goal, int coins, string sourceInServerLog)
    {
        // Read before the mark is set; afterwards the pot would already count as claimed.
        var state = Claim.StateOf(Registry.Player.PurchaseGifts.CoinsSpent, goal, isClaimed: taken != 0);
        // Set here and not in the callback, because a lambda can't capture a ref parameter. The
        // callback then saves a mark that is already in place.
        if (state == ClaimState.Ready)
            taken = 1;
        if (
            !Claim.MarkAndGrant(
                state,
                SaveUtil.saveGiftForChargeAbout,
                [new(ItemKey.Coins, coins)],
                sourceInServerLog
            )
        )
            return;
        ShowPots();
        RenewOffersAndDots();
    }
}
