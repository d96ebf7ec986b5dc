/*
 * Checks the game's data tables against each other: what a chapter's quest asks for has to be
 * found among the drops of that chapter's monsters and elites. Both tests build a list of
 * sentences about goals that fall short and expect it to be empty, so a failure names the goal and
 * the map.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MapGoalTests
{
    [Fact]
    public void The_monsters_of_every_chapter_can_drop_what_its_quest_asks_for()
    {
        using var session = new Session(Account.Camp);
        const int chapters = Consts.LastChapter;
        // Runs when Assert.Empty walks through it. The four lists are joined and cut at commas and
        // bars, so "a|b,c" gives a, b and c, and a goal must equal one whole piece.
        var unreachable =
            from map in Enumerable.Range(1, chapters)
            let drop = GdeRootUtil.getRootData<GDEDropRootData>($"h1m{map}_monster")!
            // The categories are healing, food, water and materials
            let items = $"{drop.rate2_in},{drop.rate3_in},{drop.rate4_in},{drop.rate7_in}".Split(',', '|')
            from number in (int[])[1, 2]
            let goal = MapGoals.Of(map, number)!.Value.Key
            where !items.Contains(goal)
            select $"{goal} on map {map}";
        Assert.Empty(unreachable);
    }

    [Fact]
    public void The_elites_of_a_chapter_drop_most_of_what_its_quest_asks_for()
    {
        const int lastOnFirstDifficulty = Consts.const_cur_version_dif_1_chapter_open_number;
        using var session = new Session(Account.Camp);
        // Counts the columns whose text before the first bar is the goal, and multiplies by the
        // number of elites. With 6 elites, one matching column and a goal of 9, 6 is not below 9 *
        // 2 / 3 = 6 and passes; 5 elites would be reported.
        var scarce =
            from map in Enumerable.Range(1, lastOnFirstDifficulty)
            let elites = GdeRootUtil.getRootData<GDEChapterRootData>($"chapter_1_{map}")!.s_monster_count
            let drop = GdeRootUtil.getRootData<GDEDropRootData>($"h1m{map}_gb_little_boss")!
            // The first two special drops are coins and a thing that is found only once
            let sure = new[] { drop.speical_drop3, drop.speical_drop4, drop.speical_drop5 }
            from number in (int[])[1, 2]
            let goal = MapGoals.Of(map, number)!.Value
            let left = elites * sure.Count(text => text.Split('|')[0] == goal.Key)
            where left < goal.Count * 2 / 3
            select $"{left} of {goal.Count} {goal.Key} on map {map}";
        Assert.Empty(scarce);
    }
}
