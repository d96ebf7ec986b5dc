namespace EmberWilds;

/// <summary>One subject of research at a level.</summary>
public partial class ScienceObj
{
    // Subjects grow dearer row by row of the cost table. From level 20 on all would cost its last row, but none goes further
    private const int LastOwnCostLevel = 19,
        LastCostRow = 41;

    public GDEScienceRootData baseData;

    public ref GDEScienceRootData Record => ref baseData;
    public string data_key;

    public ref string Key => ref data_key;
    public int curLevel,
        maxLevel;

    /// <summary>Its place among the subjects, from 1.</summary>
    public int col,
        row;

    /// <summary>The row that shows it, while there is one.</summary>
    public UI_ScienceItem? scienceItemJs;

    /// <summary>What the next level costs.</summary>
    public GDEScienceCostRootData? nextScienceCostRoot;

    public ScienceObj(string key, int col, int row, int level)
    {
        Record =
            GdeRootUtil.getRootData<GDEScienceRootData>(key)
            ?? throw new KeyNotFoundException("no research " + key);
        (Key, this.col, this.row, curLevel, maxLevel) = (key, col, row, level, Record.max_level);
        FindNextCost();
    }

    /// <summary>After the level has risen.</summary>
    public void FindNextCost()
    {
        int costRow = curLevel > LastOwnCostLevel ? LastCostRow : Record.cost_level + curLevel;
        nextScienceCostRoot = GdeRootUtil.getRootData<GDEScienceCostRootData>("science_cost_" + costRow);
    }
}
