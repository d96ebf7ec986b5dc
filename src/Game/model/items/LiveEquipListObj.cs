namespace EmberWilds;

public partial class LiveEquipListObj : EquipSlots
{
    public LiveEquipListObj()
    {
        isUseByPlayer = true;
        Load(SaveUtil.loadLiveEquipList(), Registry.Player.SurvivalBag.Items);
    }

    public bool changeOneEquip(CollectObj item, bool onlyIntoEmptySlot = false)
    {
        int slot = SlotFor(item, onlyIntoEmptySlot);
        if (slot < 0)
            return false;
        Wear(item, slot)?.Recompute();
        item.Recompute();
        updateCurEqGroup();
        SaveUtil.saveLiveEquipList();
        RefreshWearer(isPlayer: true);
        SaveUtil.SaveLivePlayerItemList();
        return true;
    }

    protected override void RefreshWearer(bool isPlayer) => Registry.Player.ComputeStats();
}
