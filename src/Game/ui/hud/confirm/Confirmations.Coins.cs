/*
 * Asks whether the player wants to turn gold into coins, or to accept coins for nothing. Both ways
 * end in GiveCoins, which credits the coins, counts the exchange and saves the count; only the
 * paid one has a Pay step before it.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    private static Confirmation CoinExchange(int gold, int coins, string discount)
    {
        // A price of 0 or less makes it a gift: no Pay is set, and the boy speaks when the
        // question is shown.
        if (gold <= 0)
            return new(LangUtil.getStr("确认领取[72EEFF]{0}硬币[-]吗？", $"{coins}"), () => GiveCoins(coins))
            {
                Shown = LetTheBoySpeak,
                Thing = Some(ItemKey.Coins, coins),
            };
        return new(
            LangUtil.getStr(
                "确认使用[FFF181]{0}金币[-]兑换[72EEFF]{1}硬币[-]吗（{2}）？",
                $"{gold}",
                $"{coins}",
                discount
            ),
            () => GiveCoins(coins)
        )
        {
            Pay = () => Registry.Player.Bag.useMoney(gold, Currency.Gold, $"兑换硬币{coins}"),
            Thing = Some(ItemKey.Coins, coins),
        };
    }

    private static void LetTheBoySpeak()
    {
        string reset = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
        Registry.Hud.ShowSpeech(
            "[87C3FF]小男孩: 哥哥，我找到很多硬币，很高兴能送给你。[-]" + $"[87C3FF]（{reset}）[-]",
            seconds: 3
        );
    }

    private static void GiveCoins(int coins)
    {
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Coins, coins), sourceInServerLog: "兑换硬币");
        Announce.Toast(LangUtil.getStr("获得{0}硬币", $"{coins}"), seconds: 3);
        // A gift counts as an exchange too, since both questions lead here.
        Registry.Account.CoinExchangesToday++;
        SaveUtil.saveChangeCoinCount();
    }
}
