/*
 * Shows one page of the diary in curReadDiaryId and turns its pages, which count from 1. TurnPage
 * changes curReadDiaryPages only within the range, then updateDiaryTxt draws the text, keys, paper
 * and drawing afresh.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const string AuthorIndent = "\n\n     ";

    public Label diary_txt;

    public Label diary_papes_txt;
    public Image diaryPaper,
        diaryDrawing;

    public int curReadDiaryPages;

    private int LastPage => LangUtil.getDiaryPageNum(curReadDiaryId);

    public void updateDiaryTxt()
    {
        diary_papes_txt.Text = $"{curReadDiaryPages}-{LastPage}";
        // On a diary of one page both keys refuse, since 1 is its first and last page.
        diaryBackBtn.Refuses = curReadDiaryPages <= 1;
        diaryNextBtn.Refuses = curReadDiaryPages >= LastPage;
        string text = LangUtil.getDiaryTxt(curReadDiaryId, curReadDiaryPages),
            writer = LangUtil.getDiaryWrite(curReadDiaryId);
        // The author is signed under the last page only, and not at all when the diary names none.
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
        // Not every page has a drawing. Without one the image is hidden, so the last page's
        // drawing doesn't stay on the paper.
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
        // On page 3 of 3, +1 gives 4, which plays the error sound and leaves the page as it was.
        int page = curReadDiaryPages + by;
        bool isThere = page >= 1 && page <= LastPage;
        Audio_Util.Play(isThere ? "ui_open_achieve" : "ui_error");
        if (!isThere)
            return;
        curReadDiaryPages = page;
        updateDiaryTxt();
    }
}
