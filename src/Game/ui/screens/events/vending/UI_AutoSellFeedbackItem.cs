/*
 * Shows one reward for a number of draws, with its progress, and hands it out. init stores the
 * reward, hooks up the button and draws the row. A tap claims through MarkAndGrant, and then the
 * row is redrawn and the owner is told through callBack. The number of draws is shared by all rows
 * and read afresh, so an open row shows new draws only after UpdateUI.
 */
namespace EmberWilds;

/// <summary>A row with the vending machine's reward for a number of draws.</summary>
public sealed class UI_AutoSellFeedbackItem : EventRow
{
    public Image gift_items_rarity,
        gift_items_icon;
    public Label gift_items_count,
        gift_lbl_name,
        // The description of the reward. The number of draws that it needs stands in gift_lbl_des
        gift_lbl_tiaojian,
        gift_lbl_des,
        gift_part_in;
    public Button ui_receive_btn;
    public SceneObject gift_receive_reddot,
        gift_has_receive;

    public SceneObject gift_going;
    public Bar gift_progress;

    private AutoSellFeedbackObj _rebate = null!;

    private static int Draws => AutoSellActivityObj.Draws;
    private ClaimState State => Claim.StateOf(Draws, _rebate.data.DrawsNeeded, _rebate.HasReceive());

    public void init(AutoSellFeedbackObj rebate)
    {
        _rebate = rebate;
        ui_receive_btn.OnClick(ui_receive_click);
        UpdateUI();
    }

    public void UpdateUI()
    {
        // The row pictures just the first item, while a claim passes on all the entries of
        // rewards. The list of items must not be empty.
        var (state, item) = (State, _rebate.data.Items[0]);
        ItemSlot.Show(gift_items_rarity, gift_items_icon, gift_items_count, item);
        ItemSlot.PreviewOnTap(gift_items_rarity, item);
        ItemSlot.Name(gift_lbl_name, item);
        ItemTitles.Describe(gift_lbl_tiaojian, item, otherwise: Plain);
        gift_lbl_des.Text = LangUtil.getStr("摇奖{0}次获赠", _rebate.data.amount);
        gift_going.Active = state == ClaimState.Unearned;
        gift_part_in.Text = $"{Draws}/{_rebate.data.DrawsNeeded}";
        // The cast avoids whole-number division: 5 of 20 draws gives 0.25 instead of 0. Min stops
        // the bar at 1 when there are more draws than needed, as with 30 of 20.
        gift_progress.Value = Math.Min(1, (float)Draws / _rebate.data.DrawsNeeded);
        ui_receive_btn.Object.Active = gift_receive_reddot.Active = state == ClaimState.Ready;
        gift_has_receive.Active = state == ClaimState.Claimed;
    }

    public void ui_receive_click(SceneObject? btn)
    {
        if (
            !Claim.MarkAndGrant(
                State,
                MarkTaken,
                _rebate.data.rewards.Select(HolidayDataClass.GetCollect),
                sourceInServerLog: "售卖机抽奖回馈"
            )
        )
            return;
        UpdateUI();
        callBack?.Invoke();
        Announce.Toast("领取成功");
    }

    private void MarkTaken()
    {
        // Marked before the save, so that the save runs with the reward already taken.
        _rebate.RewardTaken = 1;
        SaveUtil.saveAutoSellFeedbackAbout();
    }
}
