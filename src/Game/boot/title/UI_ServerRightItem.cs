namespace EmberWilds;

/// <summary>A row of the server list, with the server's state and the player's role there.</summary>
public partial class UI_ServerRightItem : Component
{
    public Label server_name_lbl,
        player_info_lbl;
    public Image green_alert,
        yellow_alert,
        red_alert;
    public Widget new_alert;
    public SceneObject chosen_bg;
    public string server_id = "",
        server_status = "",
        server_name = "";

    protected override void Start() => Object.OnClick(select_this);

    public void init(string serverId, string serverStatus, string serverName, string playerInfo)
    {
        (this.server_id, this.server_status) = (serverId, serverStatus);
        new_alert.Object.Active = false;
        server_name_lbl.Text = ZoneNames.Of(serverId);
        player_info_lbl.Text = playerInfo;
        bool hasRole = playerInfo.Length > 0;
        player_info_lbl.Object.Active = hasRole;
        chosen_bg.Active = serverId == Registry.TitleScene?.selectServerId;
        Light(
            green: hasRole || serverStatus == ServerInfo.Quiet,
            yellow: !hasRole && serverStatus == ServerInfo.Busy,
            red: !hasRole && !ServerChoice.IsOpen(serverStatus)
        );
    }

    private void Light(bool green, bool yellow, bool red) =>
        (green_alert.Object.Active, yellow_alert.Object.Active, red_alert.Object.Active) = (
            green,
            yellow,
            red
        );

    public void select_this(SceneObject? button = null)
    {
        if (Registry.TitleScene is not { } title)
            return;
        // while no server is open, the player can try the newest one
        bool isLastWay =
            server_id == title.lastNewServerInfo?.id && !title.serverList.Any(ServerChoice.IsOpen);
        if (!ServerChoice.IsOpen(server_status) && !isLastWay)
        {
            title.showSererAlertErr();
            return;
        }
        title.hideSererAlertErr();
        title.showServer(server_id);
        if (!ServerChoice.IsOpen(server_status))
            // All three lights go on, but only the red one is seen, since it lies on top of the others
            Light(green: true, yellow: true, red: true);
    }
}
