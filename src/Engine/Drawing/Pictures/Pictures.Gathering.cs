namespace Engine;

/// <summary>Keeps the pages few: gathers what is shown on the first one, and drops those that nobody uses.</summary>
public sealed partial class Pictures
{
    /// <summary>A further page goes when so many frames did without it: a window may be opened again at once. Another scene waits only for <see cref="RecentFrames"/>.</summary>
    private const int IdleFrames = 300;

    /// <summary>Loading pictures and the views behind windows have one size: they take turns on this one, and the last one is there at once.</summary>
    private const int BackdropsKept = 1;

    /// <summary>Each turn to a further page and back costs two draw calls. In play they are felt less than a gathering, which takes two frames' time.</summary>
    private const int MostTurnsAtRest = 20,
        MostTurnsInPlay = 32;

    private const int FramesBetweenGatherings = 60;
    private const float FullestShare = 0.7f;

    private int _lastInPlay;

    /// <summary>No frame before this one gathers again.</summary>
    private int _nextGathering;

    /// <summary>Half of what a gathering sends.</summary>
    private const int MostClearedTexels = 1 << 21;

    /// <summary>Shown texels that had to give way lately, and the frame that begins to count them anew.</summary>
    private int _clearedTexels,
        _countsClearedAnew;

    /// <summary>Draws what waits to be drawn, while its pictures still lie where they did.</summary>
    internal Action? BeforeMoving { get; set; }

    /// <summary>No window is open that the player reads, so he would feel a long frame: what costs one may wait.</summary>
    internal void DelayLongWork() => _lastInPlay = _frame;

    /// <summary>A gathering waits for a window that has been open for a second, but not while a third page takes memory.</summary>
    private bool MayDelayLongWork =>
        _frame <= _lastInPlay + FramesBetweenGatherings && _pages.Count <= PagesKept;

    /// <summary>The last frame has turned between pages more often than is good for it.</summary>
    private bool IsSpread => _turns > (MayDelayLongWork ? MostTurnsInPlay : MostTurnsAtRest);

    /// <summary>
    /// A screen that is spread over pages costs a call for each change between them, and a further page much memory.
    /// When what is shown would fit on one, all else goes, and the first page is filled anew.
    /// </summary>
    /// <returns>False when it wouldn't.</returns>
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

    /// <summary>A picture that was drawn from a further page takes the place of others that rest.</summary>
    private void BringBack(Picture strayed)
    {
        if (_pages[0].Place(strayed, clearsRowsIdleSince: _frame - RecentFrames))
            _news = true;
        else if (IsSpread && _frame >= _nextGathering)
            Gather();
    }

    /// <summary>
    /// Clears the neighbouring rows that show least. What they did show finds another place when it is drawn again: a few
    /// pictures instead of all. When that has happened too often lately, a gathering is cheaper.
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

    /// <summary>Gives a picture a place on the first page, where none of the others has to go for it.</summary>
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
