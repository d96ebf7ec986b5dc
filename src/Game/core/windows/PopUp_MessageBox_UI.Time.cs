namespace EmberWilds;

public partial class PopUp_MessageBox_UI
{
    /// <summary>
    /// In seconds, in this order: what is left of the countdown, the time since its last tick, what is left of the wait,
    /// and the time until the screen darkens.
    /// </summary>
    private float _countdownTime,
        _oneSecondTime,
        _waitTime,
        _delayTime = -1;

    protected override void Update()
    {
        Tick_CountDownBox();
        Tick_WaitBox();
    }

    public void Tick_CountDownBox()
    {
        if (_countdownTime <= 0 || _messageBoxInfo is not { } info)
            return;
        _oneSecondTime += Clock.RealDelta;
        if (_oneSecondTime < 1)
            return;
        _countdownTime -= _oneSecondTime;
        _oneSecondTime = 0;
        if (_countdownTime > 0)
        {
            ShowSecondsLeft(info);
            return;
        }
        _countdownTime = 0;
        OkBtnText.Text = LangUtil.getStr(info.OKBtnMsg);
        _isEnable = true;
        _delCountDownOver?.Invoke();
    }

    private void ShowSecondsLeft(MessageBoxInfo info) =>
        OkBtnText.Text = $"{LangUtil.getStr(info.OKBtnMsg)}({(int)_countdownTime})s";

    private void Tick_WaitBox()
    {
        if (_delayTime > 0 && (_delayTime -= Clock.RealDelta) <= 0)
            _mask.Active = true;
        if (_waitTime > 0 && (_waitTime -= Clock.RealDelta) <= 0)
            _delWaitTimeOut?.Invoke();
    }
}
