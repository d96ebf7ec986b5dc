/*
 * Builds the questions about spending gold, coins, guild points or real money. OfPurchases chooses
 * by kind; questions about a row of a list go through Confirmation.AboutRow, which drops a yes if
 * the row has changed meanwhile. Where a question has a Pay step, it takes the gold through
 * PayGold or useMoney before the action runs; the others leave payment to the method that a yes
 * calls.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>For <see cref="ConfirmKind.GoldShort"/>: the purchase window opens over the open window.</summary>
    public const int ChargeWindowOnTop = -2;

    /// <summary>For <see cref="ConfirmKind.GoldShort"/>: the purchase window replaces the open window.</summary>
    public const int ChargeWindowInstead = -1;

    /// <summary>
    /// The meaning of value and value2 depends on the kind: levels and price for SeasonLevels, gold
    /// and coins for ExchangeGold, currency and amount for the shops, day and price for HuntAgain.
    /// For GoldShort, value is one of the two window constants and value2 the gold that is lacking.
    /// The parameter text is the discount, the name of the tickets or the payment detail. Returns
    /// null for a kind that isn't handled here.
    /// </summary>
    private static Confirmation? OfPurchases(int kind, int value, int value2, string text, Component? about) =>
        kind switch
        {
            ConfirmKind.GoldShort => new(
                $"金币不足[FFF181]{value2}[-]\n当前剩余[FFF181]{Registry.Player.Bag.getItemCount(ItemKey.Gold)}金币[-]，是否打开充值界面？",
                // With null, openCharge opens the purchase window over the open window
                () =>
                    Registry.Hud.PurchaseWindow.openCharge(
                        value == ChargeWindowInstead ? Registry.Hud.ConfirmWindow : null
                    )
            )
            {
                Thing = Some(ItemKey.Gold),
            },
            ConfirmKind.SeasonLevels => new(
                LangUtil.getStr(
                    "确定购买[72EEFF]{0}个等级[-]吗？\n花费[FFF181]{1}金币[-]",
                    $"{value}",
                    $"{value2}"
                ),
                RaiseSeasonLevel
            )
            {
                StillHolds = () => Registry.Hud.SeasonPassWindow.Price == value2,
                Pay = () => PayGold(value2, "购买赛季等级"),
            },
            ConfirmKind.Pay => new(
                LangUtil.getStr("确定花费[FFF181]{0}元[-]购买吗？", $"{value}") + VornSdk.Instance.PriceNote,
                () =>
                    Registry.Hud.PurchaseWindow.startSDKPay(Purchase.RowOf(value), kind: value2, detail: text)
            ),
            ConfirmKind.ExchangeSeasonPoints => Confirmation.AboutRow(
                about as UI_PointChangeItem ?? Registry.ChosenSeasonOffer,
                row => row.passChangeItemObj.change_item,
                "确定兑换该物品？",
                row => row.buyNow()
            ),
            ConfirmKind.BuySkin => Confirmation.AboutRow(
                about as UI_SkinItem ?? Registry.ChosenShelterSkin,
                row => SkinRules.NextStep(row.skinItemObj),
                LangUtil.getStr("确定购买该外观吗？\n花费[FFF181]{0}金币[-]", $"{value}"),
                row => row.buySkinSucc()
            ),
            ConfirmKind.MakeSkinWithTickets => Confirmation.AboutRow(
                about as UI_SkinItem ?? Registry.ChosenShelterSkin,
                row => SkinRules.NextStep(row.skinItemObj),
                LangUtil.getStr("使用{0}将不消耗任何材料，确定免费制作吗？", text),
                row => row.makeSkinSucc(paysWithTickets: true)
            ),
            ConfirmKind.ExchangeGold => CoinExchange(gold: value, coins: value2, discount: text),
            ConfirmKind.WeekCard => WeekCard(value, price: value2),
            ConfirmKind.RefreshBodoShop => new(
                "是否确认刷新？",
                () => Registry.Hud.BodoShopWindow.refreshNow()
            ),
            ConfirmKind.RefreshGuildShop => new(
                "是否确认刷新？",
                () => Registry.Hud.GuildShopWindow.refreshNow()
            ),
            ConfirmKind.BuyInShop => Buy(
                about as ShopRow ?? Registry.ChosenShopOffer,
                PriceText(value, value2)
            ),
            ConfirmKind.BuyInBodoShop => Buy(
                about as GiftShopRow ?? Registry.ChosenBodoOffer,
                PriceText(value, value2)
            ),
            ConfirmKind.BuyFromMerchant => Buy(
                about as ShopRow ?? Registry.ChosenMerchantOffer,
                PriceText(value, value2)
            ),
            ConfirmKind.BuyInGuildShop => Buy(
                about as GiftShopRow ?? Registry.ChosenGuildOffer,
                PriceText(value, value2, isInGuild: true)
            ),
            ConfirmKind.HuntAgain => new(
                LangUtil.getStr("是否使用[FFF181]{0}金币[-]再次挑战？", $"{value2}"),
                () => HuntAgain(day: value)
            )
            {
                StillHolds = () => Registry.Account.HuntingContest.IsDay(value),
                Pay = () => PayGold(value2, "购买狩猎竞技挑战次数"),
            },
            _ => null,
        };

    /// <summary>
    /// Compares the item on offer, so a shop that refreshes behind the question voids the yes. No
    /// Pay is set, which leaves the payment to buyNow.
    /// </summary>
    private static Confirmation Buy(ShopRow? row, string question) =>
        Confirmation.AboutRow(row, r => r.shopItemObj.Item, question, r => r.buyNow());

    /// <summary>
    /// The same for rows of type GiftShopRow, which the Bodo and guild shops use.
    /// </summary>
    private static Confirmation Buy(GiftShopRow? row, string question) =>
        Confirmation.AboutRow(row, r => r.shopItemObj.Item, question, r => r.buyNow());

    private static Confirmation WeekCard(int card, int price)
    {
        // Kept from the moment of asking, so that StillHolds can tell whether the chosen week has
        // changed since.
        var week = Registry.Account.WeekCards.curOneWeekBonus;
        return new(
            LangUtil.getStr(
                card == V_Week_Bonus_UI.Ordinary
                    ? "确定购买[72EEFF]普通周卡[-]吗？\n花费[72EEFF]{0}硬币[-]"
                    : "确定购买[FFF181]高级周卡[-]吗？\n花费[FFF181]{0}金币[-]",
                $"{price}"
            ),
            () => Registry.Hud.WeekCardWindow.buyPassNow()
        )
        {
            // The server's answer may open another tab behind the question
            StillHolds = () => Registry.Account.WeekCards.curOneWeekBonus == week,
        };
    }

    /// <summary>
    /// Returns whether the gold was taken; on false the dialog stays open. Unlike the payment in
    /// CoinExchange, it passes offersCharge: true.
    /// </summary>
    private static bool PayGold(int price, string purpose) =>
        Registry.Player.Bag.useMoney(price, Currency.Gold, purpose, offersCharge: true);

    /// <summary>
    /// Puts the price into the question in the colour of its currency: 50 of Currency.Coins becomes
    /// 50硬币 in blue. Guild points are named only with isInGuild; any other currency leaves the
    /// price empty.
    /// </summary>
    private static string PriceText(int currency, int amount, bool isInGuild = false)
    {
        string price = currency switch
        {
            Currency.Gold => $"[FFF181]{amount}金币[-]",
            Currency.Coins => $"[72EEFF]{amount}硬币[-]",
            Currency.GuildPoints when isInGuild => $"[72EEFF]{amount}贡献点[-]",
            _ => "",
        };
        return LangUtil.getStr("确认使用{0}购买？", price);
    }

    /// <summary>
    /// Runs after the gold has been taken. StillHolds has tied the question to this day, so the
    /// entry comes off the day that was asked about.
    /// </summary>
    private static void HuntAgain(int day)
    {
        // Any day other than 1 counts as the second.
        if (day == 1)
            Registry.Account.HuntingContest.BuyableEntriesOfFirstDay--;
        else
            Registry.Account.HuntingContest.BuyableEntriesOfSecondDay--;
        // Saved before the battle starts, so the used entry is on record even if the game ends
        // during the fight.
        SaveUtil.saveActivityHuntingData();
        Registry.HuntingContestWindow!.goBattleNow();
    }

    /// <summary>
    /// The gold is already paid here. buyLevelUpNow gets no number of levels, so the window's own
    /// choice decides; that is why the question holds only while the window's Price equals the
    /// price that was asked.
    /// </summary>
    private static void RaiseSeasonLevel()
    {
        Registry.Hud.SeasonPassWindow.buyLevelUpNow();
        Announce.Toast("购买等级成功", seconds: 5);
    }

    /// <summary>
    /// Makes an item just to be pictured in the dialog as its Thing; nothing is added to the bag.
    /// </summary>
    private static CollectObj Some(string key, int count = 1) => new(key, count);
}
