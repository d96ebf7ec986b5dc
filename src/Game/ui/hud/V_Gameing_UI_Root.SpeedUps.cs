namespace EmberWilds;

// The window in which items shorten a wait
public partial class V_Gameing_UI_Root
{
    public SceneObject uiTimerItemMain;
    public Label timerShowCdTxt;

    public void timerItemCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void ShowWaitLeft(string left)
    {
        if (uiTimerItemMain.Active)
            timerShowCdTxt.Text = left;
    }

    /// <summary>The wait is over, so nothing is left to shorten.</summary>
    public void CloseSpeedUps()
    {
        if (uiTimerItemMain.Active)
            timerItemCloseBtnClick(null);
    }
}
