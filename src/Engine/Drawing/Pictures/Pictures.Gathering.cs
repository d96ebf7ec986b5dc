namespace Engine;

/// <summary>Keeps the number of pages small. A gathering moves all shown pictures to the first page. Unused pages are removed.</summary>
public sealed partial class Pictures
{
    /// <summary>
    /// The number of frames after which an unused further page is dropped. The page is kept that long because the window
    /// that needs its pictures may soon be opened again. After a change of scene it is kept for only
    /// <see cref="RecentFrames"/>.
    /// </summary>
    private const int IdleFrames = 300;

    /// <summary>
    /// How many pages for backdrops are kept. All loading pictures and views behind windows have the same size, so they share
    /// this page. The one that was shown last can be shown again without delay.
    /// </summary>
    private const int BackdropsKept = 1;

    /// <summary>
    /// How many changes to a further page a frame may have before the pictures are gathered.
    /// Each costs two draw calls.
    /// In play the limit is higher, since a gathering takes the time of two frames.
    /// </summary>
    private const int MostTurnsAtRest = 20,
        MostTurnsInPlay = 32;

    private const int FramesBetweenGatherings = 60;
    private const float FullestShare = 0.7f;

    private int _lastInPlay;

    /// <summary>The first frame that may gather the pictures again.</summary>
    private int _nextGathering;

    /// <summary>
    /// How many texels of shown pictures may be cleared before a gathering would be cheaper: half of what a gathering
    /// sends.
    /// </summary>
    private const int MostClearedTexels = 1 << 21;

    /// <summary>How many shown texels were cleared lately, and the frame from which they are counted anew.</summary>
    private int _clearedTexels,
        _countsClearedAnew;

    /// <summary>Draws everything that waits to be drawn. Called before pictures move to other places on the page.</summary>
    internal Action? BeforeMoving { get; set; }

    /// <summary>Puts off work that takes a long frame. Called while no window is open, since the player would notice the delay in play.</summary>
    internal void DelayLongWork() => _lastInPlay = _frame;

    /// <summary>Whether long work may wait. It may wait until a window has been open for a second, but not while a third page takes memory.</summary>
    private bool MayDelayLongWork =>
        _frame <= _lastInPlay + FramesBetweenGatherings && _pages.Count <= PagesKept;

    /// <summary>Whether the last frame has changed between pages too often.</summary>
    private bool IsSpread => _turns > (MayDelayLongWork ? MostTurnsInPlay : MostTurnsAtRest);

    /// <summary>
    /// Fills the first page anew with everything that is shown, if it fits there, and drops all else. A screen whose
    /// pictures lie on several pages costs a draw call for each change between them, and a further page takes much
    /// memory.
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

    /// <summary>Moves a picture from a further page back to the first one, where it takes the place of unused pictures.</summary>
    private void BringBack(Picture strayed)
    {
        if (_pages[0].Place(strayed, clearsRowsIdleSince: _frame - RecentFrames))
            _news = true;
        else if (IsSpread && _frame >= _nextGathering)
            Gather();
    }

    /// <summary>
    /// Makes room for a picture by clearing the neighbouring rows with the fewest shown texels. Their pictures get other
    /// places when they are next drawn, which is cheaper than moving all pictures. False when this has happened so often
    /// lately that a gathering is cheaper.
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
