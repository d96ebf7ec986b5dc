/*
 * Manages the materials that are to be fed to the raised body tool. A click on a free slot notes
 * its index and opens the list, whose choice comes back through fillOneBodyToolLevelUpM;
 * bodyToolOneKeyClick replaces all the materials at once. resetBodyToolLevelUp and
 * fillOneBodyToolLevelUpM don't redraw the preview, so their callers must call updateOverBodyTool
 * afterwards.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// A null entry stands for an empty slot.
    /// </summary>
    public List<CollectObj?> bodyTool_level_up_m_list = Feed.EmptySlots();

    /// <summary>
    /// Set by clickBodyToolLevelUpM and read when the list's choice is confirmed.
    /// </summary>
    public int bodyTool_level_up_m_cur_idx;

    public void resetBodyToolLevelUp() => _toolSlots.Clear();

    /// <param name="slot">From 0.</param>
    public void fillOneBodyToolLevelUpM(int slot) => _toolSlots.Put(slot, bodyTool_level_up_m_list[slot]);

    public void closeOneBodyToolM(int slot)
    {
        _toolSlots.Put(slot, material: null);
        updateOverBodyTool();
    }

    public void clickBodyToolLevelUpM(int slot)
    {
        // A filled slot ignores the click; it has to be emptied before another material can be
        // chosen for it.
        if (!BodyTools.Rules.DemandRoomToRise(_raisedTool, Gadgets.AnyLevel) || !_toolSlots.IsFree(slot))
            return;
        bodyTool_level_up_m_cur_idx = slot;
        openBodyToolList();
    }

    public void bodyToolOneKeyClick(SceneObject? btn)
    {
        if (!BodyTools.Rules.DemandRoomToRise(_raisedTool, Gadgets.AnyLevel))
            return;
        Audio_Util.Play("ui_click");
        // Materials chosen by hand are dropped first, so the pick starts from empty slots.
        resetBodyToolLevelUp();
        var materials = Registry.Player.Bag.PickForBodyTool(_raisedTool);
        // No return here: the slots were just emptied, so the preview below must be redrawn even
        // when nothing was found.
        if (materials.Count == 0)
            Announce.Toast("无任何可添加的装置", seconds: 1);
        _toolSlots.Fill(BodyTools.Rules.UpToCap(_raisedTool, materials));
        updateOverBodyTool();
    }

    public int getCurBodyToolGiveExp() => BodyTools.Rules.Experience(_toolSlots.Filled);
}
