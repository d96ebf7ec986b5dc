namespace EmberWilds;

// The bench: cores are laid on it and taken back
public partial class V_Core_Sys_UI
{
    /// <summary>The slot that the list fills.</summary>
    public int core_level_up_m_cur_idx;

    public void clickCoreLevelUpM(int slot)
    {
        core_level_up_m_cur_idx = slot;
        openCoreList(ForMerge);
    }

    private void PutForMerge(CollectObj core)
    {
        const int FirstOfMiddle = 1;
        // A red core that was chosen for an outer slot moves to the middle three
        if (!Merge.Uses(core_level_up_m_cur_idx, core.Record.rarity))
            core_level_up_m_cur_idx = core_level_up_m_list.IndexOf(null, FirstOfMiddle);
        core_level_up_m_list[core_level_up_m_cur_idx] = core;
        fillCoreLevelUpM();
        updateOverCore();
    }

    public void closeOneCoreM(int slot)
    {
        core_level_up_m_list[slot] = null;
        fillCoreLevelUpM();
        updateOverCore();
    }

    public void resetCoreLevelUp()
    {
        core_level_up_m_list = Merge.Spread([]);
        Core_level_up_bench.Clear();
    }

    public void fillCoreLevelUpM()
    {
        if (Materials.Count == 0)
            resetCoreLevelUp();
        else
            Core_level_up_bench.LayBySlot(core_level_up_m_list);
    }
}
