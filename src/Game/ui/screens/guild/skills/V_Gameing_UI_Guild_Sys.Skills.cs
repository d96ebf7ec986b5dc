/*
 * Tells whether a guild skill can be bought; without a guild it never can.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public bool canUpLevelSkill(GuildSkillObj skill) =>
        Membership.selfGuild is { } guild && TrainingRules.StateOf(skill, guild.level) == SkillState.Ready;
}
