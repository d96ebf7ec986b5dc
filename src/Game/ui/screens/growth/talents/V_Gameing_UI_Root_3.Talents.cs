/*
 * Runs the talent window: it builds the tree of badges, opens and closes the window, and raises
 * talents. WireTalents connects the buttons and initTalent fills uiTalentItemList; both must come
 * before the first opening. A tap on a badge leads to ChooseTalent, which stores it in
 * Registry.ChosenTalent and fills the sheet. talentUpClick asks for confirmation about that badge,
 * and RaiseTalent makes the change, saves it and repaints.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject talentMain,
        uiTalentGrid,
        talentItemPb,
        talentItemPb_2,
        talentNewIcon;

    public ScrollView talentScrollView;
    public Grid talentGrid;

    public Widget talent_burst;
    public List<UI_TalentItem> uiTalentItemList = [];

    private static TalentListObj TalentTree => Registry.Player.Talents;

    /// <summary>
    /// A new door is made on each read, so nothing may be kept in the instance between calls.
    /// </summary>
    private WindowDoor TalentDoor =>
        new(
            talentMain,
            talentCloseBtnClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.PausesGame,
            Sound: "ui_open_talent"
        );

    public void initTalent()
    {
        // Goes row by row, which fixes the order of uiTalentItemList and so the order in which the
        // Enter key finds the next talent.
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
        // A cell with two talents needs the prefab for a pair; any other count uses the single
        // one.
        var cell = (talentObjList.Count == 2 ? talentItemPb_2 : talentItemPb)
            .Clone(uiTalentGrid)
            .Get<TalentCell>();
        // Zip stops at the shorter side, so an empty talent list adds no badge.
        foreach (var (badge, talent) in cell.Badges.Zip(talentObjList))
        {
            badge.init(talent);
            uiTalentItemList.Add(badge);
        }
        // Badges of a hidden cell are in the list all the same, so code that walks the list must
        // check for them.
        cell.Object.Active = !isHide;
    }

    public void talentOpenBtnClick(SceneObject? btn) => checkOpenTalent();

    /// <param name="isKeyClicked">Whether the player has pressed a key or tapped a button.</param>
    public void checkOpenTalent(bool isKeyClicked = true)
    {
        if (!isKeyClicked || !Registry.Hud.IsPastWindowChange)
            return;
        if (Registry.Player.curLevel < TalentRules.PlayerLevelToOpen)
        {
            Announce.Toast("5级开启天赋");
            return;
        }
        // The same key or button closes the window when it is already open.
        if (TalentDoor.IsOpen)
        {
            talentCloseBtnClick();
            return;
        }
        if (Registry.Hud.BagWindow.Active)
            Registry.Hud.bagCloseBtnClick();
        // The marks are cleared only after the door has really opened, so a refused opening leaves
        // them lit.
        if (!TalentDoor.Open())
            return;
        closeTalentNewIcon();
        ShowTalentBadge(isShown: false);
        talentScrollView.ScrollToStart();
        updateTalentListView();
        // Needs at least one badge in the list, so initTalent must have run.
        ChooseTalent(uiTalentItemList[0]);
    }

    public void talentCloseBtnClick(SceneObject? btn = null)
    {
        TalentDoor.Close(btn);
        RowList.ChooseNone(ref Registry.ChosenTalent);
    }

    public void talentUpClick(SceneObject? btn)
    {
        // The sheet leaves the button tappable without points, so this case has to be answered
        // here.
        if (TalentTree.FreePoints > 0)
            Registry.Hud.Confirm(ConfirmKind.RaiseTalent, about: Registry.ChosenTalent);
        else
            Registry.Hud.showErrTxt(LangUtil.getStr("剩余天赋点不足"));
    }

    public void talentHelpBtnClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Talents);

    public void ChooseTalent(UI_TalentItem badge)
    {
        RowList.Choose(ref Registry.ChosenTalent, badge);
        showTalentInfo(badge);
    }

    /// <summary>
    /// Checks points and lock itself, before anything is changed, and returns silently if either
    /// forbids the raise.
    /// </summary>
    public void RaiseTalent(UI_TalentItem badge)
    {
        var talent = badge.Talent;
        if (TalentTree.FreePoints < 1 || !TalentRules.MayRise(TalentTree, talent))
            return;
        var player = Registry.Player;
        // Read before the level changes, to measure afterwards how much the maximum has grown.
        long health = player.maxHp;
        talent.curLevel++;
        TalentTree.useOnePoint();
        // Saved after both the level and the point have changed.
        SaveUtil.SavePlayerTalentList(badge.getCurColArr(), talent.col);
        TalentTree.updateTalentSkill();
        player.ComputeStats();
        // Gives the hero the health that the talent added: if the maximum goes from 1000 to 1050,
        // he gains 50.
        if (talent.Record.type == TalentKind.Health)
            player.changeHp(player.maxHp - health);

        // Repaints all cells, since one raise can open other talents or use up the last point.
        updateTalentListView();
        showTalentInfo(badge);
        Cheer.Flash(talent_info_icon, talent_burst);
        Cheer.Flash(badge.talent_icon_a);
        Announce.Toast("升级天赋成功！", seconds: 1);
        Audio_Util.Play("ui_talent_level_up");
    }

    public void updateTalentListView()
    {
        foreach (var cell in uiTalentGrid.Children)
            cell.Get<TalentCell>().Show();
        talent_free_point_txt.Text = $"{LangUtil.getStr("剩余点数:")} {TalentTree.FreePoints}";
    }

    private void WireTalents()
    {
        // Must run before the sheet is first shown, because that may replace this art with the off
        // art.
        _brightTalentKey = (talent_up_btn.Object.Get<Image>().Art, talent_up_btn.DownArt);
        UI_TALENT_BTN_N.OnClick(talentOpenBtnClick);
        EntryKey.TellLevel(UI_TALENT_BTN_N, TalentRules.PlayerLevelToOpen);
        UI_MINI_N.OnClick(talentOpenBtnClick);
        talent_close_btn.OnClick(talentCloseBtnClick);
        talent_up_btn.OnClick(talentUpClick);
        talentHelpBtn.OnClick(talentHelpBtnClick);
    }
}
