/*
 * Keeps one research entry with its record, place and level, and the cost record that belongs to
 * that level. nextScienceCostRoot does not follow curLevel by itself; FindNextCost has to refresh
 * it.
 */
namespace EmberWilds;

public partial class ScienceObj
{
    private const int LastOwnCostLevel = 19,
        LastCostRow = 41;

    public GDEScienceRootData baseData;

    public ref GDEScienceRootData Record => ref baseData;
    public string data_key;

    public ref string Key => ref data_key;
    public int curLevel,
        maxLevel;

    public int col,
        row;

    public UI_ScienceItem? scienceItemJs;

    public GDEScienceCostRootData? nextScienceCostRoot;

    public ScienceObj(string key, int col, int row, int level)
    {
        Record =
            GdeRootUtil.getRootData<GDEScienceRootData>(key)
            ?? throw new KeyNotFoundException("no research " + key);
        (Key, this.col, this.row, curLevel, maxLevel) = (key, col, row, level, Record.max_level);
        // Reads Record and curLevel, so both must be set first.
        FindNextCost();
    }

    /// <summary>Finds the cost of the next level. Call this after the level has risen.</summary>
    public void FindNextCost()
    {
        // With cost_level 5, level 0 uses row 5 and level 19 row 24; from level 20 on, all entries
        // share row 41.
        int costRow = curLevel > LastOwnCostLevel ? LastCostRow : Record.cost_level + curLevel;
        nextScienceCostRoot = GdeRootUtil.getRootData<GDEScienceCostRootData>("science_cost_" + costRow);
    }
}
