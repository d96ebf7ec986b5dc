/*
 * Opens a window for typing a gift code and sends the code to the server. Opening and closing each
 * return early if there is nothing to change, which keeps the window and its entry in OpenWindows
 * in step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiPauseCodeMain;

    public InputField uiPauseCodeInput;
    public Button uiPauseCodeOkBtn,
        uiPauseCodeCloseBtn;

    public void uiPauseCodeBtnClick(SceneObject? btn)
    {
        if (uiPauseCodeMain.Active)
            return;
        uiPauseCodeMain.Active = true;
        World.Interface.Focus = uiPauseCodeInput;
        OpenWindows.Add(uiPauseCodeCloseBtnClick);
    }

    public void uiPauseCodeOkBtnClick(SceneObject? btn)
    {
        // Tested here as well as through NeedsText in WireGiftCode, so an empty code gets a
        // message and no request.
        if (uiPauseCodeInput.Value.Length == 0)
        {
            Announce.Toast("请输入激活码");
            return;
        }
        showUiLoadingAnim();
        MyHttpUtil.getCodeReward(uiPauseCodeInput.Value);
    }

    public void uiPauseCodeCloseBtnClick(SceneObject? btn = null)
    {
        if (!uiPauseCodeMain.Active)
            return;
        uiPauseCodeMain.Active = false;
        OpenWindows.Remove(uiPauseCodeCloseBtnClick);
    }

    private void WireGiftCode()
    {
        uiPauseCodeOkBtn.OnClick(uiPauseCodeOkBtnClick);
        uiPauseCodeOkBtn.NeedsText(uiPauseCodeInput);
        uiPauseCodeCloseBtn.OnClick(uiPauseCodeCloseBtnClick);
    }
}
