/*
 * Opens and closes the testers' console and passes its input to TestConsole. WireConsole ties the
 * buttons to their handlers.
 */
namespace EmberWilds;

// The testers' console
public partial class V_Gameing_UI_Root
{
    public SceneObject uiPauseTestMain;
    public InputField uiPauseTestInput;
    public Button uiPauseTestOkBtn,
        uiPauseTestCloseBtn,
        uiPauseTest2Btn;

    public void uiPauseTestBtnClick(SceneObject? btn)
    {
        uiPauseTestMain.Active = true;
        // The close handler is listed while the console is open; closing removes that same handler
        // again.
        OpenWindows.Add(uiPauseTestCloseBtnClick);
    }

    public void uiPauseTestCloseBtnClick(SceneObject? btn = null)
    {
        uiPauseTestMain.Active = false;
        OpenWindows.Remove(uiPauseTestCloseBtnClick);
    }

    public void uiPauseTestOkBtnClick(SceneObject? btn) => TestConsole.Run(uiPauseTestInput.Value);

    public void uiPauseTestBtn2Click(SceneObject? btn) => MyHttpUtil.UploadSave();

    /// <summary>
    /// Runs a fixed command without the input field: two entries of the form key*count, separated
    /// by a bar.
    /// </summary>
    public void uiPauseGetItemBtnClick(SceneObject? btn) =>
        TestConsole.Run($"{ItemKey.Gold}*100|{ItemKey.Coins}*10000");

    private void WireConsole()
    {
        uiPauseTestOkBtn.OnClick(uiPauseTestOkBtnClick);
        uiPauseTestOkBtn.NeedsText(uiPauseTestInput);
        uiPauseTestCloseBtn.OnClick(uiPauseTestCloseBtnClick);
        uiPauseTest2Btn.OnClick(uiPauseTestBtn2Click);
    }
}
