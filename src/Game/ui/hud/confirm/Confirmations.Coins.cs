namespace EmberWilds;

public static partial class Confirmations
{
    private static Confirmation CoinExchange(string discount)
    {
        if (Value <= 0)
            return new(LangUtil.getStr("确认领取[72EEFF]{0}硬币[-]吗？", $"{Value2}"), GiveCoins)
            {
                Shown = LetTheBoySpeak,
                Thing = Some(ItemKey.Coins, Value2),
            };
        return new(
            LangUtil.getStr(
                "确认使用[FFF181]{0}金币[-]兑换[72EEFF]{1}硬币[-]吗（{2}）？",
                $"{Value}",
                $"{Value2}",
                discount
            ),
            GiveCoins
        )
        {
            Pay = () => Registry.Player.Bag.useMoney(Value, Currency.Gold, $"兑换硬币{Value2}"),
            Thing = Some(ItemKey.Coins, Value2),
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

    private static void GiveCoins()
    {
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Coins, Value2), sourceInServerLog: "兑换硬币");
        Announce.Toast(LangUtil.getStr("获得{0}硬币", $"{Value2}"), seconds: 3);
        Registry.Account.CoinExchangesToday++;
        SaveUtil.saveChangeCoinCount();
    }
}
