namespace EmberWilds;

// From the title into the game
public partial class MainGame_1
{
    /// <summary>While all is put together, the player's power changes without end: nobody is told of that.</summary>
    private const int SecondsWithoutPowerChange = 20;

    public void enter_btn_click(SceneObject? button = null)
    {
        // A copy may be on its way. The veil stops fingers, but not keys and scripts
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
        && !SaveUtil.HoldsPlayer(SaveSlots.Of(role.id))
        // With another role on this machine he is asked which of them is right
        && StoredSaves.FormerIn(SlotHome.In(role.zoneid)) == null
        && StoredSaves.FindFromElsewhere(OpenZones) == null
        && !SaveDamage.AwaitsChoice(SaveSlots.Of(role.id)); // he is told more when he is logged in

    /// <summary>Builds the player from his save and enters the game.</summary>
    public void goToNextScene()
    {
        SaveSlots.SetHome(Registry.SavePrefix, SlotHome.Now);
        SaveUtil.BeginSitting();
        BuildPlayerFromSave();
        while (OpenWindows.curOpenWinList.Count > 0)
            OpenWindows.CloseTop(); // they end with this scene
        Registry.TitleScene = null;
        Entrance.Begin(World);
    }

    /// <summary>Builds the player and the account from the save.</summary>
    public void initMainVer()
    {
        int level = SaveUtil.getPlayerLevel();
        bool isNewTestAccount = Registry.StartsWithTestGear && level == 1;
        if (isNewTestAccount)
            level = TestAccount.OpenSystems();

        // By the device's clock, as scripts know it: a rehearsal plays minutes before these seconds are over
        Registry.PowerIsToldFrom = DateTime.Now.AddSeconds(SecondsWithoutPowerChange);
        // brings an older version's save up to date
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
        // for all accounts here: who has played on this machine isn't asked to move his data before the login
        SaveUtil.saveLocalGB(SaveUtil.EnteredBeforeKey, "true");
        MyHttpUtil.TellPlatform(RoleNews.Enters);
    }

    /// <inheritdoc cref="initMainVer"/>
    public void BuildPlayerFromSave() => initMainVer();

    /// <summary>The highest level of dropped gear for each difficulty; the first entry already holds that of the second one.</summary>
    public static int[] DropLevelLimits(GDECurAreaSetRootData area) =>
        [.. Util.MonsterLevels(area)[1..], area.lv_hard_15];
}
