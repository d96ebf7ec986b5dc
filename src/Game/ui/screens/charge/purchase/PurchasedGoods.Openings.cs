/*
 * Sets GoldTrackBought on a growth fund or time pass and saves it before the window is told, or
 * hands a season pass to the season pass window. GrantThing comes here only after BringsNothing
 * was false, and the returned text becomes the log line for voucher payments.
 */
namespace EmberWilds;

// Purchases that open something instead of handing out things: funds and passes
public sealed partial class PurchasedGoods
{
    private string OpenFund()
    {
        int number = Number;
        // Details count from 1 but the array from 0, so detail "2" marks growthFunds[1].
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

    private string OpenSeasonPass()
    {
        if (purchase.Detail is PassOffer.Ordinary or PassOffer.Advanced or PassOffer.Raise)
            Registry.Hud.SeasonPassWindow.buyPassNow(SeasonPass);
        return "赛季通行证_档位:" + Tier;
    }
}
