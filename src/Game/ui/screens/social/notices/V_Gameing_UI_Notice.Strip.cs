/*
 * Runs one notice across the strip. showNotice starts the tween and plans the end in real time;
 * then resetNotice empties the strip and endNotice frees curShowNotice, which lets Update pick the
 * next notice.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Notice
{
    public Widget notice_txt_bg;
    public AttachedTween tweenPosition;

    /// <summary>
    /// A text 300 wide runs from 140 to -150 - 300 = -450.
    /// </summary>
    public Vector2 startPos = new(140, 0);

    public void showNotice(VornNotice notice)
    {
        // A notice without text has to leave the queue, or Update would pick it again.
        if (TextOf(notice.data) is not { Length: > 0 } text)
        {
            vornNotices.Remove(notice);
            return;
        }
        (curShowNotice, notice.status) = (notice, VornNotice.Shown);
        notice_txt_bg.Object.Active = true;
        lbl_notice_txt.Text = text;
        // A tween that moves something uses only the first two of its four numbers
        (tweenPosition.From, tweenPosition.To) = (
            new(startPos, 0, 0),
            new(EndPlace - lbl_notice_txt.TextSize.X, 0, 0, 0)
        );
        tweenPosition.Rewind();
        tweenPosition.PlayForward();
        World.Delays.Plan(
            SecondsOfOne,
            () =>
            {
                resetNotice();
                endNotice(notice);
            },
            realTime: true
        );
    }

    public void resetNotice()
    {
        tweenPosition.Rewind();
        lbl_notice_txt.Text = "";
    }

    public void endNotice(VornNotice notice)
    {
        notice_txt_bg.Object.Active = false;
        notice.status = VornNotice.Over;
        // A covered notice stays queued, so it can be shown again.
        if (!_isCovered)
            vornNotices.Remove(notice);
        (curShowNotice, noticeGetItem, _isCovered) = (null, null, false);
    }
}
