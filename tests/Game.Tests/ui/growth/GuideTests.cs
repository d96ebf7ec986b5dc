/*
 * Tests the guide that sends a player to the feature he should work on next. Some tests call
 * Util.GoToFeature with toWeakestThing and check which piece or window it opens; the last goes
 * through the power-up window and taps the rows there. The first two arrange levels by hand so
 * that the weakest thing is known, while the others rely on the state of Account.Late or on items
 * they hand out.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class GuideTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    public void The_guide_opens_the_piece_of_gear_with_the_fewest_breakthroughs(int place)
    {
        using var session = new Session(Account.Late);
        var weakest = session.Player.GearBreaks.eqBreakArr[place];
        // Level 0 is as low as it gets, so this place must win, provided that no other piece of
        // the account stands at 0 too.
        weakest.curLevel = 0;
        Util.GoToFeature(FeatureKind.AdvanceGear, toWeakestThing: true);
        // Compares the objects themselves, so another piece with the same level wouldn't pass.
        Assert.Same(weakest, session.Player.GearBreaks.getEqBreakByItem(Registry.ItemOnCard!));
    }

    [Fact]
    public void The_guide_leaves_out_an_empty_follower_post_even_if_it_has_the_fewest_breakthroughs()
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Mid, Level = Consts.FollowerBreaksOpenAt }
        );
        // Puts the second follower one level below the first. His post is empty, so the guide has
        // to pass him over and open the window for the first.
        FollowerBreak.Of(isSecond: false).curLevel = FollowerBreak.Of(isSecond: true).curLevel + 1;
        Util.GoToFeature(FeatureKind.BreakFollower, toWeakestThing: true);
        Assert.True(session.IsShown("f_fight_main"));
    }

    [Theory]
    [InlineData(FeatureKind.LevelPet, "Pet_grow_up_main")]
    [InlineData(FeatureKind.LevelTool, "bodyTool_level_up_Main")]
    [InlineData(FeatureKind.AdvanceGear, "eq_break_main")]
    [InlineData(FeatureKind.AdvancePet, "Pet_break_main")]
    [InlineData(FeatureKind.LevelKit, "kit_level_up_Main")]
    [InlineData(FeatureKind.LevelMech, "ji_jia_level_up_Main")]
    [InlineData(FeatureKind.LevelWing, "wing_level_up_Main")]
    public void The_guide_opens_the_window_of_the_thing_that_is_furthest_behind(int code, string window)
    {
        using var session = new Session(Account.Late);
        Util.GoToFeature(code, toWeakestThing: true);
        // Leaves a moment for the window to open.
        session.Run(0.1f);
        Assert.True(session.IsShown(window));
    }

    /// <param name="keys">The open tab isn't counted, so <c>pwoer_up_tab_arr[0]</c> is the second tab.</param>
    [Theory]
    [InlineData(ItemKey.PetTicket, "UI_PowerUpItem[0]/goBtn", "draw_one_btn")]
    [InlineData(ItemKey.PetFood, "UI_PowerUpItem[1]/goBtn", "itemInfoPetLevelUpBtn")]
    [InlineData(ItemKey.GearAdvance, "pwoer_up_tab_arr[0] UI_PowerUpItem[1]/goBtn", "itemInfoBreakBtn")]
    [InlineData(ItemKey.BodyToolFood, "pwoer_up_tab_arr[2] UI_PowerUpItem[1]/goBtn", "bodyTool_level_up_Main")]
    [InlineData(ItemKey.CoreTicket, "pwoer_up_tab_arr[4] UI_PowerUpItem[2]/goBtn", "Core_gacha_main")]
    public void A_row_of_the_guide_leads_to_the_window_where_its_item_is_used(
        string held,
        string keys,
        string shown
    )
    {
        using var session = new Session(Account.Late);
        // The row leads to its window only when there is something to use there, so the item is
        // handed out first.
        Ways.HoldExactly(50, held);
        session.Tap("btnPowerUp");
        // The keys are tapped from left to right: where there are two, the first changes the tab
        // and the second presses the row's button.
        Array.ForEach(keys.Split(' '), session.Tap);
        session.RunUntil(() => session.IsShown(shown));
    }
}
