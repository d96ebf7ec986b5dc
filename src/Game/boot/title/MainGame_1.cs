using System.Text.Json;

namespace EmberWilds;

/// <summary>The title scene: logs in to the account, lets the player choose a server, and leads into the game.</summary>
public partial class MainGame_1 : Component
{
    // The loading line, and the veil of a request
    public SceneObject loading_txt_bg, uiLoadingAnim, uiLoadingFlower;
    public Image loadingTxtBg;
    public Label loadingTxt, versionTxt, idTxt;

    public Button enter_btn, sdk_login_btn, ui_pause_btn, ke_fu_btn, mainServerBtn;

    // A new version that has to be fetched by hand
    public SceneObject updateGoBg;
    public Label updateGoTxt;
    public Button updateGoBtn;

    /// <summary>Account logins that will still be tried.</summary>
    public int isTryGuestLogin = 5;

    /// <summary>Seconds until the next one; <see cref="NoRetry"/> = none is due.</summary>
    public float checkLoginFaildTimes = NoRetry;
    private const float NoRetry = -99;

    public List<PlayerServer> usersData = [];

    /// <summary>By number, the oldest first.</summary>
    public List<ServerInfo> serverList = [];
    public ServerInfo? lastNewServerInfo;

    /// <summary>Servers on which the account has a role: 1, or 0 once it is known that no copy of its save exists.</summary>
    public Dictionary<string, int> serverNoDb = [];
    public string selectServerId = "";

    /// <summary>No server is open: the newest one takes in the player all the same.</summary>
    public bool isRegMust;
    public bool isLoginServerOver;
    public bool isLoginServerSucc;

    /// <summary>What the login to a server is for: 1 the game, 2 the saved copies.</summary>
    public int login_server_type = 1;

    /// <summary>A copy that the server wants restored: 1 the automatic one, 2 the one saved by hand.</summary>
    public int isBackDbNow;
    public long account_register_time;

    public void GameStart() => NotBuilt.Yet();
    public void initClickEvent() => NotBuilt.Yet();
    public void aLoginNow() => NotBuilt.Yet();
    public void OnLoginSuccessBySdk() => NotBuilt.Yet();
    public void aLoginSuccCallBack(JsonElement res) => NotBuilt.Yet();
    public void aLoginErrCallBack() => NotBuilt.Yet();
    public void openStartBtn() => NotBuilt.Yet();
    public void openLoginBtn() => NotBuilt.Yet();
    public void openServerBtn() => NotBuilt.Yet();
    public bool loginToServer() => NotBuilt.Yet<bool>();
    public void loginToServerSuccCallBack(JsonElement res) => NotBuilt.Yet();
    public void loginToServerErrCallBack(string err_code) => NotBuilt.Yet();
    public void openUpdateAlert() => NotBuilt.Yet();
    public void showUiLoadingAnim(bool showFlower) => NotBuilt.Yet();
    public void hideUiLoadingAnim() => NotBuilt.Yet();
}
