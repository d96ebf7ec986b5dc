/*
 * Holds the equipment that the player wears in the survival mode, loaded from that mode's own save
 * and bag.
 */
namespace EmberWilds;

public partial class LiveEquipListObj : EquipSlots
{
    public LiveEquipListObj()
    {
        isUseByPlayer = true;
        Load(SaveUtil.loadLiveEquipList(), Registry.Player.SurvivalBag.Items);
    }

    public bool changeOneEquip(CollectObj item, bool onlyIntoEmptySlot = false, UI_BagItem? cell = null)
    {
        int slot = SlotFor(item, onlyIntoEmptySlot);
        // No slot takes the piece, so nothing has changed yet and nothing is saved.
        if (slot < 0)
            return false;
        var outgoing = Wear(item, slot);
        // Both items are recomputed before the group bonuses and the player's stats are refreshed.
        outgoing?.Recompute();
        item.Recompute();
        updateCurEqGroup();
        SaveUtil.saveLiveEquipList();
        RefreshWearer(isPlayer: true);
        SaveUtil.SaveLivePlayerItemList();
        if (outgoing != null)
            Announce.To(() => Registry.Hud?.ShowReplaced(outgoing, cell));
        return true;
    }

    protected override void RefreshWearer(bool isPlayer) => Registry.Player.ComputeStats();
}
