namespace EmberWilds;

// How cores are fitted and taken out
public abstract partial class CoreSlots
{
    /// <summary>Returns why this core can't be fitted; null if it can.</summary>
    public string? RefusalToFit(CollectObj item)
    {
        // Slots open one after another: if the first free one is closed, all others are closed, too
        if (FirstFree < 0 || Registry.Player.curLevel < Consts.const_core_open_level_arr[FirstFree])
            return "没有符合等级的空槽位";
        return Fitted.Count(c => c?.Record.subType == item.Record.subType) >= SameKindAtMost
            ? "同类型核心只能同时安装2件"
            : null;
    }

    /// <summary>Fits a core into the first free slot that the player's level has opened, if there aren't two of its kind already.</summary>
    public bool addOneCore(CollectObj item)
    {
        if (RefusalToFit(item) is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        Fitted[FirstFree] = item;
        item.IsCoreFitted = true;
        updateCoreP();
        RefreshOwners();
        saveToLocal();
        return true;
    }

    /// <inheritdoc cref="addOneCore"/>
    public bool FitIntoFreeSlot(CollectObj item) => addOneCore(item);

    public bool delOneCore(CollectObj item)
    {
        int slot = Array.IndexOf(Fitted, item);
        if (slot < 0)
            return false;
        item.IsCoreFitted = false;
        Announce.To(() => Registry.Hud?.CoreWindows.addItemPrefabToGrid(item, laysOutGrid: true));
        Fitted[slot] = null;
        saveToLocal();
        updateCoreP();
        RefreshOwners();
        return true;
    }

    /// <summary>Takes the core out, back into the bag.</summary>
    public bool TakeOut(CollectObj item) => delOneCore(item);
}
