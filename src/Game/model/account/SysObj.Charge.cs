/*
 * Books what the player pays in real money and passes it on to whatever depends on it. Control
 * enters at addPlayerChargeNum, which closes expired month cards, counts the payment, and then
 * updates the shop, the purchase and charge weeks, the month cards and the New Year event. Those
 * later steps come after CountPayment because it brings the totals up to date.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int YuanOfCountedDay = 35;

    public int playerChargeCount;

    public int playerChargeNum;

    public ref int YuanPaid => ref playerChargeNum;

    /// <summary>The <see cref="Registry.PlayerDay"/> on which <see cref="YuanOfSpendingDay"/> was paid.</summary>
    public int playerChargeCurDay;

    /// <inheritdoc cref="playerChargeCurDay"/>
    public ref int SpendingDay => ref playerChargeCurDay;

    public int playerChargeCurDayNum;

    public ref int YuanOfSpendingDay => ref playerChargeCurDayNum;

    public void initChargeAbout()
    {
        var saved = new SavedRecord("charges", SaveUtil.loadChargeAbout());
        playerChargeCount = saved.Amount(0);
        YuanPaid = saved.Amount(1);
        // The cards' amounts start at position 2 and the spending day stands at 5, so there is
        // room for three cards. A fourth would read the day as its amount.
        for (int i = 0; i < monthCards.Length; i++)
            monthCards[i].YuanPaid = saved.Amount(2 + i);
        SpendingDay = saved.Amount(5, otherwise: 1);
        YuanOfSpendingDay = saved.Amount(6);
    }

    /// <summary>Books a purchase whose goods have been handed over.</summary>
    public void BookPurchase(int yuan) => addPlayerChargeNum(yuan);

    public void addPlayerChargeNum(int yuan)
    {
        // Closing a card sets its YuanPaid to 0, so doing this after CountPayment would wipe out
        // the new payment too.
        CloseExpiredMonthCards(); // a card may have run out since the player last looked at the cards
        // Has to be read before the payment counts, since the payment may raise it.
        int vipBefore = Util.getCurPlayerVip();
        CountPayment(yuan);

        BodoShop.UpdateRefreshesLeft(vipBefore);
        EndFinishedPurchaseWeek();
        CountDayOfChargeWeek();
        OpenMonthCards();
        Registry.Player.NewYearEvent?.CountDeed(NewYearQuestKind.Charge, count: yuan);
    }

    private void CountPayment(int yuan)
    {
        playerChargeCount++;
        YuanPaid += yuan;
        foreach (var card in monthCards)
            card.YuanPaid += yuan;
        // The first payment on another day starts that day's sum from 0.
        if (SpendingDay != Registry.PlayerDay)
            (SpendingDay, YuanOfSpendingDay) = (Registry.PlayerDay, 0);
        YuanOfSpendingDay += yuan;
        SaveUtil.saveChargeAbout();
    }

    private void CountDayOfChargeWeek()
    {
        // With 20 yuan nothing is counted; 15 more on the same day reach 35 and count the day. If
        // the mark is still set from an earlier day, a small payment clears it.
        if (YuanOfSpendingDay < YuanOfCountedDay)
        {
            if (TodayHasEnoughSpending != 1)
                return;
            TodayHasEnoughSpending = 0;
        }
        else
        {
            // A day counts once, however many payments follow.
            if (LastDayOfEnoughSpending == Registry.PlayerDay)
                return;
            LastDayOfEnoughSpending = Registry.PlayerDay;
            DaysOfEnoughSpending++;
            TodayHasEnoughSpending = 1;
        }
        SaveUtil.saveJoinChargeAbout();
    }
}
