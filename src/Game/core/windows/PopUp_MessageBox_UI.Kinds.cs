/*
 * Sets up the box for each kind: Write shows the texts and buttons, then the callbacks and times
 * of that kind are stored for the click handlers and Update. The countdown kinds build on the OK
 * and Cancel box.
 */
namespace EmberWilds;

public partial class PopUp_MessageBox_UI
{
    public void OnOpenOkBox(MessageBoxInfo info)
    {
        Write(info, ok: true);
        _delOK = info.OnOKClickEvent;
    }

    public void OnOpenOKCancelBox(MessageBoxInfo info)
    {
        Write(info, ok: true, cancel: true);
        (_delOK, _delCancel) = (info.OnOKClickEvent, info.OnCancelClickEvent);
    }

    public void OnOpenWaitBox(MessageBoxInfo info)
    {
        Write(info);
        (_delWaitTimeOut, _waitTime, _delayTime) = (info.OnWaitTimeOutEvent, info.DuratonTime, info.DelayTime);
        // Has to follow Write, which turns the mask on; Tick_WaitBox turns it on again when the
        // delay is over.
        _mask.Active = _delayTime <= 0;
    }

    public void OnOpenOKCancelCountDownBox(MessageBoxInfo info)
    {
        OnOpenOKCancelBox(info);
        (_delCountDownOver, _countdownTime) = (info.OnCountDownOverEvent, info.DuratonTime);
        if (_countdownTime > 0)
            ShowSecondsLeft(info);
    }

    public void OnOpenOKCancelCountDownEnableBox(MessageBoxInfo info)
    {
        OnOpenOKCancelCountDownBox(info);
        // With 5 seconds OK is off until Tick_CountDownBox has counted down; with 0 that method
        // returns early and would never turn it on, so OK must work at once.
        _isEnable = info.DuratonTime <= 0;
    }

    public void OnOpenOKCancelDynamicBox(MessageBoxInfo info)
    {
        Write(info, ok: true, cancel: true, dynamic: true);
        (_delOK, _delCancel, _delDynamic) = (
            info.OnOKClickEvent,
            info.OnCancelClickEvent,
            info.OnDynamicClickEvent
        );
    }
}
