namespace EmberWilds;

/// <summary>
/// Hands out what a purchase has bought, and saves it at once. Windows are only told: whether they are open, or fail, makes no
/// difference to the goods.
/// </summary>
public sealed class PurchasedGoods(Purchase purchase, V_Charge_Sys_UI charges)
{
    /// <summary>In the order in which the player gets them.</summary>
    public List<CollectObj> Items { get; private set; } = [];

    /// <summary>"c6" for a price of six yuan.</summary>
    private string Tier => purchase.Row.price_rmb;

    /// <summary>The advanced one also for who has the ordinary one already.</summary>
    private int SeasonPass => purchase.Detail == PassOffer.Ordinary ? PassKind.Ordinary : PassKind.Advanced;

    /// <summary>Which growth fund, time pass or rare pack it was.</summary>
    private int Number => purchase.Detail.ToWhole();

    private bool IsStillOn => purchase.Shown?.IsStillOn(purchase.Kind) != false;
    private string[] ShownGoods => purchase.Shown?.Goods ?? [];

    /// <summary>A late payment was confirmed after he had paid for the same thing again, or for more; or a patch has taken the gift out of the game.</summary>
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

    /// <summary>Returns the line for the log of voucher payments; empty for what has none.</summary>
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

    /// <summary>Comes with every purchase of this price.</summary>
    public void AddExtra()
    {
        if (EventRewards.Read(purchase.Row.reward3) is { } extra)
            Give(extra, "充值附赠");
    }

    /// <summary>Gifts that were promised with the purchase, and are gone from where they waited. Each comes once, so no other order brings them.</summary>
    public void AddLateGifts()
    {
        if (purchase.Shown is not { Gifts.Length: > 0 } shown)
            return;
        foreach (string gift in shown.Gifts.Except(ChargeGifts.WaitingFor($"{purchase.Yuan}")))
        foreach (var thing in ChargeGifts.ThingsOf(gift))
            Give(thing, "充值附赠");
        SaveUtil.StrikeGiftsFromOrders(shown.Gifts);
    }

    private void Give(CollectObj item, string sourceInServerLog)
    {
        EventRewards.Give(item, sourceInServerLog);
        Items.Add(item);
    }

    /// <param name="now">What the offer brings now; what was shown goes before it.</param>
    private void GiveAll(IEnumerable<CollectObj> now, string sourceInServerLog)
    {
        var shown = ShownGoods.Select(Util.ToItemObj).OfType<CollectObj>().ToList();
        foreach (
            var thing in shown.Count > 0 ? shown : now.Select(some => new CollectObj(some.Key, some.count))
        )
            Give(thing, sourceInServerLog);
    }

    /// <param name="offer">Null when a patch has taken it out of the game; then something was shown.</param>
    private void GiveAll(EventOffer? offer, string sourceInServerLog) =>
        GiveAll(offer?.Content ?? [], sourceInServerLog + purchase.PaidWith);

    /// <summary>A tier's first purchase doubles its gold; later ones bring a smaller bonus.</summary>
    private string GrantGold()
    {
        var row = purchase.Row;
        ref string doubling = ref Registry.Account.DoublingUsed[row.icon - 1]; // the icon is the number of the tier
        bool isFirst = doubling == Noted.No;
        Give(Gold(row.reward_count_1), "普通充值" + purchase.PaidWith);
        if (isFirst)
        {
            doubling = Noted.Yes;
            SaveUtil.saveFirstChargeAbout();
        }
        Give(
            Gold(isFirst ? row.reward_count_1 : row.reward_count_2),
            "普通充值赠送" + (isFirst ? "首充翻倍" : "") + purchase.PaidWith
        );
        return "普通充值_档位:" + Tier;
    }

    /// <summary>Nobody pays for nothing.</summary>
    private string GrantGoldInstead()
    {
        Give(Gold(purchase.Row.reward_count_1), "普通充值" + purchase.PaidWith);
        return "普通充值_档位:" + Tier;
    }

    private static CollectObj Gold(int count) => new(ItemKey.Gold, count);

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

    private string OpenFund()
    {
        int number = Number;
        if (number >= 1 && number <= Registry.Account.growthFunds.Length)
        {
            Registry.Account.growthFunds[number - 1].GoldTrackBought = 1;
            SaveUtil.SaveFund(number);
            Announce.To(() => charges.updateJiJinList(number));
            Announce.Toast("激活成功！", seconds: 4);
        }
        return "基金_档位:" + purchase.Detail;
    }

    private string OpenTimePass()
    {
        int number = Number;
        if (number >= 1 && number <= Registry.Account.timePasses.Length)
        {
            Registry.Account.timePasses[number - 1].GoldTrackBought = 1;
            SaveUtil.saveTimePassAbout();
            Announce.To(() => charges.updateTimePassList(number));
            Announce.Toast("激活成功！", seconds: 4);
        }
        return "战令_档位:" + purchase.Detail;
    }

