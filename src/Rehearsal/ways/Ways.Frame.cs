/*
 * Lists the routes to boxes and small windows that can appear over the game. Most are opened
 * straight from code through Step.Call, with no keys pressed on the way. Routes with the same
 * layout are told apart by Page. CloseKey names the button that shuts a box, and ClosingIsntTried
 * marks the windows where no closing is attempted.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// The boxes get null for their answer callbacks, so a rehearsal can press their buttons
    /// without starting the deed that the text speaks of. Where replacesOpenBox is passed, it is
    /// true, so a box left open by an earlier route doesn't keep the new one from its place.
    /// </summary>
    private static Way[] Frame =>
        [
            new(
                "message_box",
                Step.Call(() =>
                    MessageBoxController.OpenOKCancelBox(
                        "要把这一页交给末班乘客吗？",
                        title: "",
                        onOk: null,
                        onCancel: null,
                        okBtnMsg: "交给他",
                        cancelBtnMsg: "再想想",
                        replacesOpenBox: true
                    )
                )
            ),
            new(
                "message_box",
                Step.Call(() =>
                    MessageBoxController.OpenOKBox(
                        "仓库满了，先腾出三格再来。",
                        title: "",
                        onOk: null,
                        okBtnMsg: "知道了",
                        replacesOpenBox: true,
                        closesBesideIt: false
                    )
                )
            )
            {
                // The box is opened with closesBesideIt set to false, so the route names the
                // button that closes it.
                Page = "one",
                CloseKey = "OKBtn",
            },
            new("message_box", Step.Call(TellAtLength)) { Page = "long", CloseKey = "OKBtn" },
            new("message_box", Step.Call(AskWithThreeKeys)) { Page = "three", CloseKey = "CancelBtn" },
            new("message_box", Step.Call(AskWithCountdown)) { Page = "count", CloseKey = "CancelBtn" },
            new(
                "message_box",
                Step.Call(() =>
                    MessageBoxController.OpenWaitBox(
                        "正在翻找旧存档……",
                        title: "",
                        duration: 10,
                        secondsUntilDark: 0,
                        onTimeOut: null
                    )
                )
            )
            {
                // The box is given a duration of ten seconds and no captions for buttons, so there
                // is no key to name for closing it.
                Page = "wait",
                ClosingIsntTried = true,
            },
            new(
                "message",
                Step.Call(() =>
                    V_Gameing_Message.Show(
                        "把领袖的位置让给葛蕾吗？",
                        onOk: null,
                        onCancel: null,
                        okCaption: "让给她"
                    )
                )
            )
            {
                // This window names its buttons differently from the message boxes, so CancelBtn
                // would not do here.
                CloseKey = "btn_cancel",
            },
            new(
                "advert",
                Step.Call(() =>
                    World
                        .Current.Interface.Layouts.Owner<UI_AD_SHOW_TMP>()
                        .showAdNow(_ => { }, movesHudAside: false)
                )
            )
            {
                // The advert gets a callback that ignores its result, so no reward follows from
                // showing it here.
                ClosingIsntTried = true,
            },
            new("network", Step.Call(() => UIManager.ShowUI(PopUp_NetworkRequest_UI.UIInfo())))
            {
                ClosingIsntTried = true,
            },
            new("rename", Step.Call(() => UIManager.ShowUI(PopUp_ChangeName_UI.UIInfo()))),
        ];

    /// <summary>
    /// Tries the box with a long text. The two line breaks split it into three paragraphs, so it
    /// tests both the wrapping of lines and the height.
    /// </summary>
    private static void TellAtLength()
    {
        const string Text =
            "这台机器上的存档比服务器上的旧。\n下载之后，这里的等级、装备、仓库和避难所都会换成服务器上的那一份，换过就找不回来了。\n拿不准的话，先上传一份再说。";
        MessageBoxController.OpenOKBox(
            Text,
            title: "",
            onOk: null,
            okBtnMsg: "知道了",
            replacesOpenBox: true,
            closesBesideIt: false
        );
    }

    /// <summary>
    /// The third key has its own caption, dynamicMsg, and its own callback beside those for OK and
    /// cancel. The route closes the box with CancelBtn.
    /// </summary>
    private static void AskWithThreeKeys() =>
        MessageBoxController.OpenOKCancelDynamicBox(
            "大门还有九秒关上，里面的人怎么办？",
            title: "",
            onThirdKey: null,
            dynamicMsg: "喊一声",
            onOk: null,
            onCancel: null,
            okBtnMsg: "等他们",
            cancelBtnMsg: "关门"
        );

    /// <summary>
    /// The countdown concerns the OK key, which is why the route closes the box with CancelBtn and
    /// needn't wait for 9.5 seconds to pass.
    /// </summary>
    private static void AskWithCountdown() =>
        MessageBoxController.OpenOKCancelCountDownEnableBox(
            "解散联盟之后，所有人都会离开，仓库也会清空。",
            title: "",
            countdown: 9.5f,
            onOk: null,
            onCancel: null,
            onCountedDown: null,
            okBtnMsg: "解散",
            cancelBtnMsg: "取消"
        );
}
