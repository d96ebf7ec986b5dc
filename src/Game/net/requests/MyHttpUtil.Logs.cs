namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const int NotableRarity = Rarity.Gold;

    /// <summary>Lines about gold that the server hasn't confirmed.</summary>
    public static readonly List<string> goldUpdateErrLog = [];

    /// <param name="kind">A <see cref="LogKind"/>.</param>
    public static void updateLog(string kind, string text)
    {
        if (kind == LogKind.Gold && !goldUpdateErrLog.Contains(text))
            goldUpdateErrLog.Add(text);
        bool isAgain = kind == LogKind.GoldAgain,
            isGold = isAgain || kind == LogKind.Gold;
        Ask(
            "user.operationlog",
            Fields(("key", isGold ? LogKind.Gold : kind), ("value", isAgain ? "断网重提:" + text : text)),
            _ =>
            {
                if (isGold)
                    goldUpdateErrLog.Remove(text);
            }
        );
    }

    /// <summary>Logs a payment with vouchers, and how many the player has left.</summary>
    public static void update105Log(string sourceInServerLog) =>
        updateLog(
            LogKind.PaidRewards,
            $"代币支付_剩余{Bag?.getItemCount(ItemKey.ChargeVoucher) ?? 0}_{sourceInServerLog}"
        );

    /// <summary>
    /// Logs a change of the player's gold. The line begins with the gold that he has, or with 0 if
    /// <paramref name="tellsGoldHeld"/> is false.
    /// </summary>
    public static void updateGoldLog(int change, string sourceInServerLog, bool tellsGoldHeld = true) =>
        updateLog(
            LogKind.Gold,
            MoneyLine(held: tellsGoldHeld ? Bag?.goldCount ?? 0 : 0, change, sourceInServerLog)
        );

    public static void updateCoinLog(int change, string sourceInServerLog, bool tellsCoinsHeld = true) =>
        updateLog(
            LogKind.Coins,
            MoneyLine(held: tellsCoinsHeld ? Bag?.CoinsHeld ?? 0 : 0, change, sourceInServerLog)
        );

    /// <param name="itemFlow">An <see cref="ItemFlow"/>.</param>
    public static void updateItemLog(CollectObj item, string sourceInServerLog, int itemFlow)
    {
        if (item.Key == ItemKey.Gold)
            updateGoldLog(item.count, sourceInServerLog);
        else if (item.Key == ItemKey.Coins)
            updateCoinLog(item.count, sourceInServerLog);
        else
            LogItem(item, sourceInServerLog, itemFlow);
    }

    private static void LogItem(CollectObj item, string sourceInServerLog, int itemFlow)
    {
        int least = itemFlow switch
        {
            ItemFlow.Gained => Consts.const_log_for_get_item_rarity,
            ItemFlow.Used => Consts.const_log_for_del_item_rarity,
            _ => int.MinValue,
        };
        if (item.Record.rarity < least)
            return;
        string what = $"{Util.ColourName(item.Record.rarity)}_{item.Record.name}_{item.Key}x{item.count}";
        updateLog(
            LogKind.Notable,
            $"{Registry.Player.curLevel}级_{sourceInServerLog}{(itemFlow == ItemFlow.Gained ? "_获得_" : "_消耗_")}{what}"
        );
    }

    public static void updateItemListLog(List<CollectObj> itemList, string sourceInServerLog)
    {
        int gold = itemList.Where(i => i.Key == ItemKey.Gold).Sum(i => i.count);
        int coins = itemList.Where(i => i.Key == ItemKey.Coins).Sum(i => i.count);
        if (gold > 0)
            updateGoldLog(gold, sourceInServerLog);
        if (coins > 0)
            updateCoinLog(coins, sourceInServerLog);
        var notable = itemList.FindAll(i => i.Record.rarity >= NotableRarity);
        if (notable.Count == 0)
            return;
        string list = string.Concat(
            notable.Select(i => $"{Util.ColourName(i.Record.rarity)}#{i.Record.name}x{i.count}|")
        );
        updateLog(
            LogKind.Notable,
            $"{Registry.Player.curLevel}级{sourceInServerLog}获得_{list}_共{notable.Count}件"
        );
    }

    /// <summary>The player's bag; null on the title scene, where the download of a save is logged, too.</summary>
    private static PlayerItemListObj? Bag => Registry.Player?.Bag;

    /// <summary>
    /// A line of the log about money: the amount held, the change, and their sum. Most gains are logged when they are
    /// already in the bag, so the amount held includes them and the sum counts them twice.
    /// </summary>
    private static string MoneyLine(int held, int change, string sourceInServerLog) =>
        $"{held}_{(change < 0 ? "-" : "+")}{Math.Abs(change)}_{held + change}_{sourceInServerLog}";
}
