namespace EmberWilds;

/// <summary>One subject of research at a level.</summary>
public partial class ScienceObj
{
    public GDEScienceRootData baseData;
    public string data_key = "";
    public int curLevel, maxLevel, col, row;

    public ScienceObj(string key, int col, int row, int level) => NotBuilt.Yet();
}
