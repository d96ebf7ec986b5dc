namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>For <see cref="ConfirmKind.GoldShort"/>: the purchase window opens over the open window.</summary>
    public const int ChargeWindowOnTop = -2;

    /// <summary>For <see cref="ConfirmKind.GoldShort"/>: the purchase window replaces the open window.</summary>
    public const int ChargeWindowInstead = -1;

    private static Confirmation? OfPurchases(int kind, string text) =>
        kind switch
        {
            ConfirmKind.GoldShort => new(
                $"金币不足[FFF181]{Value2}[-]\n当前剩余[FFF181]{Registry.Player.Bag.getItemCount(ItemKey.Gold)}金币[-]，是否打开充值界面？",
                // With null, openCharge opens the purchase window over the open window
                () =>
                    Registry.Hud.PurchaseWindow.openCharge(
                        Value == ChargeWindowInstead ? Registry.Hud.ConfirmWindow : null
                    )
            )
            {
                Thing = Some(ItemKey.Gold),
            },
            ConfirmKind.SeasonLevels => new(
                LangUtil.getStr(
                    "确定购买[72EEFF]{0}个等级[-]吗？\n花费[FFF181]{1}金币[-]",
                    $"{Value}",
                    $"{Value2}"
                ),
                RaiseSeasonLevel
            )
            {
                Pay = () => PayGold(Registry.Hud.SeasonPassWindow.Price, "购买赛季等级"),
            },
            ConfirmKind.Pay => new(
                LangUtil.getStr("确定花费[FFF181]{0}元[-]购买吗？", $"{Value}") + VornSdk.Instance.PriceNote,
                () =>
                    Registry.Hud.PurchaseWindow.startSDKPay(Purchase.RowOf(Value), kind: Value2, detail: text)
            ),
            ConfirmKind.ExchangeSeasonPoints => new(
                "确定兑换该物品？",
                () => Registry.ChosenSeasonOffer?.buyNow()
            )
            {
                Thing = Registry.ChosenSeasonOffer?.passChangeItemObj.change_item,
            },
            ConfirmKind.BuySkin => new(
                LangUtil.getStr("确定购买该外观吗？\n花费[FFF181]{0}金币[-]", $"{Value}"),
                () => Registry.ChosenShelterSkin?.buySkinSucc()
            ),
            ConfirmKind.MakeSkinWithTickets => new(
                LangUtil.getStr("使用{0}将不消耗任何材料，确定免费制作吗？", text),
                () => Registry.ChosenShelterSkin?.makeSkinSucc(paysWithTickets: true)
            ),
            ConfirmKind.ExchangeGold => CoinExchange(text),
            ConfirmKind.WeekCard => new(
                LangUtil.getStr(
                    Value == V_Week_Bonus_UI.Ordinary
                        ? "确定购买[72EEFF]普通周卡[-]吗？\n花费[72EEFF]{0}硬币[-]"
                        : "确定购买[FFF181]高级周卡[-]吗？\n花费[FFF181]{0}金币[-]",
                    $"{Value2}"
                ),
                () => Registry.Hud.WeekCardWindow.buyPassNow()
            ),
            ConfirmKind.RefreshBodoShop => new(
                "是否确认刷新？",
                () => Registry.Hud.BodoShopWindow.refreshNow()
            ),
            ConfirmKind.RefreshGuildShop => new(
                "是否确认刷新？",
                () => Registry.Hud.GuildShopWindow.refreshNow()
            ),
            ConfirmKind.BuyInShop => Buy(Registry.ChosenShopOffer),
            ConfirmKind.BuyInBodoShop => Buy(Registry.ChosenBodoOffer),
            ConfirmKind.BuyFromMerchant => Buy(Registry.ChosenMerchantOffer),
            ConfirmKind.BuyInGuildShop => Buy(Registry.ChosenGuildOffer, isInGuild: true),
            ConfirmKind.HuntAgain => new(
                LangUtil.getStr("是否使用[FFF181]{0}金币[-]再次挑战？", $"{Value2}"),
                HuntAgain
            )
            {
                Pay = () => IsHuntDay(Value) && PayGold(Value2, "购买狩猎竞技挑战次数"),
            },
            ConfirmKind.OneStone => Draw(
                "[D644FF]配件抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个配件抽奖券？",
                purpose: "单抽配件",
                () => Registry.Hud.AccessoryCentre.gacha_one_now(),
                ItemKey.StoneTicket,
                usesHeld: false
            ),
            ConfirmKind.TenStones => Draw(
                "[D644FF]配件抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个配件抽奖券？",
                purpose: "十连抽配件",
                () => Registry.Hud.AccessoryCentre.gacha_ten_now(),
                ItemKey.StoneTicket
            ),
            ConfirmKind.OnePet => Draw(
                "[D644FF]宠物抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个宠物抽奖券？",
                purpose: "单抽宠物",
                () => Registry.Hud.PetCentre.gacha_one_now(),
                ItemKey.PetTicket,
                usesHeld: false
            ),
            ConfirmKind.TenPets => Draw(
                "[D644FF]宠物抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个宠物抽奖券？",
                purpose: "十连抽宠物",
                () => Registry.Hud.PetCentre.gacha_ten_now(),
                ItemKey.PetTicket
            ),
            ConfirmKind.OneCore => Draw(
                "[D644FF]核心抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个核心抽奖券？",
                purpose: "单抽核心",
                () => Registry.Hud.CoreWindows.gacha_one_now(),
                ItemKey.CoreTicket,
                usesHeld: false
            ),
            ConfirmKind.TenCores => Draw(
                "[D644FF]核心抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个核心抽奖券？",
                purpose: "十连抽核心",
                () => Registry.Hud.CoreWindows.gacha_ten_now(),
                ItemKey.CoreTicket
            ),
            _ => null,
        };

    /// <summary>The question belongs to this offer: a yes buys it, whatever the player has chosen since.</summary>
    private static Confirmation Buy(ShopRow? row) =>
        new(PriceText(), () => row?.buyNow()) { Thing = row?.shopItemObj.Item };

    /// <inheritdoc cref="Buy(ShopRow?)"/>
    private static Confirmation Buy(GiftShopRow? row, bool isInGuild = false) =>
        new(PriceText(isInGuild), () => row?.buyNow()) { Thing = row?.shopItemObj.Item };

    private static bool PayGold(int price, string purpose) =>
        Registry.Player.Bag.useMoney(price, Currency.Gold, purpose, offersCharge: true);

    private static string PriceText(bool isInGuild = false)
    {
        string price = Value switch
        {
            Currency.Gold => $"[FFF181]{Value2}金币[-]",
            Currency.Coins => $"[72EEFF]{Value2}硬币[-]",
            Currency.GuildPoints when isInGuild => $"[72EEFF]{Value2}贡献点[-]",
            _ => "",
        };
        return LangUtil.getStr("确认使用{0}购买？", price);
    }

    private static void RaiseSeasonLevel()
    {
        Registry.Hud.SeasonPassWindow.buyLevelUpNow();
        Announce.Toast("购买等级成功", seconds: 5);
    }

    private static CollectObj Some(string key, int count = 1) => new(key, count);
}
