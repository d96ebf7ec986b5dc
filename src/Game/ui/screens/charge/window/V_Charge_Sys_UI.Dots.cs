using static EmberWilds.GiftForChargeListObj;

namespace EmberWilds;

// Dots where something can be taken now, or bought with the coins in the bag
public partial class V_Charge_Sys_UI
{
    /// <summary>Lit on a tab where something can be taken, or bought with the coins that he has.</summary>
    public SceneObject tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon,
        tab_7_new_icon;

    /// <summary>Begins the new day or period of the offers first, so that is when the player gets them.</summary>
    public void RenewOffersAndDots() => checkShowAlert();

    public void checkShowAlert()
    {
        checkMonthFreeRefresh();
        checkDayChargeFreeRefresh();
        Registry.Account.EndFinishedPurchaseWeek();
        checkJoinFreeRefresh(); // the two free gifts of each day, beside the week of purchases
        Registry.Player.PurchaseGifts.checkGiftForChargeRefresh();

        tab_2_new_icon.Active = HasMonthClaim();
        tab_7_new_icon.Active = MarkPasses();
        tab_3_new_icon.Active = MarkFunds();
        ShowCoinDots();
        // The day's free gift is "for sale" until it is taken
        tab_4_new_icon.Active =
            Registry.Account.DailyGiftState == DailyDeal.ForSale
            || DailyDeal.All.Any(deal => deal.State == DailyDeal.Prepaid);
        tab_5_new_icon.Active = HasPurchaseWeekClaim();
        tab_6_new_icon.Active = HasBonusClaim();
        ReadOnlySpan<SceneObject> tabs =
        [
            tab_2_new_icon,
            tab_3_new_icon,
            tab_4_new_icon,
            tab_5_new_icon,
            tab_6_new_icon,
            tab_7_new_icon,
        ];
        bool isAny = false;
        foreach (var dot in tabs)
            isAny |= dot.Active;
        Registry.Hud.chargeBtnNewIcon.Active = isAny;
    }

    private static bool HasMonthClaim() =>
        Registry.Account.MonthCardGiftTaken == Noted.No
        || Registry.Account.monthCards.Any(card => card.IsOpen && card.ClaimedToday == Noted.No);

    private bool MarkPasses()
    {
        bool isAny = false;
        foreach (var (i, dot) in PassDots.Index())
        {
            var pass = Registry.Account.timePasses[i];
            dot.Active =
                Registry.Player.curLevel >= PassOpensAt
                && (
                    (pass.CoinTrackBought == 0 && Purse.Held(Currency.Coins) >= PassPlan.All[i].CoinPrice)
                    || pass.HasClaim(Registry.PlayerDay)
                );
            isAny |= dot.Active;
        }
        return isAny;
    }

    private bool MarkFunds()
    {
        int[] lit =
            Registry.Player.curLevel >= FundsOpenAt
                ? [.. FundsNow.Lit(Registry.Account.growthFunds, Purse.Held(Currency.Coins))]
                : [];
        foreach (var (i, dot) in FundDots.Index())
            dot.Active = lit.Contains(i + 1);
        return lit.Length > 0;
    }

    /// <summary>Where a tab calls for what his coins can buy, the key has the same dot.</summary>
    private void ShowCoinDots()
    {
        passCoinDot.Active = PassDots[time_pass_type - 1].Active && PassPrice.IsAffordable;
        fundCoinDot.Active = FundDots[ji_jin_type - 1].Active && FundPrice.IsAffordable;
    }

    private static bool HasPurchaseWeekClaim() =>
        Registry.Account.FirstDailyGiftTaken == 0
        || Registry.Account.SecondDailyGiftTaken == 0
        || Registry.Account.PurchaseDaysTaken.Take(Registry.Account.DaysOfEnoughSpending).Contains(Noted.No)
        || (
            Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize
            && Registry.Account.PurchaseWeekPrizeTaken == 0
        );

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
