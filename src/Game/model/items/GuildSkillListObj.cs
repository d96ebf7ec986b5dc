namespace EmberWilds;

/// <summary>What the player has learnt from the guild: three columns of three skills.</summary>
public partial class GuildSkillListObj
{
    /// <summary>"col0" to "col2".</summary>
    public Dictionary<string, List<GuildSkillObj>> col_arr = [];

    /// <summary>By "col0" to "col2".</summary>
    public ref Dictionary<string, List<GuildSkillObj>> Columns => ref col_arr;

    public GuildSkillListObj() => SaveUtil.LoadGuildSkillList(Columns);
}
