using System.Text.Json;

namespace EmberWilds;

// The login to the account, then to a server
public partial class MainGame_1
{
    private const int MostRetries = 5;
    private const float RetrySeconds = 5,
        NoRetry = -99;

    /// <summary>Account logins that will still be tried.</summary>
    public int isTryGuestLogin = MostRetries;

    /// <inheritdoc cref="isTryGuestLogin"/>
    public ref int LoginsLeft => ref isTryGuestLogin;

    /// <summary>Seconds until the next one; <see cref="NoRetry"/> = none is due.</summary>
    public float checkLoginFaildTimes = NoRetry;

    /// <inheritdoc cref="checkLoginFaildTimes"/>
    public ref float SecondsToRetry => ref checkLoginFaildTimes;

    public List<PlayerServer> usersData = [];

    public ref List<PlayerServer> RolesOnServers => ref usersData;

    /// <summary>By number, the oldest first.</summary>
    public List<ServerInfo> serverList = [];

    /// <summary>The newest server, which the login names first.</summary>
    public ServerInfo? lastNewServerInfo;

    /// <summary>Servers on which the account has a role, and whether a copy of its save can be there: <see cref="HasCopy"/> or <see cref="HasNoCopy"/>.</summary>
    public Dictionary<string, int> serverNoDb = [];

    /// <summary>By server, whether a copy of the save can be there.</summary>
    public ref Dictionary<string, int> SaveCopies => ref serverNoDb;
    private const int HasCopy = 1,
        HasNoCopy = 0;

    /// <summary>The server on which the player will play; empty until one is chosen.</summary>
    public string selectServerId = "";

    /// <summary>No server is open: the newest one takes in the player all the same.</summary>
    public bool isRegMust;

    /// <summary>The account is known, and its servers are there to choose.</summary>
    public bool isLoginServerOver;

    /// <inheritdoc cref="isLoginServerOver"/>
    public ref bool AreServersListed => ref isLoginServerOver;

    /// <summary>The chosen server has answered the login.</summary>
    public bool isLoginServerSucc;

    /// <inheritdoc cref="isLoginServerSucc"/>
    public ref bool IsServerLoggedIn => ref isLoginServerSucc;

    /// <summary>What the login to a server is for: 1 the game, 2 the saved copies.</summary>
    public int login_server_type = ForGame;
    private const int ForGame = 1,
        ForSaves = 2;

    /// <summary>Orders from the server's operator for this player's save.</summary>
    private const string RestoreAutomaticCopy = "bd1",
        RestoreCopyByHand = "bd2";

    /// <summary>A copy that the server wants restored; 0 = none.</summary>
    public int isBackDbNow;

    /// <inheritdoc cref="isBackDbNow"/>
    public ref int CopyToRestore => ref isBackDbNow;
    private const int AutomaticCopy = 1,
        CopyByHand = 2;

    public long account_register_time;

    private const string NoAnswer = "连接失败，请稍后再试";

    // ---- the account

    /// <summary>Logs in to the account.</summary>
    public void aLoginNow()
    {
        if (Build_Set.is_qa_test_version)
            openTestAccount();
        else
            SendLogin();
    }

    private void SendLogin()
    {
        loading_txt_bg.Active = true;
        loadingTxt.Text = Connecting;
        OnLoginSuccessBySdk();
    }

    public void OnLoginSuccessBySdk() => MyHttpUtil.LogInToAccount(aLoginSuccCallBack, aLoginErrCallBack);

    public void aLoginSuccCallBack(JsonElement reply)
    {
        RolesOnServers = reply.List<PlayerServer>("users");
        serverList = reply.List<ServerInfo>("servers");
        lastNewServerInfo = serverList[0];
        serverList = [.. serverList.OrderBy(s => ServerChoice.Number(s.id))];
        AccountReply.Apply(reply);
        if (!Registry.TakesGiftCodes || !Registry.HasAccountCentre)
            Show(uiPauseSdkBtn, isShown: false);
        account_register_time = reply.Number("account_register_time");
        if (Registry.Season is not { seasonNo.Length: > 0 })
        {
            aLoginErrCallBack();
            return;
        }
        ForgetRefusal();
        if (reply.Text("versionState") == "open")
            openStartBtn();
        AreServersListed = true;
        SaveCopies = RolesOnServers.Select(u => u.zoneid).Distinct().ToDictionary(id => id, _ => HasCopy);
        string last = SaveUtil.getLocalAccount(LastServerKey);
        if (last.Length == 0 && RolesOnServers.Count == 0)
            last = SaveSlots.FindFormerZone(); // only there he is offered what the server has forgotten
        var choice = ServerChoice.Default(last, serverList, lastNewServerInfo, RolesOnServers);
        isRegMust = choice.IsForced;
        showServer(choice.Id);
    }

    /// <summary>A refusal takes away the keys that lead to other servers.</summary>
    private void ForgetRefusal()
    {
        Show(mainServerBtn, isShown: true);
        Show(AccountMenuKey, isShown: true);
        Show(idTxt, isShown: false);
    }

    public void aLoginErrCallBack()
    {
        if (LoginsLeft < 1)
        {
            loadingTxt.Text = "连接失败，请稍后再试。";
            return;
        }
        loadingTxt.Text = "连接失败，重试中";
        LoginsLeft--;
        SecondsToRetry = RetrySeconds;
    }

