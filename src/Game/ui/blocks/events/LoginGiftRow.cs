namespace EmberWilds;

/// <summary>A row with the gift for logging in on one day of an event.</summary>
public abstract class LoginGiftRow : EventGiftRow
{
    private LoginGift _gift = null!;

    protected sealed override ServerReward Gift => _gift.data;
    protected sealed override ClaimState State => Claim.StateOf(_gift.canGet, goal: 1, _gift.HasReceive());

    /// <summary>Days until the gift's date; negative once the date has passed.</summary>
    public int offsetDay;

    protected abstract void Save();

    public void init(LoginGift day)
    {
        _gift = day;
        _gift.NoteIfReached();
        offsetDay = _gift.DaysAhead;
        UpdateUI();
    }

    protected sealed override void ShowWords()
    {
        string[] date = _gift.data.date.Split('.');
        gift_part_in.Text = ""; // this label says how often a gift can be bought, and this gift isn't sold
        gift_lbl_des.Text = offsetDay switch
        {
            0 => "今日奖励",
            1 => "明天登录可领取",
            _ => LangUtil.getStr("{0}月{1}日登录可领取", date[0], date[^1]),
        };
    }

    protected sealed override void MarkTaken()
    {
        _gift.hasGet = 1;
        Save();
    }
}
