namespace Engine;

/// <summary>Keeps the number of pages small. A gathering moves all shown pictures to the first page.</summary>
public sealed partial class Pictures
{
    /// <summary>The number of frames after which an unused further page is dropped.</summary>
    private const int IdleFrames = 300;

    /// <summary>How many pages for backdrops are kept.</summary>
    private const int BackdropsKept = 1;

    /// <summary>How many times the drawing of a frame may switch to an extra page before the pictures are gathered.</summary>
    private const int MostTurnsAtRest = 10,
        MostTurnsInPlay = 32;

    private const int FramesBetweenGatherings = 60;
    private const float FullestShare = 0.7f;

    private int _lastInPlay;

    /// <summary>The first frame that may gather the pictures again.</summary>
    private int _nextGathering;

    /// <summary>How many texels of shown pictures may be cleared before a gathering would be cheaper.</summary>
    private const int MostClearedTexels = 1 << 21;

    /// <summary>How many shown texels were cleared lately, and the frame from which they are counted anew.</summary>
    private int _clearedTexels,
        _countsClearedAnew;

    /// <summary>Draws everything that waits to be drawn. Called before pictures move to other places on the page.</summary>
    internal Action? BeforeMoving { get; set; }

    internal void DelayLongWork() => _lastInPlay = _frame;

    private bool MayDelayLongWork =>
        _frame <= _lastInPlay + FramesBetweenGatherings && _pages.Count <= PagesKept;

    /// <summary>Whether the last frame has changed between pages too often.</summary>
    private bool IsSpread => _turns > (MayDelayLongWork ? MostTurnsInPlay : MostTurnsAtRest);

    /// <summary>
    /// Fills the first page anew with everything that is shown, if it fits there, and drops all else.
    /// </summary>
    /// <returns>False when the shown pictures don't fit on one page.</returns>
    private bool Gather()
    {
        _nextGathering = _frame + FramesBetweenGatherings;
        var shown = _pages
            .SelectMany(page => page.Pictures)
            .Where(picture => picture.LastDrawnFrame >= _frame - RecentFrames)
            .ToList();
        if (
            shown.Sum(picture => (long)picture.Width * picture.Height)
            > FullestShare * PicturePage.Size * _pages[0].Lines
        )
            return false;
        BeforeMoving?.Invoke();
        _pages.ForEach(page => page.Clear());
        foreach (var picture in shown.OrderByDescending(picture => picture.Height))
            Reserve(picture);
        return _news = true;
    }

    /// <summary>Moves a picture from a further page back to the first one.</summary>
    private void BringBack(Picture strayed)
    {
        if (_pages[0].Place(strayed, clearsRowsIdleSince: _frame - RecentFrames))
            _news = true;
        else if (IsSpread && _frame >= _nextGathering)
            Gather();
    }

    /// <summary>
    /// Makes room for a picture by clearing the neighbouring rows with the fewest shown texels. False when this has
    /// happened too often lately.
    /// </summary>
    private bool MakeRoomFor(Picture picture)
    {
        if (_frame >= _countsClearedAnew)
            (_countsClearedAnew, _clearedTexels) = (_frame + FramesBetweenGatherings, 0);
        ShownRows? least = null;
        foreach (var page in _pages)
            if (page.LeastShown(picture, since: _frame - 1) is { } rows && !(rows.Texels >= least?.Texels))
                least = rows;
        if (least is not { } cleared || _clearedTexels + cleared.Texels > MostClearedTexels)
            return false;
        BeforeMoving?.Invoke();
        cleared.Page.Clear(cleared, picture);
        _clearedTexels += cleared.Texels;
        return true;
    }

    /// <summary>Gives a picture a place on the first page, without removing any other picture.</summary>
    private void Reserve(Picture picture)
    {
        const int Never = 0;
        if (_pages[0].Place(picture, clearsRowsIdleSince: Never, tallestFirst: true))
            picture.Row!.LastDrawnFrame = _frame;
    }

    private void DropPagesIdleSince(int lastUse)
    {
        while (_pages.Count > PagesKept && _pages[^1].LastDrawnFrame < lastUse)
        {
            _pages[^1].Dispose();
            _pages.RemoveAt(_pages.Count - 1);
            UseGlyphs();
        }
        for (int i = _backdrops.Count - 1; i >= BackdropsKept; i--)
            if (_backdrops[i].LastDrawnFrame < lastUse)
            {
                _backdrops[i].Dispose();
                _backdrops.RemoveAt(i);
            }
    }
}
