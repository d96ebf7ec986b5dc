/*
 * Handlers for three pause-menu buttons; each only calls NotBuilt.Yet, whatever button it is
 * given.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void uiPauseCodeBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void uiPauseSaveBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void uiPauseTestBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
