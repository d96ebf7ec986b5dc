namespace EmberWilds;

/// <summary>A card that opens by itself once enough was charged, and pays something on each of 30 days.</summary>
/// <param name="price">What must be charged, in yuan.</param>
/// <param name="thirdOfOpeningCoins">Three times this comes with the news that it is open.</param>
/// <param name="title">In the letter that says it is open, and in the server's log.</param>
/// <param name="name">Where the player is told that it isn't open yet.</param>
public sealed class MonthCard(int price, int thirdOfOpeningCoins, int goldADay, string title, string name)
{
    private const int LastDay = 29;

    /// <summary>Charged since the card last ran out.</summary>
    public int YuanPaid;

    /// <summary>The last day; the least time = not open.</summary>
    public DateTime EndsAt;

    /// <summary>Today's reward: "0" open, "1" taken.</summary>
    public string ClaimedToday = Noted.No;

    /// <summary>What must be charged to open it, in yuan.</summary>
    public int Price => price;

    public int GoldADay => goldADay;

    /// <summary>In the letter on its opening, and in the server's log.</summary>
    public string Title => title;

    /// <summary>Tells it from the other cards; the title of the plainest is only "月卡".</summary>
    public string Name => name;

    public bool IsOpen => EndsAt != DateTime.MinValue;

    public bool CanOpen => !IsOpen && YuanPaid >= price;

    public void Open(DateTime now) => EndsAt = now.Date.AddDays(LastDay);

    /// <summary>0 on its last day, and less once that is over.</summary>
    public int DaysLeft(DateTime now) => (EndsAt - ClacUtil.MidnightBefore(now)).Days;

    /// <summary>What is charged from now on counts for the next card.</summary>
    public void Close() => (EndsAt, YuanPaid) = (DateTime.MinValue, 0);

    /// <summary>The letter that says it is open, with its coins.</summary>
    public MailInfoData News()
    {
        string text =
            $"由于你累计充值达到{price}元，{title}已自动激活（持续30天），请在充值功能进入月卡领取！";
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            LangUtil.getStr(title + "已激活！"),
            LangUtil.getStr(text)
        );
        for (int heaps = 0; heaps < 3; heaps++)
            mail.rewardList.Add(new CollectObj(ItemKey.Coins, thirdOfOpeningCoins));
        return mail;
    }
}
