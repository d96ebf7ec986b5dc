/*
 * Pairs a talent's static record, looked up by its key, with its level and cell; an unknown key
 * throws on construction.
 */
namespace EmberWilds;

public partial class TalentObj(string key, int col, int row, int level)
{
    public GDETalentRootData baseData =
        GdeRootUtil.getRootData<GDETalentRootData>(key) ?? throw new KeyNotFoundException("no talent " + key);

    public ref GDETalentRootData Record => ref baseData;
    public string data_key = key;
    public int curLevel = level;

    public int col = col,
        row = row;
}
