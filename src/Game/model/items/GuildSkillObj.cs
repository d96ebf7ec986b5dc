namespace EmberWilds;

/// <summary>One guild skill at a level.</summary>
public partial class GuildSkillObj
{
    public GDEScienceRootData baseData;
    public string data_key = "";
    public int curLevel, col, row;

    public GuildSkillObj(string key, int col, int row, int level) => NotBuilt.Yet();
}
