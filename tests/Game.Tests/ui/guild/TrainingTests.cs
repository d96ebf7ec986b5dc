/*
 * Checks the rules by which guild skills open, and what their levels cost and give. The first test
 * asks TrainingRules directly about a column of skills; the second buys two levels in the window
 * and reads points and attack again after a restart.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class TrainingTests
{
    private const int PointsOfFirstLevel = 50,
        PointsOfSecond = 60;

    private static V_Guild_Skill_UI Window => Registry.GuildWindows.SkillWindow;

    [Theory]
    [InlineData(0, 1, 0, 1, SkillState.Ready)]
    [InlineData(0, 1, 1, 1, SkillState.GuildTooLow)]
    [InlineData(0, 1, 20, 20, SkillState.Complete)]
    [InlineData(4, 2, 0, 20, SkillState.Locked)]
    [InlineData(5, 2, 0, 20, SkillState.Ready)]
    public void A_guild_skill_opens_by_the_skill_above_it_and_the_guilds_level(
        int above,
        int row,
        int level,
        int guild,
        SkillState expected
    )
    {
        using var game = new TestGame();
        var column = (game.Player.GuildSkills = new()).Columns["col1"];
        column[0].curLevel = above;
        // Rows count from 1. For row 1 this overwrites the level just set for the skill above, so
        // those cases depend on level and guild alone.
        column[row - 1].curLevel = level;
        Assert.Equal(expected, TrainingRules.StateOf(column[row - 1], guild));
    }

    [Fact]
    public void Each_level_of_a_guild_skill_costs_more_points_and_raises_the_attack()
    {
        var way = Ways.Find("guild_skills")!;
        using var session = new Session(way.Setup);
        float attack = session.Player.AttackShareAdded;
        way.Walk(session);
        int points = GuildData.PointsToSpend();
        // A guild of level 1 allows only one level of a skill, as the cases above show, so the
        // second needs this.
        Registry.GuildWindows.Membership.selfGuild!.level = 2;
        session.Tap("skill_up_btn");
        Window.skillWorkOver();
        Window.skillWorkOver();
        float grown = attack + 2 * First(session.Player).Record.value1;
        Assert.Equal(grown, session.Player.AttackShareAdded, 4);

        session.Restart();
        // Two levels cost 50 + 60 = 110 points.
        Assert.Equal(
            (2, points - PointsOfFirstLevel - PointsOfSecond),
            (First(session.Player).curLevel, GuildData.PointsToSpend())
        );
        Assert.Equal(grown, session.Player.AttackShareAdded, 4);
    }

    private static GuildSkillObj First(PlayerObj player) => player.GuildSkills.Columns["col0"][0];
}
