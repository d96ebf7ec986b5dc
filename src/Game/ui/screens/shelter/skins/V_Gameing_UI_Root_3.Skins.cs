namespace EmberWilds;

// The workshop of the facilities' looks: its tabs and its list
public partial class V_Gameing_UI_Root_3
{
    /// <summary>In his first days a player is spared the dots of the gifts.</summary>
    private const int DaysWithoutSkinDots = 1;

    /// <summary>The workshop of the facilities' looks.</summary>
    public SceneObject uiSkinMain;
    public SceneObject skinItemPb,
        skin_close_btn,
        skin_help_btn;
    public Grid skinGrid;

    [Count(11)]
    public SceneObject[] skin_tab_arr,
        skin_tab_choose_arr;

    /// <summary>The red dots of the tabs: a gift of the day waits there.</summary>
    [Count(11)]
    public SceneObject[] skin_tab_alert_point_arr;

    /// <summary>The open tab, a <see cref="SkinGroup"/>.</summary>
    public int cur_open_skin_type;
    public List<UI_SkinItem> uiSkinItemJsList = [];

    // No guard: it opens in the very moment in which another window has closed for it
    private WindowDoor SkinDoor =>
        new(uiSkinMain, skinCloseBtnClick, Door.OpensWhileNoneIsOpen & ~Door.NotRightAfterWindowChange);
    private RowList<UI_SkinItem> SkinRows => field ??= new(skinItemPb, skinGrid, uiSkinItemJsList);
    private TabBar SkinTabs => new(skin_tab_arr, skin_tab_choose_arr) { List = skinGrid };

    /// <param name="skinGroup">A <see cref="SkinGroup"/>.</param>
    public void openSkin(int skinGroup)
    {
        if (SkinDoor.IsOpen)
            skinCloseBtnClick();
        else if (SkinDoor.Open())
        {
            ShowGateOfGemBench();
            checkSkinTabAlertPoint();
            showSkinList(skinGroup);
        }
    }

    public void skinCloseBtnClick(SceneObject? btn = null)
    {
        if (!SkinDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenShelterSkin);
        SkinRows.Clear();
    }

    public void showSkinList(int skinGroup)
    {
        cur_open_skin_type = skinGroup;
        SkinTabs.Show(skinGroup);
        addSkinListView(skinGroup);
        updateSkinMoneyCount();
        SkinRows.First?.Choose();
        Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Skins));
        ShowSkinGift();
        Audio_Util.Play("ui_open_achieve");
    }

    public void addSkinListView(int skinGroup)
    {
        RowList.ChooseNone(ref Registry.ChosenShelterSkin);
        SkinRows.Clear();
        Registry.Account.Skins.getSkinListByGroup(skinGroup).ForEach(addSkinItemPrefabToGrid);
        SkinRows.LayOut();
    }

    public void addSkinItemPrefabToGrid(SkinItemObj skin)
    {
        skin.checkUnLock();
        SkinRows.Add().init(skin);
    }

    public void refreshSkinListView() => uiSkinItemJsList.ForEach(row => row.updateInfo());

    public void skinHelpBtnClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.ShelterSkins);

    /// <summary>Marks the tabs where a gift of the day waits.</summary>
    public void checkSkinTabAlertPoint()
    {
        bool showsDots = Registry.PlayerDay > DaysWithoutSkinDots;
        for (int group = 1; group <= skin_tab_alert_point_arr.Length; group++)
            skin_tab_alert_point_arr[group - 1].Active =
                showsDots && HasSkinGift(group) && AdmitsToSkinTab(group);
        if (showsDots)
            skinBtn_motor_alert_point?.Active = HasSkinGift(SkinGroup.Motorcycle);
    }

    private static bool AdmitsToSkinTab(int group) =>
        group != SkinGroup.GemBench || Registry.Player.curLevel >= Consts.GemsOpenAt;

    private void ShowGateOfGemBench()
    {
        bool isOpen = AdmitsToSkinTab(SkinGroup.GemBench);
        var tab = skin_tab_arr[SkinGroup.GemBench - 1].Get<Button>();
        tab.Refuses = !isOpen;
        tab.Text = isOpen ? "晶石台" : $"晶石台 {Consts.GemsOpenAt}级";
    }

    private void ChooseSkinTab(int group)
    {
        if (group != SkinGroup.GemBench || EntryKey.Admits(Consts.GemsOpenAt))
            showSkinList(group);
    }

    private void WireSkins()
    {
        SkinTabs.Bind(ChooseSkinTab);
        skin_close_btn.OnClick(skinCloseBtnClick);
        skin_help_btn.OnClick(skinHelpBtnClick);
        skin_gift_item_btn.OnClick(skin_gift_item_btn_click);
        skinBuyBtn.OnClick(skinBuyBtnClick);
        skinMakeBtn.OnClick(skinMakeBtnClick);
        skinLeftMakeBtn.OnClick(skinMakeBtnClick);
        foreach (var (key, _, open) in SkinKeys)
            key?.OnClick(open);
    }
}
