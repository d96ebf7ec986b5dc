/*
 * Opens message boxes by packing the caller's texts, times and callbacks into a MessageBoxInfo and
 * handing it to UIManager through Open. The type set here decides which buttons and timers
 * PopUp_MessageBox_UI sets up. Two windows are used: MessageBoxUI, the usual one, and
 * SecondMessageBox, for a box that must not replace the open one. Callbacks may be null.
 */
using static EmberWilds.MESSAGEBOX_TYPE;

namespace EmberWilds;

public static class MessageBoxController
{
    /// <summary>
    /// replacesOpenBox goes two ways: into the info and to Open, which picks the window by it. With
    /// closesBesideIt false the box shows no close button and ignores clicks beside it, which
    /// leaves the player the OK button.
    /// </summary>
    public static void OpenOKBox(
        string textMsg,
        string title,
        DelOnOKClick? onOk,
        string okBtnMsg,
        bool replacesOpenBox,
        bool closesBesideIt
    ) =>
        Open(
            new(
                TYPE_OK,
                textMsg,
                title,
                okBtnMsg,
                onOKClickEvent: onOk,
                replacesOpenBox: replacesOpenBox,
                isCanClickBgClose: closesBesideIt
            ),
            replacesOpenBox
        );

    /// <summary>
    /// The info keeps its default isCanClickBgClose of true: the player can also close the box
    /// beside the buttons, and then neither callback is called.
    /// </summary>
    public static void OpenOKCancelBox(
        string textMsg,
        string title,
        DelOnOKClick? onOk,
        DelOnCancelClick? onCancel,
        string okBtnMsg,
        string cancelBtnMsg,
        bool replacesOpenBox
    ) =>
        Open(
            new(
                TYPE_OKCANCEL,
                textMsg,
                title,
                okBtnMsg,
                cancelBtnMsg,
                onOKClickEvent: onOk,
                onCancelClickEvent: onCancel,
                replacesOpenBox: replacesOpenBox
            ),
            replacesOpenBox
        );

    /// <summary>Opens a box without buttons. The caller is told when the time is up, and has to close the box.</summary>
    public static void OpenWaitBox(
        string textMsg,
        string title,
        float duration,
        float secondsUntilDark,
        DelOnWaitTimeOut? onTimeOut
    ) =>
        Open(
            new(
                TYPE_WAIT,
                textMsg,
                title,
                durationSeconds: duration,
                secondsUntilDark: secondsUntilDark,
                onWaitTimeOutEvent: onTimeOut
            )
        );

    /// <summary>
    /// OK and Cancel work while the time runs, and the seconds left stand on the OK button. At the
    /// end delOnCountDownOver is called but the box stays open, so that callback has to close it if
    /// it should go. A countdown of 0 or less never starts, and the callback isn't called.
    /// </summary>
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
                durationSeconds: countdown,
                onOKClickEvent: delOnOkClick,
                onCancelClickEvent: delOnCancelClick,
                onCountDownOverEvent: delOnCountDownOver
            )
        );

    /// <summary>Opens a box whose OK button works only once the time is up.</summary>
    public static void OpenOKCancelCountDownEnableBox(
        string textMsg,
        string title,
        float countdown,
        DelOnOKClick? onOk,
        DelOnCancelClick? onCancel,
        DelOnCountDownOver? onCountedDown,
        string okBtnMsg,
        string cancelBtnMsg
    ) =>
        Open(
            new(
                TYPE_OKCANCELCOUNTDOWNENABLE,
                textMsg,
                title,
                okBtnMsg,
                cancelBtnMsg,
                durationSeconds: countdown,
                onOKClickEvent: onOk,
                onCancelClickEvent: onCancel,
                onCountDownOverEvent: onCountedDown
            )
        );

    /// <summary>Opens a box with a third button.</summary>
    public static void OpenOKCancelDynamicBox(
        string textMsg,
        string title,
        DelOnDynamicClick? onThirdKey,
        string dynamicMsg,
        DelOnOKClick? onOk,
        DelOnCancelClick? onCancel,
        string okBtnMsg,
        string cancelBtnMsg
    ) =>
        Open(
            new(
                TYPE_OKCANCELDYNAMIC,
                textMsg,
                title,
                okBtnMsg,
                cancelBtnMsg,
                dynamicMsg,
                onOKClickEvent: onOk,
                onCancelClickEvent: onCancel,
                onDynamicClickEvent: onThirdKey
            )
        );

    /// <summary>
    /// Reaches MessageBoxUI only; a box opened with replacesOpenBox false is in the other window.
    /// </summary>
    public static void CloseMessageBox() => UIManager.CloseUI(UIInfoData.MessageBoxUI);

    public static UIInfoData getMessageBoxUIInfo(bool replacesOpenBox) =>
        replacesOpenBox ? UIInfoData.MessageBoxUI : UIInfoData.SecondMessageBox;

    private static void Open(MessageBoxInfo info, bool replacesOpenBox = true) =>
        UIManager.ShowUI(getMessageBoxUIInfo(replacesOpenBox), info);
}
