/*
 * Shows the progress text, login label, version and error panel of the start screen. Awake hides
 * the panels and wires the buttons; afterwards other code can reach the screen through Instance
 * and call the Show methods. ShowErrorInfo sets a message together with the action behind its OK
 * button, and Accept uses that action up, so at most one message waits at a time.
 */
namespace EmberWilds;

/// <summary>The screen that is shown while the game starts.</summary>
public partial class V_CheckResourceUpdate : Component
{
    public static V_CheckResourceUpdate? Instance;

    public static readonly string CheckResourceLang = "正在检查资源…",
        RestartAppLang = "请重新启动游戏",
        DownResourceLang = "正在下载游戏更新内容，请稍候…{0}%",
        NetworErrorkLang = "通信失败，请确保网络通畅",
        PermissionRemind = "为了下载及存储游戏数据，需要存储权限",
        Connecting = "正在连接…";

    internal const string SaveIsNewer = "存档来自更新版本的游戏，请更新游戏后再进入",
        ServerHasOtherKeys =
            "这台服务器的钥匙和你的不一样。请向房主要来server-keys.txt，放进存档文件夹后重启游戏：\n",
        Distrusted = "这台电脑不信任服务器的证书，请联系房主",
        NoRoom = "更新内容无法写入，请检查磁盘空间后重试",
        DamagedPatch = "更新内容校验失败，请稍后重试",
        BadScripts = "更新内容有误，点击确定恢复初始版本",
        NoScriptsLeft = "脚本加载失败，点击确定直接进入游戏",
        SlowScripts = "更新内容仍在准备，请稍候…\n点击确定不再等待，本次以初始版本进入";

    /// <param name="machineTime">The machine's time.</param>
    internal static string OutOfDate(DateTime machineTime) =>
        $"这台电脑的时间是{machineTime:yyyy年M月d日 HH:mm}。\n若不对，请校准后重试；若没错，请告诉房主：服务器的证书已失效";

    public SceneObject loadLine,
        objErrorPanel,
        specialChannelPanel,
        // the background for the progress of a large file that a store delivers apart from the game
        obbDownBg;
    public Label lblEnter,
        lblLoadInfo,
        lblErrorInfo,
        lblVersionInfo,
        lblIdInfo;
    public Button btnOK,
        btnHelp,
        btnQQLogin,
        btnWXLogin;

    /// <summary>
    /// Runs once when OK is pressed; with null, OK just closes the panel.
    /// </summary>
    public Action? actionOK;

    protected override void Awake()
    {
        Instance = this;
        objErrorPanel.Active = obbDownBg.Active = false;
        lblIdInfo.Text = "";
        btnOK.OnClick(_ => Accept());
        btnHelp.OnClick(_ =>
        {
            VornSdk.Instance.ExecuteSDK("Helper");
            lblIdInfo.Text = "ID:" + Registry.PlatformAccountId;
        });
        lblEnter.OnClick(_ =>
        {
            // The label goes away before the login starts, so it can't be pressed again meanwhile.
            ShowEnter(asksForLogin: false);
            VornSdk.Instance.ExecuteSDK("Login");
        });
    }

    protected override void OnDestroy()
    {
        // Another screen may have taken Instance over already, and its reference must survive the
        // end of this one.
        if (Instance == this)
            Instance = null;
    }

    private void Accept()
    {
        var next = actionOK;
        // The action is cleared and the panel hidden before the call, because the action may
        // itself call ShowErrorInfo. Done afterwards, this would wipe out the new message and its
        // action.
        actionOK = null;
        objErrorPanel.Active = false;
        next?.Invoke();
    }

    public void ShowEnter(bool asksForLogin)
    {
        lblEnter.Object.Active = asksForLogin;
        loadLine.Active = !asksForLogin;
    }

    public void ShowLoadInfo(string info) => lblLoadInfo.Text = info;

    /// <summary>
    /// Literal braces in the format must be doubled; the overload with a single string shows its
    /// text as it is.
    /// </summary>
    public void ShowLoadInfo(string format, params object[] args) => ShowLoadInfo(string.Format(format, args));

    /// <summary>
    /// leftOut is removed before formatting, so the same text inside args stays. It must not be
    /// empty, or Replace throws. Without "%", the format "{0}%" shows "1.0MB/2.0MB" unchanged.
    /// </summary>
    public void ShowLoadSubInfo(string format, string leftOut, params object[] args) =>
        ShowLoadInfo(format.Replace(leftOut, ""), args);

    public void ShowLoadAddInfo(string format, string added, params object[] args) =>
        ShowLoadInfo(format + added, args);

    /// <summary>
    /// Replaces a message that is still open, whose action is then dropped without being run.
    /// </summary>
    public void ShowErrorInfo(string info, Action? action)
    {
        actionOK = action;
        lblErrorInfo.Text = info;
        objErrorPanel.Active = true;
    }

    public void HideErrorInfo() => objErrorPanel.Active = false;

    public void ShowVersionInfo(string version) => lblVersionInfo.Text = "v" + version;

    public void ShowObbDownBg() => obbDownBg.Active = true;

    /// <summary>Does nothing. Scripts can replace it.</summary>
    public void OpenSpecialChannelLogin() { }
}
