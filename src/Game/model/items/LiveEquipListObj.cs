namespace EmberWilds;

public partial class LiveEquipListObj : EquipSlots
{
    public LiveEquipListObj()
    {
        isUseByPlayer = true;
        Load(SaveUtil.loadLiveEquipList(), Registry.Player.SurvivalBag.Items);
    }

    public bool changeOneEquip(CollectObj item, bool onlyIntoEmptySlot, UI_BagItem? cell = null)
    {
        int slot = SlotFor(item, onlyIntoEmptySlot);
        if (slot < 0)
            return false;
        if (Wear(item, slot) is { } outgoing)
        {
            outgoing.Recompute();
            PlayerLiveItemListObj.ShowInBag(outgoing, cell);
        }
        item.Recompute();
        updateCurEqGroup();
        SaveUtil.saveLiveEquipList();
        RefreshWearer(isPlayer: true);
        SaveUtil.SaveLivePlayerItemList();
        return true;
    }

    protected override void RefreshWearer(bool isPlayer) => Registry.Player.ComputeStats();
}
