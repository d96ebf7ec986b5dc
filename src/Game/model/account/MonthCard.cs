namespace EmberWilds;

/// <summary>A card that opens by itself once enough was charged, and pays something on each of 30 days.</summary>
public sealed class MonthCard(int price, int coins, string title)
{
    private const int LastDay = 29;

    /// <summary>Charged since the card last ran out.</summary>
    public int Charged;

    /// <summary>The last day; the least time = not open.</summary>
    public DateTime End;

    /// <summary>Today's reward: "0" open, "1" taken.</summary>
    public string ClaimedToday = "0";

    public bool CanOpen => End == DateTime.MinValue && Charged >= price;

    public void Open(DateTime now) => End = now.Date.AddDays(LastDay);

    public MailInfoData News()
    {
        string text = $"由于你累计充值达到{price}元，{title}已自动激活(持续30天)，请在充值功能进入月卡领取！";
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            LangUtil.getStr(title + "已激活！"),
            LangUtil.getStr(text),
            ""
        );
        for (int i = 0; i < 3; i++)
            mail.rewardList.Add(new CollectObj(ItemKey.Coins, coins, null, false));
        return mail;
    }
}
