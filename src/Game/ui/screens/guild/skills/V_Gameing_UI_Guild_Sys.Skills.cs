namespace EmberWilds;

// What may be learnt from the guild
public partial class V_Gameing_UI_Guild_Sys
{
    private const int FirstSkillCost = 50,
        SkillCostALevel = 10,
        LevelThatOpensTheNext = 5;

    public static int SkillCost(GuildSkillObj skill) => FirstSkillCost + SkillCostALevel * skill.curLevel;

    /// <summary>A skill rises no higher than the guild, and only below one that is learnt well enough.</summary>
    public bool canUpLevelSkill(GuildSkillObj skill)
    {
        if (curGuildData.selfGuild is not { } guild)
            return false;
        var column = MyGameGolbal.playerObj!.guildSkillListObj.col_arr[$"col{skill.col - 1}"];
        return skill.curLevel < skill.baseData.max_level
            && skill.curLevel < guild.level
            && (skill.row == 1 || column[skill.row - 2].curLevel >= LevelThatOpensTheNext);
    }
}
