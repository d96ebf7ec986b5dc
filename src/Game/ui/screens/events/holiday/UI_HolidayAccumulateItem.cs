/*
 * Fills one row of the holiday event's list of rewards for payments. init hands it a total, from
 * which the overrides answer EventGiftRow with the gift, its state and its words.
 */
namespace EmberWilds;

/// <summary>A reward for the total of real money that the player has paid during the holiday event.</summary>
public sealed class UI_HolidayAccumulateItem : EventGiftRow
{
    /// <summary>
    /// Null until init, so the row can't be drawn or claimed before that.
    /// </summary>
    private HolidayTotalChargeObj _total = null!;

    protected override ServerReward Gift => _total.data;
    protected override ClaimState State =>
        Claim.StateOf(
            Registry.HolidayEvent!.YuanPaid,
            _total.chargeNumber,
            isClaimed: _total.RewardTaken == 1
        );
    protected override string Source => "节日活动充值奖励";

    public void init(HolidayTotalChargeObj total)
    {
        _total = total;
        _total.NoteIfReached();
        ui_recharge_btn!.OnClick(ui_recharge_click);
        UpdateUI();
    }

    /// <summary>
    /// Passes no button on, so the shop can open over the current window, and it starts on the gold
    /// tab even while the payment gifts run.
    /// </summary>
    public void ui_recharge_click(SceneObject? btn) => Registry.Hud.PurchaseWindow.openCharge();

    protected override void ShowWords()
    {
        string goal = _total.data.charge;
        ui_recharge_btn!.Text = LangUtil.getStr("充 值");
        gift_lbl_des.Text = LangUtil.getStr(
            "[FFFA58]活动期间累计充值[-]\n[62FF63]{0}元[-][FFFA58]可领取[-]",
            goal
        );
        // With 30 paid towards 100 it reads 30/100.
        gift_part_in.Text =
            _total.RewardTaken == 1
                ? ""
                : LangUtil.getStr("进度: {0}/{1}", $"{Registry.HolidayEvent!.YuanPaid}", goal);
    }

    protected override void MarkTaken()
    {
        LogPurchase(sourceInServerLog: "节日充值活动");
        // Set before saving, so that the save can include it.
        _total.RewardTaken = 1;
        SaveUtil.saveHolidayAccumulateAbout();
    }

    protected override void AddToScore(CollectObj item) => Registry.HolidayEvent!.AddCandyScore(item);
}
