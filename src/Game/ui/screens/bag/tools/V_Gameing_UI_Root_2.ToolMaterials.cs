namespace EmberWilds;

// The materials that are laid out to feed a body tool
public partial class V_Gameing_UI_Root_2
{
    /// <summary>What is fed to the tool, by slot.</summary>
    public List<CollectObj?> bodyTool_level_up_m_list = Feed.EmptySlots();

    /// <summary>The slot for the material that the player chooses from the list.</summary>
    public int bodyTool_level_up_m_cur_idx;

    public void resetBodyToolLevelUp() => _toolSlots.Clear();

    /// <summary>Shows in the slot what was chosen to be fed.</summary>
    /// <param name="slot">From 0.</param>
    public void fillOneBodyToolLevelUpM(int slot) => _toolSlots.Put(slot, bodyTool_level_up_m_list[slot]);

    public void closeOneBodyToolM(int slot)
    {
        _toolSlots.Put(slot, material: null);
        updateOverBodyTool();
    }

    public void clickBodyToolLevelUpM(int slot)
    {
        if (!BodyTools.Rules.MayRise(_raisedTool, Gadgets.AnyLevel) || !_toolSlots.IsFree(slot))
            return;
        bodyTool_level_up_m_cur_idx = slot;
        openBodyToolList();
    }

    public void bodyToolOneKeyClick(SceneObject? btn)
    {
        if (!BodyTools.Rules.MayRise(_raisedTool, Gadgets.AnyLevel))
            return;
        Audio_Util.Play("ui_click");
        resetBodyToolLevelUp();
        var materials = Registry.Player.Bag.PickForBodyTool(_raisedTool);
        if (materials.Count == 0)
            Announce.Toast("无任何可添加的装置", seconds: 1);
        _toolSlots.Fill(BodyTools.Rules.UpToCap(_raisedTool, materials));
        updateOverBodyTool();
    }

    public int getCurBodyToolGiveExp() => BodyTools.Rules.Experience(_toolSlots.Filled);
}
