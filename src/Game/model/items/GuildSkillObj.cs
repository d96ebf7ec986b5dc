/*
 * Ties a guild skill's record to its level and its place in the grid; a key without a record
 * throws during construction.
 */
namespace EmberWilds;

public partial class GuildSkillObj(string key, int col, int row, int level)
{
    public GDEScienceRootData baseData =
        GdeRootUtil.getRootData<GDEScienceRootData>(key)
        ?? throw new KeyNotFoundException("no guild skill " + key);

    public ref GDEScienceRootData Record => ref baseData;
    public string data_key = key;
    public int curLevel = level;

    public int col = col,
        row = row;

    public UI_GuildSkillItem? uiGuildSkillItemJs;
}
