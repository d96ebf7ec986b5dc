/*
 * Drives a rehearsed game through the pause menu and other windows that hold up play, and checks
 * that settings, music, clock and controls come out right. Each test opens its own Session on a
 * prepared Account, acts through taps, keys or direct calls on Registry, and lets frames pass with
 * Run or RunUntil before it looks at the result. Two values recur as a pair: Clock.Scale tells
 * whether time runs, and UI_FIRE whether the player has the controls. After a journey the tests
 * wait for both Entrance.HasArrived and the end of any scene, because arriving alone does not give
 * the controls back.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class PauseTests
{
    [Fact]
    public void A_restart_keeps_the_settings()
    {
        using var session = new Session(Account.Camp);
        Ways.Find("pause")!.Walk(session);
        session.Tap("uiPauseMusicCloseBtn");
        session.Tap("uiPauseDamageCloseBtn");
        session.Tap("uiPauseTenOpenBtn");
        session.Tap("uiPauseFpsBtn");
        session.Tap("uiPauseFpsBtn");
        // The account tab has a mark until the player has opened it once
        Assert.True(Registry.Hud.uiPauseShareStar.Active);
        session.Tap("uiPauseTabBtn2");

        // The watch has to be in place before Restart, since the title could sound for a few
        // frames only. With |= a single audible frame is enough to fail the test.
        bool isTitleHeard = false;
        session.BeforeFrame += () =>
            isTitleHeard |= Audio_Util.IsPlaying("title") && !session.World.Sounds.Music.Muted;
        session.Restart();

        Assert.False(isTitleHeard);
        // Only the music was switched off, so the effects must still sound. This would catch a
        // restart that mixes up the two switches.
        Assert.Equal((true, false), (session.World.Sounds.Music.Muted, session.World.Sounds.Effects.Muted));
        Assert.Equal((false, true), (Registry.ShowsDamage, Registry.ShowsEffects));
        Assert.Equal((true, 1), (Registry.Hud.IsStickFixed, Registry.Hud.curFpsSet));
        // With the music off, the menu has to offer the button that turns it on. The mark is gone
        // because the account tab was opened before the restart.
        Assert.True(Registry.Hud.uiPauseMusicOpenBtn.Object.Active);
        Assert.False(Registry.Hud.uiPauseShareStar.Active);
    }

    [Fact]
    public void Music_that_is_switched_off_and_on_again_plays_on()
    {
        using var session = new Session(Account.Camp);
        // The key is read from the area entered last, so the test holds for whatever track the
        // camp plays.
        string music = Registry.AreaEnteredLast!.Get<EnterAreaSetNormal>().music_key;
        // Without this wait the last check could pass for a track that had only just begun for the
        // first time.
        session.RunUntil(() => Audio_Util.IsPlaying(music));
        Ways.Find("pause")!.Walk(session);
        session.Tap("uiPauseMusicCloseBtn");
        session.Tap("uiPauseMusicOpenBtn");
        session.Tap("uiPauseCloseBtn");
        session.Run(1);
        Assert.True(Audio_Util.IsPlaying(music));
    }

    [Fact]
    public void After_a_journey_from_the_pause_menu_the_player_can_move_again()
    {
        using var session = new Session(Account.Mid);
        _ = new Arena(session); // the menu's journey home is only for players who are away
        Ways.Find("pause")!.Walk(session);
        // The fire button, UI_FIRE, is there while the player has the controls
        Assert.Equal((0f, false), (session.World.Clock.Scale, session.IsShown("UI_FIRE")));

        session.Tap("uiPauseGoToBaseCityBtn");
        session.Tap("twiceOkBtn");
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // The position is taken after the landing, so that only the walk counts as movement and
        // not the journey itself.
        var landed = Registry.Hero.Position;
        session.Press(Key.A, seconds: 0.5f);

        Assert.Equal((MapId.Shelter, true), (session.Player.getCurMapId(), session.IsShown("UI_FIRE")));
        // Half a second on A must bring the hero more than 0.3 to the left: from x = 10 he has to
        // get below 9.7. The margin keeps a tiny shift from passing as a walk.
        Assert.True(Registry.Hero.Position.X < landed.X - 0.3f);
    }

    [Fact]
    public void The_game_is_still_paused_after_the_player_has_decided_not_to_leave_it()
    {
        using var session = new Session(Account.Camp);
        Ways.Find("pause")!.Walk(session);
        Registry.IsSharingOffered = true; // the back key now leaves without a question, but uiPauseExitBtn must still ask
        session.Tap("uiPauseExitBtn");
        session.Tap("gameExitCancelBtn");
        // Cancelling closes only the question. The menu below it must still be open, with time at
        // 0 and the controls hidden.
        Assert.Equal(
            (true, 0f, false),
            (Registry.Hud.PauseWindow.Active, session.World.Clock.Scale, session.IsShown("UI_FIRE"))
        );

        session.Tap("uiPauseExitBtn");
        session.Tap("gameExitOkBtn");
        session.Run(1);
        Assert.True(session.World.IsOver);
    }

    [Fact]
    public void A_paused_game_stays_paused_when_the_server_can_be_reached_again()
    {
        using var session = new Session(Account.Camp);
        Ways.Find("pause")!.Walk(session);
        // The loss of the server is announced on top of the pause. When it ends, it must not set
        // the clock going, because the menu is still open.
        PopUp_NetworkRequest_UI.ShowServerLost();
        session.RunUntil(() => !Registry.IsServerUnreachable);
        Assert.Equal((0f, false), (session.World.Clock.Scale, session.IsShown("UI_FIRE")));

        // Only closing the menu may give back time and controls, which shows that the pause was
        // kept and not merely prolonged by the lost connection.
        session.Tap("uiPauseCloseBtn");
        Assert.Equal((1f, true), (session.World.Clock.Scale, session.IsShown("UI_FIRE")));
    }

    [Fact]
    public void The_player_gets_no_controls_during_a_cutscene_when_the_server_can_be_reached_again()
    {
        using var session = new Session(Account.Camp);
        // A cutscene is imitated by handing the control to the scene. RefreshControls comes second
        // because the HUD has to follow the new value.
        Registry.InControl = Guide.Scene;
        Registry.Hud.RefreshControls();
        PopUp_NetworkRequest_UI.ShowServerLost();
        session.RunUntil(() => !Registry.IsServerUnreachable);
        // Unlike in a pause, time runs here (1, not 0) while the buttons stay hidden. Clock and
        // controls therefore have to be restored separately.
        Assert.Equal((1f, false), (session.World.Clock.Scale, session.IsShown("UI_FIRE")));
    }

    [Fact]
    public void A_modes_time_runs_out_during_a_pause_but_not_while_the_player_chooses_a_buff()
    {
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.FirstArchery, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Registry.Hud.ModeSecondsLeft = 1;
        Registry.Hud.openBuffChoose(isAtStart: false);
        // Two seconds pass with one second left. The player is still on the map afterwards, so the
        // countdown stood still during the choice.
        session.Run(2);
        Assert.Equal(MapId.FirstArchery, session.Player.getCurMapId());

        session.Tap("buff_choose_btn_arr[1]");
        session.Tap("buff_choose_close_btn");
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // Three seconds leave room to open the menu and the help page before the time is up.
        Registry.Hud.ModeSecondsLeft = 3;
        Ways.Find("pause")!.Walk(session);
        // The help page lies above the pause menu, and has to close, too
        session.Tap("uiPauseHelpBtn");
        // No window is closed by hand here: the end of the mode has to get the player home through
        // both of them.
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Assert.Equal((1f, true), (session.World.Clock.Scale, session.IsShown("UI_FIRE")));
    }

    [Fact]
    public void The_open_bag_closes_when_a_modes_time_runs_out()
    {
        using var session = new Session(Account.Late);
        Registry.Hud.goToMap(MapId.FirstArchery, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        session.Run(1);
        session.Press(Key.B, seconds: 0.1f);
        // Makes sure that the bag really was open, or the last check would prove nothing.
        Assert.True(Registry.Hud.BagWindow.Active);

        Registry.Hud.ModeSecondsLeft = 1;
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // The HUD must also know that no window holds it aside any more; a closed bag alone would
        // not show that.
        Assert.Equal((false, false), (Registry.Hud.BagWindow.Active, Registry.Hud.IsAsideForWindow));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_journey_arrives_even_if_a_window_that_pauses_the_game_has_just_opened(bool isMenu)
    {
        using var session = new Session(Account.Camp);
        if (isMenu)
            Registry.Hud.openPause();
        else
            Registry.ShelterWindows.checkOpenTalent();
        // The journey starts without a frame in between, while the window has only just stopped
        // the game. The wait below is the whole check: it ends only if the journey gets through.
        Registry.Hud.goToMap(MapId.GameRoom, Player_in_area_id.area0);
        session.RunUntil(() => session.Player.getCurMapId() == MapId.GameRoom && Entrance.HasArrived);
    }

    [Fact]
    public void After_a_death_the_fight_waits_until_the_player_has_closed_all_windows()
    {
        const int Chapter = 3;
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(Chapter, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Registry.Hero.playDead(hasGroundUnderHim: false); // otherwise the hero would be offered a revival on the spot
        session.RunUntil(() => Registry.OpenChoice == ChooseKind.GoOnAfterDeath);
        // The clock is read twice with three seconds of frames between. Exactly equal readings
        // mean that it stood still while the question was open.
        float asked = session.World.Clock.Now;
        session.Run(3);
        Assert.Equal(asked, session.World.Clock.Now);

        session.Tap("chooseBtn2");
        session.RunUntil(() => Registry.Hud.IsAsideForWindow);
        // The window gets half a second to settle before the clock is read, so that the comparison
        // starts from a game at rest.
        session.Run(0.5f);
        float offered = session.World.Clock.Now;
        session.Run(3);
        Assert.Equal(offered, session.World.Clock.Now);

        // Back closes the window that followed the answer. Only then may the controls return and
        // the clock go on.
        session.Back();
        session.RunUntil(() => session.IsShown("UI_FIRE"));
        Assert.True(session.World.Clock.Now > offered);
    }

    [Fact]
    public void A_revived_hero_has_full_health_and_the_revival_is_counted()
    {
        using var session = new Session(Account.Camp);
        session.Player.Health = 0;
        // The death is put together by hand from health and two flags, so both flags have to be
        // cleared by the revival.
        Registry.IsPlayerDead = Registry.Hero.isDead = true;

        // An advertisement that has not earned the revival must leave the player dead.
        Registry.Hud.reliveByAd(isEarned: false);
        Assert.True(Registry.IsPlayerDead);

        Registry.Hud.playerReliveNow();
        Assert.Equal((false, false), (Registry.IsPlayerDead, Registry.Hero.isDead));
        // The count is 1 after two calls, so the refused attempt was not counted.
        Assert.Equal((session.Player.maxHp, 1), (session.Player.Health, Registry.RevivesUsed));
    }
}
