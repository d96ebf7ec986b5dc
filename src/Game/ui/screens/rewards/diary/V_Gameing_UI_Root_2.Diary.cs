/*
 * Opens and closes the diary window and keeps its list of diaries. openDiary fills the rows from
 * the saved ids and shows the first diary; a tap on a row shows another through ShowDiary, which
 * hands over to updateDiaryTxt for the page itself. Closing clears the rows.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiDiaryMain,
        uiDiaryGrid,
        diaryItemPb,
        diary_close_btn;

    public Button diaryBackBtn,
        diaryNextBtn;
    public ScrollView diaryScrollView,
        pageTxtScrollView;
    public Grid diaryGrid;

    public List<UI_DiaryItem> uiDiaryItemJsList = [];

    public string curReadDiaryId = "";

    private WindowDoor DiaryDoor =>
        new(uiDiaryMain, diaryCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_DiaryItem> DiaryRows => field ??= new(diaryItemPb, diaryGrid, uiDiaryItemJsList);

    public void initDiary()
    {
        DiaryKey.OnClick(openDiary);
        diary_close_btn.OnClick(diaryCloseBtnClick);
        diaryNextBtn.OnClick(diaryNextBtnClick);
        diaryBackBtn.OnClick(diaryBackBtnClick);
    }

    public void openDiary(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // The key that opens the window also closes it.
        if (DiaryDoor.IsOpen)
        {
            diaryCloseBtnClick();
            return;
        }
        // Null and empty text both count as no diaries, and then the window stays shut.
        if (SaveUtil.getUnlockDiary() is not { Length: > 0 } found)
        {
            closeNewDiaryPoint();
            Announce.Toast("暂未获取任何日记", seconds: 3);
            return;
        }
        if (!DiaryDoor.Open())
            return;
        closeNewDiaryPoint();
        // The ids are joined by "|", so "101|103" gives two rows at places 0 and 1, and 101 is
        // shown first.
        string[] diaries = found.Split('|');
        DiaryRows.Fill(diaries.Index(), (row, diary) => row.init(diary.Index, diary.Item));
        ShowDiary(diaries[0]);
    }

    /// <param name="idx">Has no effect.</param>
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
        // Reads the id and page set just above, so it must come after them.
        updateDiaryTxt();
    }

    public void diaryCloseBtnClick(SceneObject? btn = null)
    {
        if (DiaryDoor.Close(btn))
            DiaryRows.Clear();
    }
}
