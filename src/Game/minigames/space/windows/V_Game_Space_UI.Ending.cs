/*
 * Ends a run by loss, by victory or by going home. All three ways meet in EndRun, which acts once,
 * guarded by _isOver: it locks the continue button, sends the mail and shows the reward if there
 * is a letter. Since onOpenPausePanel does nothing once _isOver is set, the panel must be opened
 * before EndRun.
 */
namespace EmberWilds;

// How a run of the space shooter is lost or won, and how the player gets home
public sealed partial class V_Game_Space_UI
{
    private const float ShieldSeconds = 10;
    public SceneObject pause_main,
        pause_waits,
        pause_lost,
        pause_passed,
        boss_pays,
        reward_main;

    /// <summary>The window that stands over the playing field in a pause, and after a run.</summary>
    public ref SceneObject PauseOrResult => ref pause_main;

    public Label pause_main_title;

    public Button pause_go_home_btn;

    private bool _isOver;

    public void OnPlayerDead()
    {
        if (_isOver)
            return;
        KeepBestScore();
        // From 5 spare lives the first death leaves 4 and blinks playLives[4]. The fifth leaves 0
        // and uses playLives[0]; the sixth gives -1 and loses the game.
        curHaveLife--;
        if (curHaveLife >= 0)
        {
            playLives[curHaveLife].go();
            Field.weaponSystem.AddProtective(ShieldSeconds);
            return;
        }
        LoseGame();
    }

    private void LoseGame()
    {
        Field.mainController.GameOver();
        Field.isGameOver = true;
        onOpenPausePanel();
        // Comes after onOpenPausePanel, which writes the pause title and would overwrite this one.
        ShowTitle(LangUtil.getStr("游戏结束，得分:{0}", $"{curScore}"), size: 25, pause_lost);
        EndRun();
    }

    public void GamePass()
    {
        SetBossState(isActive: false);
        Field.isPause = true;
        onOpenPausePanel();
        ShowTitle(LangUtil.getStr("恭喜通关！"), size: 36, pause_passed);
        EndRun();
    }

    public void pauseGoHomeClick(SceneObject? btn)
    {
        // The first click clears SpaceGameWindow, so a second one stops here and doesn't leave the
        // map twice.
        if (Registry.SpaceGameWindow != this)
            return;
        PauseOrResult.Active = false;
        // The pause set the scale to 0, and it has to be 1 again before the player is back on the
        // map.
        Clock.Scale = 1;
        Registry.SpaceGameWindow = null;
        OpenWindows.Remove(PauseOrGoOn);
        KeepBestScore();
        // Sends the mail when the player quits in the middle of a run; after a loss or victory it
        // returns at once.
        EndRun();
        Registry.Hud.exitToGameMap(Landing.AtSpaceShooter);
        if (_letter != null)
            Registry.Hud.showAlertTxt(LangUtil.getStr("飞机大战奖励已发放到邮箱"), seconds: 4);
    }

    private void EndRun()
    {
        if (_isOver)
            return;
        _isOver = true;
        _answers!.Suggest(pause_go_home_btn);
        pause_continue_btn.Usable = pause_continue_btn.Object.Active = false; // the run is over and can't be continued
        // Has to come before the check of _letter, because sendMail is what sets it.
        sendMail();
        if (_letter != null)
            ShowReward(_letter.rewardList);
    }

    private void ShowTitle(string text, float size, SceneObject picture)
    {
        foreach (var each in (SceneObject[])[pause_waits, pause_lost, pause_passed])
            each.Active = each == picture;
        pause_main_title.Style = pause_main_title.Style with { Size = size };
        pause_main_title.Text = text;
    }
}