    /// <summary>Each frame: logs in again once the wait after a failure is over.</summary>
    private void RetryLogin()
    {
        if (SecondsToRetry == NoRetry || (SecondsToRetry -= Clock.RealDelta) > 0)
            return;
        SecondsToRetry = NoRetry;
        aLoginNow();
    }

    /// <summary>Real seconds after which nobody believes any more that an answer comes.</summary>
    private const float PatienceSeconds = 20;
    private float _waitedSeconds;

    /// <summary>Some refusals only write their text, or nothing at all. Whatever has stopped the player: the veil goes, and a key begins anew.</summary>
    private void OfferNewLogin()
    {
        bool isTold = loadingTxt.Text is not ("" or Connecting or Entering or LoggingIn);
        bool isWaiting = !isTold && (loadingTxt.Text.Length > 0 || uiLoadingAnim.Active);
        _waitedSeconds = isWaiting || uiLoadingAnim.Active ? _waitedSeconds + Clock.RealDelta : 0;
        if (_waitedSeconds > PatienceSeconds)
        {
            loadingTxt.Text = NoAnswer;
            hideUiLoadingAnim();
        }
        if (isTold && !EnterKey.Object.Active)
            hideUiLoadingAnim();
        Show(
            sdk_login_btn,
            !isWaiting
                && SecondsToRetry == NoRetry
                && !EnterKey.Object.Active
                // he has to fetch a new version himself
                && !updateGoBg.Active
                && !inputAccountBg.Active
        );
    }

    /// <summary>Shows the key that leads into the game.</summary>
    public void openStartBtn()
    {
        Show(sdk_login_btn, isShown: false);
        Show(EnterKey, isShown: true);
        loadingTxt.Text = "";
    }

    private const string LoggingIn = "正在登录";

    /// <summary>Sends the player back to the platform's login.</summary>
    public void openLoginBtn()
    {
        uiPauseCloseBtnClick();
        Timeline.Plan(seconds: 1, () => VornSdk.Instance.ExecuteSDK("Login"));
        loadingTxt.Text = LoggingIn;
        Show(EnterKey, isShown: false);
    }

    /// <summary>Logs in to the account, whose answer lists the servers.</summary>
    public void openServerBtn() => aLoginNow();

    // ---- the server

    /// <summary>False when no server is chosen yet.</summary>
    public bool loginToServer()
    {
        if (selectServerId.Length == 0)
        {
            loadingTxt.Text = "请先选择区服，再进入游戏！";
            Show(EnterKey, isShown: false);
            if (login_server_type == ForSaves)
                saveTipTxt.Text = "请先选择区服，再进入存档管理";
            return false;
        }
        showUiLoadingAnim(showsSpinner: false);
        string force = isRegMust && selectServerId == lastNewServerInfo?.id ? Noted.Yes : Noted.No;
        MyHttpUtil.loginToServer(selectServerId, force, loginToServerSuccCallBack, loginToServerErrCallBack);
        return true;
    }

    public void loginToServerSuccCallBack(JsonElement reply)
    {
        hideUiLoadingAnim();
        if (reply.Text("versionState") != "open")
        {
            loadingTxt.Text = Registry.MaintenanceNotice;
            Show(EnterKey, isShown: false);
            return;
        }
        ZoneReply.Apply(reply);
        testForDownLoad();
        Registry.isNewPlayer |= reply.Text("new_account").Equals("true", StringComparison.OrdinalIgnoreCase);
        IsServerLoggedIn = true;
        if (Registry.LoginCommand is RestoreAutomaticCopy or RestoreCopyByHand)
        {
            RestoreAsOrdered(isByHand: Registry.LoginCommand == RestoreCopyByHand);
            return;
        }
        if (login_server_type == ForGame)
            ChooseSave(reply, () => GoOnWithSave(reply));
        else
            GoOnWithSave(reply);
    }

    private void GoOnWithSave(JsonElement login)
    {
        if (login_server_type == ForGame)
            ZoneReply.TakeRefund(login);
        if (Registry.LoginCommand == "clear_bodo_shop")
            SaveUtil.WriteRecord("bodo_shop_item_list", "");
        GoOnAfterLogin();
    }

    private void GoOnAfterLogin()
    {
        if (login_server_type == ForSaves)
        {
            openStartBtn(); // a restore has hidden it
            MyHttpUtil.AskForSaves(isLoginPage: true, getDataArrCallback);
            userSdkIdTxt.Text = IdLine;
        }
        else
            checkAgeAndTime();
    }

    /// <summary>The player can try again at once, or choose another server.</summary>
    /// <param name="errCode">Changes nothing.</param>
    public void loginToServerErrCallBack(string errCode)
    {
        hideUiLoadingAnim();
        loadingTxt.Text = NoAnswer;
        Show(EnterKey, isShown: true);
    }

    public void testForDownLoad()
    {
        if (!Build_Set.is_qa_test_version)
            return;
        MyHttpUtil.SendProfile("download_last_count", "1");
        Registry.CloudDownloadsLeft = 1;
    }

    public void checkAgeAndTime() => goToNextScene();
}
