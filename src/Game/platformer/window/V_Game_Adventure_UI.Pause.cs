/*
 * Halts the game behind a pause panel by setting Clock.Scale to 0, and lets the player resume,
 * restart or go home. All three buttons pass through ClosePause, which sets the clock going again
 * before anything else follows.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

public sealed partial class V_Game_Adventure_UI
{
    public SceneObject pause_main;
    public Button pause_chapter_btn,
        pause_re_start_btn,
        pause_go_home_btn;

    private void WirePause()
    {
        pause_chapter_btn.OnClick(pauseNextChapterBtnClick);
        pause_re_start_btn.OnClick(pauseReStartBtnClick);
        pause_go_home_btn.OnClick(pauseGoHomeClick);
    }

    public void onOpenPausePanel()
    {
        pause_main.Active = true;
        OpenWindows.Add(pauseNextChapterBtnClick);
        Util.PopUp(pause_main);
        Clock.Scale = 0;
    }

    private void ClosePause()
    {
        pause_main.Active = false;
        // Has to name the same handler that onOpenPausePanel added, or the entry would stay in the
        // list.
        OpenWindows.Remove(pauseNextChapterBtnClick);
        Clock.Scale = 1;
    }

    public void pauseNextChapterBtnClick(SceneObject? btn) => ClosePause();

    public void pauseReStartBtnClick(SceneObject? btn)
    {
        // Comes before ClosePause, which restarts the clock.
        Registry.Hud.showLoadingUi(V_Gameing_UI_Root.MiniGamePicture);
        ClosePause();
        ScoreManager.Instance.ForgetBolts();
        GameManager.Instance.canPlayBgMusic = false;
        // Loads the scene directly, without onCallBackOnSelectFinish, so no callback is used up
        // and nothing is noted.
        KorruSceneManager.Instance.LoadSceneWithFadeOut(
            SceneOf(Registry.AdventureLevel!),
            fadeColor: Colour.Black,
            willStartFreshFade: true,
            willNextSceneFadeIn: true,
            ScreenFade.FadeDuration.Medium
        );
    }

    public void pauseGoHomeClick(SceneObject? btn)
    {
        ClosePause();
        GoHome();
    }
}
