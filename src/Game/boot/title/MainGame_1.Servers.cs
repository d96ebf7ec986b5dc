/*
 * Shows the window in which the player picks a server, with tabs on the left and the servers of
 * one tab on the right. Opening it builds the tabs afresh and selects one; showServerStep replaces
 * the rows on the right. Picking a server ends in showServer, which closes the window, remembers
 * the server and drops the login to the previous one. Each side keeps a list of its rows, so that
 * they can be destroyed before new ones are made.
 */
namespace EmberWilds;

public partial class MainGame_1
{
    private const string LastServerKey = "last_login_server";
    private const int ServersInStep = 10;

    public SceneObject uiServerMain,
        uiServerLeftItemPb,
        uiServerRightItemPb;
    public Button uiServerCloseBtn;

    public Label mainServerTxt;

    public Label uiServerAlertErr;
    public ScrollView uiServerLeftScrollView,
        uiServerRightScrollView;
    public Grid uiServerLeftGrid,
        uiServerRightGrid;
    public SceneObject uiServerLeftGridObj => uiServerLeftGrid.Object;
    public SceneObject uiServerRightGridObj => uiServerRightGrid.Object;

    /// <summary>
    /// In order of display: index 0 is the tab of the player's roles, index 1 the tab with the
    /// highest numbers, and the last index is tab 1.
    /// </summary>
    public List<UI_ServerLeftItem> serverStepListJs = [];

    public List<UI_ServerRightItem> serverListJs = [];

    /// <summary>The number of the latest alert, so that the end of an older one doesn't hide it.</summary>
    public int effect_lk;

    public void uiOpenServer(SceneObject? button)
    {
        hideUiLoadingAnim();
        uiServerMain.Active = true;
        // Registered before the check for an empty list, so that a window without servers can be
        // closed too.
        OpenWindows.Add(uiServerCloseBtnClick);
        if (serverList.Count == 0)
            return;
        ForgetSteps();
        // With 25 servers this is 25 / 10 + 1 = 3, so the tabs are 0, 3, 2, 1.
        int last = serverList.Count / ServersInStep + 1;
        addLeftItemPrefabToGrid(0);
        for (int i = last; i > 0; i--)
            addLeftItemPrefabToGrid(i);
        // A player without roles starts on the highest tab instead of an empty tab 0. Index 1
        // exists because last is at least 1.
        serverStepListJs[RolesOnServers.Count > 0 ? 0 : 1].select_this();
        uiServerLeftGrid.Reposition();
        uiServerLeftScrollView.ScrollToStart();
    }

    public void uiServerCloseBtnClick(SceneObject? button = null)
    {
        uiServerMain.Active = false;
        ForgetSteps();
        OpenWindows.Remove(uiServerCloseBtnClick);
    }

    private void ForgetSteps()
    {
        serverStepListJs.ForEach(Remove);
        serverStepListJs.Clear();
    }

    private static void Remove(Component row)
    {
        row.Object.Active = false; // frees its cell in the grid at once
        row.Object.Destroy();
    }

    public void addLeftItemPrefabToGrid(int number)
    {
        var step = uiServerLeftItemPb.Clone(uiServerLeftGridObj).Get<UI_ServerLeftItem>();
        serverStepListJs.Add(step);
        step.init(number);
    }

    /// <summary>Shows a tab of the server list. Tab 0 holds the servers on which the player has a role.</summary>
    public void showServerStep(int number)
    {
        serverListJs.ForEach(Remove);
        serverListJs.Clear();
        // One row for each role, so a server with two roles appears twice. These rows are marked
        // quiet even if the server is closed.
        if (number == 0)
            foreach (var role in RolesOnServers)
                addRightItemPrefabToGrid(role.zoneid, ServerInfo.Quiet, role.zoneName, RoleLine(role));
        else
            foreach (
                var server in serverList.Where(server => IsInStep(ServerChoice.Number(server.id), number))
            )
                ShowServerRows(server);
        uiServerRightGrid.Reposition();
        uiServerRightScrollView.ScrollToStart();
    }

    /// <summary>
    /// Step 1 holds servers 1 to 10, step 2 holds 11 to 20: server 20 gives 19 / 10 = 1, server 21
    /// gives 2 and so falls in step 3. Number 0 has to be excluded first, because -1 / 10 is 0 in
    /// C# and would put it in step 1.
    /// </summary>
    private static bool IsInStep(int server, int step) =>
        server > 0 && (server - 1) / ServersInStep == step - 1;

    /// <summary>
    /// Gives a row to each of the player's roles on the server, or a single row without a role.
    /// Only that single row can show the server as closed.
    /// </summary>
    private void ShowServerRows(ServerInfo server)
    {
        var roles = RolesOnServers.Where(role => role.zoneid == server.id).ToList();
        foreach (var role in roles)
            addRightItemPrefabToGrid(server.id, ServerInfo.Quiet, server.name, RoleLine(role));
        if (roles.Count == 0)
            addRightItemPrefabToGrid(
                server.id,
                ServerChoice.IsOpen(server) ? ServerInfo.Quiet : ServerInfo.Closed,
                server.name,
                ""
            );
    }

    private static string RoleLine(PlayerServer role) =>
        $"{(role.displayName.Length == 0 ? "我的角色" : role.displayName)} {role.level}级";

    public void addRightItemPrefabToGrid(
        string serverId,
        string serverStatus,
        string serverName,
        string playerInfo
    )
    {
        var row = uiServerRightItemPb.Clone(uiServerRightGridObj).Get<UI_ServerRightItem>();
        serverListJs.Add(row);
        row.init(serverId, serverStatus, serverName, playerInfo);
        // Rows are cloned from a template, so the mark is set either way for each of them.
        Show(row.new_alert, serverId == lastNewServerInfo?.id);
    }

    /// <summary>
    /// Makes a server the chosen one. The name goes only into the stored record; the title takes
    /// its text from the id.
    /// </summary>
    public void showServer(string serverId, string serverName = "")
    {
        mainServerTxt.Text = $"{ZoneNames.Of(serverId)} 点击切换";
        // The login belonged to the previous server. Left true, the save button would ask for
        // copies without logging in to this one.
        IsServerLoggedIn = false;
        uiServerCloseBtnClick();
        selectServerId = serverId;
        loadingTxt.Text = "";
        Show(MustDownloadTip, isShown: false);
        Show(EnterKey, isShown: true);
        SaveUtil.saveLocalAccount(LastServerKey, $"{serverId}|{serverName}");
    }

    /// <summary>
    /// Shows the alert for two seconds. If a second alert comes after one second, the first timer
    /// finds another number at second 2 and does nothing, and the alert goes at second 3. The check
    /// of Exists covers a title that is gone by then.
    /// </summary>
    public void showSererAlertErr()
    {
        const float Seconds = 2;
        int mine = effect_lk = Util.genEffectLocalKey();
        Show(uiServerAlertErr, isShown: true);
        Timeline.Plan(
            Seconds,
            () =>
            {
                if (Exists && effect_lk == mine)
                    hideSererAlertErr();
            }
        );
    }

    public void hideSererAlertErr() => Show(uiServerAlertErr, isShown: false);
}
