/*
 * Carries out a rest in the tent, the emptying of a piggy bank and the offer of coins for gold,
 * with amounts taken from Comforts. A rest is settled at once. The player's own piggy bank takes
 * two steps: openPiggyNow asks for the server's time, and getPiggyTimeSucc turns the time since
 * the last emptying into coins. Both that method and getPiggyTimeError clear openPiggyNeting, or
 * the bank could not be opened again.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// True while the piggy bank waits for the server's time. The device's clock doesn't count: the player could set it
    /// forward and get more coins.
    /// </summary>
    public bool openPiggyNeting;

    public void sleepNow()
    {
        var account = Registry.Account;
        if (account.SleepsLeft < 1)
        {
            Announce.Toast(
                LangUtil.getStr("今日已休息2次，无法再次使用，每日{0}重置", ClacUtil.getResetTimeStr()),
                seconds: 3
            );
            return;
        }
        int gain = Comforts.RestGain(account.Skins);
        // The rest is used up even if the limit leaves nothing to gain.
        account.SleepsLeft--;
        SaveUtil.saveSleepHealCount();
        // With 1190 stamina and a gain of 25, the sum of 1215 is capped at 1200. With 1175 the sum
        // is exactly 1200, which doesn't count as capped. With 1300, rested is 1200 and the larger
        // value, 1300, is kept.
        bool isCapped = Registry.Stamina + gain > Comforts.MostStaminaByRest;
        // Meals may have brought the player above the limit for rests. A rest then changes nothing
        int rested = Math.Min(Registry.Stamina + gain, Comforts.MostStaminaByRest);
        Registry.Stamina = Math.Max(Registry.Stamina, rested);
        SaveUtil.SaveStamina();
        Announce.Toast(
            isCapped
                ? "休息完成，体力上限不能超过1200"
                : LangUtil.getStr(
                    "休息完成，恢复{0}点体力（今日剩余{1}次）",
                    $"{gain}",
                    $"{account.SleepsLeft}"
                ),
            seconds: 8
        );
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Sleep);
    }

    public void openPiggyNow()
    {
        // A host's bank gives a fixed sum, so it needs no server time and leaves the saved time of
        // the player's own bank alone. The toast has the 300 written into it and must change
        // together with the constant.
        if (Registry.IsVisiting)
        {
            TakePiggyCoins(Comforts.CoinsFromHostsPiggyBank);
            Announce.To(() => Map_999_skin_main.ShutPig());
            Announce.Toast("成功获得硬币x300");
        }
        else if (!openPiggyNeting)
        {
            // Set before the request, so further taps send no second one while the reply is
            // awaited.
            openPiggyNeting = true;
            Announce.Toast("正在开启存钱罐");
            MyHttpUtil.getServerTime(getPiggyTimeSucc, getPiggyTimeError);
        }
    }

    public void getPiggyTimeSucc(GetTimeResultData reply)
    {
        openPiggyNeting = false;
        ErrorLine.Clear();
        var now = reply.Time;
        // If no saved time can be read, the bank counts as never emptied and gives
        // FirstPiggyCoins, 280.
        int coins = DateTime.TryParse(
            SaveUtil.loadPiggyTime(),
            System.Globalization.CultureInfo.InvariantCulture,
            out var emptied
        )
            ? Comforts.PiggyCoins(now - emptied)
            : Comforts.FirstPiggyCoins;
        // Returns before the time is saved; otherwise a tap that comes too early would throw away
        // the waiting time so far.
        if (coins == 0)
        {
            Announce.Toast("尚未获得硬币");
            return;
        }
        // Saved for a negative count too: the saved time lay ahead of the server's, so it is
        // replaced without a payout and counting starts again from now.
        SaveUtil.savePiggyTime(now);
        if (coins < 0)
            return;
        int bonus = Comforts.PiggyBonus(Registry.Account.Skins, coins);
        TakePiggyCoins(coins + bonus);
        string bonusText = bonus > 0 ? $"（{LangUtil.getStr("外观特性:+{0}", $"{bonus}")}）" : "";
        Announce.Toast(LangUtil.getStr("获得硬币{0}", $"{coins + bonus}") + bonusText, seconds: 5);
        // The quest counts the coins without the skin's bonus.
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.TakePiggyCoins, coins);
    }

    public void getPiggyTimeError(GetResultError error)
    {
        openPiggyNeting = false;
        hideUiLoadingAnim();
        showErrTxt("通信失败，请确保网络通畅", seconds: 4);
    }

    public void changeCoinNow()
    {
        // The count picks the offer: with 0 exchanges made it is 400 coins for 0 gold, and from 10
        // on the last offer, 142888 coins for 500 gold, repeats.
        var (gold, coins, discount) = Comforts.CoinOffer(Registry.Account.CoinExchangesToday);
        Confirm(ConfirmKind.ExchangeGold, gold, coins, discount);
    }

    public void OfferCoins() => changeCoinNow();

    /// <summary>
    /// Both kinds of bank pay out here, so a host's bank also counts for the theme days. The season
    /// quest is counted only for the player's own.
    /// </summary>
    private static void TakePiggyCoins(int coins)
    {
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Coins, coins), PlayerItemListObj.NotInServerLog);
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.EmptyPiggyBank);
    }
}
