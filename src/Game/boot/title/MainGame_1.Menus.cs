/*
 * Runs the title's menu with its legal pages, the account keys and the age notice.
 * ui_pause_btn_click fills the menu anew at each opening and registers uiPauseCloseBtnClick with
 * OpenWindows, which goToNextScene empties before the title is left; closing takes it off again.
 * The keys for the legal pages all go through ShowPage, which writes its outcome to saveTipTxt,
 * while the age notice opens first and gets its text when the answer comes.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    private const float PaleAlpha = 0.35f;

    public SceneObject uiPauseMain;

    public SceneObject age_16_msg_main;
    public Button uiPauseCloseBtn;

    public Button uiPauseSdkBtn;

    public Button uiPauseSaveBtn;

    public Button uiPausePrivacyBtn,
        uiPauseLicenseBtn,
        uiPausePrivacyCollectionBtn,
        uiPauseThirdpartyCollectionBtn,
        uiPauseChildPrivacyBtn;

    [Count(5)]
    public Image[] legalPapers;
    public Button age_16_msg_btn,
        age_16_msg_close_btn;

    public Button brenmar_data_move_btn;

    public Label userSdkIdTxt;

    public Label legalNote,
        age_16_msg_txt;

    public Label saveTipTxt;

    /// <summary>
    /// The ID part is left out while UserId is empty.
    /// </summary>
    public static string IdLine =>
        $"v{Build_Set.client_version_float} {Registry.ChannelNumber}_{Registry.PlatformAccountId}"
        + (Registry.UserId == "" ? "" : $" ID:{Registry.UserId}");

    public void ui_pause_btn_click(SceneObject? button)
    {
        userSdkIdTxt.Text = IdLine;
        bool areShown = LegalKeys.Offer(
            legalNote,
            uiPausePrivacyBtn,
            uiPauseLicenseBtn,
            uiPausePrivacyCollectionBtn,
            uiPauseThirdpartyCollectionBtn,
            uiPauseChildPrivacyBtn
        );
        // The papers turn pale when LegalKeys.Offer returns false.
        foreach (var paper in legalPapers)
            paper.Alpha = areShown ? 1 : PaleAlpha;
        uiPauseMain.Active = true;
        // Clears what ShowPage wrote when the menu was last open.
        saveTipTxt.Text = "";
        OpenWindows.Add(uiPauseCloseBtnClick);
    }

    /// <summary>
    /// The button is optional because openLoginBtn closes the menu without a tap.
    /// </summary>
    public void uiPauseCloseBtnClick(SceneObject? button = null)
    {
        uiPauseMain.Active = false;
        OpenWindows.Remove(uiPauseCloseBtnClick);
    }

    public void uiPauseSdkBtnClick(SceneObject? button)
    {
        // Takes away the reminder that enter_btn_click may have shown.
        Show(MustDownloadTip, isShown: false);
        VornSdk.Instance.ExecuteSDK("AccountCenter");
    }

    public void uiPausePrivacyBtnClick(SceneObject? button) => ShowPage("yszc.html");

    public void uiPauseLicenseBtnClick(SceneObject? button) => ShowPage("yhxy.html");

    public void uiPausePrivacyCollectionBtnClick(SceneObject? button) => ShowPage("grxx.html");

    public void uiPauseThirdpartyCollectionBtnClick(SceneObject? button) => ShowPage("sdkxx.html");

    public void uiPauseChildPrivacyBtnClick(SceneObject? button) => ShowPage("etbh.html");

    private void ShowPage(string page)
    {
        string address = Deployment.LegalPages + page;
        // An address that WebPage.IsSafe refuses is neither shown nor opened.
        if (!WebPage.IsSafe(address))
        {
            saveTipTxt.Text = "页面暂未开放";
            return;
        }
        saveTipTxt.Text = "请在浏览器中查看\n" + address; // the browser may open behind the game, or not at all
        VornSdk.Instance.ExecuteSDK("ShowURL", address);
    }

    public void ke_fu_btn_click(SceneObject? button) => VornSdk.Instance.ExecuteSDK("Helper");

    public void brenmar_data_move_btn_click(SceneObject? button) => WebPage.Open(Deployment.DataMovePage);

    public void age_16_msg_btn_click(SceneObject? button)
    {
        age_16_msg_main.Active = true;
        MyHttpUtil.get16Tips(show16AgeMsg);
    }

    /// <summary>
    /// Without a tip in the answer, the text already in the label stays.
    /// </summary>
    public void show16AgeMsg(JsonElement reply) =>
        age_16_msg_txt.Text = reply.Text("tip") is { Length: > 0 } tip ? tip : age_16_msg_txt.Text;

    public void age_16_msg_close_btn_click(SceneObject? button) => age_16_msg_main.Active = false;
}
