namespace EmberWilds;

/// <summary>
/// A month card: it opens as soon as the player has paid enough real money, and pays gold on each of 30 days.
/// </summary>
/// <param name="price">How much the player must pay for purchases to open the card, in yuan.</param>
public sealed class MonthCard(int price, int thirdOfOpeningCoins, int goldADay, string title, string name)
{
    private const int LastDay = 29;

    /// <summary>What the player has paid since the card last ran out, in yuan.</summary>
    public int YuanPaid;

    /// <summary>The card's last day; DateTime.MinValue means that the card isn't open.</summary>
    public DateTime EndsAt;

    public string ClaimedToday = Noted.No;

    public int Price => price;

    public int GoldADay => goldADay;

    public string Title => title;

    public string Name => name;

    public bool IsOpen => EndsAt != DateTime.MinValue;

    public bool CanOpen => !IsOpen && YuanPaid >= price;

    public void Open(DateTime now) => EndsAt = now.Date.AddDays(LastDay);

    /// <summary>
    /// How many days after today the card still pays: 0 on its last day, negative once it has run out.
    /// </summary>
    public int DaysLeft(DateTime now) => (EndsAt - ClacUtil.MidnightBefore(now)).Days;

    public void Close() => (EndsAt, YuanPaid) = (DateTime.MinValue, 0);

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
