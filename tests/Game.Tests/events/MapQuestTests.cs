/*
 * Checks the coins that a visit to a map pays. setCurMapQuest begins the visit,
 * check_map_quest_pro reports things picked up, and overQuest ends the visit and pays for the way
 * out. Reports outside a running visit must pay nothing.
 */
namespace EmberWilds.Tests;

public class MapQuestTests : EventGame
{
    /// <summary>
    /// Each of the two collections pays 680 coins as soon as it is complete. The way out pays 680, and 480 more for
    /// each incomplete collection.
    /// </summary>
    [Theory]
    [InlineData(3, "", 1640)]
    [InlineData(3, $"{ItemKey.Wood}*8 {ItemKey.Gravel}*4", 1640 + 2 * 200)]
    [InlineData(3, $"{ItemKey.Wood}*7 {ItemKey.Wood}*0 {ItemKey.Wood}*5", 1640 + 200)]
    [InlineData(7, $"{ItemKey.Screws}*2 {ItemKey.Biscuit}*99", 1640 + 200)]
    [InlineData(30, "", 680)]
    public void Maps_pay_for_collections_and_for_the_way_out(int map, string pickedUp, int coins)
    {
        // Without pickups the way out pays 680 + 2 * 480 = 1640. A complete collection brings 680
        // instead of 480, which is 200 more. Wood in parts of 7, 0 and 5 adds up and pays once.
        // Map 30 pays 680, so it has no collections.
        int before = Held(ItemKey.Coins);
        Player.MapQuest.setCurMapQuest(map);
        foreach (string thing in pickedUp.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = thing.Split('*');
            Player.MapQuest.check_map_quest_pro(parts[0], int.Parse(parts[1]));
        }
        Player.MapQuest.overQuest(beatBoss: false);
        Assert.Equal(before + coins, Held(ItemKey.Coins));
    }

    [Fact]
    public void Nothing_pays_after_the_way_out_and_the_next_visit_begins_anew()
    {
        var quests = Player.MapQuest;
        quests.setCurMapQuest(mapId: MapId.FirstChapter);
        quests.overQuest(beatBoss: true);
        int coins = Held(ItemKey.Coins);
        quests.check_map_quest_pro(ItemKey.MineralWater, count: 5);
        Assert.Equal(coins, Held(ItemKey.Coins));
        quests.setCurMapQuest(mapId: MapId.AirRaidShelter);
        // Five bottles complete one collection of this map, which pays its 680 at once, before the
        // way out.
        quests.check_map_quest_pro(ItemKey.MineralWater, count: 5);
        Assert.Equal(coins + 680, Held(ItemKey.Coins));
    }
}
