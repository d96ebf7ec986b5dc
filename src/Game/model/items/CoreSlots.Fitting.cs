/*
 * Puts cores into slots and takes them out, while keeping the slot array, the fitted mark, the
 * bonus sums, the owner's stats and the save in step. RefusalToFit decides, and addOneCore asks it
 * before it changes anything.
 */
namespace EmberWilds;

public abstract partial class CoreSlots
{
    public string? RefusalToFit(CollectObj item)
    {
        // Slots open one after another: if the first free one is closed, all others are closed, too
        if (FirstFree < 0 || Registry.Player.curLevel < Consts.const_core_open_level_arr[FirstFree])
            return "没有符合等级的空槽位";
        return Fitted.Count(c => c?.Record.subType == item.Record.subType) >= SameKindAtMost
            ? "同类型核心只能同时安装2件"
            : null;
    }

    public bool addOneCore(CollectObj item)
    {
        if (RefusalToFit(item) is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        // FirstFree can't be -1 here, because RefusalToFit has already turned down a full set.
        Fitted[FirstFree] = item;
        item.IsCoreFitted = true;
        updateCoreP();
        RefreshOwners();
        saveToLocal();
        return true;
    }

    public bool FitIntoFreeSlot(CollectObj item) => addOneCore(item);

    public bool delOneCore(CollectObj item)
    {
        int slot = Array.IndexOf(Fitted, item);
        if (slot < 0)
            return false;
        // The mark must be cleared before saveToLocal, which writes the bag along with the slots.
        item.IsCoreFitted = false;
        Fitted[slot] = null;
        saveToLocal();
        updateCoreP();
        RefreshOwners();
        Announce.To(() => Registry.Hud?.CoreWindows.addItemPrefabToGrid(item));
        return true;
    }

    public bool TakeOut(CollectObj item) => delOneCore(item);
}
