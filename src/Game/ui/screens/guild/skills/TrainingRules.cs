namespace EmberWilds;

/// <summary>The first reason why a guild skill can't be raised, if any.</summary>
public enum SkillState
{
    Ready,

    /// <summary>The skill above this one isn't high enough yet.</summary>
    Locked,

    Complete,

    /// <summary>The skill has the guild's level already, and no skill rises above that.</summary>
    GuildTooLow,
}

/// <summary>The rules of guild skills.</summary>
public static class TrainingRules
{
    public const int Rows = 3;

    /// <summary>The level that opens the skill below.</summary>
    public const int OpeningLevel = 5;

    private const int FirstCost = 50,
        CostALevel = 10;

    private static readonly Colour Red = Colour.FromBytes(255, 92, 92),
        Green = Colour.FromBytes(37, 178, 55);

    public static int Cost(GuildSkillObj skill) => FirstCost + CostALevel * skill.curLevel;

    public static bool IsOpen(GuildSkillObj skill) => skill.row == 1 || Above(skill).curLevel >= OpeningLevel;

    public static SkillState StateOf(GuildSkillObj skill, int guildLevel) =>
        !IsOpen(skill) ? SkillState.Locked
        : skill.curLevel >= skill.Record.max_level ? SkillState.Complete
        : skill.curLevel >= guildLevel ? SkillState.GuildTooLow
        : SkillState.Ready;

    public static (string Text, Colour Colour) Tip(SkillState state, GuildSkillObj skill) =>
        state switch
        {
            SkillState.Locked => (LangUtil.getStr("需要上一层技能达到{0}级", $"{OpeningLevel}"), Red),
            SkillState.Complete => (LangUtil.getStr("已满级"), Green),
            SkillState.GuildTooLow => (LangUtil.getStr("需要联盟达到{0}级", $"{skill.curLevel + 1}"), Red),
            _ => ("", Colour.White),
        };

    /// <summary>
    /// Returns the skill above this one. Skills count rows and columns from 1, but <c>Columns</c> from 0.
    /// </summary>
    private static GuildSkillObj Above(GuildSkillObj skill) =>
        Registry.Player.GuildSkills.Columns[$"col{skill.col - 1}"][skill.row - 2];
}
