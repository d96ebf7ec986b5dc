namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Button uiPauseExitBtn;

    private void WireExit() =>
        uiPauseExitBtn.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            // always asks, because this button can be hit by mistake instead of its neighbours
            RewardWindows.openExitMain();
        });

    public void openExitWin()
    {
        if (Registry.IsSharingOffered)
            Util.QuitApp();
        else
            RewardWindows.openExitMain();
    }
}
