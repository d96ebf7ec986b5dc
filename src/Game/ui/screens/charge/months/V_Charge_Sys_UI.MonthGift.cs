namespace EmberWilds;

// The daily gift beside the month cards, which everybody gets
public partial class V_Charge_Sys_UI
{
    private const int FreeCoins = 1666;

    /// <summary>Offers the daily gifts again on a new day, but not when the clock was set back.</summary>
    public void checkMonthFreeRefresh()
    {
        Registry.Account.CloseExpiredMonthCards();
        if (Registry.Account.monthCardCheckSkipDay < Registry.PlayerDay)
            Registry.Account.BeginDayOfMonthCards();
    }

    public void free_get_btn_click(SceneObject? btn)
    {
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: Registry.Account.MonthCardGiftTaken != Noted.No),
            () =>
            {
                Registry.Account.MonthCardGiftTaken = Noted.Yes;
                SaveUtil.saveMonthCardInfo();
            },
            [new(ItemKey.Coins, FreeCoins)],
            sourceInServerLog: "免费奖励"
        );
        EndDailyClaim(isPaid, free_get_btn, free_get_btn_alert_point);
    }
}
