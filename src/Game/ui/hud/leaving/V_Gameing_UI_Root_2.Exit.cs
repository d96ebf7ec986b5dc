/*
 * Asks the player whether to leave the game, and warns him if the disk takes no saves. The window
 * is opened by openExitMain, also when the game is about to end while saves are refused. OK quits,
 * while the two other buttons close the window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject gameExitMain;
    public Label gameExitTxt;

    /// <summary>The warning that the disk takes no saves, so that progress is lost when the player leaves.</summary>
    public Label gameExitLossTxt;
    public Button gameExitOkBtn,
        gameExitCancelBtn,
        gameExitCloseBtn;

    public void openExitMain()
    {
        gameExitMain.Active = true;
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        OpenWindows.Add(closeExitClick);
        gameExitTxt.Text = LangUtil.getStr("是否退出游戏？");
        gameExitLossTxt.Object.Active = World.Preferences.IsDiskRefusing;
    }

    public void exitBtnClick(SceneObject? btn) => Util.QuitApp();

    public void closeExitClick(SceneObject? btn)
    {
        gameExitMain.Active = false;
        // If the pause window is still open underneath, the HUD has to stay aside.
        if (!Registry.Hud.PauseWindow.Active)
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: false);
        OpenWindows.Remove(closeExitClick);
    }

    private void WireExit()
    {
        gameExitOkBtn.OnClick(exitBtnClick);
        gameExitCancelBtn.OnClick(closeExitClick);
        gameExitCloseBtn.OnClick(closeExitClick);
        World.AskBeforeEnd = () =>
        {
            // A request to end while the question is already open gets false, so the player isn't
            // asked twice.
            if (!World.Preferences.IsDiskRefusing || gameExitMain.Active)
                return false;
            openExitMain();
            return true;
        };
    }
}
