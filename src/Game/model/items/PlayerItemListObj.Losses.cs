namespace EmberWilds;

public partial class PlayerItemListObj
{
    /// <summary>Returns false if a follower wears the item, or if it isn't in the bag.</summary>
    /// <param name="showsNow">False when the caller draws the whole bag anew afterwards.</param>
    public bool delItem(
        CollectObj item,
        bool isSaveNow = true,
        bool showsNow = true,
        string sourceInServerLog = NotInServerLog
    )
    {
        try
        {
            if (IsWornBy(Registry.Follower, item) || IsWornBy(Registry.SecondFollower, item))
                return false;
            if (!Items.Remove(item))
                return false;
            TellCountLeft(item, left: 0);
            if (isSaveNow)
                SaveUtil.SavePlayerItemList();
            RefreshQuickSlots(quick => quick.Key == item.Key);
            if (showsNow)
                Announce.To(() => Registry.Hud?.ShowBagChange(item));
            CountCells();
            if (sourceInServerLog != NotInServerLog)
                MyHttpUtil.updateItemLog(item, sourceInServerLog, ItemFlow.Used);
            return true;
        }
        catch (Exception ex)
        {
            Log.Error(" 删除出错 = " + ex);
            return false;
        }
    }

    private static bool IsWornBy(FollowerFightObj? follower, CollectObj item) =>
        follower != null && (follower.InHand?.Item == item || follower.Gear.Slots.Any(e => e?.Item == item));

    /// <summary>
    /// Takes items out of the bag. If there are too few, all of them go. Returns false when there are none.
    /// </summary>
    public bool Spend(string key, int count) => delAnyItemByKey(key, count);

    /// <inheritdoc cref="Spend"/>
    public bool delAnyItemByKey(string key, int count)
    {
        try
        {
            return getItem(key) is { } stack && TakeFrom(stack, Math.Abs(count));
        }
        catch (Exception ex)
        {
            Log.Error($"taking {count} {key} from the bag", ex);
            return false;
        }
    }

    public bool TakeFrom(CollectObj stack, int count)
    {
        if (stack.count <= count)
            return delItem(stack);
        stack.count -= count;
        TellCountLeft(stack, stack.count);
        SaveUtil.SavePlayerItemList();
        RefreshQuickSlots(quick => quick == stack);
        Announce.To(() => Registry.Hud?.ShowBagChange(stack));
        return true;
    }
}
