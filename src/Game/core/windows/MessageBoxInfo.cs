namespace EmberWilds;

public enum MESSAGEBOX_TYPE
{
    TYPE_INVALID = -1,
    TYPE_OK,
    TYPE_OKCANCEL,
    TYPE_WAIT,
    TYPE_OKCANCELCOUNTDOWN,

    TYPE_OKCANCELCOUNTDOWNENABLE,

    TYPE_OKCANCELDYNAMIC,
    TYPE_MAX,
}

public delegate void DelOnOKClick();
public delegate void DelOnCancelClick();
public delegate void DelOnCountDownOver();
public delegate void DelOnDynamicClick();
public delegate void DelOnWaitTimeOut();

public class MessageBoxInfo(
    MESSAGEBOX_TYPE messageType,
    string textMsg,
    string titleMsg,
    string okBtnMsg = "",
    string cancelBtnMsg = "",
    string dynamicBtnMsg = "",
    float durationSeconds = -1,
    float secondsUntilDark = -1,
    DelOnOKClick? onOKClickEvent = null,
    DelOnCancelClick? onCancelClickEvent = null,
    DelOnCountDownOver? onCountDownOverEvent = null,
    DelOnDynamicClick? onDynamicClickEvent = null,
    DelOnWaitTimeOut? onWaitTimeOutEvent = null,
    bool replacesOpenBox = false,
    bool isCanClickBgClose = true
)
{
    public MESSAGEBOX_TYPE MessageType = messageType;
    public string TextMsg = textMsg,
        TitleMsg = titleMsg, // for scripts: no box shows it
        OKBtnMsg = okBtnMsg,
        CancelBtnMsg = cancelBtnMsg;

    public string DynamicBtnMsg = dynamicBtnMsg;

    /// <summary>Seconds of the countdown or of the wait; -1 = none.</summary>
    public float DuratonTime = durationSeconds;

    /// <summary>Seconds before the screen darkens behind a waiting box; -1 = it is dark from the start.</summary>
    public float DelayTime = secondsUntilDark;

    public DelOnOKClick? OnOKClickEvent = onOKClickEvent;
    public DelOnCancelClick? OnCancelClickEvent = onCancelClickEvent;
    public DelOnCountDownOver? OnCountDownOverEvent = onCountDownOverEvent;

    public DelOnDynamicClick? OnDynamicClickEvent = onDynamicClickEvent;

    public DelOnWaitTimeOut? OnWaitTimeOutEvent = onWaitTimeOutEvent;

    /// <summary>Whether the box replaces the open box; otherwise it stands in front of that box.</summary>
    public bool isAddToControl = replacesOpenBox;

    public bool isCanClickBgClose = isCanClickBgClose;
}
