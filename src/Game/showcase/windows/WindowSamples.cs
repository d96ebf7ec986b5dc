namespace EmberWilds.Showcase;

/// <summary>Opens windows for a look at them, as the game does and with something to show.</summary>
public static class WindowSamples
{
    private static readonly Dictionary<string, Action> Samples = new()
    {
        ["message_box"] = () =>
            MessageBoxController.OpenOKCancelBox(
                "要把这一页交给末班乘客吗？",
                "",
                null,
                null,
                "交给他",
                "再想想",
                true
            ),
        ["message_box_one"] = () =>
            MessageBoxController.OpenOKBox("仓库满了，先腾出三格再来。", "", null, "知道了", true, false),
        ["message_box_three"] = () =>
            MessageBoxController.OpenOKCancelDynamicBox(
                "大门还有九秒关上，里面的人怎么办？",
                "",
                null,
                "喊一声",
                null,
                null,
                "等他们",
                "关门"
            ),
        ["message_box_count"] = () =>
            MessageBoxController.OpenOKCancelCountDownEnableBox(
                "解散公会之后，所有人都会离开，仓库也会清空。",
                "",
                9.5f,
                null,
                null,
                null,
                "解散",
                "取消"
            ),
        ["message_box_long"] = () =>
            MessageBoxController.OpenOKBox(
                "这台机器上的存档比服务器上的旧。\n下载之后，这里的等级、装备、仓库和避难所都会换成服务器上的那一份，换过就找不回来了。\n拿不准的话，先上传一份再说。",
                "",
                null,
                "知道了",
                true,
                false
            ),
        ["message_box_wait"] = () => MessageBoxController.OpenWaitBox("正在翻找旧存档……", "", 10, 0, null),
        ["message"] = () => V_Gameing_Message.Show("把副会长的位置让给葛蕾吗？", null, null, "让给她", ""),
        ["advert"] = () => World.Current.Interface.Layouts.Owner<UI_AD_SHOW_TMP>().showAdNow(_ => { }, false),
        ["network"] = () => UIManager.ShowUI(PopUp_NetworkRequest_UI.UIInfo()),
        ["rename"] = () => UIManager.ShowUI(PopUp_ChangeName_UI.UIInfo()),
    };

    /// <summary>All windows that can be looked at: those with a layout, and some once more with other content.</summary>
    public static IEnumerable<string> Names => World.Current.Interface.Layouts.Windows.Union(Samples.Keys);

    /// <summary>A window without a sample shows what its owner shows at first.</summary>
    public static void Open(string name)
    {
        if (Samples.TryGetValue(name, out var open))
            open();
        else
            World.Current.Interface.Open(name);
    }
}
