/*
 * Decides for three tabs of the shop whether something waits to be claimed. The methods only read
 * the account and the player, so checkShowAlert calls them after it has renewed the offers.
 */
using static EmberWilds.GiftForChargeListObj;

namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    private static bool HasMonthClaim() =>
        Registry.Account.MonthCardGiftTaken == Noted.No
        || Registry.Account.monthCards.Any(card => card.IsOpen && card.ClaimedToday == Noted.No);

    /// <summary>
    /// Only as many entries of PurchaseDaysTaken count as days were reached: with 3 days, entries 0
    /// to 2 are searched, and an untaken fourth one lights nothing.
    /// </summary>
    private static bool HasPurchaseWeekClaim() =>
        Registry.Account.FirstDailyGiftTaken == 0
        || Registry.Account.SecondDailyGiftTaken == 0
        || Registry.Account.PurchaseDaysTaken.Take(Registry.Account.DaysOfEnoughSpending).Contains(Noted.No)
        || (
            Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize
            && Registry.Account.PurchaseWeekPrizeTaken == 0
        );

    /// <summary>
    /// Nothing counts once the event has stopped running, even a pot that was reached but not
    /// taken.
    /// </summary>
    private static bool HasBonusClaim() =>
        Registry.Player.PurchaseGifts.IsRunning
        && (
            (
                Registry.Player.PurchaseGifts.FirstPotTaken == 0
                && Registry.Player.PurchaseGifts.CoinsSpent >= FirstPotGoal
            )
            || (
                Registry.Player.PurchaseGifts.SecondPotTaken == 0
                && Registry.Player.PurchaseGifts.CoinsSpent >= SecondPotGoal
            )
            || Registry.Player.PurchaseGifts.allGiftForChargeList.Exists(gift =>
                gift.PurchaseMade == 1 && gift.TimesTaken < gift.MostPurchases
            )
        );
}
