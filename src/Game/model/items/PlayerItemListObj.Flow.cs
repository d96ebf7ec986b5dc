namespace EmberWilds;

public partial class PlayerItemListObj
{
    public const string NotInServerLog = "no_log";

    /// <param name="sourceInServerLog">What the server's log says about the gain; <see cref="NotInServerLog"/> if it needn't be logged.</param>
    /// <param name="goesToFrontOfBag">Whether an open bag shows the item before all others, and not after them.</param>
    public void Gain(
        CollectObj item,
        string sourceInServerLog,
        bool isTold = true,
        bool goesToFrontOfBag = false
    ) => pickItem(item, isTold, isSaveNow: true, goesToFrontOfBag, sourceInServerLog);

    /// <summary>As <see cref="Gain"/>. With <paramref name="isSaveNow"/> false, the bag is saved later.</summary>
    public void pickItem(
        CollectObj item,
        bool isTold,
        bool isSaveNow,
        bool goesToFrontOfBag,
        string sourceInServerLog
    )
    {
        addItem(item, isSaveNow, goesToFrontOfBag);
        if (isTold)
            Announce.To(() => Registry.Hud?.showGetItemTxt(item));
        CountCells();
        if (sourceInServerLog != NotInServerLog)
            MyHttpUtil.updateItemLog(item, sourceInServerLog, ItemFlow.Gained);
    }

    /// <summary>As <see cref="Gain"/>, but without a message to the player and without the server's log.</summary>
    /// <remarks>Callers may pass the same object several times. So the bag makes copies.</remarks>
    public void addItem(CollectObj item, bool isSaveNow = true, bool goesToFrontOfBag = false)
    {
        if (RefuseLatePoints(item) || TakeGain(item))
            return;
        bool isStacked = item.IsStackable && item.Record is not { type: ItemKind.Stone, rarity: Rarity.Pink };
        if (!isStacked && item.count > 1)
        {
            for (int i = 0; i < item.count; i++)
                addItem(new CollectObj(item.Key, 1), isSaveNow, goesToFrontOfBag);
            return;
        }
        if (item.Record.type == ItemKind.Wing)
            Registry.Player.GrowthQuests?.CountDeed(GoldQuestKind.GetWing);

        var stack = isStacked ? getItem(item.Key) : null;
        if (stack == null)
        {
            if (isStacked || Items.Contains(item))
                item = new CollectObj(item.Key, item.count);
            item.genPetSkill();
            Items.Insert(0, item);
        }
        else
            stack.count = (int)Math.Min((long)stack.count + item.count, int.MaxValue);

        var held = stack ?? item;
        FollowUp(item, held);
        if (isSaveNow)
            SaveUtil.SavePlayerItemList();
        if (item.Record is { type: ItemKind.Pet or ItemKind.Gem or ItemKind.Stone, rarity: > Rarity.Gold })
            Registry.Player.OwnRank?.CountDeed(RankRule.BagHasChanged); // this looks through the whole bag, so the item must be there already
        Announce.To(() => Registry.Hud?.ShowBagChange(held, goesToFrontOfBag));
    }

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
