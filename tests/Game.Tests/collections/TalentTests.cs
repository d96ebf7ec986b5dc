/*
 * Checks the three lists in which a player invests: talents, research and guild skills. Talents
 * are fed to addOneTalentSkill, which turns each kind into fields that fights read, while points
 * and levels are checked across restarts. Levels set directly on an entry live in memory, so tests
 * pass the columns to SaveUtil before they restart.
 */
namespace EmberWilds.Tests;

public sealed class TalentTests : AccountGame
{
    private TalentListObj Talents => Player.Talents;

    /// <summary>
    /// The given record replaces the one found by the key, so kind and values come from the test
    /// alone.
    /// </summary>
    private static TalentObj Talent(int type, float value, float second, int level) =>
        new("talent1_1_a", col: 1, row: 1, level)
        {
            Record = new GDETalentRootData
            {
                type = type,
                value1_float = value,
                value2 = second,
            },
        };

    [Fact]
    public void Talents_act_in_fights()
    {
        foreach (
            var talent in (TalentObj[])
                [
                    Talent(type: TalentKind.ShotsThatKill, value: 0.25f, second: 0, level: 2),
                    Talent(type: TalentKind.ShotsThatKill, value: 0.75f, second: 0, level: 0),
                    Talent(type: TalentKind.HealingCritical, value: 0.125f, second: 0.5f, level: 3),
                    Talent(type: TalentKind.HitRateInRage, value: 0.25f, second: 0, level: 1),
                    Talent(type: TalentKind.HitRateInRage, value: 0.25f, second: 0, level: 4),
                    Talent(type: TalentKind.ShieldProtects, value: 9, second: 9, level: 2),
                    Talent(type: TalentKind.ShieldStrikesBack, value: 7, second: 0.5f, level: 3),
                    Talent(type: TalentKind.MineSparks, value: 2.4f, second: 0, level: 2),
                    Talent(type: TalentKind.Attack, value: 5, second: 5, level: 5),
                ]
        )
        {
            // Talents of one kind share their fields, so the order matters. For ShotsThatKill,
            // 0.25 * 2 = 0.5, and the later one at level 0 must not wipe that out.
            Talents.addOneTalentSkill(talent);
        }
        // HealingCritical fills two fields from its two values: 0.125 * 3 = 0.375 and 0.5 * 3 =
        // 1.5. For HitRateInRage the second talent gives 0.25 * 4 = 1; adding both would give
        // 1.25.
        Assert.Equivalent(
            new
            {
                bulletKillRate = 0.5f,
                crticalHeal_adRate = 0.375f,
                crticalHeal_hpRate = 1.5f,
                powerUpAddMingZhong = 1f, // of the two talents of this kind, only the later one counts
            },
            Talents
        );
        // For MineSparks, 2.4 * 2 = 4.8 would round to 5, but the fraction is cut off.
        Assert.Equal(
            // ShieldProtects: its level; ShieldStrikesBack: level and second value in one text; MineSparks: level times value, without its fraction
            (2, "3,0.5", 2 * 2),
            (Talents.skill4_wudi_level, Talents.skill4_fanshang_count, Talents.skill1_dianqiu_count)
        );
    }

    [Fact]
    public void A_reset_gives_all_points_back()
    {
        Assert.Equal(
            (3 * Consts.TalentRows, 0),
            (
                Talents.FirstColumn.Count + Talents.SecondColumn.Count + Talents.ThirdColumn.Count,
                Talents.FreePoints
            )
        );
        Talents.FirstColumn["row_0"][0].curLevel = 5;
        Talents.SecondColumn["row_2"][^1].curLevel = 3;
        Talents.ThirdColumn["row_9"][0].curLevel = 2;
        // Saves the second column only, which is why the next restart is checked for that column's
        // level.
        SaveUtil.SavePlayerTalentList(Talents.SecondColumn, col: 2);
        for (int i = 0; i < 5; i++)
            Talents.EarnPoint();
        // Five points earned and one used leave the 4 that must survive the restart.
        Talents.useOnePoint();
        Restart();
        Assert.Equal((3, 4), (Talents.SecondColumn["row_2"][^1].curLevel, Talents.FreePoints));

        // Puts the levels of the first and third column back, since the test did not save them.
        // The second still has its 3.
        Talents.FirstColumn["row_0"][0].curLevel = 5;
        Talents.ThirdColumn["row_9"][0].curLevel = 2;
        Talents.addOneTalentSkill(Talent(type: TalentKind.ShieldStrikesBack, value: 1, second: 1, level: 1));
        Talents.resetAllTalent();
        Restart();
        // The reset refunds one point per level in all three columns: 5 + 3 + 2 = 10, on top of
        // the 4 that were free.
        const int spent = 5 + 3 + 2;
        Assert.Equal((4 + spent, ""), (Talents.FreePoints, Talents.skill4_fanshang_count));
        Assert.All(Talents.SecondColumn.Values.SelectMany(row => row), t => Assert.Equal(0, t.curLevel));
    }

    /// <summary>Beyond level 19 all research costs the same.</summary>
    [Theory]
    [InlineData(0, "science_cost_5")]
    [InlineData(19, "science_cost_24")]
    [InlineData(20, "science_cost_41")]
    public void Research_costs_more_at_higher_levels(int level, string cost)
    {
        var entry = Player.Research.Columns["col1"][2];
        // The row of the cost is cost_level plus the level reached: 5 + 0 = 5 and 5 + 19 = 24.
        // Level 20 would give 25 but goes to the fixed row 41.
        entry.Record = new GDEScienceRootData { cost_level = 5 };
        entry.curLevel = level;
        entry.FindNextCost();
        Assert.Equal(cost, entry.nextScienceCostRoot!.Key);
    }

    [Fact]
    public void Research_and_guild_skills_are_kept_after_a_restart()
    {
        Player.Research.Columns["col1"][2].curLevel = 4;
        Player.Research.Columns["col3"][5].curLevel = 3;
        Player.GuildSkills.Columns["col2"][0].curLevel = 2;
        SaveUtil.SavePlayerScienceList(Player.Research.Columns);
        SaveUtil.SaveGuildSkillList(Player.GuildSkills.Columns);
        Restart();
        // Four columns of six entries, and 4 + 3 = 7 levels in total.
        Assert.Equal(
            (4 * 6, 4 + 3),
            (Player.Research.Columns.Values.Sum(c => c.Count), Player.Research.CountLevelsReached())
        );
        // The columns' names count from 0 and the keys from 1, so index 2 of col1 is science2_3.
        Assert.Equal(
            "science2_3",
            Player.Research.Columns.Values.SelectMany(c => c).First(e => e.curLevel > 0).Key
        );
        // Three columns of three skills: index 0 of col2 is at 2 * 3 + 0 = 6 in the joined list.
        Assert.Equal(
            [0, 0, 0, 0, 0, 0, 2, 0, 0],
            Player.GuildSkills.Columns.Values.SelectMany(c => c).Select(s => s.curLevel)
        );
    }
}
