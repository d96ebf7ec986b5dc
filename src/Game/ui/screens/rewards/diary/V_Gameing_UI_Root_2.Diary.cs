namespace EmberWilds;

// The diaries that he has found, page by page
public partial class V_Gameing_UI_Root_2
{
    private const string AuthorIndent = "\n\n     ";

    public SceneObject uiDiaryMain,
        uiDiaryGrid,
        diaryItemPb,
        diary_close_btn;

    /// <summary>The red dot: a diary was found that he hasn't looked into.</summary>
    public SceneObject diaryNewPoint;
    public Button diaryBackBtn,
        diaryNextBtn;
    public ScrollView diaryScrollView,
        pageTxtScrollView;
    public Grid diaryGrid;
    public Label diary_txt;

    /// <summary>The page that he reads, and the last one.</summary>
    public Label diary_papes_txt;
    public Image diaryPaper,
        diaryDrawing;

    public List<UI_DiaryItem> uiDiaryItemJsList = [];

    public string curReadDiaryId = "";

    /// <summary>The page that he reads, from 1.</summary>
    public int curReadDiaryPages;

    private WindowDoor DiaryDoor =>
        new(uiDiaryMain, diaryCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_DiaryItem> DiaryRows => field ??= new(diaryItemPb, diaryGrid, uiDiaryItemJsList);

    private int LastPage => LangUtil.getDiaryPageNum(curReadDiaryId);

    /// <summary>Wires the keys of the diaries.</summary>
    public void initDiary()
    {
        DiaryKey.OnClick(openDiary);
        diary_close_btn.OnClick(diaryCloseBtnClick);
        diaryNextBtn.OnClick(diaryNextBtnClick);
        diaryBackBtn.OnClick(diaryBackBtnClick);
    }

    /// <summary>Its key also closes it.</summary>
    public void openDiary(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (DiaryDoor.IsOpen)
        {
            diaryCloseBtnClick();
            return;
        }
        if (SaveUtil.getUnlockDiary() is not { Length: > 0 } found)
        {
            closeNewDiaryPoint();
            Announce.Toast("暂未获取任何日记", seconds: 3);
            return;
        }
        if (!DiaryDoor.Open())
            return;
        closeNewDiaryPoint();
        string[] diaries = found.Split('|');
        DiaryRows.Fill(diaries.Index(), (row, diary) => row.init(diary.Index, diary.Item));
        ShowDiary(diaries[0]);
    }

    /// <param name="idx">Changes nothing.</param>
    public void diaryTabClick(int idx, string diaryId)
    {
        Audio_Util.Play("ui_click");
        ShowDiary(diaryId);
    }

    private void ShowDiary(string diary)
    {
        foreach (var row in uiDiaryItemJsList)
        {
            if (row.diary_id == diary)
                row.choose();
            else
                row.disChoose();
        }
        (curReadDiaryId, curReadDiaryPages) = (diary, 1);
        updateDiaryTxt();
    }

    public void updateDiaryTxt()
    {
        diary_papes_txt.Text = $"{curReadDiaryPages}-{LastPage}";
        diaryBackBtn.Refuses = curReadDiaryPages <= 1;
        diaryNextBtn.Refuses = curReadDiaryPages >= LastPage;
        string text = LangUtil.getDiaryTxt(curReadDiaryId, curReadDiaryPages),
            writer = LangUtil.getDiaryWrite(curReadDiaryId);
        if (curReadDiaryPages == LastPage && writer != "")
            text += $"{AuthorIndent}{LangUtil.getStr("作者: ")}{LangUtil.getStr("玩家【{0}】", writer)}";
        diary_txt.Text = text;
        pageTxtScrollView.ScrollToStart();
        ShowHand();
    }

    private void ShowHand()
    {
        var hand = DiaryHand.Of(curReadDiaryId);
        diaryPaper.Art = hand.Paper;
        string drawing = DiaryHand.Drawing(curReadDiaryId, curReadDiaryPages);
        bool hasDrawn = World.Pictures.Find(drawing) != null;
        diaryDrawing.Object.Active = hasDrawn;
        if (hasDrawn)
            diaryDrawing.Art = drawing;
        diary_txt.Tint = diaryDrawing.Tint = hand.Ink;
    }

    public void diaryBackBtnClick(SceneObject? btn) => TurnPage(-1);

    public void diaryNextBtnClick(SceneObject? btn) => TurnPage(+1);

    private void TurnPage(int by)
    {
        int page = curReadDiaryPages + by;
        bool isThere = page >= 1 && page <= LastPage;
        Audio_Util.Play(isThere ? "ui_open_achieve" : "ui_error");
        if (!isThere)
            return;
        curReadDiaryPages = page;
        updateDiaryTxt();
    }

    public void diaryCloseBtnClick(SceneObject? btn = null)
    {
        if (DiaryDoor.Close(btn))
            DiaryRows.Clear();
    }

    /// <summary>A diary was found that he hasn't looked into.</summary>
    public void openNewDiaryPoint()
    {
        diaryNewPoint.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    public void closeNewDiaryPoint()
    {
        diaryNewPoint.Active = false;
        SaveUtil.NoteUnseen(Unseen.Diary, isThere: false);
    }
}
