using EmberWilds.SpaceShooter;

namespace EmberWilds;

// Pause, loss, pass, and the way home
public sealed partial class V_Game_Space_UI
{
    private const float ShieldSeconds = 10;
    public SceneObject pause_main,
        pause_waits,
        pause_lost,
        pause_passed,
        boss_pays,
        reward_main;

    /// <summary>The window that stands over the field in a pause, and after a run.</summary>
    public ref SceneObject PauseOrResult => ref pause_main;

    [Count(3)]
    public Image[] reward_rarity,
        reward_icon;

    [Count(3)]
    public Label[] reward_count;
    public Label pause_main_title;
    public Button pause_continue_btn;

    /// <summary>Leaves the space shooter.</summary>
    public Button pause_go_home_btn;

    private AnswerKeys? _answers;

    /// <summary>What the run has brought so far; null before the first beaten boss.</summary>
    private MailInfoData? _letter;

    /// <summary>The run is lost or passed, or the player is on his way home.</summary>
    private bool _isOver;

    /// <summary>The ship has come back after a loss.</summary>
    public void OnPlayerDead()
    {
        if (_isOver)
            return;
        KeepBestScore();
        curHaveLife--;
        if (curHaveLife >= 0)
        {
            // its icon blinks away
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
        ShowTitle(LangUtil.getStr("游戏结束，得分:{0}", $"{curScore}"), size: 25, pause_lost);
        EndRun();
    }

    /// <summary>The run is won.</summary>
    public void GamePass()
    {
        SetBossState(isActive: false);
        Field.isPause = true;
        onOpenPausePanel();
        ShowTitle(LangUtil.getStr("恭喜通关！"), size: 36, pause_passed);
        EndRun();
    }

    public void onOpenPausePanel(SceneObject? btn = null)
    {
        if (_isOver)
            return;
        ShowTitle(LangUtil.getStr("暂停"), size: 36, pause_waits);
        pause_continue_btn.Usable = pause_go_home_btn.Usable = true;
        PauseOrResult.Active = true;
        Util.PopUp(PauseOrResult);
        Clock.Scale = 0;
        Field.isPause = true;
    }

    public void pauseContinueBtnClick(SceneObject? btn)
    {
        if (Field.isGameOver)
        {
            Registry.Hud.showAlertTxt(LangUtil.getStr("游戏已结束"));
            return;
        }
        if (_isOver)
            return;
        PauseOrResult.Active = false;
        Clock.Scale = 1;
        Field.isPause = false;
    }

    public void pauseGoHomeClick(SceneObject? btn)
    {
        if (Registry.SpaceGameWindow != this)
            return;
        PauseOrResult.Active = false;
        Clock.Scale = 1;
        Registry.SpaceGameWindow = null;
        OpenWindows.Remove(PauseOrGoOn);
        KeepBestScore();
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
        pause_continue_btn.Usable = pause_continue_btn.Object.Active = false; // there is nothing to go on with
        sendMail();
        if (_letter != null)
            ShowReward(_letter.rewardList);
    }

    /// <summary>Lays the reward into the mailbox, in place of the one for fewer bosses. It is there from the first boss on, so that a game that ends in mid-flight keeps it.</summary>
    public void sendMail()
    {
        if (SpaceReward.Letter(Field.mainController.BeatenBosses, curScore) is not { } letter)
            return;
        if (_letter != null)
            SaveUtil.delOneMail(_letter.id);
        SaveUtil.saveOneMail(_letter = letter);
    }

    /// <summary>What waits in the mailbox.</summary>
    private void ShowReward(List<CollectObj> items)
    {
        new RewardSlots(reward_rarity, reward_icon, reward_count).Show(items);
        reward_main.Active = true;
        boss_pays.Active = false;
    }

    /// <summary>Connects the keys of the pause.</summary>
    private void WirePause()
    {
        game_pause_btn.OnClick(onOpenPausePanel);
        pause_continue_btn.OnClick(pauseContinueBtnClick);
        pause_go_home_btn.OnClick(pauseGoHomeClick);
        _answers = new(pause_continue_btn, pause_go_home_btn);
    }

    /// <summary>The back key never leaves a run.</summary>
    private void PauseOrGoOn(SceneObject? btn)
    {
        if (PauseOrResult.Active)
            pauseContinueBtnClick(btn);
        else
            onOpenPausePanel(btn);
    }

    private void ShowTitle(string text, float size, SceneObject picture)
    {
        foreach (var each in (SceneObject[])[pause_waits, pause_lost, pause_passed])
            each.Active = each == picture;
        pause_main_title.Style = pause_main_title.Style with { Size = size };
        pause_main_title.Text = text;
    }
}
