namespace EmberWilds;

// The window in which items shorten a wait
public partial class V_Gameing_UI_Root
{
    public SceneObject uiTimerItemMain;
    public Label timerShowCdTxt;

    public void timerItemCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
