/*
 * Puts cores on the merge bench and takes them off. A slot click stores its index and opens the
 * list of cores, and PutForMerge places a core by that index. Each change redraws the bench first
 * and then the preview.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public int core_level_up_m_cur_idx;

    /// <param name="slot">Counted from 0.</param>
    public void clickCoreLevelUpM(int slot)
    {
        core_level_up_m_cur_idx = slot;
        openCoreList(ForMerge);
    }

    private void PutForMerge(CollectObj core)
    {
        const int FirstOfMiddle = 1;
        // A core whose rarity does not suit the clicked slot goes to the first empty slot from
        // index 1 on: with 1 and 2 taken, it lands in 3.
        if (!Merge.Uses(core_level_up_m_cur_idx, core.Record.rarity))
            core_level_up_m_cur_idx = core_level_up_m_list.IndexOf(null, FirstOfMiddle);
        core_level_up_m_list[core_level_up_m_cur_idx] = core;
        fillCoreLevelUpM();
        updateOverCore();
    }

    /// <param name="slot">Counted from 0.</param>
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
