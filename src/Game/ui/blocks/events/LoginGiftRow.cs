namespace EmberWilds;

/// <summary>The gift of one day of a server's event. It waits for whoever comes later.</summary>
public abstract class LoginGiftRow : EventGiftRow
{
    protected LoginGift gift = null!;

    protected sealed override ServerReward Gift => gift.data;
    protected sealed override ClaimState State => Claim.StateOf(gift.canGet, 1, gift.HasReceive());

    /// <summary>Days until its date; below 0 it has passed.</summary>
    public int offsetDay;

    protected void Show(LoginGift day)
    {
        gift = day;
        gift.CheckCanReceive();
        offsetDay = gift.DaysAhead;
        UpdateUI();
    }

    protected sealed override void ShowWords()
    {
        string[] date = gift.data.date.Split('.');
        gift_part_in.Text = "";
        gift_lbl_des.Text = offsetDay switch
        {
            0 => "今日奖励",
            1 => "明天登录可领取",
            _ => LangUtil.getStr("{0}月{1}日登录可领取", date[0], date[^1]),
        };
    }
}
