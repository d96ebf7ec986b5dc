/*
 * Shows one message box at a time in its window: ShowUI clears what the last box left, stores the
 * MessageBoxInfo and lets the method for its type fill in texts, buttons, callbacks and times.
 * From then on Update runs the times and the click handlers answer, both through the same private
 * fields. A box sets only the fields its kind needs, so CleanInfo has to run before each one.
 */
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

    public SceneObject box;

    public SceneObject _mask;

    public SceneObject waiting;

    /// <summary>Empty places beside a single button, which keep it from filling the whole row.</summary>
    public SceneObject[] beside;

    private DelOnOKClick? _delOK;
    private DelOnCancelClick? _delCancel;
    private DelOnCountDownOver? _delCountDownOver;
    private DelOnDynamicClick? _delDynamic;
    private DelOnWaitTimeOut? _delWaitTimeOut;
    private MessageBoxInfo? _messageBoxInfo;

    /// <summary>
    /// Kept in the OK button itself, so the button's state and the check in OnOKBtnClick can't
    /// differ.
    /// </summary>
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

    /// <summary>
    /// A field left over would call an earlier box's callback or go on with its time. OK is made
    /// usable again because a box may have been closed during a countdown that blocked it.
    /// </summary>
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
        // Without a MessageBoxInfo as the first argument the box stays cleared, with no text and
        // no callbacks.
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

    /// <summary>
    /// Also resets what an earlier box may have changed, such as a mask that a wait box left off. A
    /// box without OK shows the waiting sign instead.
    /// </summary>
    private void Write(MessageBoxInfo info, bool ok = false, bool cancel = false, bool dynamic = false)
    {
        _mask.Active = true;
        CloseBtn.Object.Active = info.isCanClickBgClose;
        (OKBtn.Object.Active, CancelBtn.Object.Active, DynamicBtn.Object.Active) = (ok, cancel, dynamic);
        waiting.Active = !ok;
        // The places are needed beside a lone OK button; with Cancel in the row they are hidden.
        foreach (var space in beside)
            space.Active = ok && !cancel;
        // A countdown of 10 shows Time; the default of -1, which kinds without a time keep, shows
        // Notice.
        subject.Show(info.DuratonTime > 0 ? QuestionSubject.Time : QuestionSubject.Notice);
        ContextText.Text = LangUtil.getStr(info.TextMsg);
        if (ok)
            OkBtnText.Text = LangUtil.getStr(info.OKBtnMsg);
        if (cancel)
            CancelBtnText.Text = LangUtil.getStr(info.CancelBtnMsg);
        if (dynamic)
            DynamicBtnText.Text = LangUtil.getStr(info.DynamicBtnMsg);
    }
}
