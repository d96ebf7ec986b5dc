/*
 * Checks the choice of buffs during a run and the order in which maps are drawn. The first two
 * tests open the choice through the hud and watch its window: it must hold time still until a buff
 * is taken, and must be gone once the player has travelled home. The last calls the drawing rule
 * directly, without any map being loaded.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class BuffChoiceTests
{
    [Fact]
    public void The_game_stands_still_until_one_buff_is_taken()
    {
        using var session = new Session(Account.Camp);
        // Fetched before the choice and read after it, so the test relies on this being the live
        // list.
        var held = session.Player.RunBuffs.Picked;
        Registry.Hud.openBuffChoose(isAtStart: true);
        session.Back();
        Assert.Equal((true, 0), (Registry.Hud.buff_choose_main.Active, session.World.Clock.Scale));

        var offered = Registry.Hud.curBuffChooseRootList[1];
        session.Tap("buff_choose_btn_arr[1]");
        // A second pick after the first must have no effect, since Single fails if two buffs are
        // held.
        Registry.Hud.buffChooseBtnClick(place: 3);
        Assert.Equal(offered, Assert.Single(held).Record);

        session.Tap("buff_choose_close_btn");
        Assert.Equal((false, 1), (Registry.Hud.buff_choose_main.Active, session.World.Clock.Scale));
        Assert.False(Registry.Hud.IsAsideForWindow);
        Assert.True(session.IsShown("btnBarOpen")); // only the limit challenge, the archery and the survival mode hide this button
    }

    [Fact]
    public void A_player_who_leaves_a_run_is_offered_nothing_on_his_way_home()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(MapId.Camp, Player_in_area_id.area0);
        Registry.Hud.openBuffChoose(isAtStart: true);
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        Assert.False(Registry.Hud.buff_choose_main.Active);
    }

    [Fact]
    public void All_five_maps_take_turns_and_none_comes_twice_in_a_row()
    {
        using var session = new Session(Account.Camp);
        // Draw fills and empties this list itself, so the same one is passed in each round. Forty
        // rounds over five maps make several full turns, including the moments of refilling where
        // a repeat could slip in.
        List<int> left = [];
        int last = 3;
        for (int round = 0; round < 40; round++)
        {
            int next = RunStages.Draw(left, last);
            Assert.NotEqual(last, next);
            Assert.DoesNotContain(next, left);
            Assert.InRange(next, 1, 5);
            last = next;
        }
    }
}
