/*
 * Shows the reward of the first goal that isn't claimed yet, and claims it on a click once it is
 * ready. UpdateViewNew calls showCanGetItem after the goals are worked out, which sets
 * curCanGetItemIndex for the click to use.
 */
namespace EmberWilds;

public partial class V_WholeSupplies_UI
{
    public SceneObject show_item_obj;
    public SceneObject can_item_point;
    public Image can_item_rarity,
        can_item_icon;
    public Label can_item_count,
        can_item_name;

    public CollectObj? curShowItem;

    /// <summary>The number of the goal whose reward is shown, from 1; 6 when all rewards are claimed.</summary>
    public int showIndex = 1;

    public void showCanGetItem()
    {
        // With goals 0 and 1 claimed and goal 2 ready, next is 2, so showIndex is 3 and
        // curCanGetItemIndex is 2. With all claimed, next is -1 and the slot gets hidden.
        int next = Enumerable
            .Range(0, SupplyDrive.Steps)
            .FirstOrDefault(i => StateOf(i) != ClaimState.Claimed, -1);
        showIndex = next < 0 ? AllClaimed : next + 1;
        curCanGetItemIndex = next >= 0 && StateOf(next) == ClaimState.Ready ? next : -1;
        curShowItem = RewardOf(next < 0 ? SupplyDrive.Steps - 1 : next);
        ItemSlot.Show(can_item_rarity, can_item_icon, can_item_count, curShowItem);
        can_item_name.Text = LangUtil.getStr("庆祝报名\n超过{0}人", $"{SupplyDrive.PeopleOf(showIndex - 1)}");
        can_item_point.Active = curCanGetItemIndex >= 0;
        show_item_obj.Active = showIndex < AllClaimed;
        MarkKey();
    }

    public void onShowRewardItemClick()
    {
        if (curShowItem == null)
            return;
        if (curCanGetItemIndex < 0)
            Announce.Toast("达成后可领取");
        else
            TakeReward(curCanGetItemIndex);
    }
}
