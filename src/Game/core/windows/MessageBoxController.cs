using static EmberWilds.MESSAGEBOX_TYPE;

namespace EmberWilds;

/// <summary>Opens message boxes. Scripts ask the player through it.</summary>
public static class MessageBoxController
{
    public static void OpenOKBox(
        string textMsg,
        string titleMsg,
        DelOnOKClick? delOnOkClick,
        string okBtnMsg,
        bool isAddUIControl,
        bool isCanClickBgClose
    ) =>
        Open(
            new(
                TYPE_OK,
                textMsg,
                titleMsg,
                okBtnMsg,
                onOKClickEvent: delOnOkClick,
                isAddToControl: isAddUIControl,
                isCanClickBgClose: isCanClickBgClose
            ),
            isAddUIControl
        );

    public static void OpenOKCancelBox(
        string textMsg,
        string titleMsg,
        DelOnOKClick? delOnOkClick,
        DelOnCancelClick? delOnCancelClick,
        string okBtnMsg,
        string cancelBtnMsg,
        bool isAddUIControl
    ) =>
        Open(
            new(
                TYPE_OKCANCEL,
                textMsg,
                titleMsg,
                okBtnMsg,
                cancelBtnMsg,
                onOKClickEvent: delOnOkClick,
                onCancelClickEvent: delOnCancelClick,
                isAddToControl: isAddUIControl
            ),
            isAddUIControl
        );

    public static void OpenWaitBox(
        string textMsg,
        string titleMsg,
        float duration,
        float delay,
        DelOnWaitTimeOut? delOnWaitTimeOut
    ) =>
        Open(
            new(
                TYPE_WAIT,
                textMsg,
                titleMsg,
                duratonTime: duration,
                delayTime: delay,
                onWaitTimeOutEvent: delOnWaitTimeOut
            )
        );

    public static void OpenOKCancelCountDownBox(
        string textMsg,
        string titleMsg,
        float countdown,
        DelOnOKClick? delOnOkClick,
        DelOnCancelClick? delOnCancelClick,
        DelOnCountDownOver? delOnCountDownOver,
        string okBtnMsg,
        string cancelBtnMsg
    ) =>
        Open(
            new(
                TYPE_OKCANCELCOUNTDOWN,
                textMsg,
                titleMsg,
                okBtnMsg,
                cancelBtnMsg,
                duratonTime: countdown,
                onOKClickEvent: delOnOkClick,
                onCancelClickEvent: delOnCancelClick,
                onCountDownOverEvent: delOnCountDownOver
            )
        );

    /// <summary>OK answers only once the time is up.</summary>
    public static void OpenOKCancelCountDownEnableBox(
        string textMsg,
        string titleMsg,
        float countdown,
        DelOnOKClick? delOnOkClick,
        DelOnCancelClick? delOnCancelClick,
        DelOnCountDownOver? delOnCountDownOver,
        string okBtnMsg,
        string cancelBtnMsg
    ) =>
        Open(
            new(
                TYPE_OKCANCELCOUNTDOWNENABLE,
                textMsg,
                titleMsg,
                okBtnMsg,
                cancelBtnMsg,
                duratonTime: countdown,
                onOKClickEvent: delOnOkClick,
                onCancelClickEvent: delOnCancelClick,
                onCountDownOverEvent: delOnCountDownOver
            )
        );

    public static void OpenOKCancelDynamicBox(
        string textMsg,
        string titleMsg,
        DelOnDynamicClick? delOnDynamicClick,
        string dynamicMsg,
        DelOnOKClick? delOnOkClick,
        DelOnCancelClick? delOnCancelClick,
        string okBtnMsg,
        string cancelBtnMsg
    ) =>
        Open(
            new(
                TYPE_OKCANCELDYNAMIC,
                textMsg,
                titleMsg,
                okBtnMsg,
                cancelBtnMsg,
                dynamicMsg,
                onOKClickEvent: delOnOkClick,
                onCancelClickEvent: delOnCancelClick,
                onDynamicClickEvent: delOnDynamicClick
            )
        );

    /// <summary>Closes the first box; one that was opened beside it stays.</summary>
    public static void CloseMessageBox() => UIManager.CloseUI(UIInfoData.MessageBoxUI);

    public static UIInfoData getMessageBoxUIInfo(bool isAdd) =>
        isAdd ? UIInfoData.MessageBoxUI : UIInfoData.MessageBoxNOC;

    private static void Open(MessageBoxInfo info, bool isFirst = true) =>
        UIManager.ShowUI(getMessageBoxUIInfo(isFirst), info);
}