    /// <summary>The player takes the contents himself, day by day.</summary>
    private string OpenPack()
    {
        string name;
        switch (Tier)
        {
            case "c1":
                (Registry.Account.DaysWithPetPack, name) = (1, "首充1元宠包");
                break;
            case "c6":
                (Registry.Account.DaysWithSwordPack, name) = (1, "首充6元光剑");
                break;
            case "c9":
                (Registry.Account.DaysWithSecondPack, name) = (1, "首充9元光剑");
                break;
            case "c30":
                (Registry.Account.CheapSetState, name) = (SetSale.Bought, "30元套装");
                break;
            case "c328":
                (Registry.Account.DearSetState, name) = (SetSale.Bought, "328元套装");
                break;
            default:
                return "";
        }
        if (Tier is "c30" or "c328")
            SaveUtil.SaveSetSale();
        else
            SaveUtil.saveFirstChargeAbout();
        Announce.To(() => Registry.Hud.PackAndSaleWindows.ShowPackBought(purchase.Yuan));
        return name;
    }

    /// <summary>The player takes it from its window. One whose place has gone to another offer meanwhile is handed out at once.</summary>
    private string OpenRarePack()
    {
        int[] places = [1, 2];
        int place = Array.Find(
            places,
            p => Registry.Account.SaleAt(p) is { State: SpecialSale.OnOffer } s && s.Kind == Number
        );
        if (Number > 0 && place > 0)
        {
            Registry.Account.SaleAt(place).State = SpecialSale.Bought;
            SysObj.SaveSale(place);
        }
        else
            SpecialSale.Contents(Number, hasExtraGold: true).ForEach(item => Give(item, "稀有礼包"));
        Announce.To(Registry.Hud.PackAndSaleWindows.ShowRarePackBought);
        return Line("稀有礼包");
    }

    private string OpenSeasonPass()
    {
        if (purchase.Detail is PassOffer.Ordinary or PassOffer.Advanced or PassOffer.Raise)
            Registry.Hud.SeasonPassWindow.buyPassNow(SeasonPass);
        return "赛季通行证_档位:" + Tier;
    }

    /// <param name="checkDoCharge">False when no gift takes the purchase, as when the event has ended meanwhile.</param>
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

    // ---- gifts of events. One that has left its event since the payment is handed out all the same

    private GDESellRootData? SellRow => GdeRootUtil.getRootData<GDESellRootData>(purchase.Detail);

    private string GrantSevenDayGift()
    {
        var gift = Registry.Player.NewServerEvent?.getChargeObjByKey(purchase.Detail);
        var given = gift ?? (SellRow is { } row ? new Day7ShopObj(row, bought: 0, day: 0, resetDay: 0) : null);
        GiveAll(given, $"新服活动充值{given?.day}");
        if (gift != null)
        {
            gift.TimesBought++;
            SaveUtil.saveDay7ChargeAbout();
            Announce.ToEach(
                () => Registry.ChosenFirstWeekOffer?.updateInfo(),
                () => Registry.Player.NewServerEvent!.RefreshMarks(),
                () => Registry.Hud.NewServerWindow.checkCurTitleAlertPoint(gift.day)
            );
        }
        MyHttpUtil.SendNewServerScore();
        return Line("新服活动");
    }

    private string GrantThemedGift()
    {
        var gift = IsStillOn ? Registry.Player.ThemeDays?.getChargeObjByKey(purchase.Detail) : null;
        var given =
            gift
            ?? (SellRow is { } row ? new TwoDayShopObj(row, bought: 0, TwoDayShopObj.ForRealMoney) : null);
        GiveAll(given, given?.event_name + "主题活动充值");
        if (gift != null)
        {
            gift.TimesBought++;
            SaveUtil.saveTwoDayChargeAbout();
            Announce.ToEach(
                () => Registry.ChosenThemeOffer?.updateInfo(),
                () => Registry.Player.ThemeDays!.RefreshMarks()
            );
        }
        MyHttpUtil.SendNewServerScore();
        return Line("主题活动");
    }

    private string GrantNewYearGift()
    {
        var gift = IsStillOn ? Registry.Player.NewYearEvent?.getChargeObjByKey(purchase.Detail) : null;
        GiveAll(
            gift ?? (SellRow is { } row ? new NewYearChargeObj(row, left: 1) : null),
            (gift != null ? "春节活动充值" : "春节活动") + purchase.Detail
        );
        if (gift != null)
        {
            gift.lastBuyCount--;
            SaveUtil.saveNewYearChargeAbout();
            Announce.To(() => Registry.ChosenNewYearOffer?.updateInfo());
        }
        return Line(Registry.NewYearTitle + "活动充值");
    }

    private string Line(string name) => $"{name}_档位:{Tier}_{purchase.Kind}_{purchase.Detail}";
}
