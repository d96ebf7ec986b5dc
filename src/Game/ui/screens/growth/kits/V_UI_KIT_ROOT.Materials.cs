/*
 * Handles what lies in the slots of the level-up window. Slots are filled from the list or by the
 * one-key button and emptied by their remove keys; each such change must be followed by
 * updateOverKit, or the preview shows the old sum.
 */
namespace EmberWilds;

public partial class V_UI_KIT_ROOT
{
    public List<CollectObj?> kit_level_up_m_list = Feed.EmptySlots();

    public int kit_level_up_m_cur_idx;

    public void resetKitLevelUp() => _slots.Clear();

    /// <param name="slot">Counted from 0.</param>
    public void fillOneKitLevelUpM(int slot) => _slots.Put(slot, kit_level_up_m_list[slot]);

    public void closeOneKitM(int slot)
    {
        _slots.Put(slot, material: null);
        updateOverKit();
    }

    public void clickKitLevelUpM(int slot)
    {
        // A filled slot ignores clicks until it is emptied.
        if (!_slots.IsFree(slot))
            return;
        kit_level_up_m_cur_idx = slot;
        openKitList();
    }

    public void kitOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var materials = Registry.Player.Bag.PickForKit(_kit);
        if (materials.Count == 0)
            Announce.Toast("无任何可添加的材料", seconds: 1);
        _slots.Fill(Kits.Rules.UpToCap(_kit, materials));
        updateOverKit();
    }

    public int getCurKitGiveExp() => Kits.Rules.Experience(_slots.Filled);
}
