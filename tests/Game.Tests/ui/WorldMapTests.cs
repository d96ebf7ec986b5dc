/*
 * Plays through the world map: a trip to the game room and back, places that are still closed, the
 * daily supplies and the weekly gift. Each test runs a session of its own and reads the outcome
 * from the map window or from Registry. Where something may be taken a limited number of times, a
 * restart shows whether the count was kept.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class WorldMapTests
{
    /// <summary>
    /// Looked up at each use, so that no test holds on to a window from before a restart.
    /// </summary>
    private static V_Gameing_UI_MAP Map => Registry.Hud.WorldMap;

    [Fact]
    public void From_the_map_the_player_reaches_the_game_room_and_comes_home()
    {
        using var session = new Session(Ways.ArcadeVisitor);
        Ways.ToWorldMap.Take(session);
        session.Tap("mapGameRoomBtn");
        // The map id alone isn't enough: the next steps need the arrival to be over as well.
        session.RunUntil(() => session.Player.getCurMapId() == MapId.GameRoom && Entrance.HasArrived);
        Assert.False(Registry.Hud.IsAsideForWindow);
        session.Talk(System_Name_All.game_2048);
        Assert.True(Registry.NumberGameWindow!.game_main.Active);
        session.Back();

        var exit = Registry.CurrentMap.Object.AllBelow<V_Go_Next_Map>().Single();
        new TestPlayer(session).WalkTo(
            exit.Position,
            until: () => session.Player.getCurMapId() == MapId.Shelter
        );
        session.RunUntil(() => Entrance.HasArrived);
        Ways.ToWorldMap.Take(session);
        Assert.True(Map.mapMain.Active);
    }

    [Fact]
    public void A_place_says_beforehand_and_when_tapped_why_the_player_cannot_go_there()
    {
        // One level short of the opening. The expected texts name level 38 outright, so they have
        // to follow if that level moves.
        using var session = new Session(Account.Mid with { Level = Consts.LumberCampOpensAt - 1 });
        Ways.ToWorldMap.Take(session);
        Assert.Equal("[i]<38级开启>[i]", Map.mapFaMuChangBtnOpenTip.Text);
        Assert.False(Map.mapFaMuChangBtnTalk.Active || Map.mapFaMuChangBtnAlertPoint.Active);
        session.Tap("mapFaMuChangBtn");
        Assert.Equal("38级开启（获取红色品质装备）", Registry.Hud.ToastText.Text);
        Assert.True(Map.mapMain.Active);
    }

    /// <summary>
    /// Three levels short there is nothing, two levels short the announcement shows, and at the
    /// opening level the real button replaces it.
    /// </summary>
    [Theory]
    [InlineData(Consts.CoresOpenAt - 3, false, false)]
    [InlineData(Consts.CoresOpenAt - 2, false, true)]
    [InlineData(Consts.CoresOpenAt, true, false)]
    public void The_map_announces_a_closed_mode_two_levels_early(int level, bool isOn, bool isAnnounced)
    {
        using var session = new Session(Account.Mid with { Level = level });
        Registry.IsCoreUpdateOut = isOn;
        Ways.ToWorldMap.Take(session);
        Assert.Equal((isOn, isAnnounced), (Map.mapCoreBattleBtn.Active, Map.mapCoreBattleBtnReadyBtn.Active));
    }

    [Fact]
    public void Supplies_are_fetched_three_times_a_day()
    {
        using var session = new Session(Account.Late);
        Ways.ToWorldMap.Take(session);
        // Counts what should be left after each fetch: 2, 1, 0.
        for (int left = 2; left >= 0; left--)
        {
            session.Tap("dayRewardBtn");
            session.Tap("getRewardShowOkBtn");
            Assert.Equal(left, Registry.Account.MapSuppliesLeft);
        }
        Assert.Equal("[i]明日可领取[i]", Map.dayRewardTip.Text);
        session.Restart();
        Assert.Equal(0, Registry.Account.MapSuppliesLeft);
    }

    [Fact]
    public void The_mech_preview_gives_first_aid_kits_once_a_week()
    {
        using var session = new Session(Account.Late);
        const int gift = 30;
        int kits = Purse.Held(ItemKey.FirstAidKit);
        Map.openJiJiaReady();
        session.Tap("ji_jia_ready_get_btn");
        // A second claim, straight through the handler, must add nothing: the total stays 30 above
        // the start.
        Map.ji_jia_ready_get_btn_click();
        Assert.Equal(kits + gift, Purse.Held(ItemKey.FirstAidKit));

        session.Restart(away: TimeSpan.FromDays(6));
        Map.openJiJiaReady();
        Assert.True(Map.ji_jia_ready_get_succ.Active);
        // The absences add up: after 6 days the gift still counts as taken, after 8 it is on offer
        // again.
        session.Restart(away: TimeSpan.FromDays(2));
        Map.openJiJiaReady();
        Assert.True(Map.ji_jia_ready_get_btn.Active);
    }
}
