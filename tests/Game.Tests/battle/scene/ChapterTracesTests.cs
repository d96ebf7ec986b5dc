using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class ChapterTracesTests : ModeMap
{
    private const int Chapter = MapId.ClockStreet;

    // Places of the map "proving_house"
    private static readonly Vector2 Yard = new(9.5f, 0.9f),
        Lair = new(14.5f, 8.5f);

    private static SpawnArea Fight => Map.AllBelow<SpawnArea>().First(fight => fight.Object.Name == "monster_yard");
    private static V_Destroy Crate => Map.AllBelow<V_Destroy>().First(thing => thing.Object.Name.Contains("woodBox"));
    private static V_Search Bin => Map.AllBelow<V_Search>().First(thing => thing.Object.Name.Contains("search_bin"));

    public ChapterTracesTests() => Enter(Chapter, "house");

    [Fact]
    public void Who_quits_and_goes_on_wins_nothing_twice()
    {
        WinAll();
        Registry.vGameingMainService!.loadMainMap(MapId.Resume);
        Session.RunUntil(() => Entrance.HasArrived);
        Assert.True(Fight.IsOver && Crate.isDead && Bin.isSearchEnd);
        Assert.Contains(Map.AllBelow<V_Search>(), spot => !spot.isSearchEnd);
        Tester.WalkTo(Lair);
        Tester.WalkTo(Yard);
        Assert.Empty(TestPlayer.Living);
    }

    [Fact]
    public void Who_quits_finds_at_his_feet_what_lay_on_the_floor()
    {
        long before = Player.itemListObj.getItemCount(ItemKey.FirstAidKit);
        var loot = new DropSerObj(key: null);
        loot.dropList.Add(new(ItemKey.FirstAidKit, 3));
        Util.dropItem(Crate.Object, loot);
        Registry.vGameingMainService!.loadMainMap(MapId.Resume);
        Session.RunUntil(() => Player.itemListObj.getItemCount(ItemKey.FirstAidKit) == before + 3);
    }

    [Fact]
    public void Who_begins_the_chapter_anew_finds_everything_again()
    {
        WinAll();
        Travel(Chapter);
        Assert.False(Fight.IsOver || Crate.isDead || Bin.isSearchEnd);
    }

    private void WinAll()
    {
        Bin.searchNow();
        Crate.cupBoomNow();
        foreach (var place in new[] { Yard, Lair })
        {
            Tester.WalkTo(place, until: () => TestPlayer.Living.Any());
            Session.Run(1.5f);
            foreach (var monster in TestPlayer.Living.ToList())
                Blow.Fells(monster);
            Session.Run(1);
        }
        Assert.True(Fight.IsOver);
    }
}
