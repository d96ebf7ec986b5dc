/*
 * Shows and pays the prizes for the five days and the extra one for completing them all. Each tap
 * goes to TakePrize, which previews a prize not yet reached, refuses a taken one, or marks, saves
 * and grants it. The caller redraws its prize only if it was paid. What has been taken is kept in
 * the account, in PurchaseDaysTaken and PurchaseWeekPrizeTaken, and the marks on screen are
 * derived from that.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    /// <summary>
    /// These arrays run in parallel: index 0 is the first day in all of them, as in the account's
    /// rewards and taken marks.
    /// </summary>
    [Count(PurchaseDaysForPrize)]
    public SceneObject[] join_charge_item_day_arr,
        join_charge_has_get_arr,
        join_charge_item_alert_point_arr;

    [Count(PurchaseDaysForPrize)]
    public Image[] join_charge_item_rarity_arr,
        join_charge_item_icon_arr;

    [Count(PurchaseDaysForPrize)]
    public Label[] join_charge_item_count_arr;
    public SceneObject join_charge_last_item,
        join_charge_last_item_alert_point,
        join_charge_last_item_has_get;
    public Image join_charge_last_item_icon;
    public Label join_charge_last_item_count;
    /// <summary>
    /// Empty until openTabBg5 chooses the prize for the current day, so that must run before the
    /// prize is drawn or tapped.
    /// </summary>
    public CollectObj join_charge_last_collectObj = null!;

    public void join_charge_item_1_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 0);

    public void join_charge_item_2_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 1);

    public void join_charge_item_3_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 2);

    public void join_charge_item_4_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 3);

    public void join_charge_item_5_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 4);

    /// <param name="dayIndex">Which of the five days' prizes was tapped, from 0.</param>
    public void join_charge_item_click(int dayIndex)
    {
        string[] taken = Registry.Account.PurchaseDaysTaken;
        // With 2 days of enough spending, indexes 0 and 1 can be claimed, while 2 to 4 only show a
        // preview. The mark is passed as an action, so the array changes only when the claim goes
        // through.
        bool isPaid = TakePrize(
            Prize(Registry.Account.join_charge_5_day_reward[dayIndex]),
            isReached: dayIndex < Registry.Account.DaysOfEnoughSpending,
            isTaken: taken[dayIndex] != Noted.No,
            () => taken[dayIndex] = Noted.Yes
        );
        if (!isPaid)
            return;
        ShowPrize(dayIndex);
        Cheer.Flash(join_charge_item_icon_arr[dayIndex]);
    }

    public void last_item_Click(SceneObject? btn = null)
    {
        // The last prize needs all five days of spending, but not that the five daily prizes have
        // been taken.
        bool isPaid = TakePrize(
            join_charge_last_collectObj,
            isReached: Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize,
            isTaken: Registry.Account.PurchaseWeekPrizeTaken == 1,
            () => Registry.Account.PurchaseWeekPrizeTaken = 1
        );
        if (!isPaid)
            return;
        ShowLastPrize();
        Cheer.Flash(join_charge_last_item_icon);
    }

    private static CollectObj Prize(string key) => new(key, 1);

    /// <summary>Gives the player a prize.</summary>
    private bool TakePrize(CollectObj prize, bool isReached, bool isTaken, Action mark)
    {
        // Returns false without a toast, because the preview is the answer to the tap.
        if (!isReached)
        {
            ItemSlot.Preview(prize, PreviewKind.RewardOnTop);
            return false;
        }
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: isTaken),
            () =>
            {
                // Marking comes before saving, or the save would store the prize as still open and
                // it could be claimed again after a restart.
                mark();
                SaveUtil.saveJoinChargeAbout();
            },
            [prize],
            sourceInServerLog: "连充有奖"
        );
        // An unreached prize has already returned, so a failed claim is reported as a prize taken
        // before.
        if (isPaid)
            RenewOffersAndDots();
        else
            Announce.Toast("该奖励已领取", seconds: 1);
        return isPaid;
    }

    private void ShowPrize(int day)
    {
        bool isTaken = Registry.Account.PurchaseDaysTaken[day] == Noted.Yes;
        ItemSlot.Show(
            join_charge_item_rarity_arr[day],
            join_charge_item_icon_arr[day],
            join_charge_item_count_arr[day],
            Prize(Registry.Account.join_charge_5_day_reward[day])
        );
        join_charge_item_day_arr[day].Active = !isTaken;
        join_charge_has_get_arr[day].Active = isTaken;
        // The dot shows on a prize that can be claimed now: with 3 days reached and the first
        // prize taken, on indexes 1 and 2.
        join_charge_item_alert_point_arr[day].Active = !isTaken && day < Registry.Account.DaysOfEnoughSpending;
    }

    private void ShowLastPrize()
    {
        // Reads the account afresh, so calling this after a claim is enough to swap the dot for
        // the taken mark.
        bool isTaken = Registry.Account.PurchaseWeekPrizeTaken == 1;
        join_charge_last_item_icon.Art = ItemPictures.Icon(join_charge_last_collectObj);
        join_charge_last_item_count.Text = ItemSlot.Times(join_charge_last_collectObj.count);
        join_charge_last_item_has_get.Active = isTaken;
        join_charge_last_item_alert_point.Active =
            !isTaken && Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize;
    }
}
