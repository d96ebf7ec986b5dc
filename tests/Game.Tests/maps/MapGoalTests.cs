using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MapGoalTests
{
    [Fact]
    public void The_monsters_of_every_chapter_can_drop_what_its_quest_asks_for()
    {
        using var session = new Session(Account.Camp);
        var unreachable =
            from map in Enumerable.Range(1, Consts.const_cur_version_dif_0_chapter_open_number)
            let drop = GdeRootUtil.getRootData<GDEDropRootData>($"h1m{map}_monster")!
            let items = $"{drop.rate2_in},{drop.rate3_in},{drop.rate4_in},{drop.rate7_in}".Split(',', '|')
            from number in (int[])[1, 2]
            let goal = MapGoals.Of(map, number)!.Value.Key
            where !items.Contains(goal)
            select $"{goal} on map {map}";
        Assert.Empty(unreachable);
    }
}
