/*
 * Shows the event's rare items in a fixed row of slots, where slot i stands for Pool[i], and
 * previews the one that is clicked.
 */
namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    [Count(Prizes)]
    public Image[] pool_raritys;

    [Count(Prizes)]
    public Image[] pool_items;

    [Count(Prizes)]
    public Label[] pool_counts,
        pool_numbers;

    private static List<BlessingPoolRewardObj> Pool => Registry.BlessingEvent!.listBlessingPoolReward;

    public void updatePoolItemUI()
    {
        for (int i = 0; i < Prizes; i++)
        {
            // The pool may hold fewer items than there are slots; the rest are hidden, and
            // onPoolRewardItemClick ignores their indexes.
            pool_raritys[i].Object.Active = i < Pool.Count;
            if (i < Pool.Count)
                ItemSlot.Show(pool_raritys[i], pool_items[i], pool_counts[i], Pool[i].Item.AsPromised());
        }
    }

    /// <param name="index">The index of the item, from 0.</param>
    public void onPoolRewardItemClick(int index)
    {
        if (index < Pool.Count)
            ItemSlot.Preview(new CollectObj(Pool[index].Record.name, count: 1).AsPromised());
    }
}
