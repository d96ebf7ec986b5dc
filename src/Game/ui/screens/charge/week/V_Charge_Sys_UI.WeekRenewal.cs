/*
 * Carries the account over to a new day, for the daily gifts and for today's spending. Each step
 * compares a stored day with the player's day and saves only when something changes, so repeated
 * calls on the same day do nothing more.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    /// <summary>Opens the daily gifts whose hour has come.</summary>
    public void checkJoinFreeRefresh()
    {
        // If the gift last opened on day 11, on day 12 it stays as it was at 12:59 and opens at
        // 13:00. Storing today's day keeps a later call from opening it again after it was taken.
        // A gift left untaken does not add up with the new one.
        if (
            Registry.Account.FirstDailyGiftOpenedOn < Registry.PlayerDay
            && Registry.LastServerTime.Hour >= NoonGiftHour
        )
        {
            (Registry.Account.FirstDailyGiftTaken, Registry.Account.FirstDailyGiftOpenedOn) = (
                0,
                Registry.PlayerDay
            );
            SaveUtil.saveJoinChargeAbout();
        }
        if (
            Registry.Account.SecondDailyGiftOpenedOn < Registry.PlayerDay
            && Registry.LastServerTime.Hour >= EveningGiftHour
        )
        {
            (Registry.Account.SecondDailyGiftTaken, Registry.Account.SecondDailyGiftOpenedOn) = (
                0,
                Registry.PlayerDay
            );
            SaveUtil.saveJoinChargeAbout();
        }
    }

    private static void ForgetYesterday()
    {
        if (
            Registry.Account.LastDayOfEnoughSpending != Registry.PlayerDay
            && Registry.Account.TodayHasEnoughSpending != 0
        )
        {
            Registry.Account.TodayHasEnoughSpending = 0;
            SaveUtil.saveJoinChargeAbout();
        }
        // The yuan belong to one day only, so the day and the amount are replaced together.
        if (Registry.Account.SpendingDay != Registry.PlayerDay)
        {
            (Registry.Account.SpendingDay, Registry.Account.YuanOfSpendingDay) = (Registry.PlayerDay, 0);
            SaveUtil.saveChargeAbout();
        }
    }
}
