/*
 * Halts and resumes a run and wires the panel's buttons. A pause sets both Clock.Scale and
 * Field.isPause, and continuing resets both. The same panel also shows the result of a run, so
 * once _isOver is set it can be neither reopened nor continued from here.
 */
namespace EmberWilds;

public sealed partial class V_Game_Space_UI
{
    public Button pause_continue_btn;

    private AnswerKeys? _answers;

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
        // Checked before _isOver, so that a lost run gets a message; after a victory the method
        // returns silently.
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

    private void WirePause()
    {
        game_pause_btn.OnClick(onOpenPausePanel);
        pause_continue_btn.OnClick(pauseContinueBtnClick);
        pause_go_home_btn.OnClick(pauseGoHomeClick);
        // Made here because EndRun uses _answers without a null check.
        _answers = new(pause_continue_btn, pause_go_home_btn);
    }

    /// <summary>Pauses the run or continues it.</summary>
    private void PauseOrGoOn(SceneObject? btn)
    {
        if (PauseOrResult.Active)
            pauseContinueBtnClick(btn);
        else
            onOpenPausePanel(btn);
    }
}
