namespace EmberWilds;

/// <summary>One talent at a level.</summary>
public partial class TalentObj(string key, int col, int row, int level)
{
    public GDETalentRootData baseData =
        GdeRootUtil.getRootData<GDETalentRootData>(key) ?? throw new KeyNotFoundException("no talent " + key);

    public ref GDETalentRootData Record => ref baseData;
    public string data_key = key;
    public int curLevel = level;

    /// <summary>Its place among the talents, from 1.</summary>
    public int col = col,
        row = row;
}
