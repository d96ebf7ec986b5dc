/*
 * Runs the window that lists the player's titles. Opening checks the level, draws the player,
 * writes the summary and then builds a row for each title that may be listed; closing clears the
 * rows. The rows call ShowChosenTitles after each change, which rewrites the summary and refreshes
 * the keys of all rows.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int DaysOfFirstContests = 7;

    public SceneObject titleSysBtn;

    public SceneObject uiTitleListMain,
        uiTitleGrid,
        titleItemPb,
        closeTitleListBtn;
    public ScrollView titleScrollView;
    public Grid titleGrid;
    public Image titleBody;

    [Count(5)]
    public Image[] titleClothes;
    public Label titleOwnerTxt,
        titleShownTxt,
        titleCountTxt;

    public List<UI_TitleItem> uiTitleItemJsList = [];

    private WindowDoor TitleDoor =>
        new(
            uiTitleListMain,
            closeTitleListBtnClick,
            Door.ClosesOnBackKey,
            Sound: "ui_click",
            NewsDot: titleSysBtnAlertPoint
        );

    /// <summary>
    /// Made at first use and kept; it shares uiTitleItemJsList, which the methods below search and
    /// refresh.
    /// </summary>
    private RowList<UI_TitleItem> TitleRows => field ??= new(titleItemPb, titleGrid, uiTitleItemJsList);

    private static TitleListObj Titles => Registry.Player.Titles;

    public void openTitleListClick(SceneObject? btn)
    {
        const int Level = Consts.TitlesOpenAt,
            LevelsThatNoteFirstUse = 5;
        if (Registry.Player.curLevel < Level)
        {
            Announce.Toast(LangUtil.getStr("{0}级开启", $"{Level}"), seconds: 1);
            return;
        }
        if (!TitleDoor.Open())
            return;
        // Noted at the opening level and the four levels above it, on each opening; later openings
        // skip it.
        if (Registry.Player.curLevel < Level + LevelsThatNoteFirstUse)
            Util.MarkAsHappened("title_first_open");
        new Doll(titleBody, titleClothes).ShowPlayer();
        titleOwnerTxt.Text = ShownName.Of(Registry.Player.playerName, otherwise: "我");
        ShowChosenTitles();
        foreach (var title in Titles.allTitleList)
            if (TitleListObj.IsItsUpdateOut(title.Record.type))
                addTitlePrefabToGrid(title);
        // The rows must exist and be laid out before the scroll, which looks for its target among
        // them.
        TitleRows.LayOut();
        ScrollToEarnedTitle();
        SaveUtil.saveTitleAbout(areNoLongerNew: true);
    }

    /// <summary>
    /// Leaves out the three half-month titles up to and including server day 7; from day 8 on, each
    /// title given gets a row.
    /// </summary>
    public void addTitlePrefabToGrid(TitleObj titleObj)
    {
        if (
            Registry.ServerDay > DaysOfFirstContests
            || titleObj.Record.type
                is not (
                    TitleKind.ThirdOfHalfMonth
                    or TitleKind.SecondOfHalfMonth
                    or TitleKind.FirstOfHalfMonth
                )
        )
            TitleRows.Add().init(titleObj);
    }

    /// <summary>Scrolls to a title that the player has earned, if possible a new one.</summary>
    private void ScrollToEarnedTitle()
    {
        // Looks at the dot rather than at IsNews, since filling the row has already cleared the
        // title's news mark.
        int shown = uiTitleItemJsList.FindIndex(row => row.alertPoint.Active);
        if (shown < 0)
            shown = uiTitleItemJsList.FindIndex(row => row.titleObj.IsEarned);
        // With no earned title both searches give -1, which becomes the first row.
        titleScrollView.ScrollToCell(Math.Max(0, shown), titleGrid.Cell.Y);
    }

    public void ShowChosenTitles()
    {
        titleShownTxt.Text = string.Join(
            '\n',
            Titles
                .allTitleList.Where(title => title.IsSeenByOthers == 1)
                .Select(title => UI_TitleItem.NameOf(title.Record))
        );
        titleCountTxt.Text = UI_TitleItem.TellChosen();
        // Wearing a third title, for example, must make the wear key refuse in the other rows too.
        uiTitleItemJsList.ForEach(row => row.ShowKeys());
    }

    public void closeTitleListBtnClick(SceneObject? btn)
    {
        // Rows are cleared only if the door really closes, and opening builds them anew.
        if (TitleDoor.Close(btn))
            TitleRows.Clear();
    }

    private void WireTitles()
    {
        titleSysBtn.OnClick(openTitleListClick);
        closeTitleListBtn.OnClick(closeTitleListBtnClick);
    }
}
