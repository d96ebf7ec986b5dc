namespace EmberWilds;

// The tree of talents, and the sheet of the chosen one
public partial class V_Gameing_UI_Root_3
{
    public SceneObject talentMain,
        uiTalentGrid,
        talentItemPb,
        talentItemPb_2,
        talentNewIcon;

    /// <summary>The key in the menu that opens the talents.</summary>
    public SceneObject UI_TALENT_BTN_N;

    /// <summary>Tells during the game that talent points are left.</summary>
    public SceneObject UI_MINI_N;
    public ScrollView talentScrollView;
    public Grid talentGrid;
    public Image talent_info_icon;
    public Label talent_info_name,
        talent_info_desc,
        talent_info_level,
        talent_info_p_1,
        talent_info_p_2,
        talent_info_tip,
        talent_free_point_txt;
    public Button talent_up_btn,
        talent_close_btn,
        talentHelpBtn;

    /// <summary>The skill key that the talent improves: mine, rage, sprint, shield.</summary>
    [Count(4)]
    public SceneObject[] talent_mini_skill_icon_arr;

    /// <summary>They share out the way to the top: one for each level of most talents.</summary>
    [Count(5)]
    public SceneObject[] talent_lamp_arr;
    public Widget talent_burst;
    public List<UI_TalentItem> uiTalentItemList = [];

    private (string Art, string Down) _brightTalentKey;

    private static TalentListObj TalentTree => Registry.Player.Talents;

    private WindowDoor TalentDoor =>
        new(
            talentMain,
            talentCloseBtnClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.PausesGame,
            Sound: "ui_open_talent"
        );

    /// <summary>Builds the tree of talents.</summary>
    public void initTalent()
    {
        for (int row = 1; row <= TalentRules.Rows; row++)
        for (int column = 1; column <= TalentRules.Columns; column++)
            addTalentPrefabToGrid(
                TalentRules.Cell(TalentTree, column, row),
                TalentRules.IsHidden(column, row)
            );
        talentGrid.Reposition();
    }

    public void addTalentPrefabToGrid(List<TalentObj> talentObjList, bool isHide)
    {
        var cell = (talentObjList.Count == 2 ? talentItemPb_2 : talentItemPb)
            .Clone(uiTalentGrid)
            .Get<TalentCell>();
        foreach (var (badge, talent) in cell.Badges.Zip(talentObjList))
        {
            badge.init(talent);
            uiTalentItemList.Add(badge);
        }
        cell.Object.Active = !isHide;
    }

    public void talentOpenBtnClick(SceneObject? btn) => checkOpenTalent();

    /// <summary>Opens the window, or closes it when it is open.</summary>
    /// <param name="isKeyClicked">False: nothing happens.</param>
    public void checkOpenTalent(bool isKeyClicked = true)
    {
        if (!isKeyClicked || !Registry.Hud.IsPastWindowChange)
            return;
        if (Registry.Player.curLevel < TalentRules.PlayerLevelToOpen)
        {
            Announce.Toast("5级开启天赋");
            return;
        }
        if (TalentDoor.IsOpen)
        {
            talentCloseBtnClick();
            return;
        }
        if (Registry.Hud.BagWindow.Active)
            Registry.Hud.bagCloseBtnClick();
        if (!TalentDoor.Open())
            return;
        closeTalentNewIcon();
        ShowTalentBadge(isShown: false);
        talentScrollView.ScrollToStart();
        updateTalentListView();
        ChooseTalent(uiTalentItemList[0]);
    }

    public void talentCloseBtnClick(SceneObject? btn = null)
    {
        TalentDoor.Close(btn);
        RowList.ChooseNone(ref Registry.ChosenTalent);
    }

    public void talentUpClick(SceneObject? btn)
    {
        if (TalentTree.FreePoints > 0)
            Registry.Hud.Confirm(ConfirmKind.RaiseTalent);
        else
            Registry.Hud.showErrTxt(LangUtil.getStr("剩余天赋点不足"));
    }

