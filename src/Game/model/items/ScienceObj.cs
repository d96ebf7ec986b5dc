namespace EmberWilds;

/// <summary>One subject of research at a level.</summary>
public partial class ScienceObj
{
    public GDEScienceRootData baseData;
    public string data_key;
    public int curLevel, maxLevel, col, row;

    public ScienceObj(string key, int col, int row, int level)
    {
        baseData = GdeRootUtil.getRootData<GDEScienceRootData>(key) ?? throw new KeyNotFoundException("no research " + key);
        (data_key, this.col, this.row, curLevel, maxLevel) = (key, col, row, level, baseData.max_level);
    }
}
