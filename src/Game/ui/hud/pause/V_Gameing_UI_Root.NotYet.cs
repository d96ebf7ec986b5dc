namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void showWayArrow() => NotBuilt.Yet();

    public void uiPauseCodeBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void uiPauseSaveBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void uiPauseTestBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
