namespace EmberWilds;

// The bench on which cores are merged: laying cores on it, and taking them back
public partial class V_Core_Sys_UI
{
    /// <summary>The slot of the bench for the core that the player chooses from the list.</summary>
    public int core_level_up_m_cur_idx;

    /// <summary>Lists the cores that could go into the tapped slot of the bench.</summary>
    /// <param name="slot">Counted from 0.</param>
    public void clickCoreLevelUpM(int slot)
    {
        core_level_up_m_cur_idx = slot;
        openCoreList(ForMerge);
    }

    /// <summary>Lays a core into the chosen slot of the bench.</summary>
    private void PutForMerge(CollectObj core)
    {
        const int FirstOfMiddle = 1;
        // Five cores are merged at once, but of red cores only three. These three lie in the middle slots, so a red core
        // can't go into an outer slot
        if (!Merge.Uses(core_level_up_m_cur_idx, core.Record.rarity))
            core_level_up_m_cur_idx = core_level_up_m_list.IndexOf(null, FirstOfMiddle);
        core_level_up_m_list[core_level_up_m_cur_idx] = core;
        fillCoreLevelUpM();
        updateOverCore();
    }

    /// <summary>Takes the core out of this slot of the bench.</summary>
    /// <param name="slot">Counted from 0.</param>
    public void closeOneCoreM(int slot)
    {
        core_level_up_m_list[slot] = null;
        fillCoreLevelUpM();
        updateOverCore();
    }

    /// <summary>Clears the bench.</summary>
    public void resetCoreLevelUp()
    {
        core_level_up_m_list = Merge.Spread([]);
        Core_level_up_bench.Clear();
    }

    /// <summary>Shows the chosen cores on the bench.</summary>
    public void fillCoreLevelUpM()
    {
        if (Materials.Count == 0)
            resetCoreLevelUp();
        else
            Core_level_up_bench.LayBySlot(core_level_up_m_list);
    }
}
