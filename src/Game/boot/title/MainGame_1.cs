using System.Globalization;

namespace EmberWilds;

/// <summary>The title scene: logs in to the account, lets the player choose a server, and leads into the game.</summary>
public partial class MainGame_1 : Component
{
    /// <summary>The channel whose texts say "animation" instead of "advert".</summary>
    private const string ChannelThatSaysAnimation = ShopChannel.Huawei;

    public Button enter_btn;

    public Button sdk_login_btn;

    public Button ui_pause_btn;

    /// <summary>Opens the platform's help.</summary>
    public Button ke_fu_btn;

    public Button mainServerBtn;

    public ref Button AccountMenuKey => ref ui_pause_btn;

    public ref Button EnterKey => ref enter_btn;
    public Label versionTxt;

    public Label idTxt;

    public SceneObject? qa_log_alert;

    public SceneObject updateGoBg;

    public Label updateGoTxt;
    public Button updateGoBtn;

    public bool IsReady => AreServersListed && EnterKey.Object.ActiveInHierarchy;

    /// <summary>Whether the player has entered the game, so that late answers must leave the title alone.</summary>
    private bool HasLeft => Registry.TitleScene != this;

    protected override void Awake() => Registry.TitleScene = this;

    protected override void OnDestroy()
    {
        if (Registry.TitleScene == this)
            Registry.TitleScene = null;
    }

    protected override void Start() => GameStart();

    public void GameStart()
    {
        if (Registry.ChannelNumber == ChannelThatSaysAnimation)
            (Consts.AdvertTicketName, Consts.AdvertWord, Consts.ad_up_item_desc) = (
                "动画跳过券",
                "动画",
                "可以跳过一则动画"
            );
        if (Build_Set.is_qa_test_version)
            Registry.DeviceType = Device_Type.android;
        if (Build_Set.is_open_log)
            qa_log_alert?.Active = true;
        else
            qa_log_alert?.Destroy();
        versionTxt.Text =
            "v" + Build_Set.client_version_float.ToString("#.#####", CultureInfo.InvariantCulture);
        if (GdeRootUtil.ItemRoot.Count == 0)
            GdeRootUtil.init();
        Registry.TitleScene = this;
        Show(test_high_btn, Build_Set.is_open_high_btn); // logs in with a high-level account, for testers
        Show(brenmar_data_move_btn, Deployment.AsksPlayersToMove);
        initClickEvent();
        Audio_Util.SwitchAsLastTime();
        Audio_Util.PlayMusic("title");
        World.Interface.Layouts.ReadAhead();
        MyHttpUtil.getLoginNews(uiOpenNews);
        aLoginNow();
    }

    public void initClickEvent()
    {
        EnterKey.OnClick(enter_btn_click);
        sdk_login_btn.OnClick(sdk_login_btn_click);
        test_high_btn.OnClick(test_high_btn_click);
        brenmar_data_move_btn.OnClick(brenmar_data_move_btn_click);
        mainServerBtn.OnClick(uiOpenServer);
        uiServerCloseBtn.OnClick(uiServerCloseBtnClick);
        ui_news_btn.OnClick(ui_news_btn_click);
        uiNewsCloseBtn.OnClick(uiNewsCloseBtnClick);
        ke_fu_btn.OnClick(ke_fu_btn_click);
        Show(ke_fu_btn, VornSdk.Instance.HasHelp);
        twiceOkBtn.OnClick(twiceOkBtnClick);
        twiceCancelBtn.OnClick(twiceCancelBtnClick);
        saveChoiceYesBtn.OnClick(_ => Answer(_choice?.Yes));
        saveChoiceNoBtn.OnClick(_ => Answer(_choice?.No));

        AccountMenuKey.OnClick(ui_pause_btn_click);
        uiPauseCloseBtn.OnClick(uiPauseCloseBtnClick);
        uiPauseSdkBtn.OnClick(uiPauseSdkBtnClick);
        uiPauseSaveBtn.OnClick(uiPauseSaveBtnClick);
        uiPausePrivacyBtn.OnClick(uiPausePrivacyBtnClick);
        uiPauseLicenseBtn.OnClick(uiPauseLicenseBtnClick);
        uiPausePrivacyCollectionBtn.OnClick(uiPausePrivacyCollectionBtnClick);
        uiPauseThirdpartyCollectionBtn.OnClick(uiPauseThirdpartyCollectionBtnClick);
        uiPauseChildPrivacyBtn.OnClick(uiPauseChildPrivacyBtnClick);
        age_16_msg_btn.OnClick(age_16_msg_btn_click);
        age_16_msg_close_btn.OnClick(age_16_msg_close_btn_click);

        update_data_btn.OnClick(update_data_btn_click);
        uiSaveCloseBtn.OnClick(uiSaveCloseBtnClick);
        storedSavesBtn.OnClick(OpenStoredSaves);
        storedSavesCloseBtn.OnClick(CloseStoredSaves);
        uiDownloadBtnArr.OnClick(uiDownload1Click, uiDownload2Click);
    }

    protected override void Update()
    {
        RetryLogin();
        FitLoadingLine();
        OfferNewLogin();
    }

    private static void Show(Component what, bool isShown) => what.Object.Active = isShown;

    // ---- an update by hand

    public void openUpdateAlert()
    {
        hideUiLoadingAnim(); // otherwise the veil of the request that the server refused would cover the button
        loadingTxt.Text = ""; // otherwise the line would say after a while that nobody answers
        updateGoBg.Active = true;
        Show(ke_fu_btn, VornSdk.Instance.HasHelp);
        Show(AccountMenuKey, isShown: false);
        updateGoTxt.Text =
            $"发现新版本，请立即前往下载（请勿删除当前游戏，直接下载覆盖安装即可）\n{Registry.ChannelNumber}_{Registry.PlatformAccountId}";
        updateGoBtn.OnClick(updateGoBtnClick);
    }

    public void updateGoBtnClick(SceneObject? button) => WebPage.Open(Registry.UpdateAddress ?? "");

    /// <summary>Does nothing, because no store has a new version of the game.</summary>
    public void openUpdateMarkage() { }
}
