namespace EmberWilds;

public partial class MainGame_1
{
    /// <summary>Seconds after entering in which changes of the player's power aren't shown.</summary>
    private const int SecondsWithoutPowerChange = 20;

    public void enter_btn_click(SceneObject? button = null)
    {
        // A saved copy may still be downloading. The picture that covers the title stops taps, but not keys and scripts
        if (uiLoadingAnim.Active)
            return;
        login_server_type = ForGame;
        if (RolesOnServers.Any(IsLeftBehind))
        {
            MustDownloadTip.Text = "请先在屏幕右上角[存档管理]功能下载存档，之后再进入游戏";
            Show(MustDownloadTip, isShown: true);
            return;
        }
        if (!loginToServer())
            return;
        Show(EnterKey, isShown: false);
        loadingTxt.Text = Entering;
    }

    private bool IsLeftBehind(PlayerServer role) =>
        role.zoneid == selectServerId
        && role.level.ToWhole(otherwise: int.MaxValue) is >= SaveSlots.GrownLevel and < int.MaxValue
        && SaveCopies.GetValueOrDefault(role.zoneid) == HasCopy
        && Registry.CloudDownloadsLeft != 0 // a player without a download left may log in, and is offered the copy then
        && !SaveUtil.HoldsPlayer(SaveSlots.Of(role.id))
        // If this machine has the save of another role, the player is asked later with which save he goes on
        && StoredSaves.FormerIn(SlotHome.In(role.zoneid)) == null
        && StoredSaves.FindFromElsewhere(OpenZones) == null
        && !SaveDamage.AwaitsChoice(SaveSlots.Of(role.id)); // a player whose save is damaged may log in: he is asked about it then

    public void goToNextScene()
    {
        SaveSlots.SetHome(Registry.SavePrefix, SlotHome.Now);
        SaveUtil.BeginSitting();
        BuildPlayerFromSave();
        while (OpenWindows.curOpenWinList.Count > 0)
            OpenWindows.CloseTop();
        Registry.TitleScene = null;
        Entrance.Begin(
            World,
            _hasNewerSave ? "已接着最新的进度。本机较早的进度保留在标题画面的[存档管理]中。" : ""
        );
    }

    public void initMainVer()
    {
        int level = SaveUtil.getPlayerLevel();
        bool isNewTestAccount = Registry.StartsWithTestGear && level == 1;
        if (isNewTestAccount)
            level = TestAccount.OpenSystems();

        // Scripts expect a time of the device's clock here
        Registry.PowerIsToldFrom = DateTime.Now.AddSeconds(SecondsWithoutPowerChange);
        Version_Update_Check.checkNowBegin();
        var player = Registry.Player = new PlayerObj(level);
        player.init();
        if (isNewTestAccount)
            TestAccount.Advance(player);
        var account = Registry.Account = new SysObj();
        account.init();
        player.GrowthGuide.MeasureAll();
        player.ComputeStatsKeepingFullHealth();
        Version_Update_Check.checkNowEnd();

        Registry.HighestGearLevels = DropLevelLimits(
            GdeRootUtil.getRootData<GDECurAreaSetRootData>("hard1_map1_area0_area_set")!
        );
        Gen_Drop_Pool.BeginQueues();
        ServerCommand.Run(Registry.LoginCommand, player);

        if (Registry.isNewPlayer)
        {
            Registry.isNewPlayer = false;
            MyHttpUtil.TellPlatform(RoleNews.Created);
        }
        // This note is for all accounts on this machine
        SaveUtil.saveLocalGB(SaveUtil.EnteredBeforeKey, "true");
        MyHttpUtil.TellPlatform(RoleNews.Enters);
    }

    public void BuildPlayerFromSave() => initMainVer();

    /// <summary>For each difficulty, the highest level of gear that drops.</summary>
    public static int[] DropLevelLimits(GDECurAreaSetRootData area) =>
        [.. Util.MonsterLevels(area)[1..], area.lv_hard_15];
}
