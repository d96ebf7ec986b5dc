/*
 * Buys the two lanes of the fund on show. The coin lane is paid and saved at once through
 * BuyWithCoins, while the gold lane only starts a payment in yuan.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public void ji_jin_coin_buy_btn_click(SceneObject? btn)
    {
        // One local number ties the mark, the price, the save and the redraw to the same fund.
        int number = ji_jin_type;
        var fund = Registry.Account.growthFunds[number - 1];
        bool isBought = BuyWithCoins(
            ref fund.CoinTrackBought,
            FundPlan.Of(number).CoinPrice,
            $"购买硬币基金{number}",
            () => SaveUtil.SaveFund(number)
        );
        if (isBought)
            updateJiJinList(number);
    }

    public void ji_jin_gold_buy_btn_click(SceneObject? btn)
    {
        // The fund's number travels with the order as text, since PurchaseKind.GrowthFund alone
        // doesn't tell which fund was paid for.
        if (Registry.Account.growthFunds[ji_jin_type - 1].GoldTrackBought == 0)
            chargeNow(FundPlan.Of(ji_jin_type).Yuan, PurchaseKind.GrowthFund, $"{ji_jin_type}");
    }

    /// <summary>Buys a track for coins. The track and its price are saved together.</summary>
    private bool BuyWithCoins(ref int bought, int price, string purpose, Action save)
    {
        if (bought != 0)
            return false;
        var coins = new Price(price, Currency.Coins);
        if (!coins.IsAffordable)
            return coins.Pay(purpose); // Pay only tells the player what he lacks, and returns false
        // Set before save() runs, so that the save contains it; a lambda can't capture a ref
        // parameter, so this can't move inside.
        bought = 1;
        SaveUtil.AllOrNothing(() =>
        {
            coins.Pay(purpose);
            save();
        });
        RenewOffersAndDots();
        Announce.Toast("激活成功");
        return true;
    }
}
