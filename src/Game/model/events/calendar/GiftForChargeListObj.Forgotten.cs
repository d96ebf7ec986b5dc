/*
 * Finds and mails what the player earned but left unclaimed when an offer ended: coins from the
 * two pots and gifts whose purchase was made.
 */
namespace EmberWilds;

public partial class GiftForChargeListObj
{
    private IEnumerable<GiftForChargeObj> ForgottenGifts =>
        allGiftForChargeList.Where(gift => gift.PurchaseMade == 1 && gift.TimesTaken == 0);

    /// <summary>
    /// With neither pot taken, 3000 coins spent give 6000, and 6000 spent give 6000 + 18000 =
    /// 24000.
    /// </summary>
    private int ForgottenCoins =>
        (FirstPotTaken == 0 && CoinsSpent >= FirstPotGoal ? FirstPotCoins : 0)
        + (SecondPotTaken == 0 && CoinsSpent >= SecondPotGoal ? SecondPotCoins : 0);

    private bool HasForgottenGifts => ForgottenCoins > 0 || ForgottenGifts.Any();

    private void MailForgottenGifts() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (ForgottenCoins > 0)
                SendForgotten([new CollectObj(ItemKey.Coins, ForgottenCoins)]);
            // Set only after the coins are sent, since ForgottenCoins is computed from these flags
            // and now drops to 0.
            FirstPotTaken = SecondPotTaken = 1;
            foreach (var gift in ForgottenGifts.ToList())
            {
                SendForgotten(gift.Content);
                // Takes the gift out of ForgottenGifts, so it isn't mailed twice.
                gift.TimesTaken++;
            }
            SaveUtil.saveGiftForChargeAbout();
        });

    private static void SendForgotten(IEnumerable<CollectObj> rewards) =>
        ForgottenRewards.Mail("充值加送漏领补发", "本次充值加送已结束，你还有奖励未领取，请查收！", rewards);
}
