/*
 * Keeps three paid month cards and a free daily gift: when each card ends, and what was claimed
 * today. initMonthCard loads that state first, because the other methods change it and save it as
 * it then stands. A new day clears the claims, expired cards are closed, and cards that can open
 * are opened with a mail to the player. Days come from Registry.PlayerDay, while opening and
 * expiry go by Registry.LastServerTime.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>In the order in which they are saved.</summary>
    public readonly MonthCard[] monthCards =
    [
        new(price: 30, thirdOfOpeningCoins: 666, goldADay: 60, title: "月卡", name: "普通月卡"),
        new(price: 60, thirdOfOpeningCoins: 888, goldADay: 100, title: "高级月卡", name: "高级月卡"),
        new(price: 1, thirdOfOpeningCoins: 266, goldADay: 30, title: "1元月卡", name: "1元月卡"),
    ];

    /// <summary>
    /// These properties return references into the array, so assigning to one changes the card
    /// itself. They rely on the fixed order of monthCards.
    /// </summary>
    public ref int playerChargeNumForMonth1 => ref monthCards[0].YuanPaid;
    public ref int playerChargeNumForMonth2 => ref monthCards[1].YuanPaid;
    public ref int playerChargeNumForMonth3 => ref monthCards[2].YuanPaid;
    public ref DateTime monthCard1EndTime => ref monthCards[0].EndsAt;
    public ref DateTime monthCard2EndTime => ref monthCards[1].EndsAt;
    public ref DateTime monthCard3EndTime => ref monthCards[2].EndsAt;
    public ref string curDayMonth1HasGet => ref monthCards[0].ClaimedToday;
    public ref string curDayMonth2HasGet => ref monthCards[1].ClaimedToday;
    public ref string curDayMonth3HasGet => ref monthCards[2].ClaimedToday;

    /// <summary>Whether today's free gift was taken.</summary>
    public string curDayMonthFreeHasGet = Noted.No;

    /// <inheritdoc cref="curDayMonthFreeHasGet"/>
    public ref string MonthCardGiftTaken => ref curDayMonthFreeHasGet;

    /// <summary>
    /// The player's day to which the claims belong.
    /// </summary>
    public int monthCardCheckSkipDay;

    public void initMonthCard()
    {
        // Group 0 holds the three end times at 0 to 2 and the day at 3; group 1 holds the free
        // gift's claim at 0 and the cards' at 1 to 3. A fourth card would collide with the day at
        // place 3.
        var saved = new SavedRecord("month cards", SaveUtil.LoadMonthCardInfo(), separator: '#');
        var ends = saved.Group(0);
        var claims = saved.Group(1);
        monthCardCheckSkipDay = ends.Amount(3);
        MonthCardGiftTaken = Claim(claims, position: 0);
        for (int i = 0; i < monthCards.Length; i++)
        {
            monthCards[i].EndsAt = ends.Time(i, monthCards[i].EndsAt);
            // Shifted by one because the free gift comes first: card 0 reads claim 1.
            monthCards[i].ClaimedToday = Claim(claims, i + 1);
        }
        // if the clock was wrong, the saved day may lie in the future
        if (SavedWaits.CutToLatest(ref monthCardCheckSkipDay, latest: Registry.PlayerDay))
            SaveUtil.saveMonthCardInfo();
    }

    public void BeginDayOfMonthCards() => monthCardSkipDay();

    /// <summary>
    /// Doesn't check whether the day has changed, so a second call on the same day would open the
    /// claims again.
    /// </summary>
    public void monthCardSkipDay()
    {
        monthCardCheckSkipDay = Registry.PlayerDay;
        MonthCardGiftTaken = Noted.No;
        foreach (var card in monthCards)
            card.ClaimedToday = Noted.No;
        SaveUtil.saveMonthCardInfo();
    }

    public void CloseExpiredMonthCards()
    {
        foreach (var card in monthCards)
        {
            // A card with 0 days left stays open; it is closed from -1 on.
            if (!card.IsOpen || card.DaysLeft(Registry.LastServerTime) >= 0)
                continue;
            card.Close();
            SaveUtil.saveChargeAbout();
            SaveUtil.saveMonthCardInfo();
        }
    }

    private void OpenMonthCards()
    {
        foreach (var card in monthCards)
        {
            if (!card.CanOpen)
                continue;
            // The opened card is saved before its mail is, and the purchase window is refreshed
            // last, if there is one.
            card.Open(Registry.LastServerTime);
            SaveUtil.saveMonthCardInfo();
            SaveUtil.saveOneMail(card.News());
            Announce.To(() => Registry.Hud?.PurchaseWindow?.RenewOffersAndDots());
        }
    }
}
