/*
 * Hands in pieces of the row's item. Both buttons lead to clickSupply, which caps the count at
 * what the player holds and calls HandIn inside SaveUtil.AllOrNothing. HandIn adds the points
 * first, then takes the pieces from the bag and has the window redrawn.
 */
namespace EmberWilds;

public partial class UI_SupplyItem
{
    public int supply_5_cur_count;

    private int BatchNow(SupplyNeed need, int owned)
    {
        int left = need.PointsNeeded - need.HandedIn,
            lacking = left > 0 ? Math.Max(1, left / Item.point) : 0; // rounded down, so that no points are wasted; only the very last piece may bring more than is needed
        int most = Math.Min(owned, lacking);
        // With 130 points left, 50 a piece, 7 owned and a batch of 5, lacking and most are 2, and
        // so is the result. If nothing is owned or lacking, the usual batch is returned, so that
        // the button still has a number to show.
        return most < 1 ? supply_5_cur_count : Math.Min(most, supply_5_cur_count);
    }

    public void clickSupplyBtn1(SceneObject? btn) => clickSupply(count: 1);

    public void clickSupplyBtn5(SceneObject? btn) => clickSupply(supply_5_cur_count);

    public void clickSupply(int count)
    {
        Audio_Util.Play("ui_click");
        if (HasNone())
            ErrorLine.Show("物品数量不足", seconds: 2);
        else if (Need is { } need)
            SaveUtil.AllOrNothing(() =>
            {
                HandIn(need, Math.Min(Purse.Held(_key), count));
                Registry.Account.SeasonQuests.CountDeed(PassQuestKind.SupplyShelter);
            });
    }

    private bool HasNone() => Purse.Held(_key) < 1;

    /// <summary>
    /// The pattern also holds when Need is null, so an item without a need is refused like one
    /// whose need is met.
    /// </summary>
    private bool IsOfNoUse() => HasNone() || ShelterUpgrade.IsAtTop || Need is not { IsMet: false };

    /// <summary>Hands in pieces for a need.</summary>
    private void HandIn(SupplyNeed need, int count)
    {
        int added = ShelterUpgrade.IsAtTop
            ? 0
            : SaveUtil.AddSupplyPoints(need.Group, need.Slot, count * Item.point, need.PointsNeeded);
        if (added == 0)
        {
            ErrorLine.Show("物资充足，不需要再补给", seconds: 2);
            return;
        }
        // The price follows from the points that were really added: 100 points at 50 a piece cost
        // 2 pieces.
        int taken = added / Item.point;
        Registry.Player.Bag.Spend(_key, taken);
        Announce.Toast(LangUtil.getStr("补给完成，实际消耗") + Item.name + ItemSlot.Times(taken), seconds: 1);
        Registry.ShelterWindows.ShowHandIn(need, item_icon);
    }
}
