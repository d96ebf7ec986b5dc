namespace EmberWilds;

public partial class MainGame_1
{
    /// <summary>The questions, each asked twice.</summary>
    private const int DownloadQuestion = 1,
        DownloadQuestionAgain = 2,
        OtherLinkQuestion = 3,
        OtherLinkQuestionAgain = 4;

    public SceneObject twiceOkBg;

    public Label twiceOkTxt;

    public Button twiceOkBtn,
        twiceCancelBtn;

    /// <summary>Which question is open; 0 = none.</summary>
    public int cur_twice_ok_type;

    /// <param name="question">One of the questions above, such as <see cref="DownloadQuestion"/>.</param>
    public void openTwiceOk(int question)
    {
        twiceOkTxt.Text = question switch
        {
            DownloadQuestion => FirstQuestion(Registry.CloudDownloadsLeft),
            DownloadQuestionAgain => "请再次确认是否下载存档？"
                + (IsFree(saveDataArr[curDownloadIdx]) ? "\n（下载10级以下存档不消耗次数）" : ""),
            OtherLinkQuestion =>
                "是否更换其它连接并获取对应的游戏存档？（建议先在游戏设置中上传当前连接存档进行备份）",
            _ => twiceOkTxt.Text,
        };
        cur_twice_ok_type = question;
        OpenWindows.Add(closeTwiceOk);
        twiceOkBg.Active = true;
    }

    private static bool IsFree(BigDataObj copy) =>
        copy.level.ToWhole(otherwise: int.MaxValue) <= CloudSave.FreeDownloadLevel;

    public static string FirstQuestion(int left)
    {
        string text =
            left != 0
                ? "是否下载备份的游戏存档，该操作将覆盖本地存档，每周限制下载{0}次（剩余{1}次），是否继续？"
                : "是否下载备份的游戏存档，该操作将覆盖本地存档，每周限制下载{0}次（剩余0次），次数不足，无法下载";
        return LangUtil.getStr(text, Consts.const_max_download_data_count.ToString(), left.ToString())
            + "（每周一零点重置次数）";
    }

    public void twiceOkBtnClick(SceneObject? button)
    {
        int asked = cur_twice_ok_type;
        closeTwiceOk();
        if (asked == DownloadQuestion && Registry.CloudDownloadsLeft != 0)
            openTwiceOk(DownloadQuestionAgain);
        else if (asked == DownloadQuestion)
            downloadingTxt.Text = "本周下载次数不足，请等待下周1零点恢复次数。";
        else if (asked == DownloadQuestionAgain)
            Download();
        else if (asked == OtherLinkQuestion) // for scripts: the game never asks it, and does nothing after the second yes
            openTwiceOk(OtherLinkQuestionAgain);
    }

    public void twiceCancelBtnClick(SceneObject? button) => closeTwiceOk(button);

    public void closeTwiceOk(SceneObject? button = null)
    {
        cur_twice_ok_type = 0;
        twiceOkBg.Active = false;
        OpenWindows.Remove(closeTwiceOk);
    }

    // ---- ways to log in that only some builds have

    /// <summary>Whether the next tap on the button for a new login first asks the platform who plays.</summary>
    public bool isLoginSDK;
    public SceneObject? specialChannelPanel;
    public Button? btnQQLogin,
        btnWXLogin;

    public SceneObject inputAccountBg;

    public InputField inputAccountTxt;
    public Button inputAccountOkBtn;

    public Button test_high_btn;

    public Label input_alert_txt;

    /// <summary>Logs in once more to the account.</summary>
    public void sdk_login_btn_click(SceneObject? button)
    {
        Show(sdk_login_btn, isShown: false);
        LoginsLeft = MostRetries;
        if (isLoginSDK)
        {
            isLoginSDK = false;
            loadingTxt.Text = LoggingIn;
            VornSdk.Instance.ExecuteSDK("Login");
            // If the account wasn't known yet, the platform's answer starts the login.
            if (Registry.PlatformAccountId.Length == 0)
                return;
        }
        aLoginNow();
    }

    /// <summary>Does nothing. Scripts can replace it.</summary>
    public void OpenSpecialChannelLogin() { }

    public void openTestAccount()
    {
        inputAccountBg.Active = true;
        inputAccountOkBtn.OnClick(inputAccountOkBtnClick);
        inputAccountOkBtn.NeedsText(inputAccountTxt);
    }

    public void inputAccountOkBtnClick(SceneObject? button)
    {
        var typed = TypedAccount.Read(inputAccountTxt.Value);
        input_alert_txt.Text = typed.Fault;
        if (typed.Fault.Length > 0)
            return;
        typed.Use();
        test_high_btn.Text = "高级账号";
        inputAccountBg.Active = false;
        SendLogin();
    }

    public void test_high_btn_click(SceneObject? button)
    {
        Registry.StartsWithTestGear = true;
        Show(test_high_btn, isShown: false);
        enter_btn_click();
    }
}
