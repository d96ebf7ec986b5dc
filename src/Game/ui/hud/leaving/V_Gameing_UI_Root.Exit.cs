namespace EmberWilds;

// The way out of the game
public partial class V_Gameing_UI_Root
{
    public Button uiPauseExitBtn;

    private void WireExit() =>
        uiPauseExitBtn.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            RewardWindows.openExitMain(); // always asks, because this key can be hit by mistake instead of its neighbours
        });

    public void openExitWin()
    {
        if (Registry.IsSharingOffered) // where cards can be shared, the platform's back key leaves without a question
            Util.QuitApp();
        else
            RewardWindows.openExitMain();
    }
}
