namespace EmberWilds;

/// <summary>
/// Gives the player what he has bought with real money, and saves it at once. Windows are only notified: the player
/// gets the goods even if a window is closed or fails.
/// </summary>
public sealed partial class PurchasedGoods(Purchase purchase, V_Charge_Sys_UI charges)
{
    public List<CollectObj> Items { get; private set; } = [];

    /// <summary>The price as the table writes it: "c6" for six yuan.</summary>
    private string Tier => purchase.Row.price_rmb;

    private int SeasonPass => purchase.Detail == PassOffer.Ordinary ? PassKind.Ordinary : PassKind.Advanced;

    private int Number => purchase.Detail.ToWhole();

    private bool IsStillOn => purchase.Shown?.IsStillOn(purchase.Kind) != false;

    /// <summary>True when the purchase would bring nothing.</summary>
    private bool BringsNothing =>
        purchase.Kind switch
        {
            PurchaseKind.DailyDeal => IsStillOn
                && Array.Exists(
                    DailyDeal.All,
                    deal => deal.Yuan == purchase.Yuan && deal.State == DailyDeal.Prepaid
                ),
            PurchaseKind.GrowthFund => Registry.Account.growthFunds.ElementAtOrDefault(Number - 1)
                is { GoldTrackBought: 1 },
            PurchaseKind.TimePass => Registry.Account.timePasses.ElementAtOrDefault(Number - 1)
                is { GoldTrackBought: 1 },
            PurchaseKind.SeasonPass => Registry.Account.PassOwned >= SeasonPass,
            PurchaseKind.SevenDays or PurchaseKind.ThemedDay or PurchaseKind.NewYear => SellRow == null
                && ShownGoods.Length == 0,
            PurchaseKind.FirstChargeOrSet => Tier switch
            {
                "c1" => DayPack.Pets.IsBought,
                "c6" => DayPack.Sword.IsBought,
                "c9" => DayPack.SwordAndPets.IsBought,
                "c30" => Registry.Account.CheapSetState == SetSale.Bought,
                "c328" => Registry.Account.DearSetState == SetSale.Bought,
                _ => false,
            },
            _ => false,
        };

    /// <summary>Gives the player the goods. Returns the line for the log of voucher payments; empty when there is none.</summary>
    public string Grant() => BringsNothing ? GrantGoldInstead() : GrantThing();

    private string GrantThing() =>
        purchase.Kind switch
        {
            PurchaseKind.Gold => GrantGold(),
            PurchaseKind.DailyDeal => GrantDeal(),
            PurchaseKind.GrowthFund => OpenFund(),
            PurchaseKind.FirstChargeOrSet => OpenPack(),
            PurchaseKind.SevenDays => GrantSevenDayGift(),
            PurchaseKind.ThemedDay => GrantThemedGift(),
            PurchaseKind.SeasonPass => OpenSeasonPass(),
            PurchaseKind.RarePack => OpenRarePack(),
            PurchaseKind.Holiday => CountFor(
                "节日活动",
                Registry.HolidayEvent is { } holiday ? holiday.checkDoCharge : null
            ),
            PurchaseKind.VendingMachine => CountFor(
                "自助售卖机",
                Registry.VendingMachineEvent is { } machine ? machine.checkDoCharge : null
            ),
            PurchaseKind.NewYear => GrantNewYearGift(),
            PurchaseKind.TimePass => OpenTimePass(),
            _ => "",
        };

    private string GrantDeal()
    {
        if (!IsStillOn && ShownGoods.Length > 0)
            GiveAll([], "每日充值礼包奖励");
        else if (Tier is "c1" or "c3" or "c6")
            Items = charges.pickDayChargeReward(purchase.Yuan);
        else if (Tier == "c60")
            PrepayWeekOfDeals();
        return "每日特惠_档位:" + Tier;
    }

    private void PrepayWeekOfDeals()
    {
        Registry.Account.SmallDealState =
            Registry.Account.MiddleDealState =
            Registry.Account.LargeDealState =
                DailyDeal.Prepaid;
        Registry.Account.PrepaidDaysLeft += 7;
        SaveUtil.saveDayChargeInfo();
        Announce.To(charges.updateDayCharge);
    }

    /// <param name="checkDoCharge">Counts the purchase for the event's gifts. Returns false if no gift comes with it.</param>
    private string CountFor(string name, Func<string, bool>? checkDoCharge)
    {
        if (!IsStillOn || checkDoCharge?.Invoke($"{purchase.Yuan}") != true)
        {
            if (ShownGoods.Length == 0)
                return GrantGoldInstead();
            GiveAll([], name + purchase.PaidWith);
        }
        return Line(name);
    }

    private string Line(string name) => $"{name}_档位:{Tier}_{purchase.Kind}_{purchase.Detail}";
}
