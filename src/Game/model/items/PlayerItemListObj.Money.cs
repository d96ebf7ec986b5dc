/*
 * Checks and spends the player's gold, coins and guild points. useMoney is the way in:
 * checkMoneyEnough compares the price with Held and tells the player what is lacking, then gold
 * and coins are taken out of the bag as items, while guild points are read from the save and
 * written back. goldCount and CoinsHeld mirror the counts of the two bag items, and the checks
 * rely on them.
 */
using System.Globalization;

namespace EmberWilds;

public partial class PlayerItemListObj
{
    private const int NotableCoins = 32000;

    public int getGoldCount() => getItemCount(ItemKey.Gold);

    public int getSilverCount() => getItemCount(ItemKey.Coins);

    public int CountCoins() => getSilverCount();

    private void CountMoney() => (goldCount, CoinsHeld) = (getGoldCount(), CountCoins());

    /// <summary>Whether the player has the money. If not, he is told so, or led to where gold is sold.</summary>
    public bool checkMoneyEnough(int price, int priceType, bool offersCharge)
    {
        // Refused before Held is asked, which would read an unknown currency as guild points.
        if (priceType is < Currency.Gold or > Currency.GuildPoints)
            return false;
        if (Held(priceType) >= price)
            return true;
        if (priceType == Currency.Gold && offersCharge)
            Announce.To(() => Registry.Hud?.OfferCharge(price));
        else
            Announce.Toast(
                priceType switch
                {
                    Currency.Gold => "金币不足",
                    Currency.Coins => "硬币不足",
                    _ => "贡献点不足",
                }
            );
        return false;
    }

    /// <summary>
    /// A negative price costs its amount, so -50 takes 50. The quests count the price only after
    /// the money has gone.
    /// </summary>
    public bool useMoney(int price, int priceType, string purpose, bool offersCharge = false)
    {
        // int.MinValue has no positive counterpart
        price = Math.Abs(Math.Max(price, -int.MaxValue));
        if (!checkMoneyEnough(price, priceType, offersCharge))
            return false;
        switch (priceType)
        {
            case Currency.Gold:
                if (!useGold(price, purpose))
                    return false;
                Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.SpendGold, price);
                return true;
            case Currency.Coins:
                if (!useSilver(price, purpose))
                    return false;
                Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.SpendCoins, price);
                Registry.Player?.NewYearEvent?.CountDeed(NewYearQuestKind.SpendCoins, count: price);
                return true;
            // Values outside the range of currencies were refused by checkMoneyEnough, so what is
            // left is paid in guild points.
            default:
                SaveUtil.saveGuildContributionValue(
                    (Held(Currency.GuildPoints) - price).ToString(CultureInfo.InvariantCulture)
                );
                TellCost();
                return true;
        }
    }

    public int Held(int priceType) =>
        priceType switch
        {
            Currency.Gold => goldCount,
            Currency.Coins => CoinsHeld,
            _ => SaveUtil.loadGuildContributionValue().ToWhole(),
        };

    /// <summary>Call <see cref="useMoney"/> instead, which checks that there is enough.</summary>
    public bool useGold(int count, string purpose)
    {
        MyHttpUtil.updateGoldLog(-count, purpose);
        // A price of 0 must not reach Spend, which returns false if the bag holds no gold at all.
        return count == 0 || Spend(ItemKey.Gold, count);
    }

    public bool useSilver(int count, string purpose)
    {
        if (count == 0)
            return true;
        // Kept from before the spending, so that the log can show it beside the price and the
        // CoinsHeld read afterwards. Spending 32000 is logged, 31999 isn't.
        int before = CoinsHeld;
        if (!Spend(ItemKey.Coins, count))
            return false;
        Registry.Player?.PurchaseGifts?.addCostCoint(count);
        if (count >= NotableCoins)
            MyHttpUtil.updateLog(LogKind.Coins, $"{before}_-{count}_{CoinsHeld}_{purpose}");
        return true;
    }
}
