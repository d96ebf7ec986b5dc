/*
 * Checks that FeatureJump finds a way for the jump codes in the game's tables, names what keeps
 * the player from a feature, and picks the lowest item from a list with gaps. The codes come from
 * the loaded tables, so a new table row with an unknown code makes the first test fail.
 */
namespace EmberWilds.Tests;

public sealed class FeatureJumpTests : FighterGame
{
    [Fact]
    public void Every_quest_and_guide_leads_somewhere()
    {
        var jump = new FeatureJump(new V_Gameing_UI_Root(), Player);
        var named = GdeRootUtil
            .PowerUpRoot.Values.SelectMany(p => (int[])[p.jump_type_1, p.jump_type_2])
            .Concat(GdeRootUtil.QuestRoot.Values.Select(q => q.jump_type))
            .Concat(GdeRootUtil.PassQuestRoot.Values.Select(q => q.jump_type))
            .Concat(GdeRootUtil.TitleRoot.Values.Select(t => t.jump_type))
            .Concat(GdeRootUtil.HolidayQuestRoot.Values.Select(q => q.jump_type));
        // Comparing with an empty list makes a failure print the codes without a way. Code 0 means
        // that there is no jump and is left out.
        Assert.Equal(
            [],
            named.Distinct().Where(code => code != 0 && jump.WayTo(code, toWeakestThing: true) == null).Order()
        );
        const int NoFeature = 408;
        Assert.Equal(
            (null, null),
            (jump.WayTo(code: 0, toWeakestThing: true), jump.WayTo(NoFeature, toWeakestThing: false))
        );
    }

    [Fact]
    public void A_player_who_may_not_set_out_yet_is_told_why()
    {
        var jump = new FeatureJump(new V_Gameing_UI_Root(), Player);
        (Player.OwnsShelter, Player.curLevel) = (false, 1);
        Assert.Equal("请先抵达避难所", jump.Obstacle(FeatureKind.Mine));
        Player.OwnsShelter = true;
        Assert.Equal($"{Consts.MineOpensAt}级开启", jump.Obstacle(FeatureKind.Mine));
        Player.curLevel = Consts.MineOpensAt;
        Assert.Null(jump.Obstacle(FeatureKind.Mine));
    }

    [Fact]
    public void Empty_slots_are_skipped_in_the_search_for_the_lowest_item()
    {
        CollectObj? high = Item(ItemKind.Wing),
            low = Item(ItemKind.Wing);
        (high.wing_level, low.wing_level) = (9, 3);
        // The result is a position in the list with the empty slots counted: level 3 is at index
        // 2. Without any item it is -1.
        Assert.Equal(2, FeatureJump.Lowest([null, high, low, null], (wing, _) => wing.wing_level));
        Assert.Equal(-1, FeatureJump.Lowest<CollectObj>([null, null], (wing, _) => wing.wing_level));
    }
}
