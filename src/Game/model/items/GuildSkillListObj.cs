namespace EmberWilds;

/// <summary>The skills that the player has learned in the guild: three columns of three.</summary>
public partial class GuildSkillListObj
{
    /// <summary>The skills by column: "col0" to "col2".</summary>
    public Dictionary<string, List<GuildSkillObj>> col_arr = [];

    /// <inheritdoc cref="col_arr"/>
    public ref Dictionary<string, List<GuildSkillObj>> Columns => ref col_arr;

    public GuildSkillListObj() => SaveUtil.LoadGuildSkillList(Columns);
}
