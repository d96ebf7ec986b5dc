namespace EmberWilds;

public partial class MainGame_1
{
    private const int MostRetries = 5;
    private const float RetrySeconds = 5,
        NoRetry = -99;

    public int isTryGuestLogin = MostRetries;

    public ref int LoginsLeft => ref isTryGuestLogin;

    public float checkLoginFaildTimes = NoRetry;

    public ref float SecondsToRetry => ref checkLoginFaildTimes;

    private void RetryLogin()
    {
        if (SecondsToRetry == NoRetry || (SecondsToRetry -= Clock.RealDelta) > 0)
            return;
        SecondsToRetry = NoRetry;
        aLoginNow();
    }

    /// <summary>Real seconds after which the title no longer waits for an answer.</summary>
    private const float PatienceSeconds = 20;
    private float _waitedSeconds;

    /// <summary>
    /// Shows the button for a new login when the login has stopped, and takes away what covers the title.
    /// </summary>
    private void OfferNewLogin()
    {
        bool isTold = loadingTxt.Text is not ("" or Connecting or Entering or LoggingIn);
        bool isWaiting = !isTold && (loadingTxt.Text.Length > 0 || uiLoadingAnim.Active);
        _waitedSeconds = isWaiting || uiLoadingAnim.Active ? _waitedSeconds + Clock.RealDelta : 0;
        if (_waitedSeconds > PatienceSeconds)
        {
            loadingTxt.Text = NoAnswer;
            hideUiLoadingAnim();
        }
        if (isTold && !EnterKey.Object.Active)
            hideUiLoadingAnim();
        Show(
            sdk_login_btn,
            !isWaiting
                && SecondsToRetry == NoRetry
                && !EnterKey.Object.Active
                && !updateGoBg.Active
                && !inputAccountBg.Active
        );
    }
}