    public void talentHelpBtnClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Talents);

    public void ChooseTalent(UI_TalentItem badge)
    {
        RowList.Choose(ref Registry.ChosenTalent, badge);
        showTalentInfo(badge);
    }

    /// <summary>The player has said yes.</summary>
    public void RaiseChosenTalent()
    {
        if (Registry.ChosenTalent is not { Talent: var talent } badge)
            return;
        if (TalentTree.FreePoints < 1 || !TalentRules.MayRise(TalentTree, talent))
            return;
        var player = Registry.Player;
        long health = player.maxHp;
        talent.curLevel++;
        TalentTree.useOnePoint();
        SaveUtil.SavePlayerTalentList(badge.getCurColArr(), talent.col);
        TalentTree.updateTalentSkill();
        player.ComputeStats();
        if (talent.Record.type == TalentKind.Health)
            player.changeHp(player.maxHp - health);

        updateTalentListView();
        showTalentInfo(badge);
        Cheer.Flash(talent_info_icon, talent_burst);
        Cheer.Flash(badge.talent_icon_a);
        Announce.Toast("升级天赋成功！", seconds: 1);
        Audio_Util.Play("ui_talent_level_up");
    }

    /// <summary>Shows anew how far each talent is, and how many points are left.</summary>
    public void updateTalentListView()
    {
        foreach (var cell in uiTalentGrid.Children)
            cell.Get<TalentCell>().Show();
        talent_free_point_txt.Text = $"{LangUtil.getStr("剩余点数:")} {TalentTree.FreePoints}";
    }

    public void showTalentInfo(UI_TalentItem cell)
    {
        var talent = cell.Talent;
        bool isFull = TalentRules.IsAtTop(talent),
            mayRise = TalentRules.MayRise(TalentTree, talent);
        talent_info_icon.Art = UI_TalentItem.IconOf(talent.Record.imgId);
        talent_info_name.Text = talent.Record.name;
        talent_info_desc.Text = talent.Record.desc;
        talent_info_level.Text = $"{talent.curLevel}";
        foreach (var (i, lamp) in talent_lamp_arr.Index())
            lamp.Active = i * talent.Record.max_level < talent.curLevel * talent_lamp_arr.Length;
        foreach (var (i, mark) in talent_mini_skill_icon_arr.Index())
            mark.Active = i + 1 == TalentTexts.Of(talent.Record.type).Skill;

        talent_info_p_1.Text = TalentTexts.Current(talent);
        talent_info_p_2.Text = TalentTexts.Following(talent);
        talent_info_p_2.Object.Parent!.Active = !isFull;
        talent_up_btn.Object.Active = mayRise;
        ShowWhetherPointsAreLeft();
        talent_info_tip.Object.Active = !mayRise;
        talent_info_tip.Text = isFull ? LangUtil.getStr("已满级") : TalentTexts.Why(cell.Lock);
        talent_info_tip.Tint = Colour.Parse(isFull ? "25B237" : "FF5C5C");
    }

    /// <summary>Without a point the key looks off, and still says why when he taps it.</summary>
    private void ShowWhetherPointsAreLeft()
    {
        bool isBright = TalentTree.FreePoints > 0;
        string off = talent_up_btn.OffArt;
        (talent_up_btn.Object.Get<Image>().Art, talent_up_btn.DownArt) = isBright
            ? _brightTalentKey
            : (off, off);
        talent_up_btn.Object.FindBelow<Gleam>()!.Object.Active = isBright;
    }

    /// <summary>The red dot on the talents' key in the menu. The badge on the screen is <see cref="ShowTalentBadge"/>.</summary>
    public void openTalentNewIcon()
    {
        talentNewIcon.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    /// <summary>After a start, and when he comes back from the survival islands.</summary>
    public void MarkUnspentTalentPoints()
    {
        if (Registry.Player.curLevel < TalentRules.PlayerLevelToOpen || !TalentRules.CanLearn(TalentTree))
            return;
        openTalentNewIcon();
        ShowTalentBadge(isShown: true);
    }

    public void closeTalentNewIcon() => talentNewIcon.Active = false;

    public void openMiniN() => ShowTalentBadge(isShown: true);

    public void hideMiniN() => ShowTalentBadge(isShown: false);

    /// <summary>The badge on the screen that tells of talent points to spend.</summary>
    public void ShowTalentBadge(bool isShown)
    {
        UI_MINI_N.Active = isShown;
        Registry.Hud?.ArrangeTopKeys();
    }

    private void WireTalents()
    {
        _brightTalentKey = (talent_up_btn.Object.Get<Image>().Art, talent_up_btn.DownArt);
        UI_TALENT_BTN_N.OnClick(talentOpenBtnClick);
        EntryKey.TellLevel(UI_TALENT_BTN_N, TalentRules.PlayerLevelToOpen);
        UI_MINI_N.OnClick(talentOpenBtnClick);
        talent_close_btn.OnClick(talentCloseBtnClick);
        talent_up_btn.OnClick(talentUpClick);
        talentHelpBtn.OnClick(talentHelpBtnClick);
    }
}
