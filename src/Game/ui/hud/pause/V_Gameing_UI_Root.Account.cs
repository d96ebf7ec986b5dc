/*
 * Runs the account tab of the pause menu, with its keys for the account centre, gift codes,
 * saving, testing and the legal pages. WireAccountTab connects the clicks, and ShowAccountKeys
 * decides which keys this build and this player get to see. The legal keys differ only in the page
 * they hand to ShowLegalPage.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Label uiPauseSdkIdTxt,
        uiPauseTestUserId,
        legalNote;
    public Button uiPauseSdkBtn,
        uiPauseCodeBtn,
        uiPauseSaveBtn,
        uiPauseTestBtn,
        uiPausePrivacyBtn,
        uiPauseLicenseBtn,
        uiPausePrivacyCollectionBtn,
        uiPauseThirdpartyCollectionBtn,
        uiPauseChildPrivacyBtn;

    public void uiPauseSdkBtnClick(SceneObject? btn) =>
        VornSdk.Instance.ExecuteSDK("AccountCenter", param: "");

    public void uiPausePrivacyBtnClick(SceneObject? btn) => ShowLegalPage("yszc.html");

    public void uiPauseLicenseBtnClick(SceneObject? btn) => ShowLegalPage("yhxy.html");

    public void uiPausePrivacyCollectionBtnClick(SceneObject? btn) => ShowLegalPage("grxx.html");

    public void uiPauseThirdpartyCollectionBtnClick(SceneObject? btn) => ShowLegalPage("sdkxx.html");

    public void uiPauseChildPrivacyBtnClick(SceneObject? btn) => ShowLegalPage("etbh.html");

    /// <summary>
    /// The page name is appended as it stands, so Deployment.LegalPages has to end with its own
    /// separator. An address that WebPage.IsSafe turns down never reaches the SDK, and the player
    /// reads that the page isn't open yet.
    /// </summary>
    private static void ShowLegalPage(string page)
    {
        string address = Deployment.LegalPages + page;
        if (WebPage.IsSafe(address))
            VornSdk.Instance.ExecuteSDK("ShowURL", address);
        else
            Announce.Toast("页面暂未开放");
    }

    private void WireAccountTab()
    {
        uiPauseSdkBtn.OnClick(uiPauseSdkBtnClick);
        uiPauseCodeBtn.OnClick(uiPauseCodeBtnClick);
        uiPauseSaveBtn.OnClick(uiPauseSaveBtnClick);
        uiPauseTestBtn.OnClick(uiPauseTestBtnClick);
        uiPausePrivacyBtn.OnClick(uiPausePrivacyBtnClick);
        uiPauseLicenseBtn.OnClick(uiPauseLicenseBtnClick);
        uiPausePrivacyCollectionBtn.OnClick(uiPausePrivacyCollectionBtnClick);
        uiPauseThirdpartyCollectionBtn.OnClick(uiPauseThirdpartyCollectionBtnClick);
        uiPauseChildPrivacyBtn.OnClick(uiPauseChildPrivacyBtnClick);
        // Written at wiring and not in ShowAccountKeys, so showing the tab again doesn't pick up a
        // changed IdLine.
        uiPauseSdkIdTxt.Text = MainGame_1.IdLine;
    }

    private void ShowAccountKeys()
    {
        // A new legal key has to be added to this list as well as to WireAccountTab.
        LegalKeys.Offer(
            legalNote,
            uiPausePrivacyBtn,
            uiPauseLicenseBtn,
            uiPausePrivacyCollectionBtn,
            uiPauseThirdpartyCollectionBtn,
            uiPauseChildPrivacyBtn
        );
        // Each key is set on or off on every call, so calling again is enough after a value in
        // Registry has changed.
        uiPauseSdkBtn.Object.Active = Registry.HasAccountCentre;
        uiPauseCodeBtn.Object.Active = Registry.TakesGiftCodes;
        uiPauseTestBtn.Object.Active = Build_Set.is_qa_test_version;
        // Other builds empty the label, so that no text from the layout is left in it.
        uiPauseTestUserId.Text = Build_Set.is_qa_test_version ? "userid:" + Registry.UserId : "";
    }
}
