namespace EmberWilds;

// A login that fails is tried again
public partial class MainGame_1
{
    private const int MostRetries = 5;
    private const float RetrySeconds = 5,
        NoRetry = -99;

    /// <summary>Account logins that will still be tried.</summary>
    public int isTryGuestLogin = MostRetries;

    /// <inheritdoc cref="isTryGuestLogin"/>
    public ref int LoginsLeft => ref isTryGuestLogin;

    /// <summary>Seconds until the next one; <see cref="NoRetry"/> = none is due.</summary>
    public float checkLoginFaildTimes = NoRetry;

    /// <inheritdoc cref="checkLoginFaildTimes"/>
    public ref float SecondsToRetry => ref checkLoginFaildTimes;

    /// <summary>Each frame: logs in again once the wait after a failure is over.</summary>
    private void RetryLogin()
    {
        if (SecondsToRetry == NoRetry || (SecondsToRetry -= Clock.RealDelta) > 0)
            return;
        SecondsToRetry = NoRetry;
        aLoginNow();
    }

    /// <summary>Real seconds after which nobody believes any more that an answer comes.</summary>
    private const float PatienceSeconds = 20;
    private float _waitedSeconds;

    /// <summary>Some refusals only write their text, or nothing at all. Whatever has stopped the player: the veil goes, and a key begins anew.</summary>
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
                // he has to fetch a new version himself
                && !updateGoBg.Active
                && !inputAccountBg.Active
        );
    }
}
