/*
 * Shows a gift and lets the player claim it once its state is Ready. Subclasses supply the gift,
 * its state and the way it is marked as taken; UpdateUI turns the state into buttons and marks. A
 * claim runs through ui_receive_click and MarkAndGive, then redraws the row and tells the window
 * through callBack.
 */
namespace EmberWilds;

/// <summary>A row in an event's window with a gift of up to four items.</summary>
public abstract class EventGiftRow : EventRow
{
    private const int Places = 4;

    [Count(Places)]
    public Image[] gift_items_rarity,
        gift_items_icon;

    [Count(Places)]
    public Label[] gift_items_count;
    public Button ui_receive_btn;

    /// <summary>
    /// Null in rows whose gift isn't sold; UpdateUI then shows the receive button even before the
    /// gift is earned.
    /// </summary>
    public Button? ui_recharge_btn;
    public Label gift_lbl_des;

    public Label gift_part_in;

    public SceneObject gift_receive_reddot,
        gift_has_receive;

    protected abstract ServerReward Gift { get; }
    protected abstract ClaimState State { get; }

    protected abstract string Source { get; }

    protected abstract void MarkTaken();

    /// <summary>Called when an item of the gift has been put into the bag.</summary>
    protected virtual void AddToScore(CollectObj item) { }

    protected virtual void ShowWords() { }

    public void UpdateUI()
    {
        var state = State;
        new RewardSlots(gift_items_rarity, gift_items_icon, gift_items_count).Show(Gift.Items);
        ui_receive_btn.OnClick(ui_receive_click);
        bool isForBuyers = ui_recharge_btn != null;
        // With a recharge button, the receive button appears only when Ready, and the recharge
        // button takes its place when Unearned or Locked. Without one, it shows in each state but
        // Claimed, though it can be pressed only when Ready.
        ui_receive_btn.Object.Active =
            state == ClaimState.Ready || (state != ClaimState.Claimed && !isForBuyers);
        ui_receive_btn.Usable = gift_receive_reddot.Active = state == ClaimState.Ready;
        ui_recharge_btn?.Object.Active = state is ClaimState.Unearned or ClaimState.Locked;
        ui_recharge_btn?.Usable = state == ClaimState.Unearned;
        gift_has_receive.Active = state == ClaimState.Claimed;
        ShowWords();
    }

    public void ui_receive_click(SceneObject? btn = null)
    {
        if (!Claim.MarkAndGrant(State, MarkAndGive))
            return;
        UpdateUI();
        callBack?.Invoke();
        Announce.Toast("领取成功");
    }

    private void MarkAndGive()
    {
        // The gift is marked before its items are given, and AddToScore hears of an item only
        // after it has been given.
        MarkTaken();
        foreach (var reward in Gift.rewards)
        {
            var item = HolidayDataClass.GetCollect(reward);
            EventRewards.Give(item, Source);
            AddToScore(item);
        }
    }

    /// <summary>
    /// Each name is followed by a bar: rewards a and b with the source s are logged as "a|b|_s".
    /// </summary>
    protected void LogPurchase(string sourceInServerLog) =>
        MyHttpUtil.updateLog(
            LogKind.PaidRewards,
            string.Concat(Gift.rewards.Select(reward => reward.name + "|")) + "_" + sourceInServerLog
        );
}
