using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    public List<PlayerServer> usersData = [];

    public ref List<PlayerServer> RolesOnServers => ref usersData;

    /// <summary>The servers by their number, the oldest first.</summary>
    public List<ServerInfo> serverList = [];

    /// <summary>The newest server, which the login's answer names first.</summary>
    public ServerInfo? lastNewServerInfo;

    /// <summary>
    /// For each server on which the account has a role: whether a copy of its save can be there, as <see cref="HasCopy"/> or
    /// <see cref="HasNoCopy"/>.
    /// </summary>
    public Dictionary<string, int> serverNoDb = [];

    public ref Dictionary<string, int> SaveCopies => ref serverNoDb;
    private const int HasCopy = 1,
        HasNoCopy = 0;

    /// <summary>The server on which the player will play; empty until one is chosen.</summary>
    public string selectServerId = "";

    /// <summary>Whether all servers are closed, and the newest one takes in the player all the same.</summary>
    public bool isRegMust;

    /// <summary>What the login to a server is for: 1 to enter the game, 2 to list the saved copies.</summary>
    public int login_server_type = ForGame;
    private const int ForGame = 1,
        ForSaves = 2;

    /// <summary>The server operator's orders to restore a copy of this player's save: the automatic one, or the one made by hand.</summary>
    private const string RestoreAutomaticCopy = "bd1",
        RestoreCopyByHand = "bd2";

    /// <summary>The copy that the server wants restored: 1 the automatic one, 2 the one made by hand, 0 none.</summary>
    public int isBackDbNow;

    public ref int CopyToRestore => ref isBackDbNow;
    private const int AutomaticCopy = 1,
        CopyByHand = 2;

    public long account_register_time;

    private const string NoAnswer = "连接失败，请稍后再试";

    // ---- the account

    /// <summary>Logs in to the account. A build for testers first asks which account.</summary>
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
        if (!OpenZones.Contains(last.Split('|')[0]))
            last = ""; // the server is gone, or is closed and has no role of this player
        if (last.Length == 0 && RolesOnServers.Count == 0)
            last = StoredSaves.FindFormerZone(OpenZones); // chooses the server of an older save, because only there the player is offered that save
        var choice = ServerChoice.Default(last, serverList, lastNewServerInfo, RolesOnServers);
        isRegMust = choice.IsForced;
        showServer(choice.Id);
    }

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

    public void openStartBtn()
    {
        Show(sdk_login_btn, isShown: false);
        Show(EnterKey, isShown: true);
        loadingTxt.Text = "";
    }

    private const string LoggingIn = "正在登录";

    public void openLoginBtn()
    {
        uiPauseCloseBtnClick();
        Timeline.Plan(seconds: 1, () => VornSdk.Instance.ExecuteSDK("Login"));
        loadingTxt.Text = LoggingIn;
        Show(EnterKey, isShown: false);
    }

    public void openServerBtn() => aLoginNow();

    public void testForDownLoad()
    {
        if (!Build_Set.is_qa_test_version)
            return;
        MyHttpUtil.SendProfile("download_last_count", "1");
        Registry.CloudDownloadsLeft = 1;
    }

    public void checkAgeAndTime() => goToNextScene();
}
