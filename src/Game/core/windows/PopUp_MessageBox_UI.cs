namespace EmberWilds;

/// <summary>The message box: a text, up to three buttons, and a time that runs out.</summary>
public partial class PopUp_MessageBox_UI : UIBase
{
    private static UIInfoData? uiInfo;

    public Label ContextText,
        OkBtnText,
        CancelBtnText,
        DynamicBtnText;
    public Button OKBtn,
        CancelBtn,
        DynamicBtn,
        CloseBtn;

    public QuestionSubject subject;

    /// <summary>The box itself.</summary>
    public SceneObject box;

    /// <summary>What lies behind it and can be touched.</summary>
    public SceneObject _mask;

    /// <summary>Shown while there is nothing to press.</summary>
    public SceneObject waiting;

    /// <summary>Keeps a single button from filling the whole row.</summary>
    public SceneObject[] beside;

    private DelOnOKClick? _delOK;
    private DelOnCancelClick? _delCancel;
    private DelOnCountDownOver? _delCountDownOver;
    private DelOnDynamicClick? _delDynamic;
    private DelOnWaitTimeOut? _delWaitTimeOut;
    private MessageBoxInfo? _messageBoxInfo;

    /// <summary>The OK button answers.</summary>
    private bool _isEnable
    {
        get => OKBtn.Usable;
        set => OKBtn.Usable = value;
    }

    public static UIInfoData UIInfo() => uiInfo ??= UIInfoData.For<PopUp_MessageBox_UI>();

    protected override void Awake()
    {
        base.Awake();
        infoData = UIInfoData.MessageBoxUI;
        (OKBtn.Caption, CancelBtn.Caption, DynamicBtn.Caption) = (OkBtnText, CancelBtnText, DynamicBtnText);
        CleanInfo();
        OKBtn.OnClick(OnOKBtnClick);
        CancelBtn.OnClick(OnCancelBtnClick);
        DynamicBtn.OnClick(OnDynamicBtnClick);
        CloseBtn.OnClick(OnCloseBtnClick);
        _mask.OnClick(OnCloseBtnClick);
    }

    public void CleanInfo()
    {
        (_delOK, _delCancel, _delCountDownOver, _delDynamic, _delWaitTimeOut, _messageBoxInfo) = (
            null,
            null,
            null,
            null,
            null,
            null
        );
        (_countdownTime, _oneSecondTime, _waitTime, _delayTime) = (0, 0, 0, -1);
        _isEnable = true;
        ContextText.Text = OkBtnText.Text = CancelBtnText.Text = DynamicBtnText.Text = "";
    }

    public override void ShowUI(object?[] arguments)
    {
        CleanInfo();
        base.ShowUI(arguments);
        if (arguments is not [MessageBoxInfo info, ..])
            return;
        _messageBoxInfo = info;
        switch (info.MessageType)
        {
            case MESSAGEBOX_TYPE.TYPE_OK:
                OnOpenOkBox(info);
                break;
            case MESSAGEBOX_TYPE.TYPE_OKCANCEL:
                OnOpenOKCancelBox(info);
                break;
            case MESSAGEBOX_TYPE.TYPE_WAIT:
                OnOpenWaitBox(info);
                break;
            case MESSAGEBOX_TYPE.TYPE_OKCANCELCOUNTDOWN:
                OnOpenOKCancelCountDownBox(info);
                break;
            case MESSAGEBOX_TYPE.TYPE_OKCANCELCOUNTDOWNENABLE:
                OnOpenOKCancelCountDownEnableBox(info);
                break;
            case MESSAGEBOX_TYPE.TYPE_OKCANCELDYNAMIC:
                OnOpenOKCancelDynamicBox(info);
                break;
        }
        Util.PopUp(box);
    }

    // ---- the kinds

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

    private void Write(MessageBoxInfo info, bool ok = false, bool cancel = false, bool dynamic = false)
    {
        _mask.Active = true;
        CloseBtn.Object.Active = info.isCanClickBgClose;
        (OKBtn.Object.Active, CancelBtn.Object.Active, DynamicBtn.Object.Active) = (ok, cancel, dynamic);
        waiting.Active = !ok;
        foreach (var space in beside)
            space.Active = ok && !cancel;
        subject.Show(info.DuratonTime > 0 ? QuestionSubject.Time : QuestionSubject.Notice);
        ContextText.Text = LangUtil.getStr(info.TextMsg);
        if (ok)
            OkBtnText.Text = LangUtil.getStr(info.OKBtnMsg);
        if (cancel)
            CancelBtnText.Text = LangUtil.getStr(info.CancelBtnMsg);
        if (dynamic)
            DynamicBtnText.Text = LangUtil.getStr(info.DynamicBtnMsg);
    }

    // ---- answers

    public void OnOKBtnClick(SceneObject? button = null)
    {
        if (!_isEnable)
            return;
        var answer = _delOK;
        OnMessageBoxCloaseClick(button);
        answer?.Invoke();
    }

    public void OnCancelBtnClick(SceneObject? button)
    {
        var answer = _delCancel;
        OnMessageBoxCloaseClick(button);
        answer?.Invoke();
    }

    public void OnDynamicBtnClick(SceneObject? button)
    {
        _delDynamic?.Invoke();
        OnMessageBoxCloaseClick(button);
    }

    public void OnCloseBtnClick(SceneObject? button)
    {
        if (_messageBoxInfo is { isCanClickBgClose: true })
            OnMessageBoxCloaseClick(button);
    }

    public void OnMessageBoxCloaseClick(SceneObject? button) => UIManager.CloseUI(infoData);
}
