/*
 * Opens and closes the help page of the pause menu. The hints are written into the labels at the
 * first opening and kept, so later changes of language or limits don't show while isInitHelpTxt
 * stays true.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiPauseHelpBg;

    [Count(HelpPage.Count)]
    public Label[] uiPauseHelpTexts;
    public Button uiPauseHelpBtn,
        uiPauseHelpCloseBtn;
    public bool isInitHelpTxt;

    public void helpBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        openHelp();
    }

    public void openHelp()
    {
        uiPauseHelpBg.Active = true;
        OpenWindows.Add(closeHelp);
        // Zip stops at the shorter list, so a surplus label would keep its old text.
        if (!isInitHelpTxt)
            foreach (var (label, hint) in uiPauseHelpTexts.Zip(HelpPage.Hints))
                label.Text = hint;
        isInitHelpTxt = true;
    }

    public void closeHelp(SceneObject? btn)
    {
        uiPauseHelpBg.Active = false;
        OpenWindows.Remove(closeHelp);
    }

    private void WireHelpPage()
    {
        uiPauseHelpBtn.OnClick(helpBtnClick);
        uiPauseHelpCloseBtn.OnClick(closeHelp);
    }
}
