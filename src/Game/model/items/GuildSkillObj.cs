namespace EmberWilds;

/// <summary>One guild skill at a level.</summary>
public partial class GuildSkillObj(string key, int col, int row, int level)
{
    public GDEScienceRootData baseData =
        GdeRootUtil.getRootData<GDEScienceRootData>(key)
        ?? throw new KeyNotFoundException("no guild skill " + key);

    public ref GDEScienceRootData Record => ref baseData;
    public string data_key = key;
    public int curLevel = level;

    /// <summary>Its place among the skills, from 1.</summary>
    public int col = col,
        row = row;

    /// <summary>The row that shows it, while there is one.</summary>
    public UI_GuildSkillItem? uiGuildSkillItemJs;
}
