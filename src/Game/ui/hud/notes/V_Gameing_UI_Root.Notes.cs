/*
 * Shows a note on one of two sheets, handwritten or printed, and lets the hero speak after it is
 * put away. openPaperMsg fills the sheet and unfolds it, closePaperMsg folds it, and PutPaperAway
 * hides it once the fold is over. _isPaperFolding links these steps: a note opened during the fold
 * clears it, so that the delayed call doesn't hide the new sheet.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// The kinds of notes. A note of the kind <see cref="PrintedOverWindow" /> lies over a window, which stays open.
    /// </summary>
    public const int HandwrittenPaper = 1,
        PrintedPaper = 2,
        PrintedOverWindow = 3;
    private const float PaperFoldSeconds = 0.12f;

    public SceneObject UI_PAPER_MSG,
        UI_PAPER_MSG_2;

    public ref SceneObject NoteWindow => ref UI_PAPER_MSG;

    public Label paperMsgTxt;

    public Label paperMsgTxt_2;
    public AttachedTween paperMsgTween,
        paperMsgTween_2;
    public Button[] paperCloseBtnArr,
        paperCloseBtnArr_2;
    public int cur_paper_type;

    public string paperCloseSayMsg = "";

    public float paperCloseSayMsgTime;

    private bool _isPaperFolding;

    public bool HoldsPaper => NoteWindow.Active || UI_PAPER_MSG_2.Active;

    /// <param name="text">"@" is a line break, "#" a tab.</param>
    /// <param name="wordsAfter">What the hero says when he has put the sheet away; empty for nothing.</param>
    public void openPaperMsg(string text, string wordsAfter, float wordSeconds, int paperKind)
    {
        cur_paper_type = paperKind;
        bool isPrinted = paperKind is PrintedPaper or PrintedOverWindow;
        // The entry must be the method that the buttons of this sheet call, because each closing
        // method removes only itself from OpenWindows.
        if (isPrinted)
            OpenWindows.Add(closePaper2);
        else
            OpenWindows.Add(closePaper1);
        (NoteWindow.Active, UI_PAPER_MSG_2.Active) = (!isPrinted, isPrinted);
        var (paper, label, tween) = isPrinted
            ? (UI_PAPER_MSG_2, paperMsgTxt_2, paperMsgTween_2)
            : (NoteWindow, paperMsgTxt, paperMsgTween);
        paper.Get<Panel>().VeilGoesFirst = false; // the flag is still set while the previous note is folding
        // The signs are replaced after the translation, so they work in translated texts, too:
        // "a@b#c" becomes "a", a line break, "b", a tab and "c".
        label.Text = LangUtil.getStr(text).Replace('@', '\n').Replace('#', '\t');
        // Starts from the beginning, even if the sheet was still folding.
        tween.Rewind();
        tween.PlayForward();
        (paperCloseSayMsg, paperCloseSayMsgTime) = (wordsAfter, wordSeconds);
        _isPaperFolding = false;
    }

    public void closePaper1(SceneObject? btn)
    {
        OpenWindows.Remove(closePaper1);
        closePaperMsg(HandwrittenPaper);
    }

    /// <summary>
    /// Serves both printed kinds. PrintedPaper only picks the sheet here, while cur_paper_type
    /// still tells whether the note lay over a window.
    /// </summary>
    public void closePaper2(SceneObject? btn)
    {
        OpenWindows.Remove(closePaper2);
        closePaperMsg(PrintedPaper);
    }

    public void closePaperMsg(int paperKind)
    {
        // A window that stays open under the note still needs the HUD aside, so the HUD comes back
        // only if there is none.
        bool isOverWindow =
            cur_paper_type == PrintedOverWindow || PackAndSaleWindows.first_charge_Main is { Active: true };
        if (!isOverWindow)
            MoveHudBack(lowersFoodAndWaterBars: false, playsClick: true);
        var (paper, tween) =
            paperKind == PrintedPaper ? (UI_PAPER_MSG_2, paperMsgTween_2) : (NoteWindow, paperMsgTween);
        tween.PlayBackward();
        paper.Get<Panel>().VeilGoesFirst = true;
        _isPaperFolding = true;
        // The sheet stays active until the fold has been seen. Real time lets this finish while
        // the game is paused.
        After(PaperFoldSeconds, PutPaperAway, realTime: true);
    }

    private void WireNotes()
    {
        foreach (var key in paperCloseBtnArr)
            key.OnClick(closePaper1);
        foreach (var key in paperCloseBtnArr_2)
            key.OnClick(closePaper2);
    }

    private void PutPaperAway()
    {
        // The flag is false if a new note was opened in the meantime, or if an earlier call has
        // already put the sheet away.
        if (!_isPaperFolding)
            return;
        _isPaperFolding = NoteWindow.Active = UI_PAPER_MSG_2.Active = false;
        // Without a current map the words are dropped.
        if (paperCloseSayMsg.Length > 0)
            Registry.CurrentMap?.PassingWords.AddAtOnce(
                new(paperCloseSayMsg, paperCloseSayMsgTime),
                isAside: true
            );
    }
}
